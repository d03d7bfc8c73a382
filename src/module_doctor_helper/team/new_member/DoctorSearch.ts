import { SchoolManagerRepository } from '@/api_repository';
import { TeamMemberListModel, type TeamMemberListItemModel } from '@/api_repository/models';
import { RecordList } from '@/core/list';
import { overlay, type Loading } from '@/core/overlay';

const nobody = new TeamMemberListModel({ code: 0, msg: '' });

/** Doctors whose name or phone number holds what was typed; nobody while nothing is. */
export class DoctorSearch extends RecordList<TeamMemberListItemModel> {
  #keyWord = '';
  #loading: Loading | undefined;

  constructor() {
    super(
      async (page) => (this.#keyWord ? new SchoolManagerRepository().teamSearch(this.#keyWord, page) : nobody),
      ({ accountId }) => accountId,
    );
  }

  search = (keyWord: string): void => {
    this.#keyWord = keyWord;
    this.close();
    const loading = keyWord ? overlay.showLoading() : undefined;
    this.#loading = loading;
    void this.restart().then(loading?.close);
  };

  /** Whoever types on or leaves the page waits for nothing. */
  close(): void {
    this.#loading?.close();
  }
}
