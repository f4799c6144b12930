/*
 * Turns the app-wide events showErrorDialog and hideErrorDialog into a notice card. The component
 * renders nothing itself; it has to be mounted for the events to be heard. The payload passes
 * through the card to DialogButtons, which takes the button texts and actions from it.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { events } from '#/base/events';
import { MvText } from '#/components/base/MvText';
import { DialogButtons } from '#/components/operateFeedback/DialogButtons';
import type { ErrorDialogPayload } from '#/stores/modalStore';
import { AdCard } from '../AdCard';
import { cards } from './cards';

const Card = observer(function Card({ close, ...payload }: ErrorDialogPayload & { close: () => void }) {
  // The default covers only a title that is undefined. A null or empty one gets past it and is
  // replaced by 领取失败 below.
  const { title = '偷偷告诉你一个小秘密，看视频点详情更有贡献点奖励哦', content } = payload;
  const color = Theme.defaultTextColor;
  return (
    <AdCard name="notice">
      <MvText style={[styles.title, { color }]}>{title || '领取失败'}</MvText>
      {!!content && <MvText style={[styles.content, { color }]}>{content}</MvText>}
      <DialogButtons {...payload} close={close} />
    </AdCard>
  );
});

/** Shows the notices of `modalStore.showErrorDialog`, one at a time; what comes meanwhile is dropped. */
export function ErrorDialog() {
  useEffect(() => {
    const notices = cards();
    // Both listeners work on the same set of cards, so the hide event reaches the card that the
    // show event opened.
    const ends = [
      events.listen('showErrorDialog', (payload) =>
        notices.showOne((close) => <Card {...payload} close={close} />),
      ),
      events.listen('hideErrorDialog', notices.hide),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, []);
  return null;
}

const styles = StyleSheet.create({
  title: {
    marginTop: pixel(25),
    marginHorizontal: pixel(25),
    fontSize: font(16),
    fontWeight: 'bold',
    textAlign: 'center',
  },
  content: {
    marginTop: pixel(15),
    marginHorizontal: pixel(25),
    fontSize: font(14),
    lineHeight: font(19),
    textAlign: 'center',
  },
});
