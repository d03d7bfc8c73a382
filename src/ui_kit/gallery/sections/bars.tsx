/*
 * Shows the bars that NvrAppBar builds, each called as a plain function and placed in an exhibit.
 * Their callbacks send a word of their own to report, so the log tells which action ran; a menu
 * choice adds its value after the word.
 */
import { NvrAppBar } from '../..';
import { Exhibit, GallerySection } from '../GallerySection';

/**
 * The home bar appears for 0, 9, 10 and 100 unread messages. The count is part of each exhibit's
 * name, which tells the four apart, but their log words are the same.
 */
export default function Bars() {
  return (
    <GallerySection title="Bars">
      {(report) => (
        <>
          <Exhibit name="getTitleAppBarNormal white">{NvrAppBar.getTitleAppBarNormal({ title: '患者详情', isWhiteTheme: true })}</Exhibit>
          <Exhibit name="getTitleAppBarNormalRight">{NvrAppBar.getTitleAppBarNormalRight(() => report('right'), '任务规则', '任务管理')}</Exhibit>
          <Exhibit name="titleAppbar">{NvrAppBar.titleAppbar('完善信息', { rightTitle: '保存', rightCallback: () => report('save') })}</Exhibit>
          <Exhibit name="titleAppbar white">{NvrAppBar.titleAppbar('完善信息', { isWhite: true })}</Exhibit>
          <Exhibit name="titleAppbarWithRightImage">
            {NvrAppBar.titleAppbarWithRightImage(() => report('image'), 'images/consultation_calendar.png', '会诊管理')}
          </Exhibit>
          <Exhibit name="titleAppbarWithRightImageAndPop">{NvrAppBar.titleAppbarWithRightImageAndPop((value) => report('menu', value))}</Exhibit>
          {[0, 9, 10, 100].map((unread) => (
            <Exhibit key={unread} name={`getTitleAppBarHomeWidget ${unread}`}>
              <div style={{ background: 'var(--green)' }}>
                {NvrAppBar.getTitleAppBarHomeWidget(
                  () => report('guide'),
                  () => report('messages'),
                  unread,
                )}
              </div>
            </Exhibit>
          ))}
        </>
      )}
    </GallerySection>
  );
}
