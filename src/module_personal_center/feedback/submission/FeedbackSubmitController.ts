import { action, makeObservable, observable, observableRef } from 'mobx';
import { CommonManagerRepository, personalApi } from '@/api_repository';
import type { BaseModel } from '@/api_repository/models';
import { FormDraft } from '@/base_business/drafts/FormDraft';
import { ask } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { list, record, text } from '@/core/records';
import { TextEditingController, ToastUtil } from '@/ui_kit';

class FeedbackDraft extends record({
  contact: text,
  content: text,
  imgs: list(text),
  /** All that was sent last: its answer may have got lost, and the staff have it. */
  sent: text,
}) {}

const shortestContent = 21;

/** What the doctor writes to the service staff. Until it is sent it waits on the phone, for each ticket on its own. */
export class FeedbackSubmitController {
  readonly contact = new TextEditingController(ConfigGlobal.currentUser?.mobile);
  readonly content = new TextEditingController();
  pictures: string[] = [];
  private sent = '';
  readonly #draft: FormDraft<FeedbackDraft>;
  readonly close: () => void;

  /** Without a ticket a new one is opened. */
  constructor(private readonly ticketId: number | undefined) {
    makeObservable<this, 'sent' | 'remember'>(this, { pictures: observableRef, sent: observable, setPictures: action, remember: action });
    this.#draft = new FormDraft<FeedbackDraft>(`cache_feedback_${ticketId ?? 'new'}`, FeedbackDraft);
    const former = this.#draft.read();
    if (former) {
      this.contact.setText(former.contact ?? '');
      this.content.setText(former.content ?? '');
      this.pictures = former.imgs ?? [];
      this.sent = former.sent ?? '';
    }
    this.close = this.#draft.follow(
      () => new FeedbackDraft({ contact: this.contact.text, content: this.content.text, imgs: this.pictures, sent: this.sent }),
    );
  }

  setPictures(pictures: string[]): void {
    this.pictures = pictures;
  }

  /** The answer tells whether it was sent. */
  async workOrderSubmit(): Promise<boolean> {
    const [contact, content] = [this.contact.text, this.content.text];
    const complaint = complaintAbout(contact, content);
    if (complaint) {
      ToastUtil.show(complaint);
      return false;
    }
    const answer = await ask(() => this.send(contact, content), { loading: true });
    if (!answer) return false;
    this.#draft.clear();
    ToastUtil.show('提交成功');
    return true;
  }

  private async send(contact: string, content: string): Promise<Pick<BaseModel, 'code' | 'msg'>> {
    const written = JSON.stringify([contact, content, this.pictures]);
    if (this.sent === written && (await this.hasArrived(content))) return { code: 0, msg: '' };
    this.remember(written);
    return personalApi.workOrderSubmit(contact, content, this.pictures, this.ticketId);
  }

  private remember(written: string): void {
    this.sent = written;
  }

  private async hasArrived(content: string): Promise<boolean> {
    const isIt = (written: { content?: string }) => written.content === content;
    if (this.ticketId === undefined) return !!(await new CommonManagerRepository().queryFeedbackList(1)).data?.data?.some(isIt);
    return !!(await personalApi.workOrderDetail(this.ticketId)).data?.trace?.some(isIt);
  }
}

function complaintAbout(contact: string, content: string): string {
  if (!/^1\d{10}$/.test(contact)) return '请输入正确的手机号';
  return content.length < shortestContent ? '问题描述需填写20字以上' : '';
}
