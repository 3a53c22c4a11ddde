import { isUnanswered, onAnswer } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import { BattleType, BossBattleType as kind } from '../../defs/enums/battle';
import { fightType } from '../../defs/enums/labels/fights';
import { openRequireTypeKey } from '../../defs/enums/player';
import * as Lang from '../../defs/lang';
import { cmdID as bagCommand } from '../../defs/models/bagEntity';
import { cmdID as battleCommand } from '../../defs/models/battleEntity';
import { cmdID as heroCommand } from '../../defs/models/heroManagerEntity';
import { cmdID as timeCommand } from '../../defs/models/timeEntity';
import type { Row } from '../../defs/tables/access';
import {
  c_bossOther_type,
  t_item_id,
  t_item_level,
  t_item_magicLvl,
  t_monster_displayID,
  t_monster_magicLvl,
  t_monster_name,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { ListedBoss } from '../../model/boss/ListedBoss';
import { BattleMgr } from '../../battle/BattleMgr';
import { keepClearOf } from '../../battle/world/render/room/panels';
import type { FightBottomMenuUI } from '../../ui/zel';
import { clock } from '../../platform/clock/Clock';
import type { Box } from '../../platform/controls/Box';
import { dialogs } from '../../platform/screen/dialogs';
import { ItemData } from '../../rules/item/ItemData';
import { get_t_monster_level } from '../../rules/monsters';
import { cellText, itemName } from '../../rules/text/cellText';
import type { BetterEquip } from '../../model/hero/wearing';
import type { Offered } from '../../model/time/quickOffers';

/** Bosses that can be fought several times with one entry. */
const SEVERAL: Readonly<Record<number, number | undefined>> = {
  [kind.zhongLi]: Lang.neutralBoss,
  [kind.quanMing]: Lang.everybodysBoss,
};
const LEVEL_Y = { below: 90, alone: 95 };
/** A boss has his kind below his name, a piece its level. Beside an item the title ends before the button. */
const TITLE = {
  boss: { y: 53, fontSize: 20 },
  piece: { y: 54, fontSize: 17 },
  gift: { y: 60, fontSize: 17 },
};
/** Up to the button, in the measure of the cells. */
const CARD_WIDTH = 325;
/** Offers come every two seconds, and a boss has his button where the pieces before him had theirs. */
const JUST_TAKEN = 4000;
const COLOUR = { fights: color[152], kind: color[354] };

function bossLevel({ bossCfg, monsterCfg, checkCond }: ListedBoss): string {
  const { rebirthLvl, magicLvl } = openRequireTypeKey;
  const isDevil = bossCfg[c_bossOther_type] === kind.devilBoss;
  if (!isDevil && checkCond.openType === rebirthLvl)
    return getLang(Lang.unlockedByRating, checkCond.extStr ?? '');
  if (isDevil || checkCond.openType === magicLvl) {
    return getLang(Lang.magicLevel, monsterCfg[t_monster_magicLvl] ?? 0);
  }
  return getLang(Lang.levelWord, get_t_monster_level(monsterCfg));
}

function pieceLevel(item: Row<'t_item'>): string | null {
  if (item[t_item_magicLvl]) return getLang(Lang.shortMagicLevel, item[t_item_magicLvl]);
  return item[t_item_level] ? getLang(Lang.level, item[t_item_level]) : null;
}

/** A tap may be lost or refused. Then the panel, which has closed, would stay so as long as the offer stands. */
const offerAgain =
  (offered: Offered) =>
  (answer: { errorId?: number }): void => {
    if (answer.errorId === undefined) return;
    exeCmd(timeCommand.updateQuickBoss, isUnanswered(answer) ? {} : { refused: offered });
  };

/** One thing that the player can do at once: open a gift, wear a better piece, or fight a boss. */
export class QuickPanel {
  private boss: ListedBoss | undefined;
  private piece: BetterEquip | undefined;
  private gift: Row<'t_item'> | undefined;
  private takenAt = -Infinity;

  constructor(private readonly menu: FightBottomMenuUI) {
    for (const cell of [menu.m_item_MiniEquip, menu.m_item_MiniLvUpGift]) cell.cardWidth = CARD_WIDTH;
    // Whatever it offers, the panel is as large as with a boss.
    keepClearOf(menu.m_grp_MiniBoss);
  }

  private open(panel: Box, title: string, kind: keyof typeof TITLE): void {
    const { menu } = this;
    for (const one of [menu.m_grp_MiniBoss, menu.m_grp_MiniEquip, menu.m_grp_MiniLvUpGift]) {
      one.visible = one === panel;
    }
    menu.m_btn_MiniClose.visible = kind === 'boss';
    Object.assign(menu.m_txt_MiniTitle, { text: title, ...TITLE[kind] });
    menu.m_grp_MiniDlg.visible = true;
  }
  private hide(): void {
    this.menu.m_grp_MiniDlg.visible = false;
  }

  showBoss(boss: ListedBoss | null): void {
    if (!boss) return this.hide();
    const { menu } = this;
    const { type, fightNum = 1, monsterCfg: monster } = boss;
    const several = SEVERAL[type];
    const hasKind = several === undefined || fightNum > 1;
    this.boss = boss;
    // Whoever puts on one piece after the other has not chosen a fight.
    if (clock.now - this.takenAt < JUST_TAKEN) dialogs.coverFinger('untilRestNarrow');
    this.open(menu.m_grp_MiniBoss, cellText(monster[t_monster_name]), 'boss');
    menu.m_img_MiniBoss.skin = getResPath(ResType.rt_mhead, monster[t_monster_displayID] ?? 0);
    menu.m_txt_bossLv.text = (several === undefined ? '' : getLang(several)) + bossLevel(boss);
    menu.m_txt_bossLv.y = hasKind ? LEVEL_Y.below : LEVEL_Y.alone;
    menu.m_txt_MiniBoss.color = several === undefined ? COLOUR.kind : COLOUR.fights;
    if (several === undefined) menu.m_txt_MiniBoss.text = fightType[type as keyof typeof fightType] ?? '';
    else menu.m_txt_MiniBoss.text = hasKind ? getLang(Lang.fightsAtOnce, fightNum) : '';
  }

  showPiece(piece: BetterEquip | null): void {
    if (!piece) return this.hide();
    const { itemCfg, equipCfg } = piece.equip;
    this.piece = piece;
    this.open(this.menu.m_grp_MiniEquip, getLang(Lang.newPiece), 'piece');
    const cell = new ItemData(itemCfg);
    cell.setEquipCfg(equipCfg);
    cell.m_des2 = pieceLevel(itemCfg);
    cell.m_des3 = itemName(itemCfg);
    this.menu.m_item_MiniEquip.dataChanged(null, cell);
  }

  showGift(gift: Row<'t_item'> | null): void {
    if (!gift) return this.hide();
    this.gift = gift;
    this.open(this.menu.m_grp_MiniLvUpGift, getLang(Lang.levelGifts), 'gift');
    const cell = new ItemData(gift);
    cell.m_des3 = itemName(gift);
    this.menu.m_item_MiniLvUpGift.dataChanged(null, cell);
  }

  // ---- taps

  close(): void {
    this.hide();
    if (this.boss) exeCmd(battleCommand.closedQuickBoss, { bossId: this.boss.npcId });
  }
  fight(): void {
    if (!this.boss) return;
    const { type, npcId: bossId, mapLogicId: id, mapId, fightNum: num } = this.boss;
    const battle = BattleMgr.startBattle(BattleType.boss, type, { bossId, id, mapId, num });
    // Whoever comes back to a boss has paid for him, and is offered him without a price.
    if (battle) exeCmd(timeCommand.updateQuickBoss);
  }
  wear(): void {
    this.takenAt = clock.now;
    this.hide();
    if (!this.piece) return;
    const { heroId, part, equip } = this.piece;
    const hear = offerAgain({ value: 'cp_newEquip', id: Number(equip.equipId) });
    exeCmd(
      heroCommand.equipChange,
      { part, equipId: equip.equipId, heroId },
      onAnswer(heroCommand.equipChange, hear),
    );
  }
  useGift(): void {
    this.takenAt = clock.now;
    this.hide();
    if (!this.gift) return;
    const itemId = this.gift[t_item_id];
    const hear = offerAgain({ value: 'cp_lvUpGift', id: itemId });
    exeCmd(bagCommand.itemUse, { itemId, count: 1 }, onAnswer(bagCommand.itemUse, hear));
  }
}
