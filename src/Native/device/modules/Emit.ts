/** Sends an event of a module. */
export type Emit<Events> = <E extends keyof Events & string>(event: E, payload: Events[E]) => void;
