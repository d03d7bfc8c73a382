import { personalApi } from '@/api_repository';
import type { AddressBean } from '@/api_repository/models';
import { PageEmpty } from '@/base_business/empty/PageEmpty';
import { PagedListView } from '@/base_business/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { useRoute } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import './address-list.css';

/** Where things can be sent to the doctor. `withSelect` closes the page with the address that he taps. */
export function PageAddressList({ withSelect }: { withSelect: boolean }) {
  const page = useRoute<AddressBean>();
  const addresses = useRecordList(() => new RecordList<AddressBean>(() => personalApi.deliveryQueryList()));
  return (
    <div className="address-list">
      {NvrAppBar.titleAppbar('地址管理')}
      <PagedListView list={addresses} isWhole placeholder={<PageEmpty />}>
        {(address) => (
          <button key={address.id} type="button" disabled={!withSelect} onClick={() => page.close(address)}>
            <strong>{address.userName}</strong>
            {address.userPhone}
            <p>{[address.provinceName, address.cityName, address.countyName].join(' ')}</p>
            <p>{address.address}</p>
          </button>
        )}
      </PagedListView>
    </div>
  );
}
