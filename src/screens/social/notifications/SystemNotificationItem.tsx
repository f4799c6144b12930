/*
 * Draws a system notification as a card with title, time and message, followed by the cards that
 * `typeCardsOf` derives from it, which may be none. The cards take different taps: the first opens
 * the bill and may hold a button to its subject, while a medal's card opens the medals. The texts
 * below the first card are made elsewhere; here they are just laid out.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { userStore } from '#/stores';
import { type NotificationRecord, wayTo } from './record';
import { type TypeCard, typeCardsOf } from './typeCards';

/**
 * The derived cards are keyed by their header, so the headers within one notification must differ.
 * They do: a correction's card can join another one, but has a header of its own.
 */
type Props = { notification: NotificationRecord };

/** News of the system: what it says, and below it what its kind has to tell. */
export const SystemNotificationItem = ({ notification }: Props) => (
  <View>
    <NoticeCard notification={notification} />
    {typeCardsOf(notification).map((card) => (
      <DetailCard key={card.header} {...card} />
    ))}
  </View>
);

/**
 * The values of `data_type` that get a details button. `wayTo` knows ways for posts and feedbacks
 * too, but here they get no button.
 */
const withDetails = ['withdraws', 'questions'];

const NoticeCard = observer(function NoticeCard({ notification }: Props) {
  const { data_type, data_title, data_message, created_at } = notification;
  // Being in the list isn't enough: without a `data_id` there is no way either, and the button is
  // left out.
  const details = withDetails.includes(data_type ?? '') ? wayTo(notification) : undefined;
  const ink = { color: Theme.defaultTextColor };
  // The details button lies inside the card and has its own handler, so pressing it goes to the
  // subject, and pressing elsewhere goes to the bill.
  return (
    <TouchableOpacity
      style={[styles.card, { backgroundColor: Theme.backgroundColor }]}
      activeOpacity={0.8}
      onPress={() => Helper.rootNavigate('Bill')}
      accessibilityRole="button"
    >
      <MvText style={[styles.title, ink]}>{data_title}</MvText>
      <MvText style={[styles.time, { color: Theme.textColor }]}>{created_at}</MvText>
      <MvText style={[styles.message, ink]}>{data_message}</MvText>
      {details && (
        <TouchFeedback style={[styles.details, { borderColor: Theme.borderColor }]} onPress={details}>
          <MvText style={[styles.line, ink]}>查看详情</MvText>
          <SvgIcon name={SvgPath.right} size={pixel(14)} color={Theme.textColor} />
        </TouchFeedback>
      )}
    </TouchableOpacity>
  );
});

/**
 * Undefined and null mean different things for `picture`. Undefined marks a card that isn't a
 * medal, and it can't be pressed. Null is a medal without an icon: no image is drawn, but the card
 * still opens the medals.
 */
const DetailCard = observer(function DetailCard({ header, main, green, lines, picture }: TypeCard) {
  const ink = { color: Theme.defaultTextColor };
  return (
    <TouchFeedback
      style={[styles.card, { backgroundColor: Theme.backgroundColor }]}
      onPress={picture === undefined ? undefined : () => Helper.rootNavigate('Medal', { user: userStore.me })}
    >
      <MvText style={[styles.header, ink, { borderColor: Theme.borderColor }]}>{header}</MvText>
      <MvText style={[styles.main, green ? { color: Theme.weixin } : ink]}>{main}</MvText>
      {lines.map((text) => (
        <MvText key={text} style={[styles.line, { color: Theme.grey }]}>
          {text}
        </MvText>
      ))}
      {!!picture && <MvImage source={{ uri: picture }} size={pixel(60)} style={styles.picture} />}
    </TouchFeedback>
  );
});

/**
 * The negative margin under `details` takes back part of the card's padding of 15, so about 7
 * remains below the button.
 */
const styles = StyleSheet.create({
  card: { marginTop: pixel(15), marginHorizontal: pixel(15), padding: pixel(15), borderRadius: pixel(8) },
  title: { fontSize: font(17), fontWeight: 'bold' },
  time: { marginTop: pixel(4), fontSize: font(12) },
  message: { marginTop: pixel(12), fontSize: font(14), lineHeight: font(20) },
  details: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: pixel(12),
    marginBottom: pixel(-8),
    paddingVertical: pixel(10),
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  header: { paddingBottom: pixel(10), borderBottomWidth: StyleSheet.hairlineWidth, fontSize: font(15) },
  main: { marginVertical: pixel(10), fontSize: font(16), fontWeight: '500' },
  line: { fontSize: font(14), lineHeight: font(22) },
  picture: { marginTop: pixel(15) },
});
