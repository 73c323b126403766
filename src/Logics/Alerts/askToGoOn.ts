import { phone } from '../../Native/phone';

/** A system alert with two answers; true for the first. */
export const askToGoOn = (
  title: string,
  message: string,
  yes: string,
  no: string,
): Promise<boolean> =>
  new Promise((answer) =>
    phone().alerts.alert(
      title,
      message,
      [
        { text: yes, onPress: () => answer(true) },
        { text: no, style: 'cancel', onPress: () => answer(false) },
      ],
      { onDismiss: () => answer(false) },
    ),
  );
