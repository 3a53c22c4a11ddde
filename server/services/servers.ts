import type { ServerInfo } from '../../src/core/login/records';
import { dsConsts } from '../../src/defs/protocol/dsConsts';

const field = dsConsts.ServerInfoEntity;

const PLACES = [
  '余烬',
  '新月',
  '星辉',
  '翠风',
  '霜翼',
  '珊瑚',
  '红枫',
  '水晶',
  '金沙',
  '古龙',
  '黎明',
  '迷雾',
  '圣辉',
];
const AREAS = PLACES.flatMap((place) => [`${place}港`, `${place}城`]);

export const SERVERS = AREAS.length;
/** Always under maintenance: there players see what that looks like. */
const CLOSED = 7;
const GROUP = 20;

export interface Address {
  host: string;
  port: ServerInfo[typeof field.port];
}

export const isServer = (id: number): boolean => id >= 1 && id <= SERVERS;
export const isClosed = (id: number): boolean => id === CLOSED;

/** All game servers are this one, so they are where the player found the services. */
export const serverRecord = (id: number, { host, port }: Address): ServerInfo => ({
  [field.id]: id,
  [field.name]: `${id}服`,
  [field.area]: AREAS[id - 1],
  [field.host]: host,
  [field.port]: port,
  [field.serverId]: id,
  [field.indexId]: id,
  [field.isClose]: isClosed(id) ? 1 : 0,
});

/** The ids of a group as players are shown them. */
export const serversOfGroup = (index: number): number[] =>
  AREAS.map((_, i) => i + 1).slice(index * GROUP, (index + 1) * GROUP);
