/*
 * Collects a hospital's name and address and reports them through a `CertifyCubit`. The address
 * comes from a dialog, the name from a text controller. Saving doesn't close the page itself: the
 * cubit's state gains a report, the listener sees it, and the route closes with a search item
 * built from it, which `CertifySearch` awaits.
 */
import { useState } from 'react';
import { CertifySearchItemModel } from '@/api_repository/models';
import { CommonAddressSelector, type ChosenRegion } from '@/base_business/page_parts/regions/CommonAddressSelector';
import { useBlocListener, useOwned } from '@/core/bloc';
import { nav, useRoute } from '@/core/navigation';
import { CommonButton, CommonListItem, NvrAppBar, TextEditingController, ToastUtil } from '@/ui_kit';
import { CertifyCubit } from './CertifyCubit';
import '@/base_business/doctor/certification/form-card.css';
import './AddHospital.css';

/** Adds a hospital that the master data doesn't know; closes with it. */
export function AddHospital() {
  const route = useRoute<CertifySearchItemModel>();
  const cubit = useOwned(() => new CertifyCubit());
  // The lazy initializer keeps one controller for the life of the page, so the typed name survives
  // a new render.
  const [name] = useState(() => new TextEditingController());
  const [address, setAddress] = useState<ChosenRegion>();

  // A state without a report, such as loading, leaves the page open. A report with `data` 57
  // closes it with id "57"; one without `data` gives id "0".
  useBlocListener(cubit, ({ hospitalReportModel }) => {
    if (hospitalReportModel) route.close(new CertifySearchItemModel({ id: String(hospitalReportModel.data ?? 0), name: name.text }));
  });

  const selectAddress = () => {
    const dialog = nav.openDialog(() => (
      <CommonAddressSelector
        title="请选择医院地址"
        loading
        onSelected={(selected) => {
          // The selector only reports the region, so closing the dialog is up to this callback.
          setAddress(selected);
          dialog.close();
        }}
      />
    ));
  };
  // Both the name and the address are required. A region entry without an id is sent as an empty
  // string.
  const save = () => {
    if (!name.text || !address) ToastUtil.show('请输入医院名称');
    else void cubit.hospitalReport(address.province.id ?? '', address.city.id ?? '', address.district.id ?? '', name.text);
  };

  return (
    <div className="page add-hospital">
      {NvrAppBar.getTitleAppBarNormal({ title: '添加医院' })}
      <section className="form-card">
        {CommonListItem.listItem(name, '请输入', '医院名称')}
        {CommonListItem.listItemWithSelect(address?.text ?? '请选择', '医院地址', { onTap: selectAddress })}
      </section>
      <div className="add-hospital-save">{CommonButton.singleConfirmButton(save, { text: '保存' })}</div>
    </div>
  );
}
