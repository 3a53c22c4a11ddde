/*
 * Computes what the screens show of the player and carries out the changes he makes to himself.
 * Chat settings and the automatic fight are written to the extra data first and then sent, so
 * reads see them before the server answers. A new name or icon is only asked for, and the stored
 * one is not touched here. The level, icon and settings values are built afresh from the player,
 * the hero models and the config on each read.
 */
import { Game } from '../../core/app/Game';
import { callHook } from '../../core/bridge/platform';
import type { Feature } from '../../core/model/Feature';
import { BattleType, PveBattleType } from '../../defs/enums/battle';
import { spItemIdKey as item } from '../../defs/enums/items';
import { userExDataKey as extra } from '../../defs/enums/player';
import { definitions } from '../../core/bridge/definitions';
import { cmdID } from '../../defs/models/userEntity';
import { getItemById, getItemKeys } from '../../defs/tables/access';
import {
  c_lvl_goldnessExp,
  c_lvl_reqExp,
  cfg_c_lvl,
  cfg_t_hero,
  cfg_t_magicLvl,
  t_magicLvl_reqExp,
} from '../../defs/tables/columns';
import { battle } from '../../rules/battle';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import type { UserEntity } from './UserEntity';

/** Settings of the chat; those that are left out lose their value. */
export interface ChatSettings {
  isFollowNormalUser?: number;
  isAutoBuyLaba?: number;
  hideChatSys?: number;
  hideChatWorld?: number;
  hideChatGuild?: number;
  hideDanmu?: number;
}

/** What the settings show. */
export interface BaseInfo {
  iconId: number;
  /** With the server before the first point. */
  nickName: string;
  frameLevel: boolean | undefined;
  musicEnable: boolean | undefined;
  soundEnable: boolean | undefined;
  /** Cards that buy a new name. */
  cardNum: number;
}

export interface HeadIcon {
  heroId: number;
  /** The player owns that hero. */
  isActive: boolean;
  isSelect: boolean;
}

export interface HeadList {
  curId: number;
  iconArr: HeadIcon[];
}

/** The row that holds for all magic levels. */
const MAGIC_ROW = 200;

/** A stage whose boss waits is fought at once. */
function fightWaitingBoss(): void {
  const copies = Game.getEntity('copyEntity');
  const [streak, needed] = copies.getWinningStreak();
  // There is no fight when all normal stages are passed or the streak is short: with 5 needed, a
  // streak of 4 stops here and 5 goes on.
  if (copies.isNormalCopyAllPass() || streak < needed) return;
  const copyId = copies.getNormalCurCopyId();
  battle.startBattle(BattleType.pve, PveBattleType.normal, { copyId, manyNum: 1 });
}

function lvlAndExp(user: UserEntity) {
  // Magic level 0 means that the player is still on the ordinary levels, and the fields below
  // switch their source on it.
  const magicLvl = user.getMagisterLvl();
  const lvl = user.getLvl();
  const row = getItemById(cfg_c_lvl, lvl);
  const magicRow = magicLvl ? getItemById(cfg_t_magicLvl, magicLvl) : null;
  // At level 150 without magic, both requirements come from level row 150. With magic level 3,
  // reqExp comes from magic row 3 and godnessExp from the shared MAGIC_ROW, whatever the ordinary
  // level is.
  return {
    magicLvl,
    lvl,
    exp: user.getExp(),
    reqExp: magicLvl ? magicRow?.[t_magicLvl_reqExp] : row?.[c_lvl_reqExp],
    godnessExp: (magicLvl ? getItemById(cfg_c_lvl, MAGIC_ROW) : row)?.[c_lvl_goldnessExp],
  };
}

/** Owned heroes first. */
function headIcons(user: UserEntity): HeadList {
  const curId = user.getIconId();
  const { heroSkin } = Game.getEntity('heroManagerEntity');
  // Table keys are texts; as numbers they can equal curId and sort by value. Owned heroes 9 and 2
  // with an unowned 5 come out as 2, 9, 5.
  const iconArr = getItemKeys(cfg_t_hero)
    .map(Number)
    .map((heroId) => ({ heroId, isActive: heroId in heroSkin, isSelect: heroId === curId }))
    .sort((a, b) => Number(b.isActive) - Number(a.isActive) || a.heroId - b.heroId);
  return { curId, iconArr };
}

/** What the player changes about himself, and what the screens show of him. */
export const profile = {
  values: {
    gold: (user: UserEntity) => user.getGold(),
    diamond: (user: UserEntity) => user.getDiamond(),
    cp_isNew: ({ isNew }: UserEntity) => ({ isNew }),
    cp_lvlandexp: lvlAndExp,
    cp_headIcon: headIcons,
    cp_getBaseInfo: (user: UserEntity): BaseInfo => {
      const { frameLevel, musicEnable, soundEnable } = Game.instance.config;
      return {
        iconId: user.getIconId(),
        nickName: user.getName(),
        frameLevel,
        musicEnable,
        soundEnable,
        cardNum: user.getItemNum(item.changeNameCard),
      };
    },
    cp_chatSetting: (user: UserEntity) => {
      // The result is keyed by the same enum values as the extra data, so readers must use
      // userExDataKey too.
      const { hideDanmu, autoBuyLittleHorn } = extra;
      const settings = user.getExData();
      return { [hideDanmu]: settings[hideDanmu], [autoBuyLittleHorn]: settings[autoBuyLittleHorn] };
    },
  },

  commands: {
    [cmdID.updateSetting]: (user: UserEntity, { setArgsObj: chosen }: { setArgsObj: ChatSettings }) => {
      // These names serve twice, as fields of the request and as names in userExDataKey that give
      // the storage key. A new setting needs an entry in that enum.
      const settings = {
        catNoVipChat: chosen.isFollowNormalUser,
        autoBuyLittleHorn: chosen.isAutoBuyLaba,
        hideChatSys: chosen.hideChatSys,
        hideChatWorld: chosen.hideChatWorld,
        hideChatGuild: chosen.hideChatGuild,
        hideDanmu: chosen.hideDanmu,
      };
      const names = Object.keys(settings) as (keyof typeof settings)[];
      user.setExData(Object.fromEntries(names.map((name) => [extra[name], settings[name]])));
      user.ask(cmdID.updateSetting, 'a_user_updateSetting', settings);
    },

    [cmdID.setAutoFight]: (user: UserEntity, { isAuto }: { isAuto: boolean }) => {
      // The flag is kept and sent before a fight may start, so the battle begins with automatic
      // fighting already on.
      user.setExData({ [extra.autoFight]: isAuto });
      user.ask(cmdID.setAutoFight, 'a_user_setAutoFight', { isAuto });
      if (isAuto) fightWaitingBoss();
    },

    // Without a card the player is shown how to get one and nothing is sent. Otherwise the
    // platform hook is asked first, and a truthy result means that it has dealt with the name, so
    // the purchase is left out.
    [cmdID.changeName]: (user: UserEntity, { name }: { name: string }) => {
      if (user.getItemNum(item.changeNameCard) < 1) raiseGainWay(item.changeNameCard);
      else if (!callHook('fixed_changeName', cmdID, name, { _0: name }, definitions, user)) {
        user.buy(cmdID.changeName, 'a_user_changeName', { name });
      }
    },

    [cmdID.setIcon]: (user: UserEntity, { id }: { id: number }) => {
      // Choosing the icon already in use costs no request.
      if (id !== user.getIconId()) user.ask(cmdID.setIcon, 'a_user_setIcon', { id });
    },
  },

  answers: {
    // The hook is called before the answer is passed on. A null answer becomes an empty object, so
    // readers can take fields from it.
    [cmdID.changeName]: (user: UserEntity, answer: unknown) => {
      callHook('fixed_onChangeName', user);
      return answer ?? {};
    },
    [cmdID.setIcon]: (_user: UserEntity, answer: unknown) => answer ?? {},
  },
} satisfies Feature<'userEntity'>;

/** Names that are stored as ids of texts in some editions. */
const JP_NAMES = ['textdataId', 'userName', 'guildNameId', 'guildName'] as const;
type JpNames = { [N in (typeof JP_NAMES)[number]]?: number | string };

export class Profile {
  isAutoFight(this: UserEntity): boolean {
    // Accepts the boolean set by setAutoFight as well as a number: true counts as 1, and a missing
    // flag as 0.
    return Number(this.getExData()[extra.autoFight] ?? 0) > 0;
  }

  /** Tells one name. */
  updateJpToName(this: UserEntity, names: JpNames): void {
    // The order of JP_NAMES decides: with both userName and guildName only userName is sent. An id
    // of 0 or an empty text counts as not given, and with no name at all an empty request still
    // goes out.
    const given = JP_NAMES.find((name) => names[name]);
    this.ask(cmdID.updateJpToName, 'a_user_updateJpToName', given ? { [given]: names[given] } : {});
  }
}
