import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { RunningNumber } from '#/components/base/RunningNumber';
import { useStores } from '#/stores';
import { promptLackOfTicket } from './lackOfTicketPrompt';

type Props = {
  /** On screens where one answers: tells once in a run that the energy is used up. */
  isAnswer?: boolean;
  textColor?: string;
  backgroundColor?: string;
  /** Other apps hand it over; the prompt's link finds its way without it. */
  navigation?: object;
};

/** The signed-in user's wisdom and energy points. */
export const UserMetaBar = observer(function UserMetaBar({ isAnswer, textColor, backgroundColor }: Props) {
  const { userStore } = useStores();
  const { data } = useQueryMiddleware({ query: GQL.MeMetaQuery, options: { skip: !userStore.me.id } });
  const me = data?.me;
  const ticket = me?.ticket ?? 0;
  const exhausted = Boolean(isAnswer && me && ticket === 0);

  useEffect(() => {
    if (exhausted && userStore.hasPromptLackTicket) promptLackOfTicket();
  }, [exhausted, userStore]);

  if (!userStore.me.id) return null;
  const ground = { backgroundColor: backgroundColor ?? Theme.backgroundColor };
  // Its place is kept, or what lies below would move under the finger.
  if (!me) return <View style={[styles.bar, ground]} />;
  const color = textColor ?? Theme.defaultTextColor;
  // Red is hard to read on the coloured grounds that want a colour of their own.
  const glow = textColor ?? 'transparent';
  return (
    <View style={[styles.bar, ground]} testID="points-bar">
      <View style={styles.half}>
        <MvImage source={{ uri: cdnUri('reward/ic_gold.png') }} size={pixel(23)} />
        <MvText style={[styles.text, { color }]}>
          智慧点 <RunningNumber value={me.gold ?? 0} />
        </MvText>
      </View>
      <View style={styles.half}>
        <MvImage source={{ uri: cdnUri('reward/ic_ticket.png') }} size={pixel(23)} />
        <MvText style={[styles.text, { color }]}>
          精力点{' '}
          <MvText style={ticket <= 10 && [styles.few, { color: Theme.themeRed, textShadowColor: glow }]}>
            {ticket}
          </MvText>
          /{me.level?.ticket_max ?? 180}
        </MvText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: pixel(40) },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: pixel(4) },
  text: { fontSize: font(15), fontVariant: ['tabular-nums'] },
  few: { fontWeight: 'bold', textShadowRadius: 4 },
});
