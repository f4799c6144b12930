import { useRef, useState } from 'react';
import { tellLikelyPaid } from '#/ads/rewards';
import { startFullVideo } from '#/ads/videoAds';
import { balances } from '#/api/balances';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { refusalText } from '#/helpers/errors';
import { requireSignIn } from '#/helpers/requireSignIn';
import { trackWhenStartVideoAd } from '#/services/tracking';
import { appStore, modalStore } from '#/stores';
import type { CompetitionStore } from './CompetitionStore';

async function playVideo() {
  if (!Device.Android || !appStore.adEnable) return;
  trackWhenStartVideoAd({ type: 'Compete', playType: 'fullScreenVideoAd' });
  await startFullVideo();
}

/** The reward of a battle, which can be claimed once. The first try plays a video, and all news waits for its end. */
export function useBattleReward(store: CompetitionStore, title: string) {
  const { send, sending } = useSend();
  const [claimed, setClaimed] = useState(false);
  const video = useRef<Promise<void>>(undefined);

  const claim = () => {
    if (!requireSignIn()) return;
    video.current ??= playVideo();
    send({
      mutation: GQL.GameRewardMutation,
      client: appStore.gameClient,
      variables: { ...store.gameId, user_id: Number(store.me.id) },
      options: { refetchQueries: balances },
      showErrorTips: false,
      onCompleted({ data: { gameReward: reward } }) {
        if (!reward) return;
        setClaimed(true);
        video.current?.then(() => modalStore.showRewardDialog({ reward, title }));
      },
      onArrived() {
        setClaimed(true);
        video.current?.then(() => tellLikelyPaid());
      },
      onFailure(error) {
        video.current?.then(() => Toast.show({ content: refusalText(error, '奖励领取失败') }));
      },
    });
  };
  return { claim, claimed, sending };
}
