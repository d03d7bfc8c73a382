/*
 * Keeps the state behind the hospital and department search, the region columns and the hospital
 * report. `load` and `hospitalReport` both emit loading, wait for the server, then emit completed
 * along with what they got. Completed therefore means that the request ended, not that it
 * succeeded.
 */
import { accountApi } from '@/api_repository';
import { HospitalReportModel, type CertifySearchModel } from '@/api_repository/models';
import { MasterData } from '@/base_business/doctor/certification/doctorChoices';
import { Status } from '@/base_business/enumerations';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ask } from '@/core/ask';
import { Cubit } from '@/core/bloc';
import { newest } from '@/core/list';
import { wholeNumber } from '@/core/utils/wholeNumber';

export interface CertifyState {
  status: Status;
  /** The last search that succeeded. */
  searchModel?: CertifySearchModel;
  /**
   * Set once a report went through; `AddHospital` closes as soon as it appears.
   */
  hospitalReportModel?: HospitalReportModel;
}

/** Searches the platform's master data, and reports hospitals that are missing from it. */
export class CertifyCubit extends Cubit<CertifyState> {
  constructor() {
    super({ status: Status.initial });
  }

  async load(type: number, value: string, hciId: string | undefined, onLoaded?: (found: CertifySearchModel) => void): Promise<void> {
    this.emit({ ...this.state, status: Status.loading });
    const search = await this.search(type, value, hciId);
    // An empty `search` means this call has nothing to report, so it leaves the status alone. A
    // failed request is different: it arrives as an object whose `found` is undefined, ends the
    // loading and keeps the former result, but doesn't run `onLoaded`.
    if (!search || this.isClosed) return;
    this.emit({ ...this.state, status: Status.completed, searchModel: search.found ?? this.state.searchModel });
    if (search.found) onLoaded?.(search.found);
  }

  async hospitalReport(province: string, city: string, district: string, name: string): Promise<void> {
    this.emit({ ...this.state, status: Status.loading });
    const sent = await sendOnce({
      name: 'new hospital',
      content: { province, city, district, name },
      send: () => accountApi.masterDataReport(province, city, district, name),
      // Matches by exact name, since the search may also return hospitals whose names merely
      // resemble it.
      find: async (hospital) => {
        const found = await dataOf(accountApi.queryMdSearching(MasterData.hospitals, hospital.name, undefined));
        return (found ?? []).filter((one) => one.name === hospital.name).map(({ id }) => wholeNumber(id) ?? 0);
      },
      title: (hospital) => hospital.name,
    });
    // Without an answer from the server, the report is built from the id that `sendOnce` gives: an
    // id of 57 becomes `data: 57`. If `sent` itself is empty, the state keeps its earlier report.
    const report = sent && (sent.answer ?? new HospitalReportModel({ code: 0, msg: '', data: sent.id }));
    this.emit({ ...this.state, status: Status.completed, hospitalReportModel: report ?? this.state.hospitalReportModel });
  }

  /**
   * Clears the search result but keeps a hospital report.
   */
  reset(): void {
    this.emit({ ...this.state, status: Status.initial, searchModel: undefined });
  }

  /**
   * The answer is wrapped in an object so that `load` can tell a failed request from a call
   * without any outcome. As an instance field, it is separate for each cubit.
   */
  private readonly search = newest(async (type: number, value: string, hciId: string | undefined) => ({
    found: await ask(() => accountApi.queryMdSearching(type, value, hciId), { loading: true }),
  }));
}
