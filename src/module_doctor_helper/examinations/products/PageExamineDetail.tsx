/*
 * Shows a product's picture, name, price and description. All but the price is loaded by id; the
 * price comes from the arguments, so the page shows what the caller passed even where the loaded
 * product has another.
 */
import { examinationApi } from '@/api_repository';
import { DetailPage } from '@/base_business/page_parts/detail_pages/DetailPage';
import { W } from '@/core/screen';
import { withDecimals } from '@/core/utils/withDecimals';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';
import { NetworkPicture } from '@/ui_kit/pictures/NetworkPicture';
import './products.css';

/**
 * The route table casts the pushed value to this type without checking it, so the caller must give
 * both fields.
 */
export interface ProductArguments {
  id: number;
  /** At which it was recommended; the catalogue's may be another. */
  price: number;
}

export function PageExamineDetail({ id, price }: ProductArguments) {
  return (
    <DetailPage title="产品详情" id={id} load={(asked) => examinationApi.productDetail(asked)}>
      {({ pic, name, content }) => (
        <>
          <NetworkPicture address={pic} style={{ flex: 'none', width: '100%', height: W(260), borderRadius: 'var(--corner)', objectFit: 'cover' }} />
          <section className="detail-card product-head">
            <h2>{name}</h2>
            <p>¥{withDecimals(price)}</p>
          </section>
          <section className="detail-card">
            <SafeHtml html={content} className="product-content" />
          </section>
        </>
      )}
    </DetailPage>
  );
}
