import { examinationApi } from '@/api_repository';
import type { ReportOrderDetailContentModel } from '@/api_repository/models';
import { addPicture } from '@/base_business/files/image_upload/addPicture';
import { ask } from '@/core/ask';
import { AddTile, PictureGrid } from '@/ui_kit';

interface Props {
  order: ReportOrderDetailContentModel;
  onChanged: () => void;
}

/** The picture of the paper with which the sample goes to the laboratory; it can be given once. */
export function ApplicationForm({ order: { id, applyFormUrl }, onChanged }: Props) {
  const store = async (address: string) => {
    await ask(() => examinationApi.detectionReportApplyUpload(id, address), { loading: '加载中....' });
    // A failed answer may still have reached the server.
    onChanged();
  };
  return (
    <div className="application-form">
      {applyFormUrl ?
        <PictureGrid addresses={[applyFormUrl]} label="检测申请单" />
      : <AddTile icon="images/add_medicine_icon.png" caption="上传检测申请单" onTap={() => addPicture((address) => void store(address))} />}
    </div>
  );
}
