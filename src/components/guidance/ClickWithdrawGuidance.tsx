/*
 * Draws a hand above a withdraw button near the bottom of the screen. The view's own press
 * handling sits on the button, which ends the guidance through `onDismiss`.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import type { GuidanceView } from './beginnerGuidance';
import { Pictures, picture } from './PictureSteps';

// The page's own button breathes: this one is as large as that gets.
const width = 0.9 * Device.width;
const height = pixel(54);

/**
 * The height follows the file's proportions: 0.3 * 179 / 255, about 0.21 of the screen's width.
 */
const hand = [picture('bg_click_withdraw_guidance.png', 0.3 * Device.width, [255, 179])];

export const ClickWithdrawGuidance: GuidanceView = ({ onDismiss }) => (
  <View style={styles.block}>
    <Pictures of={hand} />
    <PrimaryButton text="立即提现" onPress={onDismiss} height={height} style={{ width }} />
  </View>
);

/**
 * An absolute block ignores the centring of the layer, so `left` halves what the button leaves
 * free: 0.05 of the screen's width.
 */
const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    bottom: pixel(6) + Device.bottomInset,
    left: (Device.width - width) / 2,
    alignItems: 'center',
    gap: pixel(10),
  },
});
