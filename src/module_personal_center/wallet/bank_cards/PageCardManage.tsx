/*
 * Lists the doctor's bank cards below a panel for adding another. The page has two uses: for
 * managing, the face of a card does nothing, and for selecting, a tap on it closes the page. A
 * change of the default card is refreshed by BankManageController itself, whereas a new card is
 * refreshed from here.
 */
import type { BankDataBean } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { nav, useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { NvrAppBar, WidgetButton } from '@/ui_kit';
import { BankManageController } from './BankManageController';
import { PageAddCard } from './PageAddCard';
import { SimpleCardItem } from './SimpleCardItem';
import './bank-cards.css';

/** The doctor's bank cards; for a withdrawal he chooses one of them. */
export function PageCardManage({ isSelecting }: { isSelecting: boolean }) {
  // The type parameter is what the page closes with: in selecting mode the tapped card goes back
  // through page.close to the code that opened it.
  const page = useRoute<BankDataBean>();
  const cards = useRecordList(() => new BankManageController(), { loading: true });
  const addCard = async () => {
    // The result isn't looked at, so the list is refreshed even when the doctor comes back without
    // a new card.
    await nav.openPage(() => <PageAddCard />).result;
    void overlay.during(cards.refresh());
  };

  const header = (
    <>
      <section className="detail-card bank-cards-new">
        <h2>添加银行卡·安全 便捷 优惠</h2>
        <p>支持快速绑卡，只需输入银行卡基本信息</p>
        <div>{WidgetButton.buttonWithIcon(() => void addCard())}</div>
      </section>
      <h2 className="bank-cards-heading">我的卡</h2>
    </>
  );
  return (
    <div className="page bank-cards">
      {NvrAppBar.titleAppbar('银行卡管理')}
      <PagedListView list={cards} isWhole header={header} className="bank-cards-own">
        {(card) => (
          <SimpleCardItem
            key={card.id}
            card={card}
            onDefault={() => void cards.defaultBankSet(card)}
            onTap={isSelecting ? () => page.close(card) : undefined}
          />
        )}
      </PagedListView>
    </div>
  );
}
