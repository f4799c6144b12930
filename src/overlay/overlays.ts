import { makeAutoObservable, observableShallow, when } from 'mobx';
import type { ReactNode } from 'react';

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
    when(() => this.layers.length === 0, run);
  }

  /** Closes the layer of a key, or the newest one. A layer that is gone or going is left alone. */
  hide(key = this.layers.findLast((layer) => !layer.closing)?.key): void {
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
    gone?.onGone?.();
  }

  /** Answers the hardware back key: true when a layer took it. */
  back(): boolean {
    const newest = this.layers.findLast((layer) => !layer.closing);
    if (!newest) return false;
    if (!newest.modal) this.hide(newest.key);
    return true;
  }
}

export const overlays = new Overlays();
