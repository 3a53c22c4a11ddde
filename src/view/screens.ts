import { FightRevive } from '../battle/screens/FightRevive';
import { NormalBattle } from '../battle/screens/NormalBattle';
import type { NodeClass } from '../platform/layout/ClassRegistry';
import { widgetClasses } from '../widgets/classes';
import { bagClasses } from './bag/classes';
import { BossTips } from './boss/BossTips';
import { chatClasses } from './chat/classes';
import { copyClasses } from './copy/classes';
import { EquipChoose } from './equip/EquipChoose';
import { EquipChooseItem } from './equip/EquipChooseItem';
import { forgeClasses } from './forge/classes';
import { greetingClasses } from './greeting/classes';
import { guideClasses } from './guide/classes';
import { hudClasses } from './hud/classes';
import { mailClasses } from './mail/classes';
import { noticeClasses } from './notice/classes';
import { otherPlayerClasses } from './otherPlayer/classes';
import { roleClasses } from './hero/classes';
import { settingClasses } from './setting/classes';
import { taskClasses } from './task/classes';

/** The screens and cells of the game that layouts name, each under its own name. */
export const screenClasses: Readonly<Record<string, NodeClass>> = {
  ...widgetClasses,
  ...hudClasses,
  ...bagClasses,
  ...copyClasses,
  ...chatClasses,
  ...forgeClasses,
  ...guideClasses,
  ...greetingClasses,
  ...mailClasses,
  ...noticeClasses,
  ...otherPlayerClasses,
  ...roleClasses,
  ...settingClasses,
  ...taskClasses,
  BossTips,
  EquipChoose,
  EquipChooseItem,
  FightRevive,
  NormalBattle,
};
