import { followClock, startPhone } from './phone';

startPhone();
followClock();
