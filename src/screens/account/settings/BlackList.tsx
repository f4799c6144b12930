import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import type { UserBlacksQuery } from '#/api/types';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { PageContainer } from '#/components/layout/PageContainer';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { blacksHandler } from '#/components/social/blacksHandler';
import { UserAvatar } from '#/components/social/UserAvatar';
import { UserGenderAgeTag, UserLevelTag } from '#/components/social/UserTags';

type Blocked = NonNullable<UserBlacksQuery['userBlacks']>['data'][number];

export const BlackList = () => {
  const blocked = usePagedQuery({ query: GQL.UserBlacksQuery, page: (data) => data.userBlacks });
  return (
    <PageContainer title="黑名单" white>
      <QueryList queryResult={blocked} renderItem={({ item }) => <BlockedUser {...item} />} />
    </PageContainer>
  );
};

const BlockedUser = observer(function BlockedUser({ blackUser: user }: Blocked) {
  if (!user) return null;
  return (
    <View style={[styles.row, { borderColor: Theme.borderColor }]}>
      <UserAvatar user={user} size={pixel(46)} style={styles.user}>
        <View style={styles.texts}>
          <View style={styles.names}>
            <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
              {user.name}
            </MvText>
            <UserGenderAgeTag user={user} />
            <UserLevelTag user={user} />
          </View>
          <MvText style={[styles.introduction, { color: Theme.textColor }]} numberOfLines={1}>
            {user.profile?.introduction || '这家伙很懒啥也没介绍'}
          </MvText>
        </View>
      </UserAvatar>
      <TouchFeedback
        style={styles.close}
        onPress={() => blacksHandler({ user: { ...user, is_black_user: true } })}
        accessibilityLabel={`移除${user.name}`}
      >
        <SvgIcon name={SvgPath.close} size={pixel(16)} color="#C8C8C8" />
      </TouchFeedback>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: StyleSheet.hairlineWidth },
  user: { flex: 1, padding: pixel(15), paddingRight: 0 },
  texts: { flex: 1, gap: pixel(6), marginLeft: pixel(12) },
  names: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: font(15) },
  introduction: { fontSize: font(12) },
  close: { padding: pixel(15) },
});
