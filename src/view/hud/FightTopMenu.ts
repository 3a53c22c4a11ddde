/*
 * Lays out the icons of activities and timed features in rows of eight and folds them away on a
 * tap. A new list is stored first and its dots are asked for; the cells are drawn when the dots
 * arrive in rd_fightTopActList. calTopMenu destroys and rebuilds the cells in sorted order, so a
 * cell and its entry in m_iconList share one index, and onClickShrink relies on that. m_isOpen
 * outlives the rebuilding, so a folded menu stays folded. The number of rows is passed to
 * fieldColumns, which keeps room for them.
 */
import { backOut } from '../../platform/clock/ease';
import { tween } from '../../platform/clock/Tween';
import { followFit } from '../../core/bridge/followFit';
import { getEntityPoint } from '../../core/model/commands';
import { prop_ActivityEntity } from '../../defs/models/activityEntity';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { activityOpenConfig } from '../../defs/screens/activityScreens';
import { id_c_open } from '../../defs/tables/rowIds';
import type { MenuIcon, TopIcon } from '../../model/time/menuIcons';
import { isUnlocked } from '../../model/unlocked';
import { FightTopMenuUI } from '../../ui/zel';
import { inField } from '../../widgets/controls/followScreens';
import { fieldColumns } from './fieldColumns';
import { showWhile } from './following';
import { MidItem } from './MidItem';

const IN_ROW = 8;
/**
 * x and y are the middle of the first cell, since the cells are anchored at their centre.
 */
const CELL = { x: 39, y: 35, width: 73, height: 80 };
const FOLD_MS = 500;
/** The plus turns into a cross while the icons show. */
const UNFOLDED = 45;

/** From the third row on the first place stays free. */
function placeOf(index: number): [x: number, y: number] {
  // Index 7 is row 0, column 7, at (550, 35). Index 16 is row 2, where the columns move on by one,
  // at (112, 195).
  const row = Math.floor(index / IN_ROW);
  const column = (index % IN_ROW) + (row > 1 ? 1 : 0);
  return [column * CELL.width + CELL.x, row * CELL.height + CELL.y];
}

/** The icons of activities and timed features, which a tap on the plus folds away. */
export class FightTopMenu extends FightTopMenuUI {
  static activityOpenConfig = activityOpenConfig.FightTopMenu;

  private m_isOpen = true;
  private m_topList: TopIcon[] = [];
  /** The icons in the order of the cells. */
  private m_iconList: readonly TopIcon[] = [];

  override onAwake(): void {
    const { top } = this;
    // The top from the layout is read once and stays the base. Each new fit is worked out from it
    // and not from the last result, so changes do not add up: 10 with a notch of 30 and 5 above
    // gives 35.
    followFit(this, ({ above, notch }) => (this.top = top + notch - above));
    this.mouseThrough = true;
    this.m_img_Add.rotation = UNFOLDED;
    // The list is still empty here, so this hides the plus and claims the first rows.
    this.calTopMenu();
    this.setupRedMap([
      { key: prop_PointEntity.rd_imgOpen, pos: [30, -5], scale: 0.8, parent: this.m_img_Shrink },
    ]);
    showWhile(this, inField, () => this.updateRed());
    this.watch('pointEntity', prop_PointEntity);
    this.follow('activityEntity', prop_ActivityEntity, 'cp_main_topList');
  }

  updateRed(): void {
    getEntityPoint(['rd_fightTopActList']);
  }

  set cp_main_topList(icons: TopIcon[]) {
    // Must be stored before the dots are asked for, because their setter goes through this list.
    this.m_topList = icons;
    this.updateRed();
  }

  /** Dots by activity, and by icon where several activities share one. */
  set rd_fightTopActList(dots: Readonly<Record<string, boolean | undefined>>) {
    for (const entry of this.m_topList) {
      if (entry.actId) entry.isShowRed = dots[entry.actId] === true;
      // The icon's own dot wins when there is one, even if it is false. Otherwise the activity's
      // dot stays, and without either there is none.
      entry.isShowRed = dots[entry.icon] ?? entry.isShowRed ?? false;
    }
    this.calTopMenu();
  }

  private get cells(): readonly MidItem[] {
    return this.m_grp_Items.children as readonly MidItem[];
  }

  calTopMenu(): void {
    this.m_grp_Items.destroyChildren();
    // Sorting works in place, so both names now mean the same array.
    this.m_iconList = this.m_topList.sort((a, b) => a.sort - b.sort);
    this.m_iconList.forEach((entry, i) => {
      const cell = new MidItem();
      cell.name = entry.icon;
      cell.anchorX = cell.anchorY = 0.5;
      cell.moveTo(...placeOf(i));
      // An entry without actType carries its own link; the others take theirs from the table of
      // activity screens.
      cell.dataChanged(entry.actType === undefined ? entry : this.getActivityConfig(entry));
      cell.visible = this.m_isOpen || entry.isPersistIcon;
      // A cell hidden by folding starts transparent, so that unfolding can fade it in.
      if (!cell.visible) cell.alpha = 0;
      this.m_grp_Items.add(cell);
      cell.updateRed(entry.isShowRed ?? false);
    });
    // The world boss comes and goes, and the buttons below must not move under the finger.
    const isAway =
      isUnlocked(id_c_open.worldboss) && !this.m_iconList.some(({ icon }) => icon === 'worldBoss');
    // An unlocked world boss that is away still counts as an icon. Eight others then claim two
    // rows, and its return moves nothing below.
    fieldColumns.leaveRows(Math.ceil((this.m_iconList.length + (isAway ? 1 : 0)) / IN_ROW));
    this.m_img_Shrink.visible = this.m_img_Add.visible = this.m_iconList.length > 0;
  }

  /** An activity opens the screen of its kind. */
  getActivityConfig({ actType = 0, actId, icon, showEffect }: TopIcon): MenuIcon {
    // The entry's own values come after the table's and replace them.
    return { ...FightTopMenu.activityOpenConfig[actType], actId: actId!, icon, showEffect: showEffect! };
  }

  onClickShrink(): void {
    this.m_isOpen = !this.m_isOpen;
    const { m_isOpen: isOpen } = this;
    this.cells.forEach((cell, i) => {
      if (this.m_iconList[i].isPersistIcon) return;
      // Needed before fading in, as a hidden cell would show nothing of it. While folding it
      // changes nothing.
      cell.visible = true;
      // When the fade ends, m_isOpen is read afresh. If the player tapped again within the 500 ms,
      // his later choice decides.
      tween(cell, { alpha: isOpen ? 1 : 0 }, { ms: FOLD_MS, done: () => (cell.visible = this.m_isOpen) });
    });
    // The plus carries a dot for the icons while they are folded. Unfolding takes it off, since
    // the icons show their own.
    const hidesDots = !isOpen && this.m_iconList.some((entry) => entry.isShowRed);
    this.setupRedPoint(prop_PointEntity.rd_imgOpen, hidesDots);
    tween(this.m_img_Add, { rotation: isOpen ? UNFOLDED : 0 }, { ms: FOLD_MS, ease: backOut });
  }
}
