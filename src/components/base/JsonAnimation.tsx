import { View } from 'react-native';
import { lazy } from '#/helpers/lazy';
import { useInFront } from '#/hooks/useInFront';
import { Optional } from '#/overlay/Optional';
import type { JsonAnimationProps } from '#/platform/jsonAnimation.types';

// The player is large; it arrives with the first animation that shows.
const Player = lazy(() => import('#/platform/jsonAnimation').then((m) => ({ default: m.JsonAnimation })));

/** Plays while its screen is in front. */
export function JsonAnimation(props: JsonAnimationProps) {
  const playing = useInFront();
  return (
    <Optional fallback={<View style={props.style} />}>
      <Player {...props} playing={playing} />
    </Optional>
  );
}
