/*
 * Offers an article for patients as an OfferCard without further content; a tap opens it by its
 * eduId, or 0 without one.
 */
import { nav } from '@/core/navigation';
import type { PatientArticleImModel } from '../../messages/payloads';
import { OfferCard } from './OfferCard';

export class PatientArticleIMMessage {
  static readonly article = ({ message: { eduId = 0, imgUrl, title } }: { message: PatientArticleImModel }) => (
    <OfferCard kind="患教资料" picture={imgUrl} title={title} onTap={() => void nav.push('/pagePagePatientArticleDetail', eduId)} />
  );
}
