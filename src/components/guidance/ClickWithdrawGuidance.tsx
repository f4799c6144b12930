import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import type { GuidanceView } from './beginnerGuidance';
import { Pictures, picture } from './PictureSteps';

const hand = [picture('bg_click_withdraw_guidance.png', 0.3 * Device.width, [255, 179])];

export const ClickWithdrawGuidance: GuidanceView = ({ onDismiss }) => (
  <View style={styles.block}>
    <Pictures of={hand} />
    <PrimaryButton text="立即提现" onPress={onDismiss} height={pixel(44)} style={{ width: Percent(88) }} />
  </View>
);

const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    bottom: pixel(15),
    left: 0.06 * Device.width,
    alignItems: 'center',
    gap: pixel(10),
  },
});
