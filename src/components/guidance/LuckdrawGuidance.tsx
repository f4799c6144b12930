/*
 * Stacks a header picture and two animations in the middle of one touchable as large as the
 * screen. It takes the taps itself, so it ends through `onDismiss` whether or not the request sets
 * `dismissEnabled`.
 */
import { StyleSheet } from 'react-native';
import { JsonAnimation } from '#/components/base/JsonAnimation';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import type { GuidanceView } from './beginnerGuidance';
import prizes from './luckdraw_guidance_one.json';
import hand from './luckdraw_guidance_two.json';
import { Pictures, picture } from './PictureSteps';

const { width, height } = Device;
const header = [picture('bg_task_luckdraw_guidance_header.png', 0.8 * width, [769, 239])];

/** Invites to the draw; a tap anywhere takes part. */
export const LuckdrawGuidance: GuidanceView = ({ onDismiss }) => (
  <TouchFeedback style={styles.screen} onPress={onDismiss} accessibilityLabel="参与抽奖">
    <Pictures of={header} />
    <JsonAnimation source={prizes} style={styles.prizes} />
    <JsonAnimation source={hand} style={styles.hand} />
  </TouchFeedback>
);

const square = (size: number) => ({ width: size, height: size });

/**
 * The negative margins pull each animation up over what stands above it. The hand comes last in
 * the view and so lies on top of the prizes.
 */
const styles = StyleSheet.create({
  screen: { width, height, alignItems: 'center', justifyContent: 'center' },
  prizes: { ...square(0.9 * width), marginTop: -10 },
  hand: { ...square(0.4 * width), marginTop: -40 },
});
