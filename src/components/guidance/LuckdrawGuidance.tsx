import { StyleSheet } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { RewardAnimation } from '#/components/base/RewardAnimation';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import type { GuidanceView } from './beginnerGuidance';

const width = 0.8 * Device.width;

/** Invites to the draw; a tap anywhere takes part. */
export const LuckdrawGuidance: GuidanceView = ({ onDismiss }) => (
  <TouchFeedback style={styles.column} onPress={onDismiss} accessibilityLabel="参与抽奖">
    <MvImage
      source={{ uri: cdnUri('bg_task_luckdraw_guidance_header.png') }}
      width={width}
      height={(width * 239) / 769}
    />
    <RewardAnimation size={0.6 * Device.width} />
  </TouchFeedback>
);

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
