/*
 * Offers a button that opens a sheet of share channels and sends the question's link to the chosen
 * one. The sheet is opened and closed through a ref, so no state is kept here. One variant adds a
 * condition from the answering context before it renders the button at all.
 */
import { useContext, useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import type { SheetHandle } from '#/components/operateFeedback/ShareSheet/ShareSheet';
import { questionLink } from '#/components/share/links';
import { type ShareChannel, share } from '#/components/share/share';
import { TandorShareSheet } from '../share-sheet/TandorShareSheet';
import { AnswerContext } from './AnswerContext';
import type { Question } from './question';

/**
 * `icon` doubles as the channel handed to `share`, so it is more than the name of a picture.
 */
const options: { name: string; icon: ShareChannel }[] = [
  { name: '微信', icon: 'wechat' },
  { name: '朋友圈', icon: 'wechatMoments' },
  { name: '微博', icon: 'weibo' },
  { name: 'qq', icon: 'qq' },
];

/** Sends the question's web page to friends; the App Store's build has no shares. */
export function QuestionShareButton({ question }: { question: Question }) {
  const { shareWecahtMetaData } = useContext(AnswerContext);
  const sheet = useRef<SheetHandle>(null);
  // This return must stay below the hooks, which React needs to run in the same order on each
  // render. On iOS the sheet is not mounted either.
  if (Device.IOS) return null;
  return (
    <>
      <TouchFeedback
        style={styles.button}
        onPress={() => sheet.current?.showModal()}
        waitTime={500}
        accessibilityLabel="分享题目"
      >
        <Image source={require('./ic_answer_share_friend.png')} style={styles.icon} />
      </TouchFeedback>
      <TandorShareSheet
        ref={sheet}
        title="分享给好友"
        options={[options]}
        select={({ icon }) => {
          // The sheet is told to close before the share starts, so it does not wait for the
          // outcome.
          sheet.current?.hideModal();
          // The cast holds because the entries of `options` are typed with `ShareChannel`.
          share(icon as ShareChannel, questionLink(question, shareWecahtMetaData));
        }}
      />
    </>
  );
}

/** The same among questions one after another, whose screen decides whether there are shares. */
export const AnswerShareButton = (props: { question: Question }) =>
  useContext(AnswerContext).showShare ? <QuestionShareButton {...props} /> : null;

const styles = StyleSheet.create({
  button: { padding: pixel(6) },
  icon: { width: pixel(20), height: pixel(20) },
});
