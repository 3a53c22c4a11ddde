/*
 * Imitates the field boss screen for the guide, reading the heroes and roles straight from the
 * world. News of targets drive nearly everything: the rival's news decide whether he shows as
 * attacker, the player's own fill the target box, and both end by redrawing the owner box. The
 * rival's name, head and full hp are read once and kept in known. The pulsing text runs between
 * onEnable and onDisable.
 */
import type { Entity } from '../../../core/ecs/Entity';
import { BattleEvent } from '../../../defs/enums/battle';
import { EGroup, EType } from '../../../defs/enums/world';
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import { fightPlace } from '../../../model/hero/record/records';
import type { Timeline } from '../../../platform/clock/Timeline';
import { FakeBossBattleUI } from '../../../ui/battle';
import { BattleMgr } from '../../BattleMgr';
import { roleOf } from '../../world/fight/componentsOf';
import { World } from '../../world/World';
import { bossInfo, hpOf, infoOf, rolesOf } from '../roles';
import { markChoices } from './GrpBtn';
import { Hud } from './Hud';
import { liftUpperPart } from '../../screens/liftUpperPart';
import { avatar, fill, stackPanels, monsterHead, ownMaxHp } from './panels';
import { pulse } from './pulse';

/**
 * Index of the head's icon id within fightData.
 */
const AVATAR = 11;

/** The rival, as his first team showed him. His second has the same heroes. */
interface Rival {
  name: string;
  iconId: number;
  maxHp: number;
}

const rivalsHeroes = (): Entity[] => World.instance.findEntitiesByGT(EGroup.other, EType.hero);

/** The screen of the guide's field boss. It looks like the real one, but only shows. */
export class FakeBossBattle extends Hud(FakeBossBattleUI) {
  private known: Rival | undefined;
  private beating: Timeline | undefined;

  override onAwake(): void {
    this.hear(BattleEvent.evt_update_targets_for_guide, this.updateTargets);
    this.hear(BattleEvent.evt_fake_battle_clear_enemy, () => this.showAttacker(undefined));
    // The target box stays hidden until the player first has a target that can be shown.
    this.m_btn_Quit.visible = this.m_box_Attack.visible = false;
    this.showAttacker(undefined);
    this.updateOwnerBox();
    liftUpperPart(this);
  }

  override onEnable(): void {
    this.beating = pulse(this.m_txt_BeAttack);
  }

  override onDisable(): void {
    this.beating?.stop();
  }

  private get rival(): Rival | undefined {
    // Once the rival is known the world is no longer searched. Until then each read tries again,
    // and gives undefined while he has no heroes there.
    const roles = this.known ? [] : rivalsHeroes().map((hero) => roleOf(hero)!);
    if (roles.length === 0) return this.known;
    const fightData = roles[0].heroInfo?.fightData ?? [];
    // Reading this getter also stores the result. A name such as "Bob_2" is cut to "Bob", and
    // heroes with 300, 200 and 100 maxHp give a full hp of 600, which stays the measure after some
    // of them have fallen.
    return (this.known = {
      name: (fightData[fightPlace.name] as string).split('_')[0],
      iconId: fightData[AVATAR] as number,
      maxHp: roles.reduce((sum, { maxHp }) => sum + maxHp, 0),
    });
  }

  private updateTargets({ ent, target }: { ent: Entity; target?: { id: number } }): void {
    if (ent.group === EGroup.other) {
      // The rival turning to another target clears the attacker box at once.
      this.showAttacker(target?.id === BattleMgr.userId ? this.rival : undefined);
    } else if (infoOf(ent)?.id === BattleMgr.userId) {
      markChoices(this, target?.id);
      this.showTarget(rolesOf(target?.id)[0]);
    }
    // Apart from onAwake this is the one place that redraws the owner's hp, so the bar moves with
    // news of targets.
    this.updateOwnerBox();
  }

  private showAttacker(rival: Rival | undefined): void {
    fill(this.m_list_BeAttacked, rival ? [rival] : []);
    this.m_box_BeAttacked.visible = rival !== undefined;
  }

  private showTarget(entity: Entity | undefined): void {
    const role = roleOf(entity);
    // When the target is lost the box keeps showing the last one.
    if (!role) return;
    // A role with heroInfo belongs to the rival and gets his head and name. Others are drawn as
    // monsters, with their own name.
    const rival = role.heroInfo && this.rival;
    this.m_box_Attack.visible = true;
    this.m_img_AttackHead.skin = rival ? avatar(rival.iconId) : monsterHead(role.tempId);
    this.m_txt_CurEnemy.text = (rival ? rival.name : role.name) ?? '';
  }

  private updateOwnerBox(): void {
    const { userId, userName, userIco } = BattleMgr;
    const ownerId = bossInfo()?.ownerId;
    const { rival } = this;
    const isOwn = ownerId === userId;
    const owner = isOwn ? { name: userName, iconId: userIco, maxHp: ownMaxHp() } : rival;
    // The box needs both an owner and his data: a rival who is not known yet keeps it hidden.
    this.m_box_Owner.visible = Boolean(ownerId && owner);
    if (!owner) return;
    // The hp of all the owner's living roles counts against his full hp, so 450 of 600 gives 0.75
    // and the text "75%". The limit of 1 keeps the bar from overflowing.
    const share = Math.min(1, hpOf(isOwn ? rolesOf(userId) : rivalsHeroes()) / owner.maxHp);
    this.m_txt_OwnerType.text = getLang(Lang.owner);
    this.m_txt_Owner.text = owner.name;
    this.m_img_Owner.skin = avatar(owner.iconId);
    // Stacked after the visibility of the owner box is settled above.
    stackPanels([this.m_box_Owner, this.m_box_Attack, this.m_box_BeAttacked]);
    this.m_bar_OwnerHp.value = share;
    this.m_txt_NumHp.text = `${Math.floor(share * 100)}%`;
  }
}
