/*
 * Draws the bar under a question, with comments and likes on the left and the main button on the
 * right. The parent decides what a comment tap and the main button do, while the like is handled
 * here: it goes to the server as a mutation for this question. Both small tools share one layout,
 * and their labels carry a count only when there is something to count.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Animated, Image, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { useToggle } from '#/components/social/useToggle';
import { useBounceAnimation } from '#/hooks/useBounceAnimation';
import { GQL } from '../../gql';
import { appStore } from '../../stores/appStore';
import type { Question } from './question';

/**
 * The main button's text and action come from outside, so the same bar can serve each step of
 * answering.
 */
type Props = {
  /** May be written on: see `ownQuestion`. */
  question: Question;
  onComment: () => void;
  /** Of the main button, which does nothing without `onPress`. */
  text: string;
  /**
   * Leaving it out both disables the button and draws it at half opacity.
   */
  onPress?: () => void;
};

/**
 * Null, undefined and 0 leave the bare label: a count of 0 gives "点赞", while 3 gives "点赞", a space
 * and the formatted number.
 */
const counted = (label: string, count?: number | null) =>
  count && count > 0 ? `${label} ${Helper.unitTenThousand(count)}` : label;

/** The bar under a question: its comments, its likes, and one main button. */
export const QuestionBar = observer(function QuestionBar({ question, onComment, text, onPress }: Props) {
  return (
    <View style={[styles.bar, { backgroundColor: Theme.backgroundColor }]}>
      <View style={styles.tools}>
        <Tool label={counted('评论', question.count_comments)} onPress={onComment}>
          <Image source={require('./ic_answer_comment.png')} style={styles.icon} />
        </Tool>
        <LikeTool question={question} />
      </View>
      <TouchableOpacity
        style={!onPress && styles.idle}
        onPress={onPress}
        disabled={!onPress}
        accessibilityRole="button"
        testID="next-question"
      >
        <PictureGround source={{ uri: cdnUri('bt_answer_next.png') }} style={styles.next}>
          <MvText style={styles.nextText}>{text}</MvText>
        </PictureGround>
      </TouchableOpacity>
    </View>
  );
});

/**
 * Without `color` the label takes the theme's default text colour. `selected` is for screen
 * readers only and changes nothing in the look.
 */
type ToolProps = {
  label: string;
  color?: string;
  onPress: () => void;
  selected?: boolean;
  children: ReactNode;
};

/**
 * An icon above its label. The touch area reaches beyond both, as they are small.
 */
const Tool = observer(function Tool({ label, color, onPress, selected, children }: ToolProps) {
  return (
    <Pressable
      style={styles.tool}
      hitSlop={pixel(15)}
      onPress={onPress}
      accessibilityRole="button"
      aria-selected={selected}
    >
      {children}
      <MvText style={[styles.label, { color: color ?? Theme.defaultTextColor }]}>{label}</MvText>
    </Pressable>
  );
});

/**
 * The filled icon, the label's colour and the selected state all follow `liked`, so they change
 * together.
 */
const LikeTool = observer(function LikeTool({ question }: { question: Question }) {
  const { on: liked, count, toggle } = useToggle(question, 'liked');
  const [bounce, startBounce] = useBounceAnimation({ value: 1, toValue: 1.2 });
  // The value runs from 1 to 1.2, but the scale peaks halfway and is back at 1 by the end: 1.05
  // gives 1.125, 1.1 gives 1.25 and 1.2 gives 1. The tool therefore has its normal size at either
  // end of the run.
  const scale = bounce.interpolate({ inputRange: [1, 1.1, 1.2], outputRange: [1, 1.25, 1] });

  // `liked` is still the state before the tap here, so only giving a like bounces, not taking it
  // back.
  const press = () => {
    if (!liked) startBounce();
    toggle({
      mutation: GQL.toggleLikeMutation,
      variables: { id: question.id, type: 'QUESTION' },
      client: appStore.client,
      showErrorTips: false,
      // The user learns of a failed like from this short message.
      onFailure: () => Toast.show({ content: '点赞失败' }),
    });
  };

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Tool
        label={counted('点赞', count)}
        color={liked ? Theme.primaryColor : undefined}
        onPress={press}
        selected={liked}
      >
        <MvImage
          source={{ uri: cdnUri(liked ? 'ic_answer_like_active.png' : 'ic_answer_like_inactive.png') }}
          size={pixel(22)}
        />
      </Tool>
    </Animated.View>
  );
});

/**
 * The bar's height includes its padding, so the bottom inset is added to both: with an inset of 34
 * the bar is 34 taller, and its content still has pixel(70) above the inset.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pixel(70) + Device.bottomInset,
    paddingBottom: Device.bottomInset,
    paddingHorizontal: pixel(15),
  },
  tools: { flex: 1, flexDirection: 'row', justifyContent: 'space-around', marginRight: pixel(10) },
  tool: { alignItems: 'center' },
  icon: { width: pixel(22), height: pixel(22) },
  label: { marginTop: pixel(4), fontSize: font(11) },
  idle: { opacity: 0.5 },
  next: { width: pixel(210), height: pixel(42), alignItems: 'center', justifyContent: 'center' },
  nextText: { color: '#6D3D04', fontSize: font(16), fontWeight: 'bold' },
});
