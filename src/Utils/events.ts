import mitt from 'mitt';

/** Events between units of the app; the names stand in `Constants.ts`. */
export const eventBus = mitt<Record<string, unknown>>();

export const emitEvent = (name: string, data?: unknown): void => eventBus.emit(name, data);

/** Both ends of one event, which agree on what it carries. */
export const eventOf = <Data>(name: string) => ({
  emit: (data: Data): void => emitEvent(name, data),
  /** Returns the function that ends the subscription. */
  subscribe(listener: (data: Data) => void): () => void {
    const handler = (data: unknown) => listener(data as Data);
    eventBus.on(name, handler);
    return () => eventBus.off(name, handler);
  },
});
