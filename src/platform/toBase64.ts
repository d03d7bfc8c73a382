/** Bytes as the phone's native side takes them. */
export function toBase64(content: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve((reader.result as string).split(',')[1] ?? '');
    reader.onerror = () => reject(new Error('unreadable content', { cause: reader.error }));
    reader.readAsDataURL(content);
  });
}
