import { messages } from '../../Localization/messages';

export const onOffLabel = (isOn: boolean | number): string => (isOn ? messages.ON : messages.OFF);
