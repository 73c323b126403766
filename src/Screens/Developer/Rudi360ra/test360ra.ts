import { push } from '../../../Utils/navigation';

/**
 * No menu leads there: a developer calls this from wherever it suits.
 * @kept The only way to the sample screen.
 */
export const test360ra = (): void => push('Rudi360raHooksSample');
