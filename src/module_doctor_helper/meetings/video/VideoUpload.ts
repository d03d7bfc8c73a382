import { makeObservable, observable } from 'mobx';
import { uploadToStorage } from '@/base_business/files/cloud_storage/uploadToStorage';
import { Form } from '@/base_business/forms/drafts/Form';

/** A film on its way into the storage. When it doesn't arrive, what was there before still counts. */
export class VideoUpload extends Form<VideoUpload> {
  /** In percent with two decimals, while a film is under way. */
  progress: string | undefined;
  /** Where the last film that arrived can be seen. */
  uploadUrl = '';
  #transfer: AbortController | undefined;

  constructor() {
    super();
    this.hold(['uploadUrl']);
    makeObservable(this, { progress: observable });
  }

  async upload(file: File): Promise<void> {
    const { signal } = (this.#transfer = new AbortController());
    this.advance(0, file.size);
    const url = await uploadToStorage(file, { signal, onProgress: (sent, total) => this.advance(sent, total) });
    this.set({ progress: undefined, uploadUrl: url ?? this.uploadUrl });
  }

  /** Never tells 100: the storage has yet to put the pieces together. */
  advance(sent: number, total: number): void {
    this.set({ progress: Math.min(99.99, total && (sent / total) * 100).toFixed(2) });
  }

  close(): void {
    this.#transfer?.abort();
  }
}
