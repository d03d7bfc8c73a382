/*
 * Draws the form for a new or an existing address over a NewAddressController that `useDraft`
 * provides. The page has two ways out: `leave` behind the back button, and `finish` once the
 * address is saved. As an observer it redraws the region row when the form's region changes.
 */
import { observer } from 'mobx-react-lite';
import type { AddressBean } from '@/api_repository/models';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { CommonAddressSelector } from '@/base_business/page_parts/regions/CommonAddressSelector';
import { nav } from '@/core/navigation';
import { CommonButton, CommonListItem, NvrAppBar, ToastUtil } from '@/ui_kit';
import { NewAddressController } from './NewAddressController';
import './new-address.css';

interface Props {
  /** The address to change; the page closes with what has become of it. */
  model?: AddressBean;
}

const leftWidth = 80;

export const PageNewAddress = observer(function PageNewAddress({ model }: Props) {
  // The id is part of the draft's name, so that changes to address 7 are kept apart from those to
  // address 8 and from a new one, which is `address new`.
  const { form, leave, finish } = useDraft({ of: `address ${model?.id ?? 'new'}`, create: () => new NewAddressController(model) });

  const chooseRegion = () => {
    // The callback mentions `sheet` before it has a value; that works because it runs when a
    // region is picked, after `openDialog` has returned.
    const sheet = nav.openDialog(() => (
      <CommonAddressSelector
        onSelected={(region) => {
          form.setRegion(region);
          sheet.close();
        }}
      />
    ));
  };
  const save = async () => {
    // Shows one complaint at a time, and nothing is sent while there is one.
    if (form.complaint) return ToastUtil.show(form.complaint);
    const saved = await form.save();
    // When saving fails the page stays open with everything that was typed.
    if (!saved) return;
    // An address that was changed is handed back; a new one closes the page with undefined, so its
    // opener has to load it from the server.
    finish(model && saved);
  };

  return (
    <div className="page new-address">
      {NvrAppBar.titleAppbar('新建收货地址', { leftCallback: leave })}
      <main className="page-cards">
        <section className="row-card">
          {CommonListItem.listItem(form.userName, '请填写收件人姓名', '收件人', { leftWidth, maxLength: 20 })}
          {CommonListItem.listItem(form.userPhone, '请填写收件人手机号码', '手机号码', { leftWidth, keyboardType: 'tel', maxLength: 11 })}
          {CommonListItem.listItemWithSelect(form.regionText, '所在地区', { hint: '省市区', onTap: chooseRegion })}
          {CommonListItem.listItem(form.address, '街道、楼牌号等', '详细地址', { leftWidth, maxLength: 100, maxLine: 4 })}
        </section>
        <div className="page-submit">{CommonButton.singleConfirmButton(() => void save())}</div>
      </main>
    </div>
  );
});
