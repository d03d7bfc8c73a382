/*
 * Explains the doctors' liability insurance in three fixed questions and answers. The first two
 * answers are the texts below; the third is a button with the service number that opens the help
 * phone dialog.
 */
import { showHelpPhone } from '@/base_business/page_parts/help_phone/HelpPhoneDialog';
import { HelpAnswer } from '@/base_business/page_parts/help_topics/HelpAnswer';
import { settings } from '@/core/settings';
import { NvrAppBar, WidgetImage } from '@/ui_kit';
import './insurance.css';

const meaning =
  '医师责任险，全称为“医师执业责任保险”。是指由投保人购买的，被保险人（医师）因为过失行为，直接导致病人身体受到伤害甚至死亡，依法应负担赔偿的责任，保险公司对被保险人（医师）负赔偿的责任。';
/**
 * The parts are joined with line breaks into a single paragraph. HTML folds a line break into a
 * space by default, so whether they show as separate lines depends on the white-space rule in the
 * style sheet.
 */
const coverage = [
  '保障的责任内容如下：',
  '1、在保险期间或保险合同载明的追溯期内，投保的医生在Nuvarel平台执业问诊服务过程中，因过错等不当行为造成患者人身损害，且由患者或其代理人在保险期间内首次向该医生或Nuvarel平台提出赔偿请求的，依法应由Nuvarel平台承担的民事赔偿责任，或依据该医生与Nuvarel平台签订的协议应由该医生分担的经济损失，保险公司根据保险合同的约定负责赔偿。',
  '2、医生被提起诉讼或仲裁，事先经保险公司书面同意支付的合理的、必要的法律费用（包括且不限于诉讼费、鉴定费、取证费、案件受理费、评估费、公证费、律师费、仲裁费及其他相关费用等），保险公司按约定负责赔偿。',
].join('\n');

export const InsuranceDetailPage = () => (
  <div className="page">
    {NvrAppBar.titleAppbar('医责险')}
    <main className="page-cards insurance-answers">
      <HelpAnswer question="Q1: 医责险是什么？">
        <p>{meaning}</p>
      </HelpAnswer>
      <HelpAnswer question="Q2: 医责险保障什么？">
        <p>{coverage}</p>
      </HelpAnswer>
      <HelpAnswer question="Q3: 如何查询个人医责险">
        <button type="button" onClick={showHelpPhone}>
          {WidgetImage.asset('images/page_me_call.png')}
          {settings.servicePhone.shown}
          <span>联系Nuvarel客服</span>
        </button>
      </HelpAnswer>
    </main>
  </div>
);
