/*
 * Shows the rules of the battle in a modal layer with one button. Other code calls
 * `showCompeteRules`, which hands the layer's `close` to the dialog as `hide`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { dialogGround } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { layersOf } from '#/overlay/layersOf';

/**
 * Made once for the module, so the rules can be opened from plain code, outside a component.
 */
const dialogs = layersOf({ kind: 'pop', modal: true, bounces: true });

export const showCompeteRules = (): void => dialogs.showOne((close) => <CompeteRulesDialog hide={close} />);

const CompeteRulesDialog = observer(function CompeteRulesDialog({ hide }: { hide: () => void }) {
  const { defaultTextColor: color, primaryColor } = Theme;
  // The figures are plain text, tied to no constant. The 10 seconds in the second rule repeat
  // `DURATION` in BattleClock and have to change with it.
  return (
    <View style={[styles.dialog, dialogGround()]} accessibilityRole="alert">
      <MvText style={[styles.title, { color }]}>规则说明</MvText>
      <MvText style={[styles.rule, { color }]}>1. 所有场次对手随即匹配，每场对战总共8道题目。</MvText>
      <MvText style={[styles.rule, { color }]}>2. 每道题目的答题时间为10秒钟，系统自动切换题目。</MvText>
      <MvText style={[styles.rule, { color: primaryColor }]}>
        3. 对战结束后将进行奖励结算。战胜对手，最高可获得<MvText style={styles.bold}>200智慧点</MvText>奖励。
      </MvText>
      <MvText style={[styles.rule, { color }]}>
        4. 为了保障双方游戏体验，对战途中主动离场的一方将默认认输。
      </MvText>
      <PrimaryButton text="知道了" onPress={hide} height={pixel(40)} style={styles.button} />
    </View>
  );
});

/**
 * The dialog is at most 300 wide, however much Percent(80) gives.
 */
const styles = StyleSheet.create({
  dialog: { width: Math.min(Percent(80), 300), padding: pixel(20), borderRadius: pixel(12) },
  title: { marginBottom: pixel(10), fontSize: font(18), fontWeight: 'bold', textAlign: 'center' },
  rule: { marginTop: pixel(8), fontSize: font(14), lineHeight: font(21) },
  bold: { fontWeight: 'bold' },
  button: { marginTop: pixel(20) },
});
