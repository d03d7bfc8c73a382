import { PrescriptionManagerRepository } from '@/api_repository';
import type { QaMenuListBodyItemModel } from '@/api_repository/models';
import { AnswerCubit } from '@/base_business/answers/AnswerCubit';
import { AnswerView } from '@/base_business/answers/AnswerView';
import { PageCommonEmpty } from '@/base_business/empty/PageCommonEmpty';
import { showHelpPhone } from '@/base_business/help_phone/HelpPhoneDialog';
import { useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { settings } from '@/core/settings';
import { NvrAppBar, WidgetImage } from '@/ui_kit';
import './career-guide.css';

/** The kind of help menus that guide through the practice. */
const guide = 2;
const mostTopics = 6;

/** First help for a doctor who practises here: whom to call, and what others ask. */
export function PageCareerGuide() {
  const menus = useOwned(() => new AnswerCubit(() => new PrescriptionManagerRepository().qaMenuList(1, guide)));
  return (
    <div className="career-guide">
      {NvrAppBar.getTitleAppBarNormal({ title: '执业指南' })}
      <AnswerView cubit={menus} waiting={<PageCommonEmpty />}>
        {({ data }) =>
          data?.data?.length ? (
            <main>
              <button type="button" className="career-guide-service" onClick={showHelpPhone}>
                {WidgetImage.asset('images/page_me_call.png')}
                联系客服
                <span>{settings.servicePhone.shown}</span>
                {WidgetImage.asset('images/common_to_right.png')}
              </button>
              {data.total !== 0 && <Guide topics={data.data} />}
            </main>
          ) : (
            <PageCommonEmpty />
          )
        }
      </AnswerView>
    </div>
  );
}

function Guide({ topics }: { topics: QaMenuListBodyItemModel[] }) {
  const arrow = WidgetImage.asset('images/common_to_right_72.png');
  return (
    <>
      <section>
        <header>
          <h2>Nuvarel互联网医执业指南</h2>
          {topics.length > mostTopics && (
            <button type="button" onClick={() => void nav.push('/pageHelpCenterHome', guide)}>
              查看更多
              {arrow}
            </button>
          )}
        </header>
        {topics.slice(0, mostTopics).map(({ id = 0, name = '' }) => (
          <button key={id} type="button" className="career-guide-topic" onClick={() => void nav.push('/pageHelpCenterDetail', { type: guide, menuId: id })}>
            <span>{name}</span>
            {arrow}
          </button>
        ))}
      </section>
      <p>
        温馨提示：
        <br />
        在使用Nuvarel互联网医院的过程中，如有系统问题请致电：
        <br />
        <button type="button" onClick={showHelpPhone}>
          {settings.servicePhone.shown}
        </button>
        <br />
        上班时间：周一至周五9:00-12:00 13:30-20:00因咨询人数较多，如遇繁忙或无人接听，请耐心等待。
      </p>
    </>
  );
}
