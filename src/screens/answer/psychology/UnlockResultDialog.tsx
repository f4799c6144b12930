/*
 * Puts up a card that offers a video in exchange for the test's result and reports consent through
 * onUnlock. `show` opens it on a layer from layersOf, which supplies the `close` that the card
 * hands to its controls. The card itself starts no video and opens no result; that is left to the
 * caller.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { dialogGround, inLight } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { CornerClose } from '#/components/operateFeedback/CornerClose';
import { DialogButton } from '#/components/operateFeedback/DialogButtons';
import { layersOf } from '#/overlay/layersOf';

type Props = { onUnlock: () => void };

/**
 * Both controls receive `close`, but only the button gets onUnlock, so leaving by the corner
 * unlocks nothing.
 */
const Card = observer(function Card({ onUnlock, close }: Props & { close: () => void }) {
  return (
    <View style={[styles.card, dialogGround()]}>
      <MvImage
        source={{ uri: cdnUri('question/ic_test_unlock_result.png') }}
        {...picture}
        style={styles.picture}
      />
      <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>获取结果</MvText>
      <MvText style={[styles.text, { color: inLight(Theme.secondaryTextColor) }]}>
        结果分析需要一点时间，先看个小视频，马上为你解锁结果
      </MvText>
      <DialogButton text="看视频解锁" animate close={close} onPress={onUnlock} />
      <CornerClose close={close} />
    </View>
  );
});

// Only its controls close it.
const layers = layersOf({ kind: 'pop', modal: true });

/** Offers a video for the result of a psychological test. */
export const UnlockResultDialog = {
  show: (props: Props): void => layers.showOne((close) => <Card {...props} close={close} />),
  hide: layers.hide,
};

/**
 * The negative margin lifts 60 of these 132 units of height above the card's top edge; the
 * remaining 72 push the title down.
 */
const picture = { width: pixel(180), height: pixel(132) };

const styles = StyleSheet.create({
  card: {
    width: Device.width - pixel(70),
    alignItems: 'center',
    paddingHorizontal: pixel(20),
    paddingBottom: pixel(24),
    borderRadius: pixel(12),
  },
  picture: { marginTop: -pixel(60) },
  title: { marginTop: pixel(10), fontSize: font(18), fontWeight: 'bold' },
  text: { marginVertical: pixel(10), fontSize: font(14), lineHeight: font(21), textAlign: 'center' },
});
