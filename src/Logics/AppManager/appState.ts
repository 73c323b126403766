import { phone } from '../../Native/phone';

export const isBackgroundState = (): boolean => phone().app.state === 'background';
