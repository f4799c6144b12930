import rewardAnimation from '#/assets/animations/reward.json';
import { JsonAnimation } from './JsonAnimation';

/** A reward that is ready to be taken, in a loop. */
export const RewardAnimation = ({ size }: { size: number }) => (
  <JsonAnimation source={rewardAnimation} style={{ width: size, height: size }} />
);
