/*
 * Answers the queries about invited friends and the money they bring. An invited user is himself
 * the Invitation record, and a user is also his own wallet, so the resolvers of these types
 * receive plain users and work out their fields from them. The rules of who counts as valid and
 * what the balance is come from the invitation rules; here they are filtered, sorted and put into
 * text.
 */
import { oneself, signedIn } from '../rules/caller';
import { withdrawn, yuan } from '../rules/figures';
import {
  bindInvitation,
  inviteBalance,
  inviteCodeOf,
  secondaryInvitees,
  stageOf,
  validInvitees,
  waitingInvitees,
} from '../rules/invitations';
import { onePage, page } from '../rules/paging';
import { DAY, startOfDay, timeText } from '../rules/time';
import type { InvitationStatusFilter, Resolvers } from '../schema.gen';
import { db, type User } from '../state';

/**
 * The record type makes the compiler ask for an entry here when the schema gains a filter.
 */
const listed: Record<InvitationStatusFilter, (user: User) => User[]> = {
  ACTIVE: validInvitees,
  SECONDARY_APPRENTICE: secondaryInvitees,
  INACTIVE: waitingInvitees,
};

/** What came in today; what became points doesn't count. */
const earnedToday = (user: User, ...sources: string[]) =>
  yuan(
    user.inviteIncomes
      .filter(({ at, from }) => at >= startOfDay() && from && sources.includes(from))
      .reduce((sum, { amount }) => sum + amount, 0),
  );

export const invitations: Resolvers = {
  Query: {
    userInvitation: (_, { user_id }, caller) => oneself(caller, user_id),
    // Latest invited first; users without a time count as 0 and go last.
    invitations: (_, { status, ...paging }, caller) =>
      page(
        listed[status](signedIn(caller)).sort((a, b) => (b.invitedAt ?? 0) - (a.invitedAt ?? 0)),
        paging,
      ),
    transactions(_, { wallet_id }, caller) {
      const { inviteIncomes } = oneself(caller, wallet_id);
      // Incomes of the last seven days. The filter makes a new array, so reversing it leaves the
      // order of the user's own list alone.
      return onePage(inviteIncomes.filter(({ at }) => at > Date.now() - 7 * DAY).reverse());
    },
    invitationRewards: (_, { limit }) =>
      db.users
        .list((user) => validInvitees(user).length > 0)
        .slice(0, limit)
        .map((user) => `${user.name}又邀请了一位好友,累计提现${withdrawn(user)}元`),
  },
  Mutation: {
    bindInvitation: (_, { invite_code }, caller) => bindInvitation(signedIn(caller), invite_code),
  },
  UserInvitation: {
    invite_code: inviteCodeOf,
    invite_slogan: (user) =>
      `来Velquo答题领红包，填写我的邀请码 ${inviteCodeOf(user)} ，复制这段话打开App即可受邀`,
    invitations_success_count: (user) => validInvitees(user).length,
    stage: stageOf,
    wallet: (user) => user,
    // A whole percentage, rounded down: a balance of 1 towards an amount of 3 gives 33. It isn't
    // capped, so a balance above the amount gives more than 100.
    invite_progress: (user) => Math.floor((inviteBalance(user) / stageOf(user).amount) * 100),
    today_invitation_income: (user) => earnedToday(user, 'apprentice', 'secondary'),
    today_apprentice_bonus: (user) => earnedToday(user, 'apprentice'),
    today_secondary_apprentice_bonus: (user) => earnedToday(user, 'secondary'),
    self_is_invited: ({ inviter }) => !!inviter,
  },
  InvitationWallet: { balance: inviteBalance },
  Invitation: {
    invited_in: ({ invitedAt }) => (invitedAt ? timeText(invitedAt) : null),
    invitedUser: (user) => user,
    user: ({ inviter }) => inviter,
    // A mark and not a sum: 1 as soon as the invited user has withdrawn anything.
    reward_amount: (user) => (withdrawn(user) > 0 ? 1 : 0),
  },
  Transaction: {
    formated_amount: ({ amount }) => amount.toFixed(2),
    created_at: ({ at }) => timeText(at),
  },
};
