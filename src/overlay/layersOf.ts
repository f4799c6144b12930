import { type Layer, overlays } from './overlays';

type Options = Partial<Omit<Layer, 'key' | 'draw' | 'closing'>>;

/**
 * Layers of one sort: the way to open a dialog, a sheet or a card from anywhere. Several may lie over one
 * another; each closes itself, and `hide` closes the newest.
 */
export function layersOf(sort: Options) {
  let open: number[] = [];
  const show = (draw: Layer['draw'], options?: Options): void => {
    const layer = { ...sort, ...options };
    const key = overlays.show({
      ...layer,
      draw,
      onClose: () => {
        open = open.filter((other) => other !== key);
        layer.onClose?.();
      },
    });
    open.push(key);
  };
  return {
    show,
    /** For what there is one of at a time: does nothing while one is open. */
    showOne(draw: Layer['draw'], options?: Options): void {
      if (open.length === 0) show(draw, options);
    },
    hide(): void {
      const newest = open.at(-1);
      if (newest !== undefined) overlays.hide(newest);
    },
  };
}
