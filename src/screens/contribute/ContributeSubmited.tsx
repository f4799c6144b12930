/*
 * Tells the user whether his question was sent in or only kept as a draft, and offers two ways on:
 * a video that speeds up the check, or another question. The route's params choose the texts, and
 * the video part runs outside the component, through the ad and dialog helpers.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { getVideoAdPlayType, startVideoAd } from '#/ads/videoAds';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { PageContainer } from '#/components/layout/PageContainer';
import { useThrottle } from '#/hooks/useThrottle';
import type { ScreenProps } from '#/navigation/routeParams';
import { trackWhenStartVideoAd } from '#/services/tracking';
import { modalStore } from '#/stores';

/**
 * Each entry is a pair in the order status, tip, and is taken apart by position below.
 */
const results = {
  sent: ['提交成功', '系统会尽快审核您的题目，请耐心等待哦!'],
  kept: ['暂存成功', '您的题目已经保存到草稿箱，可以在“我的出题”中查看。'],
};

/**
 * `type` and `playType` are worked out once, so the ad and its tracking event name the same kind
 * of video.
 */
function accelerate() {
  const type = 'Contribute';
  const playType = getVideoAdPlayType({ type });
  startVideoAd({
    playType,
    // The dialog hangs on the video's callback, not on the tap: if the callback never comes,
    // nothing is promised.
    onVideoPlay: () =>
      modalStore.showErrorDialog({
        title: '审题已加速',
        content: '会优先推荐您的出题',
        buttonName: '查看出题',
        // This function stands outside the screen and has no `navigation` prop, so it goes through
        // the root navigator.
        action: () => Helper.rootNavigate('MyPublish', { initialPage: 1 }),
        hideButtonName: '知道了',
      }),
  });
  // Tracked as soon as the start has been asked for, without waiting for `onVideoPlay`.
  trackWhenStartVideoAd({ type, playType });
}

/** What became of a question that was sent in. */
export const ContributeSubmited = observer(function ContributeSubmited(
  props: ScreenProps<'ContributeSubmited'>,
) {
  const { route, navigation } = props;
  // Without params the page reports a question that was sent; only a true `noTicket` shows the
  // text for a kept one.
  const { noTicket = false, isVideoQuestion } = route.params ?? {};
  const [status, tip] = results[noTicket ? 'kept' : 'sent'];
  // The throttle keeps a quick double tap from starting two videos.
  const speedUp = useThrottle(accelerate, 1500);
  // Going on replaces this page with the form, just as the form was replaced by this page, so a
  // row of questions doesn't pile up screens.
  return (
    <PageContainer title="提交结果" white>
      <ScrollView contentContainerStyle={styles.page}>
        <PictureGround source={{ uri: cdnUri('bg_contribute_submit.png') }} style={styles.picture}>
          <MvText style={styles.status}>{status}</MvText>
          <MvText style={styles.tip}>{tip}</MvText>
        </PictureGround>
        <PrimaryButton
          text="加速审核"
          height={pixel(42)}
          onPress={speedUp}
          style={styles.button}
          textStyle={styles.main}
        />
        <PrimaryButton
          text="继续出题"
          height={pixel(42)}
          onPress={() => navigation.replace('Contribute', { isVideoQuestion })}
          style={{
            ...styles.button,
            borderWidth: 1,
            borderColor: Theme.primaryColor,
            backgroundColor: Theme.backgroundColor,
          }}
          textStyle={{ color: Theme.primaryColor }}
        />
      </ScrollView>
    </PageContainer>
  );
});

/**
 * Both sides of the picture are measured on the screen's width, so it keeps its 4:5 shape: 208 by
 * 260 on a screen 400 wide.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: pixel(30) },
  picture: {
    width: 0.52 * Device.width,
    height: 0.65 * Device.width,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: pixel(15),
    paddingHorizontal: pixel(20),
  },
  status: { color: '#333333', fontSize: font(18), fontWeight: 'bold' },
  tip: {
    marginTop: pixel(10),
    color: '#999999',
    fontSize: font(12),
    lineHeight: font(19),
    textAlign: 'center',
  },
  button: { width: 0.8 * Device.width, marginTop: pixel(20) },
  main: { color: '#FFF' },
});
