interface PickOptions {
  /** As in the `accept` attribute: "image/*", ".pdf,.docx". */
  accept?: string;
  multiple?: boolean;
  /** Takes a new photo or film with the rear camera instead of an existing file. */
  capture?: 'environment';
}

/** The phone's own picker, which browsers and web views open for a file field. Empty when the doctor cancels. */
export async function pickFiles({ accept = '', multiple = false, capture }: PickOptions = {}): Promise<File[]> {
  // It opens only shortly after a tap, and says nothing when it doesn't. Older phones don't tell whether there was one.
  const activation = navigator.userActivation as UserActivation | undefined;
  if (activation?.isActive === false) throw new DOMException('a file picker needs a fresh tap', 'NotAllowedError');
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept, multiple, hidden: true });
  if (capture) input.setAttribute('capture', capture);
  // Some web views forget a field that isn't part of the page.
  document.body.append(input);
  return new Promise((resolve) => {
    const finish = () => {
      resolve([...(input.files ?? [])]);
      input.remove();
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    input.click();
  });
}
