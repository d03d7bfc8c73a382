import { hideKeyboard } from '../fields/hideKeyboard';

/** A picker must not open behind the keyboard of the field that the doctor comes from. */
export function openPicker(open: () => void): void {
  hideKeyboard();
  open();
}
