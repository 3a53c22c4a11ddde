/*
 * Adds the owner of a boss to a duel screen: who is shown in the player box, and the button to
 * attack him. The box is computed anew from the boss info and the player's own target when the
 * owner changes, so no copy of the owner is kept here.
 */
import { BattleEvent } from '../../../defs/enums/battle';
import { RoleType } from '../../../defs/enums/world';
import type { Picture } from '../../../platform/controls/Picture';
import { BattleMgr } from '../../BattleMgr';
import { World } from '../../world/World';
import { BossBattle, running } from '../BossBattle';
import { bossInfo, infoOf, ownTarget } from '../roles';
import { DuelHud, type DuelLayout } from './DuelHud';
import type { ButtonNews, GrpBtn } from './GrpBtn';
import type { LayoutWith } from './Hud';
import { showPlayer } from './panels';

interface OwnerLayout extends DuelLayout {
  m_img_FightOwner: Picture;
  m_GrpBtn: GrpBtn;
}

/** The screen of a boss who has an owner, with the choice between attacking the one and the other. */
export function OwnerHud<B extends LayoutWith<OwnerLayout>>(Layout: B) {
  return class extends DuelHud(Layout) {
    override onAwake(): void {
      super.onAwake();
      this.hear(BattleEvent.evt_update_owner, this.updatePlayerBox);
      this.hear(BattleEvent.evt_update_btnState, (news?: ButtonNews) => this.m_GrpBtn.updateBtnState(news));
      // Sets the buttons once from the main role, before any event has arrived.
      this.m_GrpBtn.updateBtnState({ targetInfo: infoOf(World.instance.getMainRole()) });
    }

    /** The owner, or in his place a player whom the player attacks. */
    get shownPlayer(): number | undefined {
      const ownerId = bossInfo()?.ownerId;
      const target = ownTarget();
      // With owner 5 and player 7 as target, 7 is shown; with a monster as target, 5. Without an
      // owner the target is ignored.
      return ownerId && target?.type === RoleType.player && target.id ? target.id : ownerId;
    }

    fillPlayerBox(): void {
      const id = this.shownPlayer;
      showPlayer(this, id);
      // Hidden while a target stands in the owner's place, and when the player is the owner
      // himself.
      this.m_img_FightOwner.visible = id === bossInfo()?.ownerId && id !== BattleMgr.userId;
    }

    onClickImgFightOwner(): void {
      running(BossBattle)?.attackOwner();
    }
  };
}
