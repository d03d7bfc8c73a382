import { openContract } from './openContract';

/** For the agreement dialogs before the sign-in, which need nothing but the texts. */
export class UIContractController {
  getData(id: number): void {
    void openContract(id);
  }
}
