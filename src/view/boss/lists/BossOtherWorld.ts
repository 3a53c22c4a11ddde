/*
 * Shows a sorted list of illusion bosses beside the chosen one's figure, rewards and score box.
 * New data replaces the rows and then runs the selection again, which draws the boss and his box.
 * The view and the list widget share the row objects, so selection and red dots are written into
 * the rows and appear after a refresh. Requests for red points are answered through the setters,
 * as is the drop buff. Opening the box plays an animation first and claims the award when it ends.
 */
import type { StageNode } from '../../../platform/node/StageNode';
import { Game } from '../../../core/app/Game';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import { quietly } from '../../../core/screen/binding';
import { Scene } from '../../../core/screen/Scene';
import { color } from '../../../defs/consts/colors';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import { Direction } from '../../../defs/enums/world';
import * as Lang from '../../../defs/lang';
import { prop_ActivityEntity } from '../../../defs/models/activityEntity';
import { cmdID } from '../../../defs/models/battleEntity';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { screens } from '../../../defs/screens/screens';
import { hideBuff } from '../../../defs/util/display';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import type { BossList } from '../../../model/boss/bossLists';
import { byIllusionRank } from '../../../model/boss/bossOrder';
import { boxScoreOf, boxSizeOf, type ListedBoss, magicLvlOf } from '../../../model/boss/ListedBoss';
import { BossOtherWorldUI } from '../../../ui/zel';
import { createUIAnime } from '../../../widgets/anim/createUIAnime';
import { playAniAndHide } from '../../../widgets/anim/playAniAndHide';
import { paintSector } from '../../../widgets/controls/sector';
import { showBuff } from '../../../widgets/text/pictures';
import { figureOf, gradeText, lastOwnerText, nameOf } from '../bossTexts';
import { enterFight, fatigueOf, isTired, offerPotion } from '../entering';
import { showCells } from '../../../widgets/controls/rewardCells';
import { namedCell } from '../bossCells';
import type { IllusionRow } from './BossYJItem';

const BOX_HELP = 336;
const COLOUR = { rested: color[101], tired: color[202] };
const BOX_DOT = [576, 460] as const;
const BADGE = [45, 870] as const;

const picture = (name: string): string => getResPath(ResType.rt_commRes, name, ResFolder.ui_left);

/** 1 to 3, or nothing for an even match. */
export function dangerMarkOf(ahead: number, range: readonly number[]): number | undefined {
  // Tested from the highest bound down. With bounds -2, 3 and 6 at places 0, 2 and 3, a lead of 7
  // gives 3, a lead of 4 gives 2, a lead of 0 gives nothing and -2 gives 1.
  if (ahead > range[3]) return 3;
  if (ahead >= range[2]) return 2;
  return ahead <= range[0] ? 1 : undefined;
}

/** The illusion bosses: their list, and the chosen one with his rewards and his score box. */
export class BossOtherWorld extends BossOtherWorldUI {
  declare buffs?: Record<string, StageNode>;
  private m_data: BossList | undefined;
  private m_bossList: IllusionRow[] = [];
  private m_index = 0;

  private get boss(): ListedBoss | undefined {
    // Undefined while the list is empty or shorter than the index, so callers must test it.
    return this.m_bossList[this.m_index];
  }

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_YJbossBoxBtn, pos: BOX_DOT }]);
    this.watch('pointEntity', dot);
    this.watch('activityEntity', prop_ActivityEntity);
    getEntityInfo('activityEntity', 'cp_dropBuff');
  }

  dataChanged(list: BossList): void {
    this.m_data = list;
    // The sort reorders the given list itself; the spread then makes a separate array that still
    // holds the same boss objects.
    this.m_list_Boss.array = this.m_bossList = [...list.bossList.sort(byIllusionRank)];
    this.m_txt_FatigueNum.text = fatigueOf(list);
    this.m_txt_FatigueNum.color = isTired(list) ? COLOUR.tired : COLOUR.rested;
    this.m_txt_FatigueMax.text = `/${list.ownerMax}`;
    // The index is set quietly and the handler called by hand, so the details are drawn once even
    // if the index is the same as before.
    quietly(() => (this.m_list_Boss.selectedIndex = this.m_index));
    this.onSelectBoss(this.m_index);
    // Asked for after the rows are in their new order, because the answer is matched to them by
    // place.
    getEntityPoint(['rd_YJbossList']);
  }

  onSelectBoss(index: number): void {
    this.m_index = index;
    for (const [place, row] of this.m_bossList.entries()) row.isSelect = place === index;
    // The flags are plain fields on the rows, so the list has to be told to draw again.
    this.m_list_Boss.refresh();
    if (!this.boss) return;
    this.showBoss(this.boss);
    this.showBox(this.boss);
  }

  private showBoss(boss: ListedBoss): void {
    const { monsterCfg, checkCond, dangerRange } = boss;
    // The data is present here, because dataChanged stores it before it fills the list from which
    // the boss is taken.
    const mark = dangerMarkOf(magicLvlOf(boss) - this.m_data!.magicLvl, dangerRange);
    this.m_txt_Owner.text = lastOwnerText(boss.lastOwnerUName);
    this.m_txt_Name.text = `${nameOf(monsterCfg)} ${gradeText(boss)}`;
    // An even match has no mark and hides the picture.
    this.m_img_Danger.visible = mark !== undefined;
    if (mark) this.m_img_Danger.skin = picture(`danger_${mark}`);
    createUIAnime(this.m_ani_Boss, {
      id: figureOf(monsterCfg),
      preix: 'monster_stage/m',
      aspect: Direction.down_left,
    });
    this.m_txt_Open.text = checkCond.tips;
    this.m_txt_Open.visible = !checkCond.isOpen;
    this.m_btn_Fight.visible = checkCond.isOpen;
    showCells(this.m_grp_Reward, boss.rewards.map(namedCell));
  }

  // ---- the score box

  private showBox({ npcId: bossId, bossCfg, yjBossScore: score = 0 }: ListedBoss): void {
    const size = boxSizeOf(bossCfg);
    this.m_txt_BoxPoint.text = score;
    this.m_txt_BoxMax.text = `/${size}`;
    // Put back at each drawing, since opening a box leaves the other picture in place.
    this.m_img_Box.skin = picture('hj_box1');
    this.showFull(score >= size);
    // The share of the score becomes an angle: 30 of 40 points paint 270 degrees.
    paintSector(this.m_img_Pro, (score / size) * 360);
    getEntityPoint(['rd_YJbossBoxBtn'], [{ bossId }]);
  }

  private showFull(isFull: boolean): void {
    this.m_ani_Full.visible = isFull;
    if (isFull) this.m_ani_Full.play();
    else this.m_ani_Full.stop();
  }

  onClickProBox(): void {
    const { boss } = this;
    // Taps during the opening animation are ignored, so one opening does not send the award
    // command twice.
    if (!boss || this.m_ani_Open.visible) return;
    // The score is looked up by the boss's id instead of being taken from the drawn row. Too few
    // points bring up the help, and tiredness is tested only once the box is full.
    if (boxScoreOf(boss.npcId) < boxSizeOf(boss.bossCfg)) return Game.instance.showHelp(BOX_HELP);
    if (isTired(this.m_data!)) return Game.instance.msgBox(getLang(Lang.tooTiredToRob));
    playAniAndHide(this.m_ani_Open, () => {
      this.m_img_Box.skin = picture('hj_box2');
      this.showFull(false);
      // Uses the boss noted at the tap, so choosing another one during the animation does not
      // change whose award is claimed.
      exeCmd(cmdID.hjBossScoreAward, { bossId: boss.npcId });
    });
  }

  set rd_YJbossBoxBtn(canOpen: boolean) {
    this.setupRedPoint(dot.rd_YJbossBoxBtn, canOpen);
  }
  set rd_YJbossList(flags: readonly boolean[]) {
    // The flags follow the order of the sorted rows; a row without a flag gets undefined.
    for (const [place, row] of this.m_bossList.entries()) row.red = flags[place];
    this.m_list_Boss.refresh();
  }

  set cp_dropBuff({ yijieItemsRate }: { yijieItemsRate?: number | undefined }) {
    // A missing or zero rate takes the badge away.
    if (yijieItemsRate) showBuff({ yijieItemsRate }, BADGE, this);
    else hideBuff(this);
  }

  onClickFatigue(): void {
    // A chosen boss also implies that the list data has arrived.
    if (this.boss) offerPotion(this.m_data!);
  }
  onClickFight(): void {
    if (this.boss) enterFight(this.boss, { bossId: this.boss.npcId });
  }
  onClickSetting(): void {
    Scene.loadDialog(screens.BossTips.url, false, this.m_bossList);
  }
}
