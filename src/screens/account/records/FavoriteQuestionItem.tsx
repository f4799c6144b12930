/*
 * Shows one favourite question with a button that takes it out of the favourites. Pressing the
 * button sends the mutation; on success the row shows a toast, fades away, hides itself and then
 * tells its parent through `onRemoved`. If the mutation does not complete, none of these steps
 * runs and the row stays as it was.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import type { FavoriteQuestionsQuery } from '#/api/types';
import { useSend } from '#/api/useSend';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { QuestionSummary } from '#/components/social/QuestionSummary';
import { useLinearAnimation } from '#/hooks/useLinearAnimation';

/**
 * Taken from the query's own result type, so it follows the fields that the query asks for.
 * `favorites` itself may be null, hence `NonNullable`.
 */
type Favorite = NonNullable<FavoriteQuestionsQuery['favorites']>['data'][number];
type Props = { favorite: Favorite; onRemoved: () => void };

export const FavoriteQuestionItem = observer(function FavoriteQuestionItem({ favorite, onRemoved }: Props) {
  const { question, created_at } = favorite;
  const navigation = useNavigation();
  const { send, sending } = useSend();
  const [removed, setRemoved] = useState(false);
  const [hidden, setHidden] = useState(false);
  const [presence, fade] = useLinearAnimation();
  // This must stay below the hooks above, since React needs the same hooks to run on each render,
  // also once the row is hidden.
  if (!question || hidden) return null;

  const remove = () =>
    send({
      mutation: GQL.ToggleFavoriteMutation,
      variables: { id: question.id, type: 'QUESTION' },
      onCompleted() {
        // Set before the fade starts, so that the button stays disabled after `sending` ends. The
        // mutation gets just an id and a type, not the wanted state, so a second press could undo
        // the first.
        setRemoved(true);
        Toast.show({ content: '取消收藏成功' });
        fade(1, 0, () => {
          // Hiding is kept in the row's own state, so the row goes at once and does not wait for
          // the parent's list to be read again.
          setHidden(true);
          onRemoved();
        });
      },
    });

  // One value drives opacity, scale and rotation. At 1 the row is upright and full size; at 0.5 it
  // is half as opaque, half as large and turned by 45 degrees; at 0 it is gone.
  const rotate = presence.interpolate({ inputRange: [0, 1], outputRange: ['90deg', '0deg'] });
  const grey = [styles.small, { color: Theme.textColor }];
  return (
    <Animated.View style={{ opacity: presence, transform: [{ scale: presence }, { rotate }] }}>
      <TouchFeedback
        style={[styles.item, { backgroundColor: Theme.backgroundColor }]}
        onPress={() => navigation.navigate('Question', { question })}
      >
        <View style={styles.line}>
          <MvText style={[styles.category, { color: Theme.linkColor }]} numberOfLines={1}>
            #{question.category?.name}
          </MvText>
          <MvText style={grey}>{Helper.unitTenThousand(question.count)}人答过</MvText>
        </View>
        <QuestionSummary question={question} />
        <View style={styles.line}>
          <MvText style={grey}>{created_at}</MvText>
          <TouchFeedback style={styles.remove} onPress={remove} disabled={sending || removed}>
            <MvText style={[styles.small, { color: Theme.primaryColor }]}>取消收藏</MvText>
          </TouchFeedback>
        </View>
      </TouchFeedback>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  item: {
    gap: pixel(10),
    marginTop: pixel(10),
    marginHorizontal: pixel(12),
    padding: pixel(14),
    paddingBottom: pixel(4),
    borderRadius: pixel(10),
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  category: { flexShrink: 1, marginRight: pixel(10), fontSize: font(13) },
  small: { fontSize: font(12) },
  remove: { paddingVertical: pixel(10), paddingLeft: pixel(20) },
});
