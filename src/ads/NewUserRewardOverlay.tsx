/*
 * Puts a red packet over the app and reports when the user taps it. The layer set is made once at
 * load, so show and hide work on the same layers. A plain drawn packet lies under the picture and
 * has nearly its size, so both look like one thing and share one touch area.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { layersOf } from '#/overlay/layersOf';
import { appStore } from '#/stores';

/**
 * Measured once at load; a later change of Device.width does not reach the packet.
 */
const width = (Device.width * 3) / 5;
/**
 * Keeps the proportion 754 to 1070: on a screen 375 wide, the width is 225 and the height about
 * 319.
 */
const height = (width * 1070) / 754;

const packets = layersOf({ kind: 'pop', modal: true });

/** The red packet that a new user finds after the first start. Only opening it closes it. */
export const NewUserRewardOverlay = {
  show({ onClickReward }: { onClickReward?: () => void } = {}): void {
    // With withdrawals off nothing opens and onClickReward is not called, so no caller may wait
    // for it.
    if (!appStore.withdrawEnable) return;
    packets.show((close) => (
      <TouchFeedback
        style={styles.touch}
        onPress={() => {
          // Closing comes first, so that whatever the callback opens does not start with the
          // packet still up.
          close();
          onClickReward?.();
        }}
        accessibilityLabel="领取新人红包"
        testID="red-packet"
      >
        {/* Seen until the picture over it has come: the first start may have no network. */}
        <View style={styles.plain}>
          <Text style={styles.title}>新人红包</Text>
          <Text style={styles.take}>领取</Text>
        </View>
        <MvImage
          source={{ uri: cdnUri('activity/bg_new_user_red_packet.png') }}
          width={width}
          height={height}
        />
      </TouchFeedback>
    ));
  },
  hide: packets.hide,
};

export default NewUserRewardOverlay;

const styles = StyleSheet.create({
  touch: { width: Device.width - pixel(90), alignItems: 'center', borderRadius: pixel(15) },
  plain: {
    position: 'absolute',
    top: height * 0.02,
    width: width * 0.94,
    height: height * 0.96,
    alignItems: 'center',
    justifyContent: 'space-around',
    borderRadius: width * 0.08,
    backgroundColor: '#E7352C',
  },
  title: { color: '#FFF', fontSize: font(26), fontWeight: 'bold' },
  take: {
    overflow: 'hidden',
    paddingHorizontal: pixel(40),
    paddingVertical: pixel(10),
    borderRadius: pixel(22),
    backgroundColor: '#FFC93C',
    color: '#A3231B',
    fontSize: font(18),
    fontWeight: 'bold',
  },
});
