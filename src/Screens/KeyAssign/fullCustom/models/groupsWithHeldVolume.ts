import type { Row } from '../FullCustomModel';

type Groups<Id> = Record<
  | 'volumeFunction'
  | 'autoVolumeFunction'
  | 'mediaFunctions'
  | 'shortcutsFunctions'
  | 'shortcutsFunctionsInCalling',
  readonly Id[]
>;

/** For models whose long press changes the volume for as long as it lasts, instead of by a step. */
export const groupsWithHeldVolume =
  <Operation, Id>(table: Groups<Id>, longPress: Operation) =>
  ({ isCall, operation }: Row<Operation>) => {
    const volume = operation === longPress ? table.autoVolumeFunction : table.volumeFunction;
    return isCall
      ? { media: volume, shortcuts: table.shortcutsFunctionsInCalling }
      : { media: [...volume, ...table.mediaFunctions], shortcuts: table.shortcutsFunctions };
  };
