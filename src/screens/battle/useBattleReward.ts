import type { ErrorLike } from '@apollo/client';
import { useRef, useState } from 'react';
import { wasPaid } from '#/ads/rewards';
import { startFullVideo } from '#/ads/videoAds';
import { balances } from '#/api/balances';
import { isLost, type ServerError } from '#/api/errors';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { refusalText } from '#/helpers/errors';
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

  const fail = (error: ServerError | ErrorLike) => {
    if (wasPaid(error)) setClaimed(true);
    video.current?.then(() => Toast.show({ content: refusalText(error, '奖励领取失败') }));
  };
  const receive = () =>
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
      onFailure: fail,
    });
  /** Some networks let no real-time connection through, and others break it: the server may not know the score. */
  const tellScore = () =>
    send({
      mutation: GQL.ReceiveGameScore,
      client: appStore.gameClient,
      variables: { ...store.gameId, score: store.score[0] },
      showErrorTips: false,
      onCompleted: receive,
      onFailure: (error) => (isLost(error) ? fail(error) : receive()),
    });
  const claim = () => {
    if (!TOKEN) return Helper.rootNavigate('Login');
    video.current ??= playVideo();
    // People's scores are settled by now.
    if (store.isRobot) tellScore();
    else receive();
  };
  return { claim, claimed, sending };
}
