import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { Game } from '../app/Game';

/** Built-in texts by message code: the table of messages is loaded only after the login. */
const REASONS: Readonly<Record<number, number | undefined>> = {
  [code.loginNotNull]: 9031,
  [code.loginFalse]: 9032,
  [code.loginNoUser]: 9032,
  [code.loginWordWrong]: 9032,
  [code.regHasUser]: 9033,
  [code.pwdNotSame]: 9034,
  [code.accountLengthNotCorrect]: 9035,
  [code.pwdLengthNotCorrect]: 9036,
  [code.tooFrequently]: 9037,
  [code.checkYourNet]: 9038,
  [code.accountLockout]: 9021,
};
const OTHER = 9030;

/** Says in a fly text why a login or a registration has failed. */
export function tellRefusal(reason: number = code.systemError): void {
  Game.instance.msgBox(getLang(REASONS[reason] ?? OTHER));
}
