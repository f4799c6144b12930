/*
 * Lists the users that the signed-in user has blocked, each with a cross that passes the user to
 * `blacksHandler`. The list is a paged query, and each entry wraps the blocked person in
 * `blackUser`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { GQL } from '#/api/gql';
import type { UserBlacksQuery } from '#/api/types';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { PageContainer } from '#/components/layout/PageContainer';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { blacksHandler } from '#/components/social/blacksHandler';
import { PersonRow } from '#/components/social/PersonRow';
import { useStores } from '#/stores';

type Blocked = NonNullable<UserBlacksQuery['userBlacks']>['data'][number];

export const BlackList = observer(function BlackList() {
  const { login } = useStores().userStore;
  // Nothing is asked while the user is signed out; once `login` is true on a render, the query is
  // no longer skipped.
  const blocked = usePagedQuery({
    query: GQL.UserBlacksQuery,
    options: { skip: !login },
    page: (data) => data.userBlacks,
  });
  return (
    <PageContainer title="黑名单" white>
      <QueryList queryResult={blocked} renderItem={({ item }) => <BlockedUser {...item} />} />
    </PageContainer>
  );
});

/**
 * An entry without a user draws nothing. The handler gets a copy marked as blocked, which follows
 * from being in this list, and the entry itself stays unchanged.
 */
const BlockedUser = ({ blackUser: user }: Blocked) =>
  user && (
    <PersonRow user={user} avatarSize={pixel(46)} text={user.profile?.introduction || '这家伙很懒啥也没介绍'}>
      <TouchFeedback
        style={styles.close}
        onPress={() => blacksHandler({ user: { ...user, is_black_user: true } })}
        accessibilityLabel={`移除${user.name}`}
      >
        <SvgIcon name={SvgPath.close} size={pixel(16)} color="#C8C8C8" />
      </TouchFeedback>
    </PersonRow>
  );

/**
 * The negative margin cancels the padding, so the 16 wide icon gets a touch area of about 46
 * without taking more room in the row.
 */
const styles = StyleSheet.create({ close: { margin: pixel(-15), padding: pixel(15) } });
