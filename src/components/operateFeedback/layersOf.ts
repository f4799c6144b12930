import { type Layer, overlays } from '#/overlay/overlays';

type Options = Partial<Omit<Layer, 'key' | 'draw' | 'closing'>>;

/** Layers of one sort. Several may lie over one another; each closes itself, and `hide` closes the newest. */
export function layersOf(sort: Options) {
  let open: number[] = [];
  return {
    show(draw: Layer['draw'], options?: Options): void {
      const key = overlays.show({
        ...sort,
        ...options,
        draw,
        onClose: () => {
          open = open.filter((other) => other !== key);
        },
      });
      open.push(key);
    },
    hide(): void {
      const newest = open.at(-1);
      if (newest !== undefined) overlays.hide(newest);
    },
  };
}
