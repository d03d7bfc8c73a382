/*
 * Lets a doctor browse examinations by category, part and name, and send one into a consultation.
 * The controller holds the chosen indexes and the product list; the page reads them as an observer
 * and so is drawn again when they change. Recommending goes from a product's card to the price
 * dialog, whose confirmation sends the offer and closes both dialog and page. The orderId is used
 * only for that sending.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import type { ExamineProductModel } from '@/api_repository/models';
import { IMExamine } from '@/module_doctor_helper/examinations/products/IMExamine';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useOwned } from '@/core/bloc';
import { nav, useRoute } from '@/core/navigation';
import { W } from '@/core/screen';
import { NumberUtil } from '@/core/utils/NumberUtil';
import { NvrAppBar, SearchFieldWidget } from '@/ui_kit';
import { NetworkPicture } from '@/ui_kit/pictures/NetworkPicture';
import { ExamineProductController } from './ExamineProductController';
import { PriceEditDialog } from './PriceEditDialog';
import './products.css';

/** What a doctor can recommend to the patient of a consultation. */
export const PageExamineList = observer(function PageExamineList({ orderId }: { orderId: number }) {
  const page = useRoute();
  const controller = useOwned(() => new ExamineProductController());
  /** Another category is shown whole, so the search field starts anew. */
  const [searches, setSearches] = useState(0);
  const { categories, categoryIndex, subCategories, subCategoryIndex } = controller;
  // The first load, which brings the categories along with the products. The void makes the effect
  // return undefined, since React would take a returned promise for a cleanup function.
  useEffect(() => void controller.reload(), [controller]);

  const choose = (select: () => void) => {
    // This number is the search field's key: when it goes from 0 to 1, React drops the old field
    // with its text and mounts an empty one. The controller forgets the name in the same step,
    // since a category is listed without one, so field and products agree.
    setSearches(searches + 1);
    select();
  };
  const recommend = (product: ExamineProductModel) => {
    // It may use dialog, which is declared further down, because it runs only on confirmation,
    // when dialog has its value. Sending is not awaited, so dialog and page close without waiting
    // for the server.
    const send = (price: number) => {
      IMExamine.sendExamineWitID(product.id, price, orderId);
      dialog.close();
      page.close();
    };
    // It has no button that only closes it.
    const dialog = nav.openDialog(() => <PriceEditDialog product={product} onConfirm={send} />, { closesOnTapOutside: true });
  };

  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '检测服务' })}
      <SearchFieldWidget key={searches} hint="搜索商品" onChanged={controller.search} />
      <Choices
        className="product-categories"
        names={categories.map(({ name }) => name)}
        selected={categoryIndex}
        onSelect={(index) => choose(() => controller.getListWithCategoryTab(index))}
      />
      <Choices
        className="product-parts"
        names={subCategories.map(({ name }) => name)}
        selected={subCategoryIndex}
        onSelect={(index) => choose(() => controller.getListWithCategorySubTab(index))}
      />
      <PagedListView list={controller.products} refresh={controller.reload} className="products">
        {(product) => <ProductCard key={product.id} product={product} onRecommend={() => recommend(product)} />}
      </PagedListView>
    </div>
  );
});

/**
 * The 'center' brings the choice to the middle of its row, so that its neighbours come into view;
 * 'nearest' avoids vertical scrolling where the row is already visible.
 */
const showWhole = (choice: HTMLElement) => choice.scrollIntoView({ behavior: 'smooth', block: 'nearest', inline: 'center' });

interface ChoicesProps {
  className: string;
  names: string[];
  selected: number;
  onSelect: (index: number) => void;
}

/**
 * Without names nothing is drawn: so it is for the categories until they arrive, and for the parts
 * of a category that has none. The selection goes by index, so two choices with the same name stay
 * apart.
 */
const Choices = ({ className, names, selected, onSelect }: ChoicesProps) =>
  names.length > 0 && (
    <div className={className} role="tablist">
      {names.map((name, index) => (
        <button
          key={index}
          type="button"
          role="tab"
          aria-selected={index === selected}
          onClick={({ currentTarget }) => {
            showWhole(currentTarget);
            onSelect(index);
          }}
        >
          {name}
        </button>
      ))}
    </div>
  );

/**
 * Shows the catalogue's price. The price that is sent is settled later, in the dialog that
 * onRecommend opens, and may differ.
 */
const ProductCard = ({ product: { pic, name, price }, onRecommend }: { product: ExamineProductModel; onRecommend: () => void }) => (
  <article>
    <NetworkPicture address={pic} style={{ width: '100%', height: W(170), objectFit: 'cover' }} />
    <h3>{name}</h3>
    <p>
      ¥{NumberUtil.removeZeros(price)}
      <button type="button" aria-label={`推荐${name}`} onClick={onRecommend}>
        推荐
      </button>
    </p>
  </article>
);
