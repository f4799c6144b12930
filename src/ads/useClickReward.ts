import { useRef } from 'react';
import { adClickTrack } from '#/services/tracking';
import { getClickDrawFeedReward } from './rewards';

type Options = {
  name: string;
  /** What a further click is told. */
  again: string;
  callback?: Parameters<typeof getClickDrawFeedReward>[0]['callback'];
};

/** The reward of a click on an ad: once for each ad, and again only after a refusal. */
export function useClickReward({ name, again, callback }: Options): () => void {
  const claimed = useRef(false);
  return () => {
    if (claimed.current) return Toast.show({ content: again });
    claimed.current = true;
    getClickDrawFeedReward({
      callback,
      onRefused: () => {
        claimed.current = false;
      },
    });
    adClickTrack({ name });
  };
}
