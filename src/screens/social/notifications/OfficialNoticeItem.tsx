/*
 * Draws an announcement as a bubble beside a round picture, and decides while drawing whether a
 * tap on it leads anywhere. A notice of a draw shows its first result lines and may open the page
 * it names; another notice opens the first web address in its content, after a question. Both ways
 * end in one handler, `open`, which also decides whether the footer is drawn.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { Linking, StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { PopOverlay } from '#/components/operateFeedback/PopOverlay';
import { opensAlone } from '#/helpers/openRoutes';
import { isLottery, linkIn, type Notice, resultLines } from './notice';

/**
 * How many result lines the bubble shows. The dots follow even a shorter list, so three results
 * give four lines.
 */
const LINES = 7;

/**
 * Leaving the app needs a yes first. `openURL` returns a promise that can reject, for example when
 * no app takes the address; the catch logs that instead of leaving an unhandled rejection.
 */
const askToOpen = (link: string) =>
  PopOverlay({
    content: '是否打开浏览器跳转链接?',
    onConfirm: () => void Linking.openURL(link).catch((error) => Log('openURL failed', error.message)),
  });

/** An official announcement, as the house would say it in a chat. */
export const OfficialNoticeItem = observer(function OfficialNoticeItem({ notice }: { notice: Notice }) {
  const navigation = useNavigation();
  const lottery = isLottery(notice);
  const link = linkIn(notice);
  const ink = { color: Theme.defaultTextColor };
  const blue = { color: Theme.boyColor };
  const rule = { borderColor: Theme.borderColor };

  // Returns the handler for a tap, or nothing when there is no place to go. The link counts for
  // ordinary notices alone; a draw is judged by its route.
  const details = () => {
    if (!lottery) return link && (() => askToOpen(link));
    // The server names the page.
    const { route } = notice;
    // The route comes with the data, so it has to pass `opensAlone` for the present navigation
    // state before it is used. The detail page is let through by name, since it gets the one thing
    // it needs, the notice, right here.
    const state = navigation.getState();
    if (route === 'NoticeItemDetail' || (state && opensAlone(route, state)))
      return () => Helper.rootNavigate(route, { notice });
  };
  // Turns any empty result into undefined, so that the bubble gets no press handler and the footer
  // stays away together.
  const open = details() || undefined;

  return (
    <View style={styles.row}>
      <MvText style={[styles.time, { color: Theme.textColor }]}>{notice.created_at}</MvText>
      <View style={styles.said}>
        <MvImage source={{ uri: cdnUri('ic_official_notice.png') }} size={pixel(40)} round />
        <TouchFeedback style={[styles.bubble, { backgroundColor: Theme.backgroundColor }]} onPress={open}>
          <View style={[styles.head, rule]}>
            <MvText style={[styles.title, ink]}>{notice.title}</MvText>
            {lottery && (
              <TouchFeedback style={styles.link} onPress={() => navigation.navigate('LuckDraw')}>
                <MvText style={[styles.text, blue]}>立即参与抽奖</MvText>
                <SvgIcon name={SvgPath.right} size={pixel(13)} color={Theme.boyColor} />
              </TouchFeedback>
            )}
          </View>
          <View style={styles.body}>
            {lottery ? (
              <MvText style={[styles.text, ink]}>
                {[...resultLines(notice).slice(0, LINES), '......'].join('\n')}
              </MvText>
            ) : (
              <MvText style={[styles.text, ink]}>{notice.content}</MvText>
            )}
          </View>
          {open && (
            <View style={[styles.foot, rule]}>
              <MvText style={[styles.text, blue]}>查看详情</MvText>
              <SvgIcon name={SvgPath.right} size={pixel(13)} color={Theme.boyColor} />
            </View>
          )}
        </TouchFeedback>
      </View>
    </View>
  );
});

/**
 * The bubble's width is what the row leaves over: 15 of padding on both sides, 40 for the picture
 * and 10 for the gap make 80. Change one of these and `bubble` has to follow.
 */
const styles = StyleSheet.create({
  row: { marginTop: pixel(15), paddingHorizontal: pixel(15) },
  time: { marginBottom: pixel(10), fontSize: font(12), textAlign: 'center' },
  said: { flexDirection: 'row', gap: pixel(10) },
  bubble: { width: Device.width - pixel(80), paddingHorizontal: pixel(12), borderRadius: pixel(8) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: pixel(8),
    paddingVertical: pixel(10),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  title: { flexShrink: 1, fontSize: font(14), fontWeight: 'bold' },
  link: { flexDirection: 'row', alignItems: 'center' },
  body: { paddingVertical: pixel(8) },
  text: { fontSize: font(13), lineHeight: font(22) },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: pixel(8),
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
