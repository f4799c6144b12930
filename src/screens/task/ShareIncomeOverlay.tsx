import { layersOf } from '#/overlay/layersOf';
import type { Refetch } from './claimTaskReward';
import { ShareIncomeCard } from './ShareIncomeCard';

const layers = layersOf({ backdrop: 'rgba(0,0,0,0.5)' });

/** The poster of what the user has earned, with the ways to share it. */
export const ShareIncomeOverlay = {
  show: ({ refetch }: { refetch?: Refetch }): void =>
    layers.show((close) => <ShareIncomeCard refetch={refetch} close={close} />),
  hide: layers.hide,
};
