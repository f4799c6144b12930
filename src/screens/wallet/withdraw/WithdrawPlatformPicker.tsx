/*
 * Shows the payment platforms as a wrapping grid of tiles and writes the chosen one to the store,
 * from which the mark on the tile, the binding row and the options take their cue. Folding isn't
 * done here: the parent owns the state and the animation, and this component turns the arrow by
 * the same value. All tiles are rendered even while folded, since the options below merely cover
 * the further row.
 */
import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { adClickTrack } from '#/services/tracking';
import { SectionTitle } from './SectionTitle';
import { tilesInRow, type usePlatformTiles } from './usePlatformTiles';
import { platformNames, type WithdrawPlatform, type WithdrawStore } from './WithdrawStore';

type Props = {
  store: WithdrawStore;
  tiles: ReturnType<typeof usePlatformTiles>;
  /** Unfolds the further rows, or folds them; without it they all show. */
  showMore?: () => void;
  /** 0 while folded, 1 unfolded. */
  unfolded: Animated.Value;
};

/** Where the money goes to. */
export const WithdrawPlatformPicker = observer(function WithdrawPlatformPicker(props: Props) {
  const { store, tiles, showMore, unfolded } = props;
  // The arrow follows the parent's animation directly, with no state of its own: at 0.5 it stands
  // at 90 degrees. The button's waitTime of 400 equals the duration of that animation.
  const rotate = unfolded.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  // A press on JD Finance is also reported as an ad click, before the store changes. The other
  // platforms are just selected.
  const choose = (type: WithdrawPlatform) => {
    if (type === 'jdjr') adClickTrack({ name: '京东金融选项' });
    store.setWithdrawType(type);
  };
  return (
    <View style={styles.block}>
      <SectionTitle title="提现到">
        {showMore && (
          <TouchFeedback style={styles.more} onPress={showMore} waitTime={400}>
            <Text style={[styles.name, { color: Theme.textColor }]}>更多</Text>
            <Animated.View style={{ transform: [{ rotate }] }}>
              <MvImage source={{ uri: cdnUri('ic_fold.png') }} size={pixel(14)} />
            </Animated.View>
          </TouchFeedback>
        )}
      </SectionTitle>
      <View style={styles.tiles}>
        {tiles.map(({ type, icon, offered }) => {
          // A platform that isn't offered still takes up its place as an empty frame, so the grid
          // keeps its shape. It can't be pressed, and it needs a unique type all the same because
          // that is its key.
          if (!offered) return <View key={type} style={[styles.tile, { borderColor: Theme.borderColor }]} />;
          const chosen = type === store.withdrawType;
          return (
            <TouchFeedback
              key={type}
              style={[styles.tile, { borderColor: chosen ? Theme.primaryColor : Theme.borderColor }]}
              onPress={() => choose(type)}
              waitTime={1}
              aria-selected={chosen}
              testID={`platform-${type}`}
            >
              <View style={styles.circle}>
                <MvImage source={{ uri: cdnUri(icon) }} size={pixel(20)} />
              </View>
              <Text style={[styles.name, { color: Theme.defaultTextColor }]}>{platformNames[type]}</Text>
              {chosen && (
                <MvImage
                  source={{ uri: cdnUri('ic_withdraw_selected.png') }}
                  size={pixel(18)}
                  style={styles.corner}
                />
              )}
            </TouchFeedback>
          );
        })}
      </View>
    </View>
  );
});

const gap = pixel(10);

/**
 * The tile width is what remains after paddings and gaps, split evenly. If tilesInRow were 3 and
 * the screen 360 wide with unscaled pixels, (360 - 30 - 20) / 3 gives 103 after rounding down, and
 * the row takes 329 of 330. Rounding up to 104 would need 332 and push the last tile into the next
 * row.
 */
const styles = StyleSheet.create({
  block: { paddingTop: pixel(10), paddingHorizontal: pixel(15) },
  more: { flexDirection: 'row', alignItems: 'center', gap: pixel(4), minHeight: pixel(40) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap },
  tile: {
    width: Math.floor((Device.width - pixel(30) - (tilesInRow - 1) * gap) / tilesInRow),
    height: pixel(50),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pixel(6),
    borderWidth: 1,
    borderRadius: pixel(6),
  },
  circle: { padding: pixel(2), borderRadius: pixel(12), backgroundColor: '#FFF' },
  name: { fontSize: font(13) },
  corner: { position: 'absolute', right: -1, bottom: -1 },
});
