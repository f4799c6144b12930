import { useRef, useState } from 'react';
import { tellLikelyPaid } from '#/ads/rewards';
import { startFullVideo } from '#/ads/videoAds';
import { balances } from '#/api/balances';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { refusalText } from '#/helpers/errors';
import { requireSignIn } from '#/helpers/requireSignIn';
import { overlays } from '#/overlay/overlays';
import { trackWhenStartVideoAd } from '#/services/tracking';
import { appStore, modalStore } from '#/stores';
import type { CompetitionStore } from './CompetitionStore';

function playVideo() {
  if (!Device.Android || !appStore.adEnable) return;
  trackWhenStartVideoAd({ type: 'Compete', playType: 'fullScreenVideoAd' });
  startFullVideo();
}

/** The reward of a battle, which can be claimed once. The first try plays a video, on which nothing depends. */
export function useBattleReward(store: CompetitionStore, title: string) {
  const { send, sending } = useSend();
  const [claimed, setClaimed] = useState(false);
  const played = useRef(false);

  const claim = () => {
    if (!requireSignIn()) return;
    if (!played.current) playVideo();
    played.current = true;
    send({
      mutation: GQL.GameRewardMutation,
      client: appStore.gameClient,
      variables: { ...store.gameId, user_id: Number(store.me.id) },
      options: { refetchQueries: balances },
      showErrorTips: false,
      onCompleted({ data: { gameReward: reward } }) {
        if (!reward) return;
        setClaimed(true);
        // A phone's own video covers the dialog; only the browsers' is a layer of the app.
        overlays.whenClear(() => modalStore.showRewardDialog({ reward, title }));
      },
      onArrived() {
        setClaimed(true);
        tellLikelyPaid();
      },
      onFailure: (error) => Toast.show({ content: refusalText(error, '奖励领取失败') }),
    });
  };
  return { claim, claimed, sending };
}
