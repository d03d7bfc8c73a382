/*
 * Holds which tab is in sight and how many new patients its badge shows, and asks the server for
 * the doctor's agreement. A tap goes through selectedTab, which also refreshes; other code moves
 * between tabs with select alone. Both ways of renewing the badge end in renewBadge, where a
 * failure is logged and the old number stays.
 */
import { action, makeObservable, observable } from 'mobx';
import { homeApi, patientApi, UserManagerRepository } from '@/api_repository';
import { HomePageRefreshEvent, homePageBus, PatientPageRefreshEvent, patientPageBus } from '@/base_business/page_parts/refresh/buses';
import { ConfigGlobal } from '@/core/config';
import { newest } from '@/core/list';
import { logger } from '@/core/log/logger';
import { hideKeyboard } from '@/ui_kit/fields/hideKeyboard';
import { askForSignature, mustSign } from '../agreementPage';

const patientsTab = 1;
const schoolTab = 2;

export class MainPageController {
  selected = 0;
  /** New patients, shown on their tab. */
  patientBadge = 0;

  /**
   * Counting and marking as seen share this one wrapper, so it sees their loads in the order in
   * which they start.
   */
  private readonly newestCount = newest((load: () => Promise<number>) => load());

  constructor() {
    makeObservable(this, {
      selected: observable,
      patientBadge: observable,
      select: action,
      setBadge: action,
    });
  }

  /** A tap on the tab bar: besides showing the tab, it brings its content up to date. */
  selectedTab = (position: number): void => {
    // Nothing compares the position with the current one, so a second tap on the same tab
    // refreshes it too. On the patients' tab the count starts before the read, which makes the
    // read's 0 the newer result.
    hideKeyboard();
    void this.netPatientRedCount();
    if (position === patientsTab) {
      void this.netPatientRedCountRead();
      void patientPageBus.add(new PatientPageRefreshEvent());
    }
    this.select(position);
    if (position === 0) void homePageBus.add(new HomePageRefreshEvent());
  };

  select = (position: number): void => {
    this.selected = position;
  };

  /** The academic centre's tab comes or goes before the doctor's own; whoever looks at that one stays there. */
  keepTab(hasSchool: boolean): void {
    // With the doctor's own tab in sight, 2 becomes 3 when the school tab comes, and 3 becomes 2
    // when it goes. Whoever was on the school tab stays at 2, which is then the doctor's own.
    // Positions 0 and 1 don't move.
    if (hasSchool && this.selected >= schoolTab) this.select(this.selected + 1);
    else if (!hasSchool && this.selected > schoolTab) this.select(this.selected - 1);
  }

  setBadge(count: number): void {
    this.patientBadge = Math.min(count, 99);
  }

  netPatientRedCount = (): Promise<void> => this.renewBadge(async () => (await homeApi.queryPatientCount()).data ?? 0);

  /** Asking for the new patients marks them as seen. */
  netPatientRedCountRead = (): Promise<void> =>
    this.renewBadge(async () => {
      // The list itself isn't used. If the request fails, the 0 below is never reached.
      await patientApi.getPatientList(1, 1, 2);
      return 0;
    });

  private async renewBadge(load: () => Promise<number>): Promise<void> {
    try {
      const count = await this.newestCount(load);
      if (count !== undefined) this.setBadge(count);
    } catch (error) {
      logger.error(error);
    }
  }

  netDoctorAgreementStatus = async (): Promise<void> => {
    if (ConfigGlobal.currentUser?.agreementStatus === 2) return;
    try {
      const { data } = await new UserManagerRepository().isAgreementStatus();
      if (data && mustSign(data) && ConfigGlobal.currentUser?.approvalStatus === 2) {
        // The check is this whole method again, so it gets a fresh address and stops by itself
        // once nothing is left to sign.
        askForSignature(data.shortUrl, () => void this.netDoctorAgreementStatus());
      }
    } catch (error) {
      logger.error(error);
    }
  };
}
