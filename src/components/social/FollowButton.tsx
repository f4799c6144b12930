import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { MvText } from '#/components/base/MvText';
import { useTargetState } from '#/hooks/useTargetState';
import { appStore, userStore } from '#/stores';

type Props = {
  id: number;
  /** Whether the user is followed at first, as the server tells it. */
  followedStatus?: unknown;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** The label's colours: while not followed, and while followed. */
  tintColor?: string;
  activeColor?: string;
};

/** Follows a user, or ends it. Nobody follows himself. */
export const FollowButton = observer(function FollowButton(props: Props) {
  const { id, followedStatus, style, titleStyle, tintColor = Theme.backgroundColor, activeColor } = props;
  const [followed, change] = useTargetState(id, Boolean(followedStatus));
  if (String(userStore.me.id) === String(id)) return null;

  const turn = () => change((now) => !now);
  const takeBack = () => {
    turn();
    Toast.show({ content: '操作失败' });
  };
  const press = () => {
    if (!userStore.login) return Helper.rootNavigate('Login');
    turn();
    mutateMiddleware({
      mutation: GQL.FollowToggbleMutation,
      variables: { type: 'users', id },
      options: { refetchQueries: [{ query: GQL.FollowsQuery, variables: { filter: 'users' } }] },
      client: appStore.snsClient,
      showErrorTips: false,
      onFailure: takeBack,
    });
  };

  return (
    <TouchableOpacity
      style={[styles.button, { backgroundColor: followed ? Theme.cardColor : Theme.primaryColor }, style]}
      onPress={press}
      accessibilityRole="button"
      aria-selected={followed}
    >
      <MvText
        style={[
          styles.label,
          { color: followed ? (activeColor ?? Theme.defaultTextColor) : tintColor },
          titleStyle,
        ]}
        numberOfLines={1}
      >
        {followed ? '已关注' : '+关注'}
      </MvText>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { overflow: 'hidden', fontSize: pixel(13) },
});
