/*
 * Draws an invitation card as a real view, so that its callers can pass the view on through the
 * ref. The background depends on the card number, while the user, the QR code and the invite code
 * are laid over its lower part. Sizes follow from the screen width, and the text colours come from
 * the light palette whatever the theme, because the picture beneath does not change with it.
 */
import { observer } from 'mobx-react-lite';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { downloadPage } from '#/base/sites';
import { lightColor } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { QrCode } from '#/components/base/QrCode';
import { avatarOf } from '#/components/social/avatar';
import { useStores } from '#/stores';

/**
 * The numbers also name the background files, bg_share_card1.png to bg_share_card3.png, so a new
 * number needs its picture on the CDN.
 */
export const cards = [1, 2, 3] as const;

type Props = { card: (typeof cards)[number]; inviteCode?: string | null; ref?: Ref<View> };

/** The picture that friends get: who invites them, where to find the app, and the code to enter. */
export const InviteShareCard = observer(function InviteShareCard({ card, inviteCode, ref }: Props) {
  const { me } = useStores().userStore;
  // collapsable={false} keeps Android from flattening this view away, which would leave the ref
  // without a native view.
  return (
    <View ref={ref} collapsable={false} style={styles.card} testID={`invite-card-${card}`}>
      <PictureGround source={{ uri: cdnUri(`bg_share_card${card}.png`) }} style={styles.picture}>
        <View style={styles.lower}>
          <MvImage source={avatarOf(me)} size={pixel(44)} round />
          <View style={styles.texts}>
            <MvText style={styles.text} numberOfLines={1}>
              Hi,我是{me.name}
            </MvText>
            <MvText style={styles.text}>邀请你玩{Config.AppName}</MvText>
            <MvText style={styles.text}>领新人红包，秒提现！</MvText>
          </View>
          <View style={styles.code}>
            <QrCode value={downloadPage} size={0.142 * Device.width} />
          </View>
        </View>
        <MvText style={styles.inviteCode}>邀请码：{inviteCode}</MvText>
      </PictureGround>
    </View>
  );
});

const width = 0.72 * Device.width;
/**
 * Keeps the proportions 750 to 1334: on a screen 400 wide the card is 288 wide and about 512 high.
 */
const height = (width * 1334) / 750;

/**
 * The lower row gives up pixel(24), exactly the height of the invite code line beneath it, so the
 * two together fill 242/1142 of the card's height.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', width, height, borderRadius: pixel(10) },
  picture: { flex: 1, justifyContent: 'flex-end' },
  lower: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(8),
    height: (height * 242) / 1142 - pixel(24),
    paddingHorizontal: pixel(14),
  },
  texts: { flex: 1, gap: pixel(2) },
  text: { color: lightColor.defaultTextColor, fontSize: font(11) },
  code: { padding: pixel(3), backgroundColor: '#FFF' },
  inviteCode: {
    height: pixel(24),
    paddingRight: pixel(14),
    color: lightColor.defaultTextColor,
    fontSize: font(12),
    fontWeight: 'bold',
    textAlign: 'right',
  },
});
