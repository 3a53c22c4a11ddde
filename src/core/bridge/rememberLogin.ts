import { clock } from '../../platform/clock/Clock';
import type { CheckBox } from '../../platform/controls/CheckBox';
import type { TextInput } from '../../platform/controls/TextInput';
import type { StageNode } from '../../platform/node/StageNode';
import { passwordManager } from './passwordManager';

/** What the start scene asks of a player with a local account. */
export interface LoginForm extends StageNode {
  m_txt_Account: TextInput;
  m_txt_Password: TextInput;
  m_ckb_Remember: CheckBox;
}

/** The player may have forbidden it, or turned the browser's question away. */
const unkept = (error: unknown): void => console.log('no password was kept or found:', error);

/** Writes the login that the browser knows into the form, unless the player has begun to write. */
export function fillIn({ m_txt_Account: account, m_txt_Password: password }: LoginForm): void {
  let isWriting = false;
  for (const field of [account, password]) field.once('input', undefined, () => (isWriting = true));
  passwordManager.find().then(
    (login) =>
      clock.post(() => {
        if (!login?.password || isWriting || password.text || password.destroyed) return;
        account.text = login.id;
        password.text = login.password;
      }),
    unkept,
  );
}

/** Has the browser remember the login that has brought the player into the game, if he has ticked that. */
export function remember({ m_txt_Account, m_txt_Password, m_ckb_Remember }: LoginForm): void {
  if (!m_ckb_Remember.selected || !m_txt_Password.text) return;
  passwordManager.offer(m_txt_Account.text, m_txt_Password.text).catch(unkept);
}
