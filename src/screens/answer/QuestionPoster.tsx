/*
 * Lays a question out as a card: its author, the text, an optional picture, the options, and a
 * foot with the answering figures and a QR code. Everything comes from the one question in the
 * props; no data is requested here. Parts whose data is missing are left out, while missing counts
 * are shown as 0.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { QrCode } from '#/components/base/QrCode';
import { questionLink } from '#/components/share/links';
import { avatarOf } from '#/components/social/avatar';
import { getPercent } from '#/helpers/format';

/**
 * The width of the content, not of the card. The card adds pixel(40) and has a padding of
 * pixel(20) on both sides, which React Native counts within the width, so exactly this much is
 * left inside. Change the three together.
 */
const width = Device.width - pixel(80);

/** A question as a long picture for friends. */
export const QuestionPoster = observer(function QuestionPoster({ question }: { question: Question }) {
  const { user, description, image, selection_array, count, correct_count } = question;
  // The theme colours are read during the render, because the styles below are built once, as the
  // module loads, and would keep the colours of that moment.
  const ink = { color: Theme.defaultTextColor };
  const grey = { color: Theme.textColor };
  // Keeps what stands before the first question mark: 'a/b?c=1' becomes 'a/b'. A shorter text
  // needs fewer modules in the QR code, which counts at a size of only 40.
  const [address] = questionLink(question).address.split('?');

  // The picture gets a frame of 16 to 9, so a content width of 320 gives a height of 180; with
  // contain, other shapes are fitted in whole instead of being cropped. Each option is keyed by
  // its Value, which therefore has to be unique within the question. The rate is worked out by
  // getPercent from the raw counts, without the fallback to 0 that the number beside it has.
  return (
    <View style={[styles.poster, { backgroundColor: Theme.backgroundColor }]}>
      {user && (
        <View style={[styles.asker, { backgroundColor: Theme.backgroundColor }]}>
          <MvImage source={avatarOf(user)} size={pixel(46)} round />
          <View style={styles.about}>
            <MvText style={[styles.name, ink]} numberOfLines={1}>
              {user.name}
            </MvText>
            <View style={styles.row}>
              <MvText style={[styles.small, grey]}>粉丝 {user.followers_count ?? 0}</MvText>
              <View style={[styles.divider, { backgroundColor: Theme.borderColor }]} />
              <MvText style={[styles.small, grey]}>题目数 {user.question_count ?? 0}</MvText>
            </View>
          </View>
        </View>
      )}
      <MvText style={[styles.description, ink]}>{description}</MvText>
      {!!image?.path && (
        <MvImage
          source={{ uri: image.path }}
          width={width}
          height={(width * 9) / 16}
          radius={pixel(6)}
          resizeMode="contain"
          onPaper
          style={styles.picture}
        />
      )}
      {selection_array?.map(({ Value, Text }) => (
        <View key={Value} style={styles.option}>
          <View style={[styles.badge, { borderColor: Theme.borderColor }]}>
            <MvText style={[styles.small, grey]}>{Value}</MvText>
          </View>
          <MvText style={[styles.text, ink]}>{Text}</MvText>
        </View>
      ))}
      <View style={[styles.foot, { borderColor: Theme.borderColor }]}>
        <MvImage source={{ uri: cdnUri('icon.png') }} size={pixel(40)} radius={pixel(8)} />
        <View style={styles.about}>
          <View style={styles.row}>
            <MvText style={[styles.small, ink]}>{count ?? 0} 次答题</MvText>
            <View style={[styles.divider, { backgroundColor: Theme.borderColor }]} />
            <MvText style={[styles.small, ink]}>答对率 {getPercent(correct_count, count)}</MvText>
          </View>
          <MvText style={[styles.small, grey]}>学有所伴 见证成长每一步</MvText>
        </View>
        <View style={styles.code}>
          <QrCode value={address} size={40} />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  poster: { width: width + pixel(40), padding: pixel(20), borderRadius: pixel(12) },
  asker: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: pixel(16),
    borderRadius: pixel(10),
    boxShadow: '0 2px 12px rgba(0,0,0,0.08)',
  },
  about: { flex: 1, marginLeft: pixel(10), gap: pixel(5) },
  name: { fontSize: font(16), fontWeight: 'bold' },
  row: { flexDirection: 'row', alignItems: 'center', gap: pixel(8) },
  divider: { width: 1, height: pixel(10) },
  small: { fontSize: font(11) },
  description: { marginTop: pixel(18), fontSize: font(16), lineHeight: font(25) },
  picture: { marginTop: pixel(12) },
  option: { flexDirection: 'row', alignItems: 'center', marginTop: pixel(12) },
  badge: {
    width: pixel(24),
    height: pixel(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: pixel(12),
  },
  text: { flex: 1, marginLeft: pixel(10), fontSize: font(14), lineHeight: font(20) },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: pixel(20),
    paddingTop: pixel(15),
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  // Cameras want a light ground.
  code: { padding: 4, backgroundColor: '#FFF' },
});
