/*
 * Holds the fields of a delivery address, tells what is still missing and saves the result.
 * `complaint` and `save` both read the fields through `bean`, so what is checked is also what is
 * sent. With a `model` saving updates that address; without one it creates an address through
 * `sendOnce`. `save` doesn't look at `complaint`, so the caller has to do that first.
 */
import { personalApi } from '@/api_repository';
import { AddressBean } from '@/api_repository/models';
import { Form } from '@/base_business/forms/drafts/Form';
import type { ChosenRegion } from '@/base_business/page_parts/regions/CommonAddressSelector';
import { everyRecord } from '@/base_business/forms/sent_once/everyRecord';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ask } from '@/core/ask';
import type { JsonObject } from '@/core/records';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { regionText } from './regionText';

type Region = Pick<AddressBean, 'provinceCode' | 'provinceName' | 'cityCode' | 'cityName' | 'countyCode' | 'countyName'>;

/** A delivery address while the doctor writes it, or changes one of his. */
export class NewAddressController extends Form<NewAddressController> {
  readonly userName: TextEditingController;
  readonly userPhone: TextEditingController;
  readonly address: TextEditingController;
  region: Region;

  constructor(private readonly model?: AddressBean) {
    super();
    const { provinceCode, provinceName, cityCode, cityName, countyCode, countyName } = model ?? {};
    this.userName = new TextEditingController(model?.userName);
    this.userPhone = new TextEditingController(model?.userPhone);
    this.address = new TextEditingController(model?.address);
    this.region = { provinceCode, provinceName, cityCode, cityName, countyCode, countyName };
    this.hold(['userName', 'userPhone', 'address', 'region']);
  }

  /**
   * Takes the region from the given content and not from this form, and makes one line of its
   * names.
   */
  written({ region }: JsonObject): Record<string, string> {
    return { region: regionText(region as Region) };
  }

  /**
   * Without a region the three missing names join to two blanks; trimming leaves an empty text, so
   * that the row counts as not filled in.
   */
  get regionText(): string {
    return regionText(this.region).trim();
  }

  /** What still has to be done before it can be saved. */
  get complaint(): string {
    const { userName, userPhone, address } = this.bean;
    if (!userName) return '请填写收件人姓名';
    if (!userPhone) return '请填写收件人手机号码';
    // A 1 and ten more digits, nothing before or after. The name and the street are trimmed in
    // `bean` but the phone is not, so a blank in it ends up here.
    if (!/^1\d{10}$/.test(userPhone)) return '手机号格式不正确';
    return address ? '' : '请填写详细地址';
  }

  /**
   * Codes and names are replaced together in one step, so a code never stands beside the name of
   * another region.
   */
  setRegion({ province, city, district }: ChosenRegion): void {
    const codes = { provinceCode: province.id, cityCode: city.id, countyCode: district.id };
    this.set({ region: { ...codes, provinceName: province.name, cityName: city.name, countyName: district.name } });
  }

  /** The saved address, once the server has it. */
  async save(): Promise<AddressBean | undefined> {
    // `bean` is built once here, so typing while the request runs changes neither what is sent nor
    // what is returned.
    const { model, bean } = this;
    // The answer only tells whether the update went through; what comes back is the address as it
    // was sent.
    if (model) return (await ask(() => personalApi.deliveryUpdate(bean), { loading: true })) && bean;
    const sent = await sendOnce({
      name: 'address new',
      content: bean,
      send: () => personalApi.deliveryCreate(bean),
      find: findAddresses,
      title: ({ userName, address }) => `${userName} ${address}`,
      // The id stands after the spread because `bean` has none for a new address and would
      // otherwise override it.
      amend: (id) => personalApi.deliveryUpdate(new AddressBean({ ...bean, id })),
    });
    // A new address is returned without an id, so the caller can take it as a sign of success but
    // not use it to address the record.
    return sent && bean;
  }

  private get bean(): AddressBean {
    return new AddressBean({
      id: this.model?.id,
      userName: this.userName.text.trim(),
      userPhone: this.userPhone.text,
      address: this.address.text.trim(),
      ...this.region,
    });
  }
}

const keys = ['userName', 'userPhone', 'address', 'provinceCode', 'cityCode', 'countyCode'] as const;

async function findAddresses(sent: Pick<AddressBean, (typeof keys)[number]>): Promise<number[]> {
  const addresses = await everyRecord(() => personalApi.deliveryQueryList());
  // Compares what was written, as a new address has no id to look for. A value missing on one side
  // equals an empty text on the other. Several equal addresses give several ids, and none gives an
  // empty array.
  return addresses.filter((one) => keys.every((key) => (one[key] ?? '') === (sent[key] ?? ''))).map(({ id = 0 }) => id);
}
