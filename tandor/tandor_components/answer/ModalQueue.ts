import { makeAutoObservable, observableShallow } from 'mobx';
import { events } from '#/base/events';

type Entry = { name: string; show: () => void };

/**
 * The dialogs of answering, one after another. The next one opens when the one before has told that it is
 * gone, by the event of its name and "Close".
 */
class Queue {
  modals: Entry[] = [];
  private endWait?: () => void;

  constructor() {
    makeAutoObservable<this, 'endWait'>(
      this,
      { modals: observableShallow, endWait: false },
      { autoBind: true },
    );
  }

  push(entry: Entry) {
    const idle = this.isEmpty();
    this.enqueue(entry);
    if (idle) this.showModal();
  }

  showModal() {
    const { name, show } = this.front();
    this.endWait = events.listen(`${name}Close`, () => {
      this.endWait?.();
      this.dequeue();
      if (!this.isEmpty()) this.showModal();
    });
    show();
  }

  enqueue(entry: Entry) {
    this.modals.push(entry);
  }
  dequeue() {
    this.modals.shift();
  }
  front(): Entry {
    return this.modals[0];
  }
  isEmpty(): boolean {
    return this.modals.length === 0;
  }

  /** Forgets what waits, and what is open. */
  clear() {
    this.endWait?.();
    this.modals = [];
  }
}

export const ModalQueue = new Queue();
