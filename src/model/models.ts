/*
 * Ties each model name to the class that implements it and hands all the pairs to Game. The type
 * of the table demands an entry for every ModelName with the class that belongs to it, so a
 * forgotten or mismatched model is a compile error. A new model therefore needs its name in
 * ModelName, its type in the Models interface, an import here and a line in the table. The place
 * of that line matters, the place of the import does not.
 */
import { Game } from '../core/app/Game';
import { AccountEntity } from '../core/login/AccountEntity';
import { NoticeEntity } from '../core/login/NoticeEntity';
import { ServerInfoEntity } from '../core/login/ServerInfoEntity';
import type { ModelClassOf } from '../core/model/Models';
import type { ModelName } from '../defs/models/tables';
import { AchieveEntity } from './achieve/AchieveEntity';
import { ArenaEntity } from './arena/ArenaEntity';
import { ActivityEntity } from './activity/ActivityEntity';
import { SevenDaysTargetEntity } from './activity/SevenDaysTargetEntity';
import { BagEntity } from './bag/BagEntity';
import { BattleEntity } from './boss/BattleEntity';
import { WorldBossEntity } from './boss/world/WorldBossEntity';
import { CSBattleEntity } from './boss/CSBattleEntity';
import { ChatEntity } from './chat/ChatEntity';
import { CopyEntity } from './copy/CopyEntity';
import { CouponEntity } from './coupon/CouponEntity';
import { CYBEntity } from './cyb/CYBEntity';
import { EquipEntity } from './equip/EquipEntity';
import { PkOutEntity } from './fieldPk/PkOutEntity';
import { GuildEntity } from './guild/GuildEntity';
import { HeroManagerEntity } from './hero/HeroManagerEntity';
import { MailEntity } from './mail/MailEntity';
import { DemonLotusEntity } from './cafe/DemonLotusEntity';
import { MedalEntity } from './medal/MedalEntity';
import { HeartStuntEntity } from './starSign/HeartStuntEntity';
import { ArmyGradeEntity } from './militaryRank/ArmyGradeEntity';
import { HeroTalismanEntity } from './pet/HeroTalismanEntity';
import { PointEntity } from './point/PointEntity';
import { EmployEntity } from './mercenary/EmployEntity';
import { NobleEntity } from './noble/NobleEntity';
import { EnemyManagerEntity } from './otherPlayer/EnemyManagerEntity';
import { RankEntity } from './rank/RankEntity';
import { RebirthEntity } from './rating/RebirthEntity';
import { RechargeEntity } from './recharge/RechargeEntity';
import { ShopEntity } from './shop/ShopEntity';
import { SignEntity } from './sign/SignEntity';
import { TaskEntity } from './task/TaskEntity';
import { TimeEntity } from './time/TimeEntity';
import { UserEntity } from './user/UserEntity';

/** All models, in the order in which they are made. */
export const models: { readonly [N in ModelName]: ModelClassOf<N> } = {
  accountEntity: AccountEntity,
  achieveEntity: AchieveEntity,
  activityEntity: ActivityEntity,
  arenaEntity: ArenaEntity,
  armyGradeEntity: ArmyGradeEntity,
  bagEntity: BagEntity,
  chatEntity: ChatEntity,
  copyEntity: CopyEntity,
  couponEntity: CouponEntity,
  cybEntity: CYBEntity,
  demonLotusEntity: DemonLotusEntity,
  employEntity: EmployEntity,
  enemyManagerEntity: EnemyManagerEntity,
  equipEntity: EquipEntity,
  heartStuntEntity: HeartStuntEntity,
  guildEntity: GuildEntity,
  heroManagerEntity: HeroManagerEntity,
  heroTalismanEntity: HeroTalismanEntity,
  mailEntity: MailEntity,
  medalEntity: MedalEntity,
  nobleEntity: NobleEntity,
  noticeEntity: NoticeEntity,
  pkOutEntity: PkOutEntity,
  pointEntity: PointEntity,
  rankEntity: RankEntity,
  rebirthEntity: RebirthEntity,
  rechargeEntity: RechargeEntity,
  serverInfoEntity: ServerInfoEntity,
  sevenDaysTargetEntity: SevenDaysTargetEntity,
  shopEntity: ShopEntity,
  signEntity: SignEntity,
  taskEntity: TaskEntity,
  timeEntity: TimeEntity,
  userEntity: UserEntity,
  battleEntity: BattleEntity,
  csBattleEntity: CSBattleEntity,
  worldBossEntity: WorldBossEntity,
};

/**
 * Registers the classes and creates no instance itself. Game.getEntity looks models up by these
 * same names, so this has to run before a model is asked for.
 */
export function registerModels(): void {
  // Object.keys returns string keys in the order they were written, as none of them looks like an
  // integer, so the table's order is also the order of registration: accountEntity first,
  // worldBossEntity last. The cast is needed because Object.keys is typed as string[]; it holds as
  // long as the table contains model names alone, which its type sees to.
  for (const name of Object.keys(models) as ModelName[]) Game.registerSEntity(name, models[name]);
}
