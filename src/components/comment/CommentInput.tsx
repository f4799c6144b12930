/*
 * Lets a user write a comment or reply, keeps the text as a draft and sends it. The drafts sit in
 * an observable map outside the component, keyed by place, and the field shows whatever the map
 * holds for the current place. Sending empties the draft at once; a refusal writes the text back
 * into the map, which works even when the input has been unmounted or shows another place.
 */
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type RefObject, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import type { CommentTableEnum } from '#/api/types';
import { events } from '#/base/events';
import { Row } from '#/components/base/Row';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { MvTextInput } from '#/components/from/MvTextInput';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { refusalText } from '#/helpers/errors';
import { requireSignIn } from '#/helpers/requireSignIn';
import { track } from '#/services/tracking';
import { userStore } from '#/stores';
import type { ReplyTarget } from './replyTarget';
import { sendComment } from './sendComment';

export type CommentInputProps = {
  mediaId: number;
  commentType: CommentTableEnum;
  /**
   * Its `id` selects the draft and goes along as `replyId`; its `content` serves as placeholder,
   * with a general prompt when it is empty.
   */
  reply: ReplyTarget;
  /** Called after each comment or reply that the server took. */
  onCommented?: () => void;
  /** Called as soon as one is on its way, or waits for its author to sign in. */
  onCreateCommentAciton?: () => void;
  textInputRef?: RefObject<TextInput | null>;
};

/** What an author has written in a place. It outlasts the input, and comes back when the server refuses it. */
const drafts = observable.map<string, string>();

export const CommentInput = observer(function CommentInput(props: CommentInputProps) {
  const { mediaId, commentType, reply, onCommented, onCreateCommentAciton, textInputRef } = props;
  // His session may end while he writes, and take the page's comments along.
  const [author] = useState(userStore.me.id);
  // Author 9 on post 2 has the key `9 posts 2 ` for a comment and `9 posts 2 5` for an answer to
  // 5, so changing the reply target swaps the text in the field without losing either.
  const place = `${author} ${commentType} ${mediaId} ${reply.id ?? ''}`;
  const text = drafts.get(place) ?? '';
  // Spaces alone count as blank and block both the button and the keyboard's send key. The
  // trimming serves this test only; the text is sent as written.
  const blank = text.trim() === '';
  const type = (next: string) => runInAction(() => drafts.set(place, next));

  // The callbacks below keep the `text` and `place` of the render in which sending began, so a
  // late answer still concerns the right draft.
  const send = () => {
    Keyboard.dismiss();
    // Must come before the draft is cleared: whoever has to sign in first finds his text again.
    if (!requireSignIn()) return onCreateCommentAciton?.();
    type('');
    track({ category: '评论', action: '创建', name: '评论' });
    sendComment({
      mediaId,
      commentType,
      replyId: reply.id,
      content: text,
      onSent: () => {
        onCommented?.();
        Toast.show({ content: '评论成功' });
        events.emit('createCommentSuccess');
      },
      // The draft is read now, not at sending. '第一条' refused while '第二' stands in the field gives
      // '第一条 第二'; with nothing new the filter drops the empty part, so no space is added.
      onRefused: (error) => {
        // He may have begun another.
        type([text, drafts.get(place)].filter(Boolean).join(' '));
        Toast.show({ content: refusalText(error, '评论失败') });
        events.emit('createCommentFail');
      },
    });
    // Runs without waiting for the server's answer, which lets `CommentInputModal` close while the
    // comment is still on its way.
    onCreateCommentAciton?.();
    events.emit('creatingComment');
  };

  // The inset is added to the height and taken again as bottom padding, so the pill is centred in
  // the `pixel(60)` above it.
  return (
    <View style={[styles.bar, { height: pixel(60) + Device.bottomInset }]}>
      <View style={[styles.pill, { backgroundColor: Theme.cardColor }]}>
        <Row>
          <MvTextInput
            textInputRef={textInputRef}
            style={styles.text}
            value={text}
            placeholder={reply.content || '写评论...'}
            onChangeText={type}
            returnKeyType="send"
            onSubmitEditing={() => blank || send()}
          />
        </Row>
        <TouchFeedback style={styles.send} disabled={blank} onPress={send} accessibilityLabel="发送">
          <SvgIcon
            name={SvgPath.publish}
            size={pixel(22)}
            color={blank ? Theme.defaultTextColor : Theme.boyColor}
          />
        </TouchFeedback>
      </View>
    </View>
  );
});

/**
 * The text's width leaves out 100 units: 20 for the pill's margins, 28 for its padding, 40 for the
 * send button and 12 to spare. Adjust it when one of these changes.
 */
const styles = StyleSheet.create({
  bar: { paddingBottom: Device.bottomInset, justifyContent: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pixel(40),
    marginHorizontal: pixel(10),
    paddingHorizontal: pixel(14),
    paddingVertical: pixel(5),
    borderRadius: pixel(20),
  },
  text: { width: Device.width - pixel(100), paddingLeft: pixel(5) },
  send: { width: pixel(40), height: pixel(40), alignItems: 'flex-end', justifyContent: 'center' },
});
