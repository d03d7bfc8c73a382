import { RecordList } from './RecordList';

type Load<T extends object> = ConstructorParameters<typeof RecordList<T>>[0];

/** Records that the doctor looks for as he types. What he typed holds for all that is loaded until he types something else. */
export class SearchedList<T extends object> extends RecordList<T> {
  /** Nothing until he has searched; then the text, empty when he emptied the box. */
  #keyword: string | undefined;

  constructor(load: (page: number, keyword?: string) => ReturnType<Load<T>>, keyOf?: (record: T) => unknown) {
    super((page) => load(page, this.#keyword), keyOf);
  }

  search = (keyword: string): void => {
    if (keyword === this.#keyword) return;
    this.#keyword = keyword;
    void this.restart();
  };
}
