import { StyleSheet } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { layersOf } from '#/overlay/layersOf';
import { appStore } from '#/stores';

const width = (Device.width * 3) / 5;

const packets = layersOf({ kind: 'pop', modal: true });

/** The red packet that a new user finds after the first start. Only opening it closes it. */
export const NewUserRewardOverlay = {
  show({ onClickReward }: { onClickReward?: () => void } = {}): void {
    if (!appStore.withdrawEnable) return;
    packets.show((close) => (
      <TouchFeedback
        style={styles.touch}
        onPress={() => {
          close();
          onClickReward?.();
        }}
        accessibilityLabel="领取新人红包"
        testID="red-packet"
      >
        <MvImage
          source={{ uri: cdnUri('activity/bg_new_user_red_packet.png') }}
          width={width}
          height={(width * 1070) / 754}
        />
      </TouchFeedback>
    ));
  },
  hide: packets.hide,
};

export default NewUserRewardOverlay;

const styles = StyleSheet.create({
  touch: { width: Device.width - pixel(90), alignItems: 'center', borderRadius: pixel(15) },
});
