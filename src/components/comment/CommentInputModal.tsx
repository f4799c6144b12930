import { type Ref, useImperativeHandle, useRef } from 'react';
import { KeyboardAvoidingView, type TextInput } from 'react-native';
import { events } from '#/base/events';
import { useLayer } from '#/overlay/useLayer';
import { CommentInput, type CommentInputProps } from './CommentInput';

export type CommentInputHandle = { showModal(): void; hideModal(): void };

type Props = Omit<CommentInputProps, 'textInputRef'> & {
  ref?: Ref<CommentInputHandle>;
  /** Called each time the input has gone: what was being answered no longer is. */
  cleanReply: () => void;
};

/** The comment input over a list, at the bottom of the screen or on the keyboard. */
export function CommentInputModal({ ref, cleanReply, onCreateCommentAciton, ...input }: Props) {
  const field = useRef<TextInput>(null);
  const layer = useLayer(
    (close) => (
      <KeyboardAvoidingView behavior="padding" style={{ backgroundColor: Theme.backgroundColor }}>
        <CommentInput
          {...input}
          textInputRef={field}
          onCreateCommentAciton={() => {
            onCreateCommentAciton?.();
            close();
          }}
        />
      </KeyboardAvoidingView>
    ),
    {
      kind: 'pull',
      backdrop: 'transparent',
      onShown: () => field.current?.focus(),
      onClose: () => events.emit('hideCommentInput'),
      onGone: cleanReply,
    },
  );
  useImperativeHandle(ref, () => ({
    showModal() {
      layer.show();
      events.emit('showCommentInput');
    },
    hideModal: layer.hide,
  }));
  return null;
}
