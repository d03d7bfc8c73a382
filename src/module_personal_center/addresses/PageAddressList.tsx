/*
 * Lists the delivery addresses, from which the doctor can pick one, change one or add one.
 * Changing and adding share `edit`, which opens the form page, waits for it to close and loads the
 * list again. `withSelect` only decides whether a card is a button that closes the page with its
 * address or a plain box; the swipe action for editing is there in both cases.
 */
import { personalApi } from '@/api_repository';
import type { AddressBean } from '@/api_repository/models';
import { PageEmpty } from '@/base_business/page_parts/empty/PageEmpty';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { nav, useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { CommonButton, NvrAppBar, SwipeRow, SwipeRows } from '@/ui_kit';
import { PageNewAddress } from './PageNewAddress';
import { regionText } from './regionText';
import './address-list.css';

/** Where things can be sent to the doctor. `withSelect` closes the page with the address that he taps. */
export function PageAddressList({ withSelect }: { withSelect: boolean }) {
  const page = useRoute<AddressBean>();
  const addresses = useRecordList(() => new RecordList<AddressBean>(() => personalApi.deliveryQueryList()), { loading: true });

  // Without an address the form starts empty. What the form closes with is not used: the server's
  // list is loaded again instead, which also brings the id of a new address.
  const edit = async (address?: AddressBean) => {
    await nav.openPage(() => <PageNewAddress model={address} />).result;
    // This page may itself have been closed while the form was open; then there is no list left to
    // renew and no loading sign to show.
    if (page.isOpen) void overlay.during(addresses.refresh());
  };

  return (
    <div className="page address-list">
      {NvrAppBar.titleAppbar('地址管理')}
      <SwipeRows>
        <PagedListView list={addresses} isWhole placeholder={<PageEmpty />}>
          {(address) => (
            <SwipeRow key={address.id} actions={[{ key: 'edit', text: '编辑', onClick: () => void edit(address) }]}>
              {withSelect ? (
                <button type="button" className="detail-card address-card" onClick={() => page.close(address)}>
                  <Address address={address} />
                </button>
              ) : (
                <div className="detail-card address-card">
                  <Address address={address} />
                </div>
              )}
            </SwipeRow>
          )}
        </PagedListView>
      </SwipeRows>
      {CommonButton.bottomButton(() => void edit(), { title: '新建收货地址' })}
    </div>
  );
}

/**
 * Returns a bare fragment, because the card around it is a button or a plain box.
 */
const Address = ({ address }: { address: AddressBean }) => (
  <>
    <strong>{address.userName}</strong>
    {address.userPhone}
    <p>{regionText(address)}</p>
    <p>{address.address}</p>
  </>
);
