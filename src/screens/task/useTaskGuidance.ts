/*
 * Chooses which guidance the task centre shows. The one of the page itself depends on a route
 * parameter and on tasks being there; the draw and the invitation are offered by the returned
 * function, at most one per call. Both get isFocused as a function, so that it can be asked again
 * later and not just when the offer is made.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { beginnerGuidance, InviteTaskGuidance, LuckdrawGuidance, TaskGuidance } from '#/components/guidance';
import { useGuidance } from '#/components/guidance/useGuidance';
import { morvaneTrack, track } from '#/services/tracking';
import { appStore, userStore } from '#/stores';
import { getInviteInfo } from './inviteInfo';
import { LuckDrawJoinedOverlay } from './luckDrawOverlays';
import { kindOf, type TaskRecord } from './taskRecord';

type Params = { Task: { showGuidance?: boolean } | undefined };

const trackTap = (name: string) => track({ category: '任务', action: name, name });

/** Who has made the first withdrawal is invited to the draw. */
const firstWithdrawal = 0.3;

const offerDraw = (isInFront: () => boolean) =>
  beginnerGuidance({
    isInFront,
    guidanceKey: 'Luckdraw',
    GuidanceView: LuckdrawGuidance,
    dismissEnabled: true,
    skipEnabled: true,
    // The amount is reset before the request is sent, so useTaskGuidance won't offer the draw
    // again for this withdrawal, even if joining fails.
    dismissAction() {
      trackTap('点击幸运抽奖引导');
      userStore.saveLastWithdrawMount(0);
      mutateMiddleware({
        mutation: GQL.JoinLuckDrawMutation,
        showLoading: true,
        onCompleted: LuckDrawJoinedOverlay.show,
      });
    },
  });

function offerInvitation(isInFront: () => boolean) {
  morvaneTrack('邀请', '展示', '新人邀请提示弹层', 1);
  beginnerGuidance({
    isInFront,
    guidanceKey: 'InviteTask',
    GuidanceView: InviteTaskGuidance,
    dismissEnabled: true,
    skipEnabled: true,
    dismissAction() {
      trackTap('点击新人邀请提示弹层');
      // Ends silently when no invitation has been copied.
      getInviteInfo();
    },
  });
}

/**
 * The guidances of the task centre. Its own shows when another screen has sent the user here; the returned function
 * offers what else suits him.
 */
export function useTaskGuidance(tasks: TaskRecord[]): () => void {
  const navigation = useNavigation<NavigationProp<Params>>();
  const requested = Boolean(useRoute<RouteProp<Params, 'Task'>>().params?.showGuidance);

  useGuidance(requested && tasks.length > 0, {
    guidanceKey: 'Task',
    GuidanceView: TaskGuidance,
    dismissEnabled: true,
    // Without this the parameter would stay on the route and go on asking for the guidance.
    dismissAction: () => navigation.setParams({ showGuidance: false }),
  });

  return () => {
    // The page's own guidance was asked for and isn't recorded yet, so nothing else may come
    // before it.
    if (requested && isEmpty(appStore.guides.Task)) return;
    // The draw goes before the invitation. The amount must be exactly 0.3; the 0 that offerDraw
    // saves no longer matches.
    if (userStore.lastWithdrawMount === firstWithdrawal) offerDraw(navigation.isFocused);
    else if (tasks.some((task) => kindOf(task) === '邀请有奖')) offerInvitation(navigation.isFocused);
  };
}
