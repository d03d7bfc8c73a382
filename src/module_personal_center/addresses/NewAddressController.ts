import { action, makeObservable, observableRef } from 'mobx';
import { personalApi } from '@/api_repository';
import { AddressBean, PhraseBase } from '@/api_repository/models';
import type { ChosenRegion } from '@/base_business/regions/CommonAddressSelector';
import { ask } from '@/core/ask';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { regionText } from './regionText';

type Region = Pick<AddressBean, 'provinceCode' | 'provinceName' | 'cityCode' | 'cityName' | 'countyCode' | 'countyName'>;

const regionOf = ({ provinceCode, provinceName, cityCode, cityName, countyCode, countyName }: Region): Region => ({
  ...{ provinceCode, provinceName, cityCode, cityName },
  ...{ countyCode, countyName },
});

/** A delivery address while the doctor writes it, or changes one of his. */
export class NewAddressController {
  readonly userName: TextEditingController;
  readonly userPhone: TextEditingController;
  readonly address: TextEditingController;
  region: Region;
  readonly #atFirst: AddressBean;
  /** What was sent last as a new address: the answer may have got lost, and the address be there for good. */
  #sent: AddressBean | undefined;

  constructor(private readonly model?: AddressBean) {
    this.userName = new TextEditingController(model?.userName);
    this.userPhone = new TextEditingController(model?.userPhone);
    this.address = new TextEditingController(model?.address);
    this.region = regionOf(model ?? {});
    this.#atFirst = this.bean;
    makeObservable(this, { region: observableRef, setRegion: action });
  }

  get isChanged(): boolean {
    return !isSame(this.bean, this.#atFirst);
  }

  get regionText(): string {
    return regionText(this.region).trim();
  }

  /** What still has to be done before it can be saved. */
  get complaint(): string {
    const { userName, userPhone, address } = this.bean;
    if (!userName) return '请填写收件人姓名';
    if (!userPhone) return '请填写收件人手机号码';
    if (!/^1\d{10}$/.test(userPhone)) return '手机号格式不正确';
    return address ? '' : '请填写详细地址';
  }

  setRegion({ province, city, district }: ChosenRegion): void {
    this.region = {
      ...{ provinceCode: province.id, provinceName: province.name },
      ...{ cityCode: city.id, cityName: city.name },
      ...{ countyCode: district.id, countyName: district.name },
    };
  }

  /** The saved address, once the server has it. */
  async save(): Promise<AddressBean | undefined> {
    const { bean } = this;
    return (await ask(() => this.send(bean), { loading: true })) && bean;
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

  private async send(bean: AddressBean): Promise<PhraseBase> {
    if (this.model) return personalApi.deliveryUpdate(bean);
    const sent = this.#sent;
    if (sent) {
      const { code, msg, data } = await personalApi.deliveryQueryList();
      if (code !== 0) return new PhraseBase({ code, msg });
      const id = data?.data?.findLast((address) => isSame(address, sent))?.id;
      if (id !== undefined) return personalApi.deliveryUpdate(new AddressBean({ ...bean, id }));
    }
    this.#sent = bean;
    return personalApi.deliveryCreate(bean);
  }
}

const keys = ['userName', 'userPhone', 'address', 'provinceCode', 'cityCode', 'countyCode'] as const;
const isSame = (one: AddressBean, other: AddressBean): boolean => keys.every((key) => (one[key] ?? '') === (other[key] ?? ''));
