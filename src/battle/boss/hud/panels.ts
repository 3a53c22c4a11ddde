import type { Entity } from '../../../core/ecs/Entity';
import { ResType } from '../../../defs/consts/resources';
import * as Lang from '../../../defs/lang';
import { getLang, type TextId } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import type { Box } from '../../../platform/controls/Box';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { ProgressBar } from '../../../platform/controls/ProgressBar';
import type { StageNode } from '../../../platform/node/StageNode';
import { player } from '../../../model/player';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import { BattleMgr } from '../../BattleMgr';
import { roleOf } from '../../world/fight/componentsOf';
import { bossInfo, hpOf, infoOf, type RoleInfo, rolesOf } from '../roles';

/** The pieces that the screens of several kinds have in common. */

export const avatar = (iconId = 0): string => getResPath(ResType.rt_head, iconId);
export const monsterHead = (look: number | string = 0): string => getResPath(ResType.rt_mhead, look);

export function headOf(entity: Entity): string {
  const { heroInfo, tempId } = roleOf(entity)!;
  return heroInfo ? avatar(infoOf(entity)?.iconId || tempId) : monsterHead(tempId);
}

/** Players of one's own server are known without it, where there is little room. */
export function shortName(name: string): string {
  const [server = ''] = /^S\d+\./.exec(player().getName()) ?? [];
  return name.startsWith(server) ? name.slice(server.length) : name;
}

/** The list is seen only while it has rows. */
export function fill(list: List, rows: readonly unknown[]): void {
  list.array = [...rows];
  list.visible = rows.length > 0;
}

/** For a list that stands in a box with its caption: both are seen only while it has rows. */
export function fillCaptioned(list: List, rows: readonly unknown[]): void {
  fill(list, rows);
  list.parent!.visible = list.visible;
}

/** Counts down to a boss's coming, on a plate that shows only so long; without a time not at all. */
export function awaitBoss(label: Label, end: Date | undefined, text: TextId<1>): void {
  const plate = label.parent!;
  plate.visible = end !== undefined;
  if (!end) return stopCountDown(label);
  const write = (ms: number): string => getLang(text, getTimeStr(ms));
  countDown(label, end, write, () => (plate.visible = false));
}

/** A row of cells of one width, in the middle of the screen. */
export function fillCentred(list: List, rows: readonly unknown[], cellWidth: number): void {
  list.width = rows.length * cellWidth;
  list.centerX = 0;
  fill(list, rows);
}

/** Between the panels of a column. */
const GAP = 6;

/** Puts the panels of a column below each other. What is hidden leaves no gap. */
export function stackPanels(panels: readonly StageNode[]): void {
  const top = panels[0].parent!;
  let { y } = panels[0];
  for (const panel of panels) {
    panel.y = panel.parent === top ? y : y + top.y;
    if (!panel.visible) continue;
    const ends = panel.children.filter(({ visible }) => visible).map((child) => child.y + child.height);
    if (ends.length > 0) y += Math.max(...ends) + GAP;
  }
}

export const labelIn = (box: StageNode, name: string): Label => box.childNamed(name) as Label;

// ---- whom the player attacks

export interface TargetBox {
  m_box_Attack: Box;
  m_img_AttackHead: Picture;
  m_txt_CurEnemy: Label;
  m_txt_GuildName: Label;
}

export function showTarget(ui: TargetBox, id: number | undefined): void {
  const [entity] = rolesOf(id);
  ui.m_box_Attack.visible = entity !== undefined;
  if (!entity) return;
  const { name, guildName } = roleOf(entity)!;
  ui.m_img_AttackHead.skin = headOf(entity);
  ui.m_txt_CurEnemy.text = name ?? '';
  ui.m_txt_GuildName.text = guildName ?? '';
}

// ---- a player with his hit points: the owner, the leader, or the one who is attacked

export interface PlayerBox {
  m_box_Owner: Box;
  m_txt_OwnerType: Label;
  m_txt_Owner: Label;
  m_img_Owner: Picture;
  m_bar_OwnerHp: ProgressBar;
  m_txt_NumHp: Label;
}

export const ownMaxHp = (): number => BattleMgr.fightList.reduce((sum, hero) => sum + hero.maxHpFight, 0);

/** The box is hidden for nobody, and for one who is not on his feet. */
export function showPlayer(ui: PlayerBox, id: number | undefined): void {
  const roles = rolesOf(id);
  const hp = hpOf(roles);
  ui.m_box_Owner.visible = hp > 0;
  if (hp <= 0) return;
  const isOwn = id === BattleMgr.userId;
  const { name = '', iconId, maxHp = hp } = infoOf(roles[0])!;
  const share = Math.min(1, hp / (isOwn ? ownMaxHp() : maxHp));
  ui.m_txt_OwnerType.text = getLang(isOwn ? Lang.owner : Lang.attack);
  ui.m_txt_Owner.text = name;
  ui.m_img_Owner.skin = avatar(iconId);
  ui.m_bar_OwnerHp.value = share;
  ui.m_txt_NumHp.text = `${Math.round(share * 100)}%`;
}

// ---- monsters

/** A row of `BossFightEnemyItem`. */
export interface EnemyRow {
  id: number;
  info: RoleInfo;
}

const MOST_MONSTERS = 4;

/** Some monsters with the boss in their middle; nothing without a boss. */
export function aroundBoss(monsters: readonly RoleInfo[]): EnemyRow[] {
  const boss = bossInfo();
  if (!boss) return [];
  const shown = monsters.slice(0, MOST_MONSTERS);
  return shown.toSpliced(Math.floor(shown.length / 2), 0, boss).map((info) => ({ id: info.id, info }));
}

// ---- the best three

/** Fills the three boxes of a board; those without a row keep what they show. */
export function showTopThree(
  ui: { m_box_rank0: Box; m_box_rank1: Box; m_box_rank2: Box },
  rows: readonly (readonly [name: string, damage: string])[],
): void {
  for (const [place, box] of [ui.m_box_rank0, ui.m_box_rank1, ui.m_box_rank2].entries()) {
    if (!rows[place]) return;
    const [name, damage] = rows[place];
    labelIn(box, 'TxtName').text = shortName(name);
    labelIn(box, 'TxtDamage').text = damage;
  }
}
