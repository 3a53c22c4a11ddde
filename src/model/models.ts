import { Game } from '../core/app/Game';
import { AccountEntity } from '../core/login/AccountEntity';
import { NoticeEntity } from '../core/login/NoticeEntity';
import { ServerInfoEntity } from '../core/login/ServerInfoEntity';
import type { ModelOf } from '../core/model/Models';
import type { ModelName } from '../defs/models/tables';
import { dsConsts } from '../defs/protocol/dsConsts';
import { BagEntity } from './BagEntity';
import { ChatEntity } from './ChatEntity';
import { CopyEntity } from './CopyEntity';
import { EquipEntity } from './EquipEntity';
import { HeroManagerEntity } from './HeroManagerEntity';
import { later } from './LaterModel';
import { MailEntity } from './MailEntity';
import { TimeEntity } from './TimeEntity';
import { UserEntity } from './UserEntity';

const user = dsConsts.UserEntity;

/** All models, in the order in which they are made. */
export const models: { readonly [N in ModelName]: new () => ModelOf<N> } = {
  accountEntity: AccountEntity,
  achieveEntity: later(user.achieveLvl, user.achieveExp),
  activityEntity: later(user.activity),
  arenaEntity: later(),
  armyGradeEntity: later(user.jxLvl, user.jxExp),
  bagEntity: BagEntity,
  chatEntity: ChatEntity,
  copyEntity: CopyEntity,
  couponEntity: later(),
  cybEntity: later(user.cybLvl, user.cybExp),
  demonLotusEntity: later(),
  employEntity: later(user.employData),
  enemyManagerEntity: later(),
  equipEntity: EquipEntity,
  guildEntity: later(),
  heartStuntEntity: later(),
  heroManagerEntity: HeroManagerEntity,
  heroTalismanEntity: later(),
  mailEntity: MailEntity,
  medalEntity: later(
    user.medalTitle,
    user.medalData,
    user.medalExData,
    user.medalDoneData,
    user.cup,
    user.capsuleData,
  ),
  nobleEntity: later(user.noble),
  noticeEntity: NoticeEntity,
  pkOutEntity: later(),
  pointEntity: later(),
  rankEntity: later(),
  rebirthEntity: later(user.rebirthLvl, user.rebirthExp),
  rechargeEntity: later(),
  serverInfoEntity: ServerInfoEntity,
  sevenDaysTargetEntity: later(),
  shopEntity: later(),
  signEntity: later(user.sign),
  taskEntity: later(),
  timeEntity: TimeEntity,
  userEntity: UserEntity,
  battleEntity: later(),
  csBattleEntity: later(),
  worldBossEntity: later(),
};

export function registerModels(): void {
  for (const name of Object.keys(models) as ModelName[]) Game.registerSEntity(name, models[name]);
}
