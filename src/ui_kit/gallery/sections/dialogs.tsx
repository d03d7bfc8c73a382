/*
 * Builds a table from entry names to functions that open a dialog, a sheet, a toast or the image
 * viewer, and renders one button for each entry. Callbacks with an outcome pass it to the report
 * function that GallerySection hands in, mostly with a leading word that tells them apart. The two
 * agreement dialogs can open themselves again, so they live in named functions outside the
 * component. The two input dialogs share one text controller.
 */
import { useState } from 'react';
import { nav } from '@/core/navigation';
import {
  BottomSheet,
  CommonDialog,
  NvrImageViewer,
  pictureOf,
  TextEditingController,
  ToastUtil,
  UIWidgetDialogAgreementUpdate,
  UiAgreementRichView,
  unavoidable,
  WidgetDialog,
  WidgetDialogAgreementApp,
} from '../..';
import { Exhibit, GallerySection } from '../GallerySection';

type Report = (...values: unknown[]) => void;

/**
 * Names itself in onShowAgain, so the dialog can come back any number of times with the same
 * report; each round is a new openDialog call with a new element.
 */
function openFirstRun(report: Report): void {
  nav.openDialog(
    () => (
      <WidgetDialogAgreementApp
        onPrivacy={() => report('privacy')}
        onUserAgreement={() => report('user agreement')}
        onShowAgain={() => openFirstRun(report)}
        onAgree={() => report('agreed')}
      />
    ),
    unavoidable,
  );
}

/**
 * Comes back through onShowAgain as openFirstRun does. This dialog gets no onUserAgreement
 * handler, so only "privacy" and "agreed" can be reported from here.
 */
function openUpdate(report: Report): void {
  nav.openDialog(
    () => <UIWidgetDialogAgreementUpdate onPrivacy={() => report('privacy')} onShowAgain={() => openUpdate(report)} onAgree={() => report('agreed')} />,
    unavoidable,
  );
}

const pictures = ['images/guide_platform_doctor.png', 'images/common_default_avatar.png', 'images/common_empty_icon.png'];

export default function Dialogs() {
  // Created once per mount by the lazy initialiser. Both input dialogs get this same controller,
  // so they work on one text.
  const [name] = useState(() => new TextEditingController());
  return (
    <GallerySection title="Dialogs">
      {(report) => {
        // Each key is both the button's label and its React key, so a repeated one would replace
        // the earlier entry. The values are functions because nothing may open while the section
        // renders.
        const open: Record<string, () => void> = {
          // The three alerts differ in their text: plain, markup with isHtml (two paragraphs
          // repeated four times, so eight), and the four-letter string 'null', which is not the
          // null value.
          showOKAlert: () => WidgetDialog.showOKAlert(() => report('ok'), '为保证账户安全，首次登录请使用验证码登录', '温馨提示'),
          'showOKAlert html': () => WidgetDialog.showOKAlert((dialog) => dialog.close(), '<p>第一段</p><p><b>第二段</b></p>'.repeat(4), '说明', { isHtml: true }),
          'showOKAlert null': () => WidgetDialog.showOKAlert(() => report('ok'), 'null', '温馨提示'),
          showConfirmNormal: () =>
            WidgetDialog.showConfirmNormal(
              (dialog) => dialog.close(),
              () => report('confirmed'),
              '在设置-应用-Nuvarel-权限中开启相机',
              { desc: '结束后患者不能再发送消息' },
            ),
          // nav.top is read when a callback runs, so the report tells whether a dialog is on top
          // at that moment. With nothing on top the value is undefined, not false.
          showConfirmTipNormal: () =>
            WidgetDialog.showConfirmTipNormal(
              () => report('supplement', nav.top?.isDialog),
              () => report('closed', nav.top?.isDialog),
            ),
          // The preselected entry is given by its text, 'bid', not by its position, 2. Item and
          // index are reported through separate callbacks.
          genBottomSelectDialog: () =>
            WidgetDialog.genBottomSelectDialog(['qd', 'st', 'bid', 'tid'], {
              selected: 'bid',
              onChanged: (item) => report('item', item),
              indexCallback: (index) => report('index', index),
            }),
          'genBottomSelectDialog long': () => WidgetDialog.genBottomSelectDialog(Array.from({ length: 30 }, (_, index) => `第${index + 1}项`)),
          BottomSheet: () => nav.openDialog(() => <BottomSheet title="疾病方案">诊断：原发性高血压</BottomSheet>),
          confirmDialog: () => nav.openDialog(() => CommonDialog.confirmDialog(() => report('confirmed'))),
          // name.text is read inside the callback, so the report holds the text at the time of
          // confirmation, not the text from when the dialog was built.
          commonInputDialog: () =>
            nav.openDialog(() => CommonDialog.commonInputDialog(() => report('name', name.text), '请输入分组名称（2-15个字）', 15, name, '新建分组')),
          commonInputTipDialog: () => nav.openDialog(() => CommonDialog.commonInputTipDialog(() => report('name', name.text), name)),
          WidgetDialogAgreementApp: () => openFirstRun(report),
          UIWidgetDialogAgreementUpdate: () => openUpdate(report),
          'ToastUtil.show': () => ToastUtil.show('请输入正确的手机号'),
          'ToastUtil.nativeShow': () => ToastUtil.nativeShow('最多上传9张图片'),
          // map also hands pictureOf the index and the whole array, so an optional second
          // parameter added to it would silently receive 0, 1 and 2 here.
          showImages: () => NvrImageViewer.showImages(pictures.map(pictureOf), 1),
        };
        // Within the map, name is the entry's key and hides the text controller of the same name.
        // The buttons follow the order in which the table is written.
        return (
          <>
            {Object.entries(open).map(([name, show]) => (
              <button key={name} type="button" className="gallery-entry" onClick={() => show()}>
                {name}
              </button>
            ))}
            <Exhibit name="UiAgreementRichView">
              <UiAgreementRichView
                onChecked={(isChecked) => report('checked', isChecked)}
                onUserAgreement={() => report('user agreement')}
                onPrivacy={() => report('privacy')}
              />
            </Exhibit>
          </>
        );
      }}
    </GallerySection>
  );
}
