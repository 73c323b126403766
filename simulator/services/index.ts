import type { WebService } from '../phone/internet';
import { appService } from './appService';
import { rudi360raService } from './rudi360raService';

/** The stand-ins for the maker's services. A new one joins with its name here. */
export const services: readonly WebService[] = [appService, rudi360raService];
