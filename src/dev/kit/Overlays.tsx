/*
 * Opens the app's overlays from buttons, as most of them are started by a call and not by
 * rendering an element. Choices made in the sheet and the question come back through callbacks and
 * end in a toast by way of `say`. The upload and the loading sign run on timers, which must take
 * down what they put up, since nothing else here does.
 */
import { observer } from 'mobx-react-lite';
import { Text } from '#/base/Text';
import { MvButton } from '#/components/base/MvButton';
import { ActionSheet } from '#/components/operateFeedback/ActionSheet';
import { ImagePreview } from '#/components/operateFeedback/ImagePreview';
import { OverlayViewer } from '#/components/operateFeedback/OverlayViewer';
import { PopOverlay } from '#/components/operateFeedback/PopOverlay';
import { ProgressOverlay } from '#/components/operateFeedback/ProgressOverlay';
import { Loading } from '#/overlay/Loading';
import { NoticeManager } from '#/overlay/NoticeManager';
import { Case } from './Case';

/**
 * Worked out when the module loads, so cdnUri and Config must be set up before this import. Toast
 * is looked up only when `say` runs.
 */
const url = cdnUri(`icon-${Config.AppName}.png`);
const say = (content: string) => Toast.show({ content });

/**
 * The third choice calls this function again from within the callback, which tries a sheet opened
 * while another is being answered. The other two just toast their name.
 */
const sheet = () =>
  ActionSheet.show({
    data: [{ name: '举报' }, { name: '回复' }, { name: '再来一层' }],
    callback: ({ name }) => (name === '再来一层' ? sheet() : say(name)),
  });
const question = () =>
  PopOverlay({
    content: '确定要退出登录吗？',
    leftConfirm: () => say('取消了'),
    onConfirm: () => say('确定了'),
  });

/**
 * Plays an upload of two seconds: a tick each 100 ms adds 5, so the 20th brings 100 and ends it.
 * Each call has its own percent and timer, while the overlay is shared.
 */
function upload() {
  ProgressOverlay.show('正在上传视频');
  let percent = 0;
  const timer = setInterval(() => {
    percent += 5;
    ProgressOverlay.progress(percent);
    // 100 is still reported before the overlay goes, so the full bar is passed on too.
    if (percent < 100) return;
    clearInterval(timer);
    ProgressOverlay.hide();
  }, 100);
}

export const Overlays = observer(function Overlays() {
  return (
    <>
      <Case name="ActionSheet, PopOverlay; two pop-ups over one another">
        <MvButton text="选择" onPress={sheet} />
        <MvButton text="询问" onPress={question} />
        <MvButton
          text="两个"
          onPress={() => {
            // The order matters: the question opens first, so that the second pop-up comes while
            // it is up.
            question();
            PopOverlay({
              title: '第二个',
              content: <Text style={{ margin: 20 }}>元素</Text>,
              rightContent: '好的',
            });
          }}
        />
      </Case>
      <Case name="ImagePreview with one and several pictures, OverlayViewer">
        <MvButton text="一张" onPress={() => ImagePreview.show({ imageUrls: [{ url }] })} />
        <MvButton text="三张" onPress={() => ImagePreview.show({ imageUrls: [{ url }, { url }, { url }] })} />
        <MvButton
          text="任意内容"
          onPress={() =>
            OverlayViewer.show(<Text style={{ color: '#FFF', textAlign: 'center' }}>任意内容</Text>)
          }
        />
      </Case>
      <Case name="ProgressOverlay, Loading, Toast, banner">
        <MvButton text="上传" onPress={upload} />
        <MvButton
          text="请稍等"
          onPress={() => {
            Loading.show();
            // hide is handed over without its object, so it must not depend on `this`.
            setTimeout(Loading.hide, 1500);
          }}
        />
        <MvButton text="提示" onPress={() => say('分享成功')} />
        <MvButton text="横幅" onPress={() => NoticeManager.message({ title: '有人', content: '回复了你' })} />
      </Case>
    </>
  );
});
