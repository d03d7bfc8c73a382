/*
 * Lists the kinds of follow-up, lets the doctor add or delete them, and leads from a tapped one to
 * the page where its visits are planned. The list and the text of the new name both live in one
 * VisitAddController, which also does the sending. If a patient's id was given, his record is
 * fetched before the next page opens.
 */
import { patientApi } from '@/api_repository';
import type { PatientEntity, VisitTypeModel } from '@/api_repository/models';
import { PageCommonEmptyNew } from '@/base_business/page_parts/empty/PageCommonEmptyNew';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { networkText } from '@/core/ask';
import { askThenOpen } from '@/core/askThenOpen';
import { nav } from '@/core/navigation';
import { CommonButton, CommonDialog, NvrAppBar, SwipeRow, SwipeRows, ToastUtil, WidgetImage } from '@/ui_kit';
import { PageAddVisitDetail } from '../new_plan/PageAddVisitDetail';
import { firstLetterOf } from './firstLetterOf';
import { VisitAddController } from './VisitAddController';
import '../follow-up.css';
import './plan-types.css';

/**
 * Counted in the text as typed, before the controller puts its ending behind it.
 */
const shortestName = 2;

/** The doctor's kinds of follow-up, from each of which he plans visits; with a patient's id, for this one. */
export function PageAddVisit({ patientId }: { patientId?: number }) {
  const types = useRecordList(() => new VisitAddController());

  const add = () => {
    const confirm = async () => {
      // The dialog closes only once the kind has been added. After a failure it stays open with
      // the name still in it, ready for another try.
      if (types.typeNameController.text.length < shortestName) ToastUtil.show('请输入服务名称');
      else if (await types.addVisitType()) dialog.close();
    };
    const dialog = nav.openDialog(() => CommonDialog.commonInputTipDialog(() => void confirm(), types.typeNameController), { closesOnTapOutside: false });
  };
  const remove = ({ id }: VisitTypeModel) => {
    // Closed before the request is sent, so a second tap can't delete twice.
    const confirm = () => {
      dialog.close();
      void types.deleteVisitType(id);
    };
    const dialog = nav.openDialog(() => CommonDialog.confirmDialog(confirm, { title: '确定删除' }));
  };

  const plan = async (type: VisitTypeModel) => {
    const open = (patient?: PatientEntity) => nav.openPage(() => <PageAddVisitDetail visitType={type} patient={patient} />);
    // Without a patient the plan starts with an empty list of them, and there is nothing to fetch.
    if (!patientId) return void open();
    // An answer without a patient in it shows the network text and opens nothing, rather than a
    // plan that lacks him.
    await askThenOpen(() => patientApi.getPatient(patientId), ({ data }) => (data ? open(data) : ToastUtil.show(networkText)), { loading: true });
  };

  return (
    <div className="page">
      {NvrAppBar.titleAppbar('新增随访')}
      {WidgetImage.asset('images/visit_add_header.png', { width: '100%' })}
      <SwipeRows>
        <PagedListView
          list={types}
          isWhole
          placeholder={<PageCommonEmptyNew picture="images/common_empty_icon.png" text="暂无服务类型，请通过下方按钮新增。" />}
        >
          {(type) => (
            <SwipeRow key={type.id} actions={[{ key: 'delete', text: '删除', color: '#fff', onClick: () => remove(type) }]}>
              <button type="button" className="plan-type" onClick={() => void plan(type)}>
                <span className="plan-type-letter" aria-hidden>
                  {firstLetterOf(type.name)}
                </span>
                <span className="plan-type-name">{type.name}</span>
                {WidgetImage.asset('images/common_to_right.png')}
              </button>
            </SwipeRow>
          )}
        </PagedListView>
      </SwipeRows>
      {CommonButton.bottomButton(add, { title: '新增服务类型' })}
    </div>
  );
}
