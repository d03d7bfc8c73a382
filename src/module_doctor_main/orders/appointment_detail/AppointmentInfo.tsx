/*
 * Lists what the patient gave when booking: who he is, his phone number, the reserved time, the
 * description and the pictures.
 */
import type { OrderItemEntity } from '@/api_repository/models';
import { ExpandableText } from '@/base_business/page_parts/expandable_text/ExpandableText';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { CommonListItem } from '@/ui_kit/lists/CommonListItem';
import { PictureGrid } from '@/ui_kit/pictures/PictureGrid';

export function AppointmentInfo({ order }: { order: OrderItemEntity }) {
  const { patientName, patientSex, patientAge = '', patientPhone = '', reserveEndTime = 0, diseaseDesc = '', imageUrls } = order;
  // Splitting an empty string would give one empty address and so a picture without a source,
  // hence the check. 'a.png,b.png' gives two addresses.
  const pictures = imageUrls ? imageUrls.split(',') : [];
  const patient = `${patientName} （${patientSex === 1 ? '男' : '女'} | ${patientAge}岁）`;
  return (
    <section className="detail-card">
      <h2>预约信息</h2>
      {CommonListItem.mySimpleListItem(patient, '就诊人:')}
      {CommonListItem.mySimpleListItem(patientPhone, '手机号:')}
      {CommonListItem.mySimpleListItem(TimeUtil.getNowTimeFormat1IgnoreSS(reserveEndTime), '预约时间:')}
      {CommonListItem.mySimpleListItem('', '预约描述:')}
      <ExpandableText text={diseaseDesc} />
      {CommonListItem.mySimpleListItem('', '相关资料:')}
      <PictureGrid addresses={pictures} label="资料" />
    </section>
  );
}
