/*
 * Draws up to three users side by side, with the first in the middle and larger. It expects the
 * users in ranking order and takes the text under each name from figureOf, so it doesn't know what
 * the ranking is about. Pressing a place opens that user.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { avatarOf } from '#/components/social/avatar';
import type { Ranked } from './RankTab';

/** As they stand from left to right. */
const places = [
  { place: 1, frame: 'bg_rank_top_second.png', size: pixel(50), avatar: pixel(30) },
  { place: 0, frame: 'bg_rank_top_first.png', size: pixel(66), avatar: pixel(44) },
  { place: 2, frame: 'bg_rank_top_third.png', size: pixel(50), avatar: pixel(30) },
];

type Props = { users: Ranked[]; figureOf: (user: Ranked) => string };

/** The first three. */
export const Podium = observer(function Podium({ users, figureOf }: Props) {
  return (
    <View style={styles.podium}>
      {places.map(({ place, frame, size, avatar }) => {
        // The place is an index into users, not a column: the left column has place 1 and so shows
        // the second user.
        const user = users[place];
        // With fewer than three users a place is left out altogether, so a single one stands alone
        // in the centre.
        if (!user) return null;
        // The ring comes after the avatar and is positioned absolutely, so it lies over it. The
        // testID counts from 1: place 0 is podium-1.
        return (
          <TouchFeedback
            key={place}
            style={styles.place}
            onPress={() => Helper.rootNavigate('User', { user })}
            testID={`podium-${place + 1}`}
          >
            <View style={[styles.frame, { width: size, height: size }]}>
              <MvImage source={avatarOf(user)} size={avatar} round />
              <MvImage source={{ uri: cdnUri(frame) }} size={size} style={styles.ring} />
            </View>
            <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
              {user.name}
            </MvText>
            <MvText style={[styles.value, { color: Theme.textColor }]}>{figureOf(user)}</MvText>
          </TouchFeedback>
        );
      })}
    </View>
  );
});

/**
 * Aligning at the bottom lets the first place, with its frame of 66 against 50, rise above its
 * neighbours.
 */
const styles = StyleSheet.create({
  podium: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingVertical: pixel(15),
  },
  place: { width: pixel(110), alignItems: 'center', gap: pixel(4) },
  frame: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute' },
  name: { maxWidth: '100%', fontSize: font(14) },
  value: { fontSize: font(12) },
});
