/*
 * Draws one person as a row with a follow button inside, and nothing where the user is null. The
 * introduction steps in for `text` when that is undefined; a null passed on purpose stays null.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { FollowButton } from '#/components/social/FollowButton';
import { PersonRow } from '#/components/social/PersonRow';

type Props = Omit<ComponentProps<typeof PersonRow>, 'user'> & {
  user:
    | (ComponentProps<typeof PersonRow>['user'] & {
        followed_user_status?: boolean | null;
        profile?: { introduction?: string | null } | null;
      })
    | null;
};

/** Somebody who can be followed where he stands. Without another text he introduces himself. */
export const UserFollowItem = ({ user, text = user?.profile?.introduction, ...row }: Props) =>
  user && (
    <PersonRow {...row} user={user} text={text}>
      <FollowButton id={user.id} followedStatus={user.followed_user_status} style={styles.button} />
    </PersonRow>
  );

/**
 * The radius is half the height, which makes the ends round.
 */
const styles = StyleSheet.create({
  button: { width: pixel(70), height: pixel(30), borderRadius: pixel(15) },
});
