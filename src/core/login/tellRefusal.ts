import * as Lang from '../../defs/lang';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { Game } from '../app/Game';

/** Built-in texts by message code: the table of messages is loaded only after the login. */
const REASONS: Readonly<Record<number, number | undefined>> = {
  [code.loginNotNull]: Lang.loginNeedsBoth,
  [code.loginFalse]: Lang.loginWrong,
  [code.loginNoUser]: Lang.loginWrong,
  [code.loginWordWrong]: Lang.loginWrong,
  [code.regHasUser]: Lang.accountTaken,
  [code.pwdNotSame]: Lang.passwordsDiffer,
  [code.accountLengthNotCorrect]: Lang.accountTooLong,
  [code.pwdLengthNotCorrect]: Lang.passwordTooLong,
  [code.tooFrequently]: Lang.loginTooOften,
  [code.checkYourNet]: Lang.noServer,
  [code.accountLockout]: Lang.accountBanned,
};

/** Says in a fly text why a login or a registration has failed. */
export function tellRefusal(reason: number = code.systemError): void {
  Game.instance.msgBox(getLang(REASONS[reason] ?? Lang.loginFailed));
}
