/*
 * Works out which titles a guild can give, how many places are free, and how much combat power its
 * flag brings. The open titles come from the row of the guild level, the places taken from the
 * guild record, and one locked title is added as an outlook. The player's own title raises the
 * effect of the flag. Showing the flag needs the member list, which is requested when it is not
 * stored yet; its answer then publishes the flag value again.
 */
import { Game } from '../../core/app/Game';
import type { Feature, Later } from '../../core/model/Feature';
import { ennobleTypeKey } from '../../defs/enums/guild';
import { cmdID, prop_GuildEntity as key } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import {
  c_guildEnnoble_ennobleGuildLvlCfg,
  c_guildEnnoble_ennobleLvlCfg,
  c_guildEnnoble_id,
  c_guildEnnoble_props,
  c_guildLvl_ennobleCount,
  c_guildLvl_props,
  cfg_c_guildEnnoble,
} from '../../defs/tables/columns';
import { kvArr2KvObj } from '../../defs/util/items';
import { underFlag } from '../../rules/guild';
import { getCombatByPropObj } from '../../rules/player';
import { player } from '../player';
import type { GuildEntity } from './GuildEntity';
import { type Done, levelRow, type MemberRow } from './records';

/**
 * isOpen tells the two shapes apart: an open title has places, a locked one has the guild level it
 * waits for and the bonus it will bring.
 */
export type Title = { ennobleId: number; needMemLvl: number } & (
  | { isOpen: true; limitNum: number; /** Free places. */ ennobleNum: number }
  | { isOpen: false; needGuildLvl: number; addScale: number }
);

export interface Flag {
  c_guildLvl_cur: Row<'c_guildLvl'> | null;
  c_guildLvl_next: Row<'c_guildLvl'> | null;
  addScale: number;
  ennoble: number;
  /**
   * Undefined when the stored list has no row with the player's id.
   */
  myData: MemberRow | undefined;
}

const titleRow = (id: number): Row<'c_guildEnnoble'> | null => getItemById(cfg_c_guildEnnoble, id);
/**
 * An id without a row gives a bonus of 0, so a player without a title leaves the flag at its plain
 * effect.
 */
const bonusOf = (id: number): number => titleRow(id)?.[c_guildEnnoble_props] ?? 0;
const needOf = (id: number): number => titleRow(id)?.[c_guildEnnoble_ennobleLvlCfg] ?? 0;

/** The highest title that a guild of a level can give; 0 when there is none. */
export const highestTitle = (guildLevel: number): number =>
  Math.max(0, ...(levelRow(guildLevel)?.[c_guildLvl_ennobleCount] ?? []).map(([id]) => id));

/** The title that asks for exactly this member level. */
export const getUnLockEnnoble = (memberLevel: number): number =>
  findItems(cfg_c_guildEnnoble, (row) => row[c_guildEnnoble_ennobleLvlCfg] === memberLevel).at(0)?.[
    c_guildEnnoble_id
  ] ?? ennobleTypeKey.civilian;

function titlesOf(guild: GuildEntity): Title[] {
  const holders = guild.get<Record<number, number | undefined>>(key.ennobleData) ?? {};
  // Free places are the limit less the holders: with 5 places and 2 holders 3 are left. A title
  // that is missing from the holders counts as held by nobody.
  const list = (levelRow(guild.getLvl())?.[c_guildLvl_ennobleCount] ?? []).map(([id, limitNum]): Title => ({
    ennobleId: id,
    needMemLvl: needOf(id),
    isOpen: true,
    limitNum,
    ennobleNum: limitNum - (holders[id] ?? 0),
  }));
  // ennoble2 is hidden when it stands second and further titles follow; in a list of one or two it
  // stays. The array is fresh from map, so the table row is not changed.
  if (list.length > 2 && list[1].ennobleId === ennobleTypeKey.ennoble2) list.splice(1, 1);
  // The id after the highest one in the table row, whatever was hidden above. With a highest title
  // of 4 above civilian this is 5; with no titles it is the id after civilian.
  const next = Math.max(ennobleTypeKey.civilian, highestTitle(guild.getLvl())) + 1;
  const needGuildLvl = titleRow(next)?.[c_guildEnnoble_ennobleGuildLvlCfg];
  // Past the last title there is no row and so no locked entry; the list then ends with the open
  // ones.
  if (needGuildLvl === undefined) return list;
  return [
    ...list,
    { ennobleId: next, needMemLvl: needOf(next), isOpen: false, needGuildLvl, addScale: bonusOf(next) },
  ];
}

/**
 * The method declares GuildEntity as its this, so it has to be called on a guild and not on a bare
 * instance of the class.
 */
export class Titles {
  /** What the flag of a guild level adds to the combat power of all heroes together. */
  getAddCombatByLvl(this: GuildEntity, level: number): number {
    // The bonus is that of the player's present title, whichever level is passed, so figures for
    // two levels differ only through the flag. The power of one hero is then multiplied by the
    // number of heroes: 200 with 5 heroes gives 1000, and without heroes the result is 0.
    const properties = underFlag(levelRow(level)?.[c_guildLvl_props], bonusOf(this.guildPersonal.ennoble));
    return (
      getCombatByPropObj(kvArr2KvObj(properties.map(([id, value]) => [id, value]))) *
      Game.getEntity('heroManagerEntity').heroList.length
    );
  }
}

/** The titles of members, and the flag whose effect they raise. */
export const titles = {
  values: {
    cp_ennobleInfo: (guild: GuildEntity): { ennobleList: Title[] } => ({ ennobleList: titlesOf(guild) }),

    cp_guildFlag: (guild: GuildEntity): Later<Flag> => {
      const members = guild.get<MemberRow[]>(key.memberList);
      // An empty list is truthy and counts as loaded. That matters because the answer publishes
      // this value, and asking again on an empty list could go round without end.
      if (!members) return guild.ask(cmdID.getMembers, 'a_guildPerson_getMemberList');
      const { ennoble } = guild.guildPersonal;
      // The next row is null at the last level of the table.
      return {
        c_guildLvl_cur: levelRow(guild.getLvl()),
        c_guildLvl_next: levelRow(guild.getLvl() + 1),
        addScale: bonusOf(ennoble),
        ennoble,
        myData: members.find(
          ({ memberData }) => memberData[dsConsts.GuildMember.userId] === player().getId(),
        ),
      };
    },
  },

  commands: {
    [cmdID.setEnnoble]: (guild: GuildEntity, grant: { targetUserId: number; ennobleType: number }) =>
      guild.ask(cmdID.setEnnoble, 'a_guild_setEnnoble', grant),
  },

  answers: {
    [cmdID.setEnnoble]: (guild: GuildEntity): Done => {
      // A grant changes both the free places and the title shown with a member, so both values are
      // published.
      guild.publish('cp_ennobleInfo');
      guild.publish('cp_memberList');
      return { done: true };
    },
  },
} satisfies Feature<'guildEntity'>;
