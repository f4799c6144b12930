import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { Text } from '#/base/Text';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { adClickTrack } from '#/services/tracking';
import { SectionTitle } from './SectionTitle';
import type { WithdrawPlatform, WithdrawStore, WithdrawUser } from './WithdrawStore';

const tiles: { type: WithdrawPlatform; name: string; icon: string }[] = [
  { type: 'wechat', name: '微信', icon: 'ic_wechat.png' },
  { type: 'alipay', name: '支付宝', icon: 'ic_alipay.png' },
  { type: 'jdjr', name: '京东金融', icon: 'ic_jd.png' },
  { type: 'qq', name: 'QQ', icon: 'ic_qq.png' },
];
const withoutQQ = ['huawei', 'xiaomi'];
const possible = () => tiles.filter(({ type }) => type !== 'qq' || !withoutQQ.includes(Config.AppStore));

type Props = {
  store: WithdrawStore;
  user: WithdrawUser | null;
  /** Unfolds the further rows, or folds them. */
  showMore: () => void;
  /** 0 while folded, 1 unfolded. */
  unfolded: Animated.Value;
};

/** Where the money goes to. */
export const WithdrawPlatformPicker = observer(function WithdrawPlatformPicker(props: Props) {
  const { store, user, showMore, unfolded } = props;
  const { data, loading } = useQueryMiddleware({
    query: GQL.WithdrawOptionsQuery,
    options: { fetchPolicy: 'cache-and-network' },
  });
  const options = user?.withdrawToOptions ?? [];
  const offered = possible().filter(({ type }) =>
    type === 'jdjr'
      ? data?.withdrawOptions?.some(({ platform }) => platform === type)
      : options.includes(type),
  );
  // They come with two answers. Until both are there all have their room, so that nothing moves below.
  const awaited = data ? !user : loading;
  const rows = Math.ceil((awaited ? possible() : offered).length / 3);
  const rotate = unfolded.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  const choose = (type: WithdrawPlatform) => {
    if (type === 'jdjr') adClickTrack({ name: '京东金融选项' });
    store.setWithdrawType(type);
  };
  return (
    <View style={styles.block}>
      <SectionTitle title="提现到">
        {options.length > 3 && (
          <TouchFeedback style={styles.more} onPress={showMore} waitTime={400}>
            <Text style={[styles.name, { color: Theme.textColor }]}>更多</Text>
            <Animated.View style={{ transform: [{ rotate }] }}>
              <MvImage source={{ uri: cdnUri('ic_fold.png') }} size={pixel(14)} />
            </Animated.View>
          </TouchFeedback>
        )}
      </SectionTitle>
      <View style={[styles.tiles, { minHeight: rows && rows * (height + gap) - gap }]}>
        {offered.map(({ type, name, icon }) => {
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
              <Text style={[styles.name, { color: Theme.defaultTextColor }]}>{name}</Text>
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
const height = pixel(50);

const styles = StyleSheet.create({
  block: { paddingTop: pixel(10), paddingHorizontal: pixel(15) },
  more: { flexDirection: 'row', alignItems: 'center', gap: pixel(4), minHeight: pixel(40) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap },
  tile: {
    width: Math.floor((Device.width - pixel(30) - 2 * gap) / 3),
    height,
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
