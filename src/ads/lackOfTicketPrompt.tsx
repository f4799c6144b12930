/*
 * Tells the user that the energy points are used up and, where tasks are enabled, links to the
 * Task screen. promptLackOfTicket is the way in: it first notes in userStore that the prompt has
 * been given, then hands the card to the overlays to show when they are clear. UserMetaBar calls
 * it after checking hasPromptLackTicket.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { dialogGround } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { overlays } from '#/overlay/overlays';
import { userStore, useStores } from '#/stores';

/**
 * Shared by the stem, the ring and the cross, which hang below the card and should look like one
 * piece.
 */
const light = '#F0F0F0';

const Prompt = observer(function Prompt({ close }: { close: () => void }) {
  const { taskEnable } = useStores().appStore;
  const color = Theme.defaultTextColor;
  return (
    <View style={styles.column}>
      <View style={[styles.card, dialogGround()]}>
        <MvText style={[styles.title, { color: Theme.theme }]}>精力点不足</MvText>
        <MvImage source={{ uri: cdnUri('ic_answered_error.png') }} size={pixel(120)} />
        <MvText style={[styles.line, { color }]}>答题将不再奖励智慧点</MvText>
        <MvText style={[styles.line, { color }]}>每日零时将重置精力点</MvText>
        {taskEnable && (
          <Pressable
            style={styles.link}
            onPress={() => {
              // The prompt is an overlay and not part of a screen, so it is closed before
              // navigating; else it could lie over the Task screen.
              close();
              Helper.rootNavigate('Task');
            }}
            accessibilityRole="link"
          >
            <MvText style={[styles.linkText, { color: Theme.themeRed }]}>看激励视频可快速恢复精力点</MvText>
          </Pressable>
        )}
      </View>
      <View style={styles.stem} />
      <Pressable style={styles.close} onPress={close} accessibilityRole="button" accessibilityLabel="关闭">
        <SvgIcon name={SvgPath.close} size={pixel(18)} color={light} />
      </Pressable>
    </View>
  );
});

/** Tells that the energy is used up. That is enough for this run. */
export function promptLackOfTicket(): void {
  // Done at once and not inside whenClear: while the prompt waits its turn, another bar may find
  // the energy at 0 and would queue a second one.
  userStore.promptLackTicket(false);
  overlays.whenClear(() => overlays.show({ kind: 'pop', draw: (close) => <Prompt close={close} /> }));
}

/**
 * These styles are made once at load. Colours from Theme are therefore read during render; put
 * here, they would stay as they were at that moment.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  card: {
    width: (Device.width * 2) / 3,
    alignItems: 'center',
    paddingVertical: pixel(20),
    borderRadius: pixel(12),
  },
  title: { marginBottom: pixel(10), fontSize: font(18), fontWeight: 'bold' },
  line: { marginTop: pixel(8), fontSize: font(14) },
  link: { minHeight: pixel(40), justifyContent: 'center', marginTop: pixel(6) },
  linkText: { fontSize: font(13), textDecorationLine: 'underline' },
  stem: { width: 1, height: pixel(36), backgroundColor: light },
  close: {
    width: pixel(40),
    height: pixel(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: light,
    borderRadius: pixel(20),
  },
});
