import type { Wave } from './copy/waves';
import { expect, test } from 'vitest';
import type { Answer, AnswerTo } from '../core/model/answers';
import { doCmd, exeCmd, getEntityInfo } from '../core/model/commands';
import type { Feature } from '../core/model/Feature';
import { FeatureModel } from '../core/model/FeatureModel';
import type { Value } from '../core/model/inferred';
import { View } from '../core/screen/View';
import { cmdID as copy, prop_CopyEntity } from '../defs/models/copyEntity';
import { prop_EnemyManagerEntity } from '../defs/models/enemyManagerEntity';
import { prop_HeroManagerEntity } from '../defs/models/heroManagerEntity';
import { cmdID as mail, prop_MailEntity } from '../defs/models/mailEntity';
import type { BagEntity } from './bag/BagEntity';
import type { MailEntity } from './mail/MailEntity';
import { useGame } from './testing/useGame';

/* The exported code never runs: the type check fails when one of its mistakes starts to compile. */

export function commandsAndValues(mails: MailEntity): void {
  exeCmd(mail.setRead, { id: 1 });
  // @ts-expect-error -- parameters are missing
  exeCmd(mail.setRead);
  // @ts-expect-error -- a misspelt parameter
  doCmd(mail.setRead, { mailId: 1 });
  // @ts-expect-error -- the command takes none
  exeCmd(mail.pickAllItems, { id: 1 });
  // @ts-expect-error -- no model has a step for it
  exeCmd(copy.getInfo);

  getEntityInfo('mailEntity', 'cp_mailInfo', { id: 1 });
  // @ts-expect-error -- an argument of the wrong type
  getEntityInfo('mailEntity', 'cp_mailInfo', { id: '1' });
  // @ts-expect-error -- the argument is missing
  mails.publish('cp_mailInfo');
  // @ts-expect-error -- not the declared type
  mails.tell('cp_mailFlag', 1);
}

export class Setters extends View {
  override onAwake(): void {
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
    // @ts-expect-error -- this model's value of the same name has no `needs`
    this.watch('enemyManagerEntity', prop_EnemyManagerEntity);
    // @ts-expect-error -- the flag is a boolean
    this.follow('mailEntity', prop_MailEntity, 'cp_mailList');
    // @ts-expect-error -- the argument is missing
    this.follow('copyEntity', prop_CopyEntity, 'cp_getCopyList');
  }

  set cp_heroSkill(_skills: Value<'heroManagerEntity', 'cp_heroSkill'>) {}
  set cp_mailFlag(_flag: number) {}
}

export class Handlers extends View {
  override onAwake(): void {
    exeCmd(copy.start, { copyId: 1 }, this);
    // @ts-expect-error -- not what the model answers
    exeCmd(copy.copyWipe, { copyId: 1, num: 1 }, this);
    // @ts-expect-error -- the handler does not expect a refusal
    exeCmd(copy.paTaTreasury, { free: 1 }, this);
    // @ts-expect-error -- the handler could read the data of a refusal
    exeCmd(copy.getAndInitNextLoot, undefined, this);
    // @ts-expect-error -- there is no handler
    exeCmd(mail.pickAllItems, undefined, this);
    // @ts-expect-error -- the model answers nothing
    exeCmd(mail.setRead, { id: 1 }, this);
  }

  on_cmd_copy_start(answer: AnswerTo<'cmd_copy_start'>): number {
    // @ts-expect-error -- `errorId` was not tested
    if (answer.copyId === 0) return 0;
    return answer.errorId === undefined ? answer.copyId : 0;
  }
  on_cmd_mail_setRead(): void {}
  on_cmd_copy_copyWipe(_answer: Answer<{ gold: number }>): void {}
  on_cmd_fight_getAndInitNextLoot(_wave: Partial<Wave> & { errorId?: number }): void {}
  on_cmd_copy_paTaTreasury(_rewards: readonly object[]): void {}
}

export const steps = {
  commands: {
    // @ts-expect-error -- a step of another model
    [mail.getList]: (_bag: BagEntity) => {},
  },
  // @ts-expect-error -- the model has no such value
  values: { cp_mails: () => 1 },
} satisfies Feature<'mailEntity'>;

class Counting {
  count(): void {}
}

test.each([
  ['step', { one: { values: { cp_mailFlag: () => 1 } }, two: { values: { cp_mailFlag: () => 2 } } }],
  ['member', { Counting, Again: Counting }],
])('two features cannot have the same %s', (_kind, features) => {
  useGame();
  expect(() => new (class extends FeatureModel('mailEntity', prop_MailEntity, features) {})()).toThrow(
    /Two features/,
  );
});
