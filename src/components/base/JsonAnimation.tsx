import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import type { JsonAnimationProps } from '#/platform/jsonAnimation.types';

// The player is large; it arrives with the first animation that shows.
const Player = lazy(() => import('#/platform/jsonAnimation').then((m) => ({ default: m.JsonAnimation })));

export function JsonAnimation(props: JsonAnimationProps) {
  return (
    <Suspense fallback={<View style={props.style} />}>
      <Player {...props} />
    </Suspense>
  );
}
