import { makeAutoObservable, observableShallow, when } from 'mobx';
import type { ReactNode } from 'react';
import { events } from '#/base/events';

export type Layer = {
  key: number;
  /** A plain full-screen layer, a centred pop-up, or a panel that rises from the bottom. */
  kind: 'view' | 'pop' | 'pull';
  /** Drawn with the function that closes this very layer. */
  draw: (close: () => void) => ReactNode;
  /** A modal layer stays when one taps beside it or presses back. */
  modal: boolean;
  animated: boolean;
  /** It swings into its place. A panel then needs 16 points to spare below the screen. */
  bounces?: boolean;
  /** The colour behind the content. */
  backdrop: string;
  /** It only tells something, and goes by itself. */
  busy?: boolean;
  /** It came by itself, where the user may have been about to tap something else. */
  unasked?: boolean;
  /** Called when the layer has come to rest. */
  onShown?: () => void;
  /** Called once when the layer begins to close, however it does. */
  onClose?: () => void;
  /** Called when it has gone. */
  onGone?: () => void;
  closing: boolean;
};

const defaults = { kind: 'view', modal: false, animated: true, closing: false } as const;
const dimmed = 'rgba(0,0,0,0.5)';

class Overlays {
  layers: Layer[] = [];
  private lastKey = 0;

  constructor() {
    makeAutoObservable(this, { layers: observableShallow }, { autoBind: true });
  }

  /** Puts a layer above everything that is open and gives its key. */
  show(options: Pick<Layer, 'draw'> & Partial<Omit<Layer, 'key' | 'closing'>>): number {
    const key = ++this.lastKey;
    const backdrop = options.kind && options.kind !== 'view' ? dimmed : 'transparent';
    this.layers.push({ ...defaults, backdrop, ...options, key });
    return key;
  }

  /** Runs as soon as nothing is open: for what comes by itself and would cover what the user looks at. */
  whenClear(run: () => void): void {
    when(
      () => this.layers.length === 0,
      () => {
        run();
        this.layers = this.layers.map((layer) => ({ ...layer, unasked: true }));
      },
    );
  }

  /** The newest layer, unless it is going: all that lies behind it is out of reach. */
  get front(): Layer | undefined {
    return this.layers.findLast((layer) => !layer.closing);
  }

  /** Closes the layer of a key, or the newest one. A layer that is gone or going is left alone. */
  hide(key = this.front?.key): void {
    const i = this.layers.findIndex((layer) => layer.key === key);
    const layer = this.layers[i];
    if (!layer || layer.closing) return;
    if (layer.animated) this.layers[i] = { ...layer, closing: true };
    else this.remove(layer.key);
    layer.onClose?.();
  }

  /** Ends a layer after its closing animation. */
  remove(key: number): void {
    const gone = this.layers.find((layer) => layer.key === key);
    this.layers = this.layers.filter((layer) => layer !== gone);
    if (gone && !gone.busy) events.emit('layerGone');
    gone?.onGone?.();
  }

  /** Answers the hardware back key: true when a layer took it. */
  back(): boolean {
    if (!this.front) return false;
    if (!this.front.modal) this.hide();
    return true;
  }
}

export const overlays = new Overlays();
