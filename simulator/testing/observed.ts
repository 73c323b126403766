/** What the app has made the phone do: its alerts, its usage events and its native calls. */
import { phone } from './phone';

export const FAILED = 'Failed to change settings.';

export const alertMessages = () => phone.facilities.shown.alerts.map(({ message }) => message);

/** Title and message of each open alert, in one text. */
export const alertTexts = () =>
  phone.facilities.shown.alerts.map(({ title, message }) =>
    [title, message].filter(Boolean).join(': '),
  );

export const usageEvents = () => phone.facilities.shown.analytics.events;

/** The parameters of each usage event of that name. */
export const eventsNamed = (wanted: string) =>
  usageEvents()
    .filter(({ name }) => name === wanted)
    .map(({ parameters }) => parameters);

/** The arguments of each call of this method, of whichever module unless one is named. */
export const callsOf = (method: string, module?: string) =>
  phone.calls
    .filter((call) => call.method === method && (!module || call.module === module))
    .map(({ args }) => args);

/** The first argument of each call of this method. */
export const valuesOf = (method: string) => callsOf(method).map(([value]) => value);

export const methodsCalled = (module: string) =>
  phone.calls.filter((call) => call.module === module).map(({ method }) => method);
