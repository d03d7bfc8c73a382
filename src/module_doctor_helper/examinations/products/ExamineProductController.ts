import { action, makeObservable, observable, observableRef } from 'mobx';
import { examinationApi } from '@/api_repository';
import { CategoryModel, SubCategoryModel, type ExamineProductModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { RecordList } from '@/core/list';

const everything = '全部';
const all = new CategoryModel({ name: everything, code: '0', parentId: 0 });

/** The catalogue of examinations, by category or by name. */
export class ExamineProductController {
  /** Empty until the server has told them. */
  categories: readonly CategoryModel[] = [];
  categoryIndex = 0;
  subCategoryIndex = 0;
  /** Empty until the doctor has chosen one. */
  #categoryCode = '';
  #name: string | undefined;
  readonly products = new RecordList<ExamineProductModel>((page) => examinationApi.productList(this.#categoryCode, this.#name, page));

  constructor() {
    makeObservable(this, {
      categories: observableRef,
      categoryIndex: observable,
      subCategoryIndex: observable,
      setCategories: action,
      choose: action,
    });
  }

  /** The parts of the chosen category, all of them together first. */
  get subCategories(): readonly SubCategoryModel[] {
    const { code, subList = [] } = this.categories[this.categoryIndex] ?? all;
    if (!subList.length || subList[0]?.name === everything) return subList;
    return [new SubCategoryModel({ name: everything, code, parentId: 0 }), ...subList];
  }

  async productCategory(): Promise<void> {
    const answer = await ask(() => examinationApi.productCategory());
    if (answer) this.setCategories([all, ...(answer.data ?? [])]);
  }

  /** The categories too, as long as they are missing. */
  reload = (): Promise<boolean> => {
    if (!this.categories.length) void this.productCategory();
    return this.products.refresh();
  };

  getListWithCategoryTab(index: number): void {
    this.choose(index, 0);
    this.list(this.categories[index]?.code ?? '');
  }

  getListWithCategorySubTab(index: number): void {
    this.choose(this.categoryIndex, index);
    this.list(this.subCategories[index]?.code ?? '');
  }

  /** Within the chosen category. The box tells its text again now and then. */
  search = (name: string): void => {
    if (name !== (this.#name ?? '')) this.list(this.#categoryCode, name);
  };

  setCategories(categories: CategoryModel[]): void {
    this.categories = categories;
  }

  choose(categoryIndex: number, subCategoryIndex: number): void {
    this.categoryIndex = categoryIndex;
    this.subCategoryIndex = subCategoryIndex;
  }

  private list(categoryCode: string, name?: string): void {
    this.#categoryCode = categoryCode;
    this.#name = name;
    void this.products.restart();
  }
}
