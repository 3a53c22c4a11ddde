/*
 * Follows a hired mercenary's expedition: when it returns, whether it can be sped up and which
 * rewards are still to be had. Everything is read from the employData of the entity, and the
 * methods of Expeditions reach it through `this: EmployEntity`. Commands send requests. Their
 * answers store the new record first and only then publish or tell a view, because the views are
 * built from that record.
 */
import type { Feature, Later } from '../../core/model/Feature';
import { spItemIdKey as item } from '../../defs/enums/items';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/employEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_employ } from '../../defs/tables/columns';
import { id_c_msgCode as code, id_c_open } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { createRewardItems } from '../../rules/item/rewards';
import type { EmployData, Expedition } from '../../rules/mercenaries';
import { player } from '../player';
import { isUnlocked } from '../unlocked';
import type { EmployAnswer, EmployEntity, ShowItem } from './EmployEntity';

export interface UnderWay {
  eper: Expedition;
  /** On the server's clock. */
  returnsAt: number;
  cfg_t_employ: Row<'t_employ'>;
  itemsArr: ShowItem[];
  /** Speed-up items held. */
  jslcount: number;
}

export interface Spoils {
  eper: Expedition | undefined;
  /**
   * The limit on picks, which isEmployReward compares with the number of rewards already taken.
   */
  maxNum: number;
  /** By item id. */
  cfg_t_item: Readonly<Record<string, Row<'t_item'>>>;
  /** It follows a pick. */
  isOpenReward: boolean;
  /**
   * True only while extra items exist and the record's flag for having taken them is still 0.
   */
  needGetExtItems: boolean;
}

export interface EmployState {
  isEmploStart: boolean;
  isEmployReward: boolean;
  employData: EmployData;
}

const isOpen = (): boolean => isUnlocked(id_c_open.mercenary);

/**
 * The caller says whether a pick led here, since the record alone does not show it.
 */
function spoils(model: EmployEntity, isOpenReward: boolean): Spoils {
  const { eper } = model.employData;
  const extras = eper?.extItems ?? {};
  // The extras are added as one more element of the list, so their item rows can be looked up too.
  // An item that occurs twice ends up under one id.
  const all = createRewardItems([...(eper?.items ?? []), extras]);
  return {
    eper,
    maxNum: model.getEmployRewardMaxNum(),
    cfg_t_item: Object.fromEntries(all.map(({ id, itemCfg }) => [id, itemCfg])),
    isOpenReward,
    needGetExtItems: Object.keys(extras).length > 0 && eper?.isGetExtItems === 0,
  };
}

/**
 * Serves the answers that need no view published; they just replace the record.
 */
const store = (model: EmployEntity, answer?: EmployAnswer): void => model.store(answer);

/** From the hire to the last box. */
export const expeditions = {
  values: {
    cp_employer: (model: EmployEntity): Later<UnderWay> => {
      const { eper } = model.employData;
      const quality = eper && getItemById(cfg_t_employ, eper.id);
      // Without an expedition, or without a row for its quality, there is nothing to show yet.
      if (!eper || !quality) return undefined;
      return {
        eper,
        returnsAt: model.endOf(eper.leftTime),
        cfg_t_employ: quality,
        itemsArr: model.getShowItems(quality),
        jslcount: player().getItemNum(item.employSpeed),
      };
    },
    cp_employSucc: (model: EmployEntity): Spoils => spoils(model, false),
    // An empty object stands in when no expedition exists, so the view can read its fields without
    // a check.
    cp_employFail: (model: EmployEntity): { eper: Partial<Expedition> } => ({
      eper: model.employData.eper ?? {},
    }),
  },

  commands: {
    [cmdID.getEmployData]: (model: EmployEntity) => model.ask(cmdID.getEmployData, 'a_employ_getInfo'),
    // The check runs before the request, and a refusal is reported with its code and the data that
    // belongs to it.
    [cmdID.reduceCD]: (model: EmployEntity) => {
      const check = model.checkEmploySpeed();
      if (check.success) model.ask(cmdID.reduceCD, 'a_employ_reduceCD');
      else model.error(check.code, check.codeData);
    },
    [cmdID.employReward]: (model: EmployEntity, { index }: { index: number }) =>
      model.draw(cmdID.employReward, 'a_employ_reward', { idx: index }),
    [cmdID.getExtItems]: (model: EmployEntity) => model.ask(cmdID.getExtItems, 'a_employ_getExtItems'),
    [cmdID.getFeedBack]: (model: EmployEntity) => model.ask(cmdID.getFeedBack, 'a_employ_feedback'),
  },

  answers: {
    // Hands the state back to the caller instead of publishing a view.
    [cmdID.getEmployData]: (model: EmployEntity, answer?: EmployAnswer): EmployState => {
      model.store(answer);
      const { employData } = model;
      return { isEmploStart: model.isEmploStart(), isEmployReward: model.isEmployReward(), employData };
    },
    [cmdID.reduceCD]: (model: EmployEntity, answer?: EmployAnswer): { employData: EmployData } => {
      model.tips(getLang(Lang.mercenariesSpedUp));
      model.store(answer);
      // Must follow the store, or the view would still show the old return time.
      model.publish('cp_employer');
      return { employData: model.employData };
    },
    [cmdID.employReward]: (model: EmployEntity, answer?: EmployAnswer): { employData: EmployData } => {
      model.store(answer);
      // The view is told ready-made because publishing would go through cp_employSucc, which sets
      // isOpenReward to false.
      model.tell('cp_employSucc', spoils(model, true));
      return { employData: model.employData };
    },
    [cmdID.getExtItems]: store,
    [cmdID.getFeedBack]: store,
  },
} satisfies Feature<'employEntity'>;

export class Expeditions {
  /**
   * Also true after the mercenary has returned, for as long as the record holds the expedition.
   */
  isEmploStart(this: EmployEntity): boolean {
    return this.employData.eper !== undefined;
  }

  /**
   * The limit comes from the player and not from the expedition's record.
   */
  getEmployRewardMaxNum(): number {
    return player().getEmployRewardMaxNum();
  }

  /** A finished expedition counts even when it failed: its compensation can be claimed. */
  isEmployReward(this: EmployEntity): boolean {
    const { eper } = this.employData;
    // With a limit of 3, two rewards taken leave one open (2 < 3), while three close it. leftTime
    // is the value stored with the last record; nothing here counts it down.
    return eper !== undefined && eper.reward.length < this.getEmployRewardMaxNum() && eper.leftTime <= 0;
  }

  /**
   * The first obstacle found is the one reported. For a missing item the data name the item and
   * the amount 1.
   */
  checkEmploySpeed(this: EmployEntity): { success: boolean; code: number; codeData: number[] } {
    const no = (reason: number, ...codeData: number[]) => ({ success: false, code: reason, codeData });
    // The code is 0 here as well as on success, so callers must read `success` and not the code.
    if (!isOpen()) return no(0);
    if (!this.isEmploStart()) return no(code.noExplore);
    if (player().getItemNum(item.employSpeed) <= 0) return no(code.gainWay, item.employSpeed, 1);
    return { success: true, code: 0, codeData: [] };
  }

  /**
   * Adds the unlock check that isEmployReward leaves out.
   */
  checkEmployReward(this: EmployEntity): boolean {
    return isOpen() && this.isEmployReward();
  }

  /**
   * Either a reward to pick or a possible speed-up is enough.
   */
  checkSoldierMain(this: EmployEntity): boolean {
    return this.checkEmployReward() || this.checkEmploySpeed().success;
  }
}
