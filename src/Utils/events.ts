import mitt from 'mitt';

/** Events between units of the app; the names stand in `Constants.ts`. */
export const eventBus = mitt<Record<string, unknown>>();

export const emitEvent = (name: string, data?: unknown): void => eventBus.emit(name, data);
