/*
 * Draws one medal as a card: a stretched banner on top, then a box with the icon, the name, the
 * introduction and a button. A press closes the card through hide, hands the medal to the optional
 * callback and reports itself to tracking. Whether the medal is owned changes the button's words
 * and not what the press does. The card keeps no state, so whoever shows it decides when it goes
 * and what follows.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { MedalsQuery } from '#/api/types';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { track } from '#/services/tracking';

/**
 * The query's list may be null and so may its entries; both are stripped here, so a caller has to
 * drop empty entries before passing one on.
 */
export type MedalRecord = NonNullable<NonNullable<MedalsQuery['medals']>[number]>;

type Props = { medal: MedalRecord; hide: () => void; callback?: (medal: MedalRecord) => void };

/** What a medal is for, and the way to earn it. */
export const MedalIntroCard = observer(function MedalIntroCard({ medal, hide, callback }: Props) {
  const { name_cn, introduction, done_icon_url, owned } = medal;
  // The order matters: the card is asked to close before the callback runs, so whatever the
  // callback opens comes after it.
  const press = () => {
    hide();
    callback?.(medal);
    // A medal without a name is reported as 点击徽章.
    const action = `点击${name_cn ?? ''}徽章`;
    track({ category: '用户行为', action, name: action, value: 1 });
  };
  return (
    <View style={styles.card}>
      <MvImage
        source={{ uri: cdnUri('bg_medal_intro_header.png') }}
        resizeMode="stretch"
        style={styles.header}
      />
      <View style={[styles.box, { backgroundColor: Theme.backgroundColor, shadowColor: Theme.shadowColor }]}>
        <PictureGround source={{ uri: cdnUri('bg_medal_icon.png') }} style={styles.pedestal}>
          <MvImage source={{ uri: done_icon_url }} size={pixel(84)} />
        </PictureGround>
        <MvText style={[styles.name, { color: Theme.defaultTextColor }]}>{name_cn}</MvText>
        <MvText style={[styles.introduction, { color: Theme.textColor }]}>{introduction}</MvText>
        <TouchFeedback onPress={press} style={styles.button}>
          <PictureGround source={{ uri: cdnUri('bt_medal_intro.png') }} style={styles.buttonPicture}>
            <MvText style={styles.buttonText}>{owned ? '已拥有' : '挑战勋章'}</MvText>
          </PictureGround>
        </TouchFeedback>
      </View>
    </View>
  );
});

/**
 * Worked out once, when the module loads.
 */
const width = Device.width - pixel(60);

/**
 * The header keeps the proportion 945 to 390: at a width of 315 it is 130 high.
 */
const styles = StyleSheet.create({
  card: { width },
  header: { width, height: (width * 390) / 945 },
  box: {
    alignItems: 'center',
    paddingBottom: pixel(22),
    borderBottomLeftRadius: pixel(14),
    borderBottomRightRadius: pixel(14),
  },
  pedestal: { width: pixel(173), height: pixel(150), alignItems: 'center', paddingTop: pixel(26) },
  name: { fontSize: font(19), fontWeight: 'bold' },
  introduction: {
    marginTop: pixel(10),
    marginHorizontal: pixel(25),
    fontSize: font(14),
    lineHeight: font(20),
    textAlign: 'center',
  },
  button: { marginTop: pixel(20) },
  buttonPicture: { width: pixel(200), height: pixel(44), alignItems: 'center', justifyContent: 'center' },
  buttonText: { color: '#FFF', fontSize: font(16), fontWeight: 'bold' },
});
