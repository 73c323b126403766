import type { WebService } from '../phone/internet';
import { appService } from './appService';

/** The stand-ins for the maker's services. A new one joins with its name here. */
export const services: readonly WebService[] = [appService];
