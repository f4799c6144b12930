/*
 * Words a reward as a headline with smaller text below. pointsOf sorts out which kinds of points
 * count, and the first of them takes the headline, where it runs up from 0 once the coins arrive.
 * Coins fly only when that first kind is gold.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { RunningNumber } from '#/components/base/RunningNumber';
import type { RewardInfo } from '#/stores/modalStore';
import { arrival, FlyingCoins } from './FlyingCoins';

const units = { gold: '智慧点', ticket: '精力点', contribute: '贡献点' } as const;

/** The points that a reward brought, most important first. */
export const pointsOf = (reward: RewardInfo) =>
  (['gold', 'ticket', 'contribute'] as const)
    .map((kind) => ({ kind, value: reward[kind] ?? 0, unit: units[kind] }))
    .filter(({ value }) => value > 0);

/** What was won, and below it what came with it, or else the title. */
export const RewardText = observer(function RewardText({
  reward,
  title,
}: {
  reward: RewardInfo;
  title: string;
}) {
  // With gold 10 and contribute 3, `first` is the gold and the line below reads 额外奖励 3贡献点; the
  // title is then not shown. With gold alone the title takes that line. If every value is missing
  // or 0, `first` is undefined and the title becomes the headline.
  const [first, ...others] = pointsOf(reward);
  const accent = { color: Theme.primaryColor };
  return (
    <View style={styles.texts}>
      <View>
        <MvText style={[styles.headline, { color: Theme.defaultTextColor }]} testID="reward">
          {first ? '恭喜获得' : title}
          {first && (
            <MvText style={accent}>
              <RunningNumber value={first.value} from={0} delay={arrival} />
              {first.unit}
            </MvText>
          )}
        </MvText>
        {first?.kind === 'gold' && <FlyingCoins />}
      </View>
      {first && others.length === 0 && <MvText style={[styles.line, { color: Theme.grey }]}>{title}</MvText>}
      {others.length > 0 && (
        <View style={styles.others}>
          <MvText style={[styles.line, { color: Theme.grey }]}>额外奖励</MvText>
          {others.map(({ kind, value, unit }) => (
            <MvText key={kind} style={[styles.line, accent]}>
              {value}
              {unit}
            </MvText>
          ))}
        </View>
      )}
    </View>
  );
});

/**
 * The zIndex lifts this block over its siblings in the card, because the coins fly beyond its
 * bounds. Digits of equal width keep the headline from trembling while its number runs.
 */
const styles = StyleSheet.create({
  texts: { alignItems: 'center', zIndex: 1, marginTop: pixel(12), paddingHorizontal: pixel(25) },
  headline: { fontSize: font(18), fontWeight: 'bold', textAlign: 'center', fontVariant: ['tabular-nums'] },
  line: { marginTop: pixel(10), fontSize: font(14), lineHeight: font(19), textAlign: 'center' },
  others: { flexDirection: 'row', gap: pixel(3) },
});
