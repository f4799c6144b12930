import { type ReactNode, useEffect } from 'react';
import { StatusBar } from 'react-native';
import { useLayer } from '#/overlay/useLayer';
import { toggleFullscreen } from '#/platform/screen';

type Props = {
  on: boolean;
  /** Back was pressed in the full screen. */
  onLeave: () => void;
  children: ReactNode;
};

/** Shows a player where it stands or, in full screen, above everything and without the system's bars. */
export function FullScreen({ on, onLeave, children }: Props) {
  const { show, hide } = useLayer(
    () => (
      <>
        <StatusBar hidden animated showHideTransition="slide" />
        {children}
      </>
    ),
    { animated: false, backdrop: '#000', onClose: onLeave },
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when it changes
  useEffect(() => {
    if (!on) return hide();
    show();
    toggleFullscreen(true);
    return () => toggleFullscreen(false);
  }, [on]);
  return on ? null : children;
}
