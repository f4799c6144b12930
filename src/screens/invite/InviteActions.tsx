import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { type ShareChannel, share } from '#/components/share/share';
import { morvaneTrack, track } from '#/services/tracking';
import { InviteCodeInputOverlay } from './InviteCodeInputOverlay';

type Action = { name: string; icon: string; event: string; target?: { channel: ShareChannel; name: string } };

const enterCode: Action = { name: '填写邀请码', icon: 'write_code', event: '点击填写邀请码' };
const shares: Action[] = [
  {
    name: '微信好友',
    icon: 'share_wechat',
    event: '点击分享到微信好友',
    target: { channel: 'wechat', name: '分享到微信好友' },
  },
  {
    name: '朋友圈',
    icon: 'share_moments',
    event: '点击分享到微信朋友圈',
    target: { channel: 'wechatMoments', name: '分享到朋友圈' },
  },
  {
    name: 'QQ好友',
    icon: 'share_qq',
    event: '点击分享到QQ好友',
    target: { channel: 'qq', name: '分享到QQ' },
  },
];

type Props = {
  /** The card that is sent. */
  card: () => View | null;
  codeFirst?: boolean;
  /** The action has taken what it needs from the screen. */
  onDone?: () => void;
};

/** The ways to bring a friend in: three that send him a card, and the code of a friend who was first. */
export const InviteActions = observer(function InviteActions({ card, codeFirst, onDone }: Props) {
  const act = async ({ event, target }: Action) => {
    const shared = !target || (await share(target.channel, { view: card() }));
    onDone?.();
    if (!target) InviteCodeInputOverlay.show();
    if (!shared) return;
    track({ category: '邀请', action: event, name: event });
    if (target) morvaneTrack('邀请', '点击', target.name, 1);
  };
  const ink = { color: Theme.defaultTextColor };
  return (
    <View style={styles.panel}>
      <MvText style={[styles.hint, ink]}>分享给好友并叮嘱其注册后填写邀请码</MvText>
      <View style={styles.row}>
        {(codeFirst ? [enterCode, ...shares] : [...shares, enterCode]).map((action) => (
          <TouchFeedback key={action.name} style={styles.action} onPress={() => act(action)}>
            <MvImage source={{ uri: cdnUri(`ic_invite_${action.icon}.png`) }} size={pixel(42)} />
            <MvText style={[styles.name, ink]}>{action.name}</MvText>
          </TouchFeedback>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { paddingVertical: pixel(12) },
  hint: { fontSize: font(13), textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-around', marginTop: pixel(12) },
  action: { alignItems: 'center', width: Device.width / 4 },
  name: { marginTop: pixel(6), fontSize: font(12) },
});
