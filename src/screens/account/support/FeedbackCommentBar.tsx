/*
 * Gives a feedback thread its bar and the sheet in which a comment is written. Both draw on the
 * same state, namely words, picture and quoted comment, so a draft outlives the closing of the
 * sheet and the bar can point it out. A 'showFeedComment' event puts in a quote and opens the
 * sheet. `submit` hands the draft to useSend together with `find`, which looks in the thread for a
 * comment that has already arrived.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet, type TextInput, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { events } from '#/base/events';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { isNew } from '#/components/comment/sendComment';
import { MvTextInput } from '#/components/from/MvTextInput';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { useInFront } from '#/hooks/useInFront';
import { useLayer } from '#/overlay/useLayer';
import { dataAddress, imagePicker } from '#/services/pickers';
import { appStore } from '#/stores';
import { type FeedbackComment, Quote, quoteLine } from './FeedbackCommentItem';

const hint = '说说你的意见...';

type Props = {
  feedbackId: number;
  /** The newest comment that has been read. */
  newest?: number;
  /**
   * Called once a comment has been sent, after words and picture have been emptied.
   */
  onSent: () => void;
};

/** Where one joins a thread: with words, a picture, and the comment that one answers. */
export const FeedbackCommentBar = observer(function FeedbackCommentBar(props: Props) {
  const { feedbackId, newest = 0, onSent } = props;
  const [content, setContent] = useState('');
  const [image, setImage] = useState<string>();
  const [quoted, setQuoted] = useState<FeedbackComment>();
  const field = useRef<TextInput>(null);
  const { send } = useSend();
  // A picture without words is enough to send, a quote alone is not.
  const holds = !!content || !!image;

  const submit = () => {
    // Used for both the lookup and the mutation, so the two cannot address different threads. `as
    // const` keeps 'feedbacks' a literal type instead of a plain string.
    const thread = { type: 'feedbacks', id: feedbackId } as const;
    const find = async () => {
      // Has to ask the server: a list from the cache could lack the very comment that is being
      // looked for.
      const { data } = await appStore.client.query({
        query: GQL.FeedbackCommentsQuery,
        variables: thread,
        fetchPolicy: 'no-cache',
      });
      // Words alone do not settle it, the picture has to agree as well. With one in the draft
      // `!image` is false, so a comment without images, whose `!length` is true, does not match.
      const isThis = isNew(content, newest);
      // The same words may have arrived before the picture was added.
      const arrived = data?.comments?.data.some((it) => isThis(it) && !it.images?.length === !image);
      // Shaped like the mutation's data but with no comment in it, which suffices because
      // `onCompleted` reads nothing from the answer. Undefined means that the comment was not
      // found.
      return arrived ? { createComment: null } : undefined;
    };
    send({
      mutation: GQL.CreateCommentMutation,
      variables: {
        ...thread,
        content,
        comment_id: quoted?.id ?? null,
        images: image ? [image] : null,
      },
      find,
      showLoading: true,
      onCompleted() {
        Toast.show({ content: '评论成功' });
        Keyboard.dismiss();
        setContent('');
        setImage(undefined);
        onSent();
      },
    });
  };
  // Asks for a single picture with its base64 content, from which dataAddress makes one string.
  // That string is the thumbnail's source and also what `submit` sends.
  const pick = () =>
    imagePicker(
      (photo) => {
        setImage(dataAddress(photo));
        // The picker can be started from the bar too, with no sheet open, so the sheet is shown
        // here to bring up the thumbnail. `sheet` is declared further down, which works because
        // this runs only after the render.
        sheet.show();
      },
      { multiple: false, includeBase64: true },
    );

  const sign = { color: holds ? Theme.primaryColor : Theme.grey };
  const addPicture = (
    <TouchFeedback style={styles.tool} onPress={pick} accessibilityLabel="添加图片">
      <SvgIcon name={SvgPath.picture} size={pixel(18)} color={Theme.grey} />
    </TouchFeedback>
  );
  // The input is mounted only with the layer, so the focus waits for `onShown`. The sheet's
  // content reads the state above, so what is typed or picked shows in it.
  const sheet = useLayer(
    () => (
      <KeyboardAvoidingView behavior="padding">
        <View style={[styles.sheet, { backgroundColor: Theme.backgroundColor }]} testID="feedback-input">
          <View style={styles.words}>
            {!!image && (
              <View style={styles.thumbnail}>
                <MvImage source={{ uri: image }} size={pixel(68)} radius={pixel(4)} onPaper />
                <TouchFeedback
                  style={styles.remove}
                  onPress={() => setImage(undefined)}
                  accessibilityLabel="删除图片"
                >
                  <SvgIcon name={SvgPath.close} size={pixel(10)} color="#FFF" />
                </TouchFeedback>
              </View>
            )}
            {quoted && <Quote text={quoteLine(quoted)} />}
            <MvTextInput
              textInputRef={field}
              style={styles.input}
              multiline
              maxLength={140}
              placeholder={hint}
              value={content}
              onChangeText={setContent}
            />
          </View>
          <View style={styles.tools}>
            {addPicture}
            <TouchFeedback style={styles.tool} onPress={submit} disabled={!holds} accessibilityLabel="发送">
              <SvgIcon name={SvgPath.publish} size={pixel(18)} {...sign} />
            </TouchFeedback>
          </View>
        </View>
      </KeyboardAvoidingView>
    ),
    { kind: 'pull', backdrop: 'transparent', onShown: () => field.current?.focus() },
  );

  const inFront = useInFront();
  // Holds the `show` of the latest render, so the listener below can call it without the effect
  // having to depend on it and subscribe anew.
  const open = useRef(sheet.show);
  open.current = sheet.show;
  // A quote is for the thread that one sees.
  useEffect(() => {
    // Out of front there is no listener, so a page further down the stack does not take a quote
    // meant for another thread. What `listen` returns serves as the effect's cleanup.
    if (!inFront) return;
    return events.listen('showFeedComment', (comment) => {
      // Set before the sheet opens, so that the quote is there when it shows.
      setQuoted(comment);
      open.current();
    });
  }, [inFront]);

  return (
    <View style={[styles.bar, { backgroundColor: Theme.backgroundColor, borderColor: Theme.borderColor }]}>
      <TouchFeedback style={styles.hint} onPress={sheet.show}>
        <MvText style={{ color: Theme.grey, fontSize: font(14) }}>{holds ? '[草稿待发送]' : hint}</MvText>
      </TouchFeedback>
      {addPicture}
      <TouchFeedback style={styles.tool} onPress={sheet.show} accessibilityLabel="写评论">
        <SvgIcon name={SvgPath.publish} size={pixel(18)} {...sign} />
      </TouchFeedback>
    </View>
  );
});

/**
 * Bar and sheet both add Device.bottomInset, as each of them reaches the lower edge of the screen.
 * The input grows from 44 to 80 and then scrolls.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: pixel(15),
    paddingBottom: Device.bottomInset,
    borderTopWidth: 0.5,
  },
  hint: { flex: 1, height: pixel(48), justifyContent: 'center' },
  sheet: {
    flexDirection: 'row',
    padding: pixel(12),
    paddingBottom: pixel(12) + Device.bottomInset,
    boxShadow: '0 -2px 12px rgba(0,0,0,0.12)',
  },
  words: { flex: 1 },
  input: { minHeight: pixel(44), maxHeight: pixel(80), fontSize: font(15), textAlignVertical: 'top' },
  thumbnail: { alignSelf: 'flex-start', marginBottom: pixel(8) },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: pixel(5),
    borderBottomLeftRadius: pixel(6),
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  tools: { justifyContent: 'flex-end' },
  tool: { padding: pixel(10) },
});
