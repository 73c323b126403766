const PREFIX = 'NK_DEV: ';

let enabled = false;

/** Follows the developer setting "Enable debug log"; nothing is written before that is loaded. */
export function forceDebugMode(on: boolean): void {
  enabled = on;
}

/** The debug log goes to the console and nowhere else, since it may hold names and addresses. */
export function logDebug(message: unknown, ...values: unknown[]): void {
  // biome-ignore lint/suspicious/noConsole: the one place where the app writes its log
  if (enabled) console.log(`${PREFIX}${message}`, ...values);
}

/** As `logDebug`, at warning level. */
export function logDebugYellowBox(message: unknown, ...values: unknown[]): void {
  // biome-ignore lint/suspicious/noConsole: the one place where the app writes its log
  if (enabled) console.warn(`${PREFIX}${message}`, ...values);
}

/** For failures that go no further: `operation().catch(logDebugError)`. Never fails itself. */
export function logDebugError(error: unknown): void {
  if (enabled) logDebugYellowBox(error instanceof Error ? error.message : describe(error));
}

/** For the few failures that are written whatever the developer setting says. */
export function logError(error: unknown): void {
  // biome-ignore lint/suspicious/noConsole: the one place where the app writes its log
  console.error(error instanceof Error ? `${error.name}: ${error.message}` : error);
}

/** For lines that name the user's phones and laptops: of each address the last two bytes stay. */
export const maskAddresses = (line: string): string =>
  line.replace(/(?:[\da-f]{2}:){4}(?=[\da-f]{2}:[\da-f]{2})/gi, '**:**:**:**:');

function describe(value: unknown): string {
  try {
    return JSON.stringify(value) ?? String(value);
  } catch {
    // Records that hold themselves, and whole numbers beyond JSON's range.
    return Object.prototype.toString.call(value);
  }
}

export function assert(condition: unknown, message = ''): asserts condition {
  if (!condition) throw new Error(message);
}
