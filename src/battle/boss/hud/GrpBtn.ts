/*
 * Keeps the two attack buttons in step with the player's target and the boss's owner. GrpBtn
 * remembers the last target, and markChoices derives text, size and state from it and the current
 * boss info. Clicks go to the running battle and change nothing here; the buttons follow with the
 * next updateBtnState. The guide's boss screen calls markChoices directly with its own buttons.
 */
import { Game } from '../../../core/app/Game';
import * as Lang from '../../../defs/lang';
import type { TargetRecord } from '../../../defs/protocol/battleMessages';
import { getLang } from '../../../defs/util/lang';
import type { Button } from '../../../platform/controls/Button';
import { GrpBtnUI } from '../../../ui/battle';
import { BattleMgr } from '../../BattleMgr';
import { BossBattle, running } from '../BossBattle';
import { bossInfo } from '../roles';

declare module '../../../ui/Parts' {
  interface Parts {
    GrpBtn: GrpBtn;
  }
}

export interface ButtonNews {
  targetInfo?: { target?: Pick<TargetRecord, 'id'> };
}

const LABEL = { chosen: 26, usual: 28 };

function mark(button: Button, text: number, isChosen: boolean): void {
  // Sizes in the game's config go before those in LABEL.
  const { smallSize = LABEL.chosen, bigSize = LABEL.usual } = Game.instance.config;
  button.label = getLang(text);
  button.labelSize = isChosen ? smallSize : bigSize;
  button.selected = isChosen;
  // The chosen button takes no clicks, so the same attack is not ordered twice.
  button.mouseEnabled = !isChosen;
}

/** Shows on the two buttons whether the player attacks the boss, attacks his owner, or owns him. */
export function markChoices(
  ui: { m_btn_AttackBoss: Button; m_btn_AttackOwner: Button },
  targetId: number | undefined,
): void {
  const { id, ownerId = 0 } = bossInfo() ?? {};
  // Without the check for undefined, no boss and no target would count as a match.
  const isOnBoss = id !== undefined && targetId === id;
  // An ownerId of 0 means that nobody owns the boss.
  const isOnOwner = ownerId > 0 && targetId === ownerId;
  mark(ui.m_btn_AttackBoss, isOnBoss ? Lang.attackingBoss : Lang.attackBoss, isOnBoss);
  // Owning the boss goes first and locks the button, whatever the target is.
  if (ownerId === BattleMgr.userId) mark(ui.m_btn_AttackOwner, Lang.youOwnBoss, true);
  else mark(ui.m_btn_AttackOwner, isOnOwner ? Lang.attackingOwner : Lang.attackOwner, isOnOwner);
}

/** The buttons for attacking the boss or his owner. */
export class GrpBtn extends GrpBtnUI {
  private targetId: number | undefined;

  updateBtnState({ targetInfo }: ButtonNews = {}): void {
    // News without targetInfo keep the last target, while a targetInfo without a target clears it.
    if (targetInfo) this.targetId = targetInfo.target?.id;
    this.visible = bossInfo() !== undefined;
    markChoices(this, this.targetId);
  }

  onClickBtnAttackBoss(): void {
    running(BossBattle)?.attackBoss();
  }

  onClickBtnAttackOwner(): void {
    running(BossBattle)?.attackOwner();
  }
}
