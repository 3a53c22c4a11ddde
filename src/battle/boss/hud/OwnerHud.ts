import { BattleEvent } from '../../../defs/enums/battle';
import { RoleType } from '../../../defs/enums/world';
import type { Picture } from '../../../platform/controls/Picture';
import type { StageNode } from '../../../platform/node/StageNode';
import { BattleMgr } from '../../BattleMgr';
import { World } from '../../world/World';
import { BossBattle, running } from '../BossBattle';
import { bossInfo, infoOf, ownTarget } from '../roles';
import { DuelHud, type DuelLayout } from './DuelHud';
import type { ButtonNews, GrpBtn } from './GrpBtn';
import type { LayoutWith } from './Hud';
import { OwnerActions } from './OwnerActions';
import { showPlayer } from './panels';

interface OwnerLayout extends DuelLayout {
  m_img_FightOwner: Picture;
  m_GrpBtn: GrpBtn;
}

/** The screen of a boss who has an owner, with the choice between attacking the one and the other. */
export function OwnerHud<B extends LayoutWith<OwnerLayout>>(Layout: B) {
  return class extends DuelHud(Layout) {
    private readonly actions = new OwnerActions(...this.panelsBelowOwner);

    override onAwake(): void {
      super.onAwake();
      this.hear(BattleEvent.evt_update_owner, this.updatePlayerBox);
      this.hear(BattleEvent.evt_update_btnState, (news?: ButtonNews) => this.m_GrpBtn.updateBtnState(news));
      this.m_GrpBtn.updateBtnState({ targetInfo: infoOf(World.instance.getMainRole()) });
    }

    /** The owner, or in his place a player whom the player attacks. */
    get shownPlayer(): number | undefined {
      const ownerId = bossInfo()?.ownerId;
      const target = ownTarget();
      return ownerId && target?.type === RoleType.player && target.id ? target.id : ownerId;
    }

    get panelsBelowOwner(): readonly StageNode[] {
      return [this.m_box_Attack, this.m_GrpBeAttacked];
    }

    /** What the player can do about the one who shows. */
    get ownerAction(): Picture | undefined {
      const id = this.shownPlayer;
      return id === bossInfo()?.ownerId && id !== BattleMgr.userId ? this.m_img_FightOwner : undefined;
    }

    updatePlayerBox(): void {
      showPlayer(this, this.shownPlayer);
      this.actions.show(this.ownerAction);
    }

    onClickImgFightOwner(): void {
      running(BossBattle)?.attackOwner();
    }
  };
}
