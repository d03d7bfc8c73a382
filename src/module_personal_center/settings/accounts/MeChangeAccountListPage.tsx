/*
 * Lists the doctor's accounts and signs him in at the one he taps. The paged list handles loading,
 * and each record becomes a card with its picture, tenant name and number of waiting orders. The
 * switch itself, with its session change and navigation, is left to `switchAccount`.
 */
import { UserManagerRepository } from '@/api_repository';
import type { MeChangeAccountListBodyModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { PagedList } from '@/core/list';
import { WidgetImage } from '@/ui_kit';
import { OrderCount } from '../SettingRow';
import { SettingsPage } from '../SettingsPage';
import { switchAccount } from './switchAccount';
import './accounts.css';

/**
 * Defined outside the component, so the same function is passed on every render.
 */
const createAccounts = () =>
  new PagedList({
    load: () => new UserManagerRepository().changeAccountList(),
    // An answer without data counts as an empty list and not as a failure.
    read: ({ data }) => ({ items: data ?? [] }),
    // The account's id identifies its record in the list, just as it serves as the React key of
    // its card.
    keyOf: ({ id }: MeChangeAccountListBodyModel) => id,
    // All of them come at once.
    pageSize: Infinity,
  });

/** The doctor's accounts at his hospitals; a tap goes on with another one. */
export function MeChangeAccountListPage() {
  const accounts = useRecordList(createAccounts);
  return (
    <SettingsPage title="选择租户">
      <PagedListView list={accounts} className="accounts">
        {(account) => <AccountCard key={account.id} account={account} />}
      </PagedListView>
    </SettingsPage>
  );
}

function AccountCard({ account }: { account: MeChangeAccountListBodyModel }) {
  // The defaults fill in undefined fields only. The account in use is marked and ignores taps, so
  // it can't be signed in a second time; a count of 0 draws no badge.
  const { id = 0, avatar = '', tenantName, isLoginAccount = false, serviceOrderCount = 0 } = account;
  return (
    <button type="button" className="account" aria-current={isLoginAccount} onClick={() => !isLoginAccount && void switchAccount(id)}>
      <span className="account-picture">
        {WidgetImage.getImageRect(8, 48, avatar, 48, { errorPic: 'images/common_default_avatar.png' })}
        {serviceOrderCount !== 0 && <OrderCount count={serviceOrderCount} outlineColor="#FFFFFF" size={22} />}
      </span>
      <span className="account-name">{tenantName}</span>
      {isLoginAccount && <span className="account-mark">{WidgetImage.asset('images/me_change_account_tip.png')}</span>}
    </button>
  );
}
