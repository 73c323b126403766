import { followClock, usePhone } from './phone';

usePhone();
followClock();
