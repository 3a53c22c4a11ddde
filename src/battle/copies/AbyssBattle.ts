/*
 * Runs the abyss copy on top of PveBattle, with a lord in two shapes. The loaded map brings lord,
 * escort and heroes, and an opening script plays under pause. The lord's updates are then watched
 * until his health is low, when a second script swaps him for another monster. The fight ends as
 * soon as no enemy is left, where the base class waits for the loot. A platform hook may take over
 * that moment.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import { callHook } from '../../core/bridge/platform';
import type { Entity } from '../../core/ecs/Entity';
import { GameEvent } from '../../defs/enums/app';
import { BattleEvent, BattleState, BattleType, PveBattleType } from '../../defs/enums/battle';
import { EntityEvent } from '../../defs/enums/world';
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { LinkMainId } from '../../defs/screens/links';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import { cfg_t_monster, t_copy_randMonsters } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { StageNode } from '../../platform/node/StageNode';
import { getFightResultItems } from '../../rules/item/lootLists';
import type { Script } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { playTranslateEffect } from '../field/arrival';
import { showWords } from '../field/speech';
import { MapView } from '../MapView';
import { CNameRender } from '../world/bars/CNameRender';
import { fightOf, roleOf } from '../world/fight/componentsOf';
import { SFight } from '../world/fight/SFight';
import { Skill } from '../world/fight/Skill';
import { kinds } from '../world/kinds';
import { SAnimRender } from '../world/render/SAnimRender';
import { SRole } from '../world/role/SRole';
import { World } from '../world/World';
import { PveBattle } from './PveBattle';
import { showTitleOver } from './showTitleOver';

/**
 * Offsets from the boss's place, with 4 minions to a row. For n = 0 to 3 the x offsets are -240 +
 * 96 = -144, then -48, 48 and 144, so a full row is centred on him, at 150 + 70 = 220 in y. With n
 * = 4 the second row begins at 290.
 */
const ESCORT = { abreast: 4, left: 240, gap: 96, below: 150, rowGap: 70 };
const EVOLUTION = { below: 1 / 3, skill: 545, invincible: 100_000, ms: 1500 };

/** An abyss: its lord waits behind an escort, and shows his true shape when he is nearly beaten. */
export class AbyssBattle extends PveBattle {
  override readonly kind = kinds.abyss;
  private evolved: Row<'t_monster'> | null = null;

  constructor() {
    super(BattleType.pve, PveBattleType.abyss);
  }

  protected override onMapLoaded(): void {
    const row = this.boss!;
    const world = World.instance;
    const map = MapView.instance!;
    const place = map.getBossPoint();
    const boss = world.createBoss(row, place, { loot: this.loots[0] });
    const bar = world.createBossNameView(boss, CNameRender.bossNormal).transform!;
    boss.on(EntityEvent.update, this.checkBossHp, this);
    const heroes = world.createMyTeam(map.getPlayerPoint());

    // The first id of the cell is the lord's second shape and the rest are the escort. An empty
    // cell gives id 0 and no escort.
    const [evolved = 0, ...escort] = this.copyInfo![t_copy_randMonsters] ?? [];
    this.evolved = getItemById(cfg_t_monster, evolved);
    const minions = escort.flatMap((id, n) => {
      const minion = getItemById(cfg_t_monster, id);
      const x = place.x - ESCORT.left + ESCORT.gap * ((n % ESCORT.abreast) + 1);
      const y = place.y + ESCORT.below + ESCORT.rowGap * Math.ceil((n + 1) / ESCORT.abreast);
      // An id without a row yields no monster, but n still counts it, so its place in the row
      // stays free.
      return minion ? [world.createMonster(minion, { x, y })] : [];
    });
    for (const minion of minions) world.createNameView(minion, CNameRender.other);
    for (const entity of [...minions, ...heroes]) SAnimRender.aspectToEntity(entity, boss);
    playTranslateEffect(false, heroes);
    showTitleOver(minions, row);
    // The list is turned round so that the last minion placed answers first.
    this.play(this.opening(boss, bar, minions.toReversed(), heroes[0]));
  }

  /** Before the fight the lord's head is where his bar belongs, and the banner tells his name. */
  private *opening(boss: Entity, bar: StageNode, minions: readonly Entity[], leader: Entity): Script {
    this.pause(true);
    bar.visible = false;
    this.lookAt(boss);
    yield 800;
    shout(Lang.abyssTaunt, boss);
    this.play(answerInTurn(minions, leader));
    // Leaves time for the answers, which run as a script of their own: with 4 minions the wait is
    // 1200 ms, and the last one speaks 900 ms after the first.
    yield 200 * minions.length + 400;
    this.pause(false);
    if (leader.transform) SAnimRender.hurryTo(boss, leader.transform);
    this.lookAt(leader);
    bar.visible = true;
  }

  /** A lord who falls by one blow stays down. */
  private checkBossHp(boss: Entity): void {
    const role = roleOf(boss);
    // With 9000 as full health nothing happens at 3000, the change starts at 2999, and at 0 it is
    // too late. Without a row for the second shape he keeps the first.
    if (!role || !this.evolved || role.hp <= 0 || role.hp >= role.maxHp * EVOLUTION.below) return;
    // Taken off before the script starts, since he keeps sending updates during the change and
    // each would start another one.
    boss.off(EntityEvent.update, this.checkBossHp, this);
    this.play(this.evolve(boss, this.evolved));
  }

  private *evolve(boss: Entity, evolved: Row<'t_monster'>): Script {
    const world = World.instance;
    const fight = fightOf(boss)!;
    const skill = new Skill(EVOLUTION.skill, 1);
    // Read before the wait, so the second shape appears where the lord stood when the change
    // began.
    const { x, y } = boss.transform!;
    this.pause(true);
    fight.skills = [skill];
    fight.clearBenumb();
    fight.invincibleTime = EVOLUTION.invincible;
    boss.ghost = true;
    SFight.useSkill(skill, boss, [boss]);
    yield EVOLUTION.ms;
    // The new lord is made before the old one is removed, so the map is not without a lord in
    // between. He gets the same loot entry as the first.
    const lord = world.createMonster(evolved, { x, y }, { loot: this.loots[0] });
    boss.ghost = false;
    world.removeEntity(boss);
    world.createBossNameView(lord, CNameRender.bossNormal);
    this.pause(false);
  }

  protected override onEmptyEnemy(): void {
    // A truthy answer from the hook means that it has dealt with the empty field, and the fight is
    // not ended here.
    if (callHook('fixed_abyssEmptyEnemy', this, BattleState, SRole)) return;
    // This must come before end, because it marks the win that end reads for the stars and the
    // report.
    super.onEmptyEnemy();
    this.end(false);
  }

  /**
   * Replaces the base method, which would end the fight here; that has already been done in
   * onEmptyEnemy.
   */
  protected override onEmptyLoot(): void {
    callHook('fixed_abyssEmptyLoot', this, World.instance);
  }

  protected override doOnCmdEnd(answer: PlainRecord): void {
    BattleMgr.emit(BattleEvent.evt_battle_over, answer);
    // After a quit the fight would go on behind the result.
    if (!this.result.isWin) this.pause(true);
    const leave = (): void => {
      // Looked up on leaving, not when the answer arrives. The trader's shop is opened after the
      // abyss screen, and the return to the field comes last.
      const [, , hasTrader] = BattleMgr.syCopyData;
      Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.CopyAbyss);
      if (hasTrader) Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.ShopAbyss);
      this.returnToField();
    };
    // The items of the answer are shown only after a lost fight; a won one shows the loot given at
    // the start.
    this.showResult(
      leave,
      getFightResultItems(answer[dsConsts.ExCopyProgress.bagItems] as Counts | undefined),
    );
  }
}

function* answerInTurn(minions: readonly Entity[], leader: Entity): Script {
  for (const minion of minions) {
    shout(Lang.abyssAnswer, minion);
    SAnimRender.aspectToEntity(minion, leader);
    yield 300;
  }
}

const shout = (langId: number, speaker: Entity): void =>
  showWords(speaker, { type: 1, word: getLang(langId) });
