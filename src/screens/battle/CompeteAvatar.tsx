/*
 * Draws one player's plate, his picture on a coloured ground, which slides and fades in once it is
 * mounted. A single value going from 0 to 1 drives both the opacity and the shift.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { useLinearAnimation } from '#/hooks/useLinearAnimation';
import { Avatar } from './Avatar';
import type { Player } from './CompetitionStore';

const width = pixel(120);
/**
 * Keeps the plate at 312 to 168, so a width of 120 gives a height of about 64.6.
 */
const height = (width * 168) / 312;

/** A player's plate, sliding in from his side. */
export const CompeteAvatar = observer(function CompeteAvatar(props: { user: Player; theLeft?: boolean }) {
  const { user, theLeft } = props;
  const [shown, appear] = useLinearAnimation({ initValue: 0, duration: 500 });
  useEffect(() => appear(), [appear]);
  // A whole screen's width to the player's own side, so the plate starts out of sight; halfway
  // through, it is still half a screen away.
  const away = theLeft ? -Device.width : Device.width;
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });
  return (
    <Animated.View style={[styles.plate, { opacity: shown, transform: [{ translateX }] }]}>
      <MvImage
        source={{ uri: cdnUri(theLeft ? 'bg_compete_blue.png' : 'bg_compete_yellow.png') }}
        style={StyleSheet.absoluteFill}
        resizeMode="stretch"
      />
      <Avatar
        user={user}
        size={height * 0.82}
        style={{ borderWidth: pixel(2), borderColor: Theme.backgroundColor }}
      />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  plate: { width, height, alignItems: 'center', justifyContent: 'center' },
});
