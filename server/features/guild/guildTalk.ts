import { shared } from '../shared';

/** By guild: the latest messages of its channel, as they were sent. */
export const guildTalk = shared<Readonly<Record<number, unknown>>[]>('guildTalk', () => []);
