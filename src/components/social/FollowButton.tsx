/*
 * Shows whether a user is followed and switches that at a press. The state comes from `useToggle`,
 * which is given a small record built from the id, and the change goes out through the
 * `snsClient`. Signed-in users see no button for themselves, and guests get no further than
 * `requireSignIn`.
 */
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { GQL } from '#/api/gql';
import { MvText } from '#/components/base/MvText';
import { requireSignIn } from '#/helpers/requireSignIn';
import { appStore, userStore } from '#/stores';
import { useToggle } from './useToggle';

type Props = {
  id: number;
  /** Whether the user is followed at first, as the server tells it. */
  followedStatus?: unknown;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** The label's colours: while not followed, and while followed. */
  tintColor?: string;
  /**
   * When it is missing, the label of a followed user takes the theme's default text colour.
   */
  activeColor?: string;
};

/** Follows a user, or ends it. Nobody follows himself. */
export const FollowButton = observer(function FollowButton(props: Props) {
  const { id, followedStatus, style, titleStyle, tintColor = Theme.backgroundColor, activeColor } = props;
  const user = { __typename: 'User', id };
  // The status may be of any type and is judged by its truth: 0, null and undefined mean not
  // followed, 1 means followed.
  const { on: followed, toggle } = useToggle(user, 'followed_user_status', Boolean(followedStatus));
  // Compared as text, so 7 and "7" are the same user. It comes after the hooks, which must run
  // even when nothing is drawn.
  if (String(userStore.me.id) === String(id)) return null;

  const press = () => {
    if (!requireSignIn()) return;
    // The list of followed users is fetched again, as it changes with each switch.
    toggle({
      mutation: GQL.FollowToggbleMutation,
      variables: { type: 'users', id },
      options: { refetchQueries: [{ query: GQL.FollowsQuery, variables: { filter: 'users' } }] },
      client: appStore.snsClient,
      showErrorTips: false,
      onFailure: () => Toast.show({ content: '操作失败' }),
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
