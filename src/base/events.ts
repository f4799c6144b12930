type Listener = (payload: never) => void;

const listeners = new Map<string, Set<Listener>>();

/** The in-process event bus. `listen` returns the function that ends the subscription. */
export const events = {
  emit(name: string, payload?: unknown): void {
    for (const listener of [...(listeners.get(name) ?? [])]) listener(payload as never);
  },
  listen<T = unknown>(name: string, listener: (payload: T) => void): () => void {
    const set = listeners.get(name) ?? new Set();
    listeners.set(name, set.add(listener));
    return () => set.delete(listener);
  },
};
