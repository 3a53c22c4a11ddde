import { serverTime } from '../services/serverDay';

/** On a Tuesday morning nothing happens by itself. */
export const MORNING = serverTime('2027-01-05T10:00');

/** A clock that runs on from then, so that no test meets midnight or the events of an evening by chance. */
export const sinceMorning = (): number => MORNING + Math.floor(performance.now());
