/*
 * Draws the cards of the invitation page: the current stage, today's earnings and some advice.
 * They share one frame, Card, which sets a picture behind a title row and sizes itself to the
 * picture's proportions. The first two fill it with Tiles from an invitation record that the
 * caller must already have loaded. Touches lead to the rules, the invitees, the income list or the
 * target tips. The colours are fixed or come from the light palette, so no component here has to
 * observe the theme.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserInvitationQuery } from '#/api/types';
import { lightColor } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { StageTargetTips } from './StageTargetTips';

/**
 * The query may answer null; this type excludes it, so the caller has to check before drawing a
 * card.
 */
export type InvitationRecord = NonNullable<UserInvitationQuery['userInvitation']>;
type Props = { invitation: InvitationRecord };

type CardProps = {
  picture: string;
  /**
   * Width divided by height of the picture. With a card 345 wide, 1035 / 642 gives a height of 214
   * and 1035 / 420 gives 140, so the picture is not distorted.
   */
  ratio: number;
  title: string;
  link?: { text: string; onPress: () => void };
  children: ReactNode;
};

/** The cards lie on pictures of their own, which stay light in the dark. */
const Card = ({ picture, ratio, title, link, children }: CardProps) => (
  <PictureGround source={{ uri: cdnUri(picture) }} style={[styles.card, { height: width / ratio }]}>
    <View style={styles.titleRow}>
      <MvText style={styles.title}>{title}</MvText>
      {link && (
        <TouchFeedback style={styles.link} onPress={link.onPress}>
          <MvText style={styles.linkText}>{link.text}</MvText>
          <SvgIcon name={SvgPath.right} size={pixel(11)} color={orange} />
        </TouchFeedback>
      )}
    </View>
    {children}
  </PictureGround>
);

/**
 * The children stand beside the caption, not below it; the target tile puts its question mark
 * there.
 */
type TileProps = { value: string; caption: string; onPress?: () => void; children?: ReactNode };

function Tile({ value, caption, onPress, children }: TileProps) {
  // A tile without onPress becomes a plain View, so it gives no touch response of its own. The
  // target tile relies on this, as only its question mark can be pressed.
  const Frame = onPress ? TouchFeedback : View;
  return (
    <Frame style={styles.tile} onPress={onPress} accessibilityLabel={caption}>
      <MvText style={styles.value}>{value}</MvText>
      <View style={styles.captionRow}>
        <MvText style={styles.caption}>{caption}</MvText>
        {children}
      </View>
    </Frame>
  );
}

/**
 * Two decimals: 12.5 becomes 12.50元 and 0 becomes 0.00元. A missing amount leaves the unit alone,
 * without a number.
 */
const yuan = (amount?: number | null) => `${amount?.toFixed(2) ?? ''}元`;
/**
 * Hands over the whole record, from which InviteIncome takes wallet.id for its query.
 */
const openIncome = (invite: InvitationRecord) => Helper.rootNavigate('InviteIncome', { invite });

/** The stage that the user has reached, and how far it is to the next. */
export function StageCard({ invitation }: Props) {
  const { stage, wallet, invite_progress: progress } = invitation;
  // The filled part of the bar is held between a sliver and the full track: 45 gives 45%, anything
  // above 100 gives 100%, and 0 or a missing value gives 1% so that some colour shows. The text
  // and aria-valuenow use the value itself, with 0 for a missing one.
  return (
    <Card
      picture="bg_invite_header.png"
      ratio={1035 / 642}
      title={`当前段位：${stage?.name ?? ''}`}
      link={{ text: '玩法规则', onPress: () => Helper.rootNavigate('InviteRule') }}
    >
      <View style={styles.tiles}>
        <Tile value={yuan(wallet?.balance)} caption="当前段位收入" onPress={() => openIncome(invitation)} />
        <Tile value={yuan(stage?.amount)} caption="当前段位目标">
          <TouchFeedback
            style={styles.question}
            onPress={StageTargetTips.show}
            accessibilityLabel="段位目标说明"
          >
            <MvImage source={{ uri: cdnUri('ic_question.png') }} size={pixel(14)} />
          </TouchFeedback>
        </Tile>
        <PictureGround source={{ uri: cdnUri('ic_invite_tips.png') }} style={styles.badge}>
          <MvText style={styles.badgeText}>{stage?.reward_rate?.toFixed(1)}倍率加速中</MvText>
        </PictureGround>
      </View>
      <View style={styles.track} role="progressbar" aria-valuenow={progress ?? 0}>
        <View style={[styles.fill, { width: `${Math.min(100, progress || 1)}%` }]} />
      </View>
      <MvText style={styles.progress}>已解锁{progress ?? 0}%,解锁后20.00元现金将自动存入钱包余额</MvText>
    </Card>
  );
}

/** What friends have brought today. */
export function TodayCard({ invitation }: Props) {
  // as const keeps each entry a pair of caption and value, so destructuring gives both their own
  // types. The caption is also the key.
  const tiles = [
    ['今日收益', invitation.today_invitation_income],
    ['徒弟贡献', invitation.today_apprentice_bonus],
    ['徒孙收益', invitation.today_secondary_apprentice_bonus],
  ] as const;
  // Values are shown as they come, with 0元 for a missing one and no rounding as in yuan. The three
  // tiles open the same income list.
  return (
    <Card
      picture="bg_invite_footer.png"
      ratio={1035 / 420}
      title="今日好友给我赚钱"
      link={{ text: '我的好友', onPress: () => Helper.rootNavigate('MyInvites') }}
    >
      <View style={styles.tiles}>
        {tiles.map(([caption, value]) => (
          <Tile
            key={caption}
            caption={caption}
            value={`${value ?? 0}元`}
            onPress={() => openIncome(invitation)}
          />
        ))}
      </View>
    </Card>
  );
}

const tips = [
  '邀请您的家人、朋友、同学成功率翻倍',
  '告知好友注册就能领奖励，1元可提现秒到账',
  '将您的提现记录截图发送给好友，邀请成功率提高300%',
  '分享至3个以上微信群/QQ群，成功率提升300%',
];

/**
 * Needs no invitation, and without a link the title stands alone in its row.
 */
export const TipsCard = () => (
  <Card picture="bg_invite_rule.png" ratio={1035 / 558} title="赚钱攻略">
    {tips.map((tip, i) => (
      <View key={tip} style={styles.tip}>
        <MvText style={styles.number}>{i + 1}</MvText>
        <MvText style={styles.tipText}>{tip}</MvText>
      </View>
    ))}
  </Card>
);

const orange = '#E0701A';
/**
 * This and orange must come before styles, which reads them as the module loads; the components
 * above read them only when drawn.
 */
const width = Device.width - pixel(30);

/**
 * The link and the question mark have padding that a negative margin takes back, which widens the
 * area to touch without moving their neighbours. The pair must be changed together.
 */
const styles = StyleSheet.create({
  card: { width, marginTop: pixel(12), padding: pixel(14) },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: lightColor.defaultTextColor, fontSize: font(16), fontWeight: 'bold' },
  link: { flexDirection: 'row', alignItems: 'center', gap: pixel(3), margin: -pixel(10), padding: pixel(10) },
  linkText: { color: orange, fontSize: font(13) },
  tiles: { flexDirection: 'row', gap: pixel(10), marginTop: pixel(18) },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: pixel(64),
    borderRadius: pixel(8),
    backgroundColor: '#FFE9D1',
  },
  value: { color: '#D8481A', fontSize: font(17), fontWeight: 'bold' },
  captionRow: { flexDirection: 'row', alignItems: 'center', marginTop: pixel(4) },
  caption: { color: '#6B5B4C', fontSize: font(12) },
  question: { margin: -pixel(8), marginLeft: -pixel(4), padding: pixel(8) },
  badge: {
    position: 'absolute',
    top: -pixel(14),
    right: -pixel(4),
    width: pixel(88),
    height: pixel(24),
    alignItems: 'center',
    paddingTop: pixel(4),
  },
  badgeText: { color: '#FFF', fontSize: font(10) },
  track: {
    overflow: 'hidden',
    width: Device.width - pixel(80),
    height: pixel(10),
    marginTop: pixel(24),
    alignSelf: 'center',
    borderRadius: pixel(5),
    backgroundColor: '#F6D9BA',
  },
  fill: { height: '100%', borderRadius: pixel(5), backgroundColor: '#FF7D35' },
  progress: { marginTop: pixel(8), color: '#6B5B4C', fontSize: font(11), textAlign: 'center' },
  tip: { flexDirection: 'row', alignItems: 'center', marginTop: pixel(11) },
  number: {
    width: pixel(18),
    height: pixel(18),
    marginRight: pixel(8),
    borderRadius: pixel(9),
    overflow: 'hidden',
    backgroundColor: '#FF7D35',
    color: '#FFF',
    fontSize: font(12),
    lineHeight: font(18),
    textAlign: 'center',
  },
  tipText: { flex: 1, color: lightColor.defaultTextColor, fontSize: font(12) },
});
