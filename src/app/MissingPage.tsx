/*
 * Tells that a page wasn't found, within `BarePage` for the way back.
 */
import { BarePage } from './BarePage';

export function MissingPage() {
  return <BarePage>找不到页面</BarePage>;
}
