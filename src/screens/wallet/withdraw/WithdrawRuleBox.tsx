/*
 * Explains the condition of the chosen amount and, for some amounts, shows progress and a button
 * to the place where the condition can be met. The amount and rule come from the store; the
 * invitation figures are queried here, and just for the amounts that depend on them. Without a
 * rule nothing is drawn.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { Text } from '#/base/Text';
import { inLight } from '#/base/theme';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { useStores } from '#/stores';
import type { WithdrawStore, WithdrawUser } from './WithdrawStore';

type Props = { store: WithdrawStore; user: WithdrawUser | null };

/** What the chosen amount asks of the user, and how far he is. */
export const WithdrawRuleBox = observer(function WithdrawRuleBox({ store, user }: Props) {
  const { me } = useStores().userStore;
  const { rule, amount: chosen } = store.selectWithdraw;
  // Converted to a number so that the strict comparisons below work for '0.30' as well as 0.3. An
  // amount that isn't numeric becomes NaN and matches no special case.
  const amount = Number(chosen);
  const invites = amount === 1 || amount === 20;
  const { data } = useQueryMiddleware({
    query: GQL.UserInvitationQuery,
    variables: { user_id: String(me.id) },
    options: { skip: !invites || !me.id },
  });
  // This return has to stay below the hooks, because React needs the same hooks on every render,
  // with or without a rule.
  if (!rule) return null;

  const invitation = data?.userInvitation;
  // One successful invitation is all that the amount 1 shows, so three of them still read 1/1.
  const first = (invitation?.invitations_success_count ?? 0) > 0 ? 1 : 0;
  // Inviting goes first. For 0.3 the button appears while fewer than 10 answers are known; a
  // missing count is taken as 10, so nobody is sent to answer questions before the number has
  // arrived.
  const button = invites
    ? ({ text: '去邀请', route: 'Invite' } as const)
    : amount === 0.3 && (user?.profile?.answers_count ?? 10) < 10
      ? ({ text: '去答题', route: 'Home' } as const)
      : null;
  return (
    <View style={[styles.box, { backgroundColor: inLight('#FFF3F2', Theme.cardColor) }]}>
      <View style={styles.texts}>
        <Text style={[styles.heading, { color: Theme.themeRed }]}>{amount}元提现说明：</Text>
        <Text style={[styles.rule, { color: Theme.defaultTextColor }]}>{rule}</Text>
        {amount === 1 && <Progress part={first} text={`${first}/1人`} />}
        {amount === 20 && (
          <Progress
            part={(invitation?.invite_progress ?? 0) / 100}
            text={`已完成${invitation?.wallet?.balance ?? 0}/20元`}
          />
        )}
      </View>
      {button && (
        <PrimaryButton
          text={button.text}
          height={pixel(30)}
          style={{ width: pixel(70) }}
          textStyle={styles.button}
          onPress={() => Helper.rootNavigate(button.route)}
        />
      )}
    </View>
  );
});

/**
 * The part is a fraction, so callers divide percentages first: an invite_progress of 45 arrives as
 * 0.45 and fills 45%. Values above 1 are cut to a full bar, while the text beside it stays as
 * given.
 */
const Progress = observer(function Progress({ part, text }: { part: number; text: string }) {
  return (
    <View style={styles.progress}>
      <View style={[styles.track, { backgroundColor: Theme.borderColor }]}>
        <View
          style={{
            width: `${Math.min(1, part) * 100}%`,
            height: '100%',
            backgroundColor: Theme.primaryColor,
          }}
        />
      </View>
      <Text style={[styles.rule, { color: Theme.defaultTextColor }]}>{text}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(10),
    marginTop: pixel(15),
    padding: pixel(12),
    borderRadius: pixel(8),
  },
  texts: { flex: 1 },
  heading: { marginBottom: pixel(5), fontSize: font(13), fontWeight: 'bold' },
  rule: { fontSize: font(12), lineHeight: font(18) },
  button: { fontSize: font(12) },
  progress: { flexDirection: 'row', alignItems: 'center', gap: pixel(8), marginTop: pixel(6) },
  track: { width: pixel(100), height: pixel(6), overflow: 'hidden', borderRadius: pixel(3) },
});
