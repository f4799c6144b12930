import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { type PictureShare, pictureShares, sharePicture } from '#/components/share/pictureShares';
import { ShareTarget } from '#/components/share/ShareTarget';
import { track } from '#/services/tracking';
import { InviteCodeInputOverlay } from './InviteCodeInputOverlay';

type Props = {
  /** The card that is sent. */
  card: () => View | null;
  codeFirst?: boolean;
  /** The action has taken what it needs from the screen. */
  onDone?: () => void;
};

/** The ways to bring a friend in: three that send him a card, and the code of a friend who was first. */
export const InviteActions = observer(function InviteActions({ card, codeFirst, onDone }: Props) {
  const sendTo = (target: PictureShare) => sharePicture(target, { view: card(), onTaken: onDone }, '邀请');
  const enter = () => {
    onDone?.();
    InviteCodeInputOverlay.show();
    track({ category: '邀请', action: '点击填写邀请码', name: '点击填写邀请码' });
  };
  const enterCode = (
    <ShareTarget name="填写邀请码" icon={cdnUri('ic_invite_write_code.png')} onPress={enter} />
  );
  return (
    <View style={styles.panel}>
      <MvText style={[styles.hint, { color: Theme.defaultTextColor }]}>
        分享给好友并叮嘱其注册后填写邀请码
      </MvText>
      <View style={styles.row}>
        {codeFirst && enterCode}
        {pictureShares.map((target) => (
          <ShareTarget key={target.name} {...target} onPress={() => sendTo(target)} />
        ))}
        {!codeFirst && enterCode}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { paddingVertical: pixel(12) },
  hint: { fontSize: font(13), textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-around', marginTop: pixel(12) },
});
