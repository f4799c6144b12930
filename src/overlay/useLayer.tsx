/*
 * Lets a component open one layer whose content follows the component's own renders. Each render
 * puts its `draw` into an observable box, and `Live`, mounted inside the layer, redraws from it.
 */
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type Layer, overlays } from './overlays';

type Draw = Layer['draw'];

const Live = observer(function Live({ content, close }: { content: { get(): Draw }; close: () => void }) {
  return content.get()(close) as ReactNode;
});

/** A layer that belongs to a component: it redraws with it and goes with it. */
export function useLayer(draw: Draw, options: Partial<Omit<Layer, 'key' | 'draw' | 'closing'>> = {}) {
  const [content] = useState(() => observable.box(draw, { deep: false }));
  const key = useRef<number>(undefined);
  // Has no dependency list on purpose: `draw` is usually a new function each time, and the open
  // layer must show the latest.
  useLayoutEffect(() => runInAction(() => content.set(draw)));

  const hide = () => {
    if (key.current !== undefined) overlays.hide(key.current);
  };
  const show = () => {
    if (key.current !== undefined) return;
    key.current = overlays.show({
      ...options,
      // Runs when closing begins, so `show` can open a new layer while the old one is still going.
      onClose: () => {
        key.current = undefined;
        options.onClose?.();
      },
      draw: (close) => <Live content={content} close={close} />,
    });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: at the end of the component
  useEffect(() => hide, []);
  return { show, hide };
}
