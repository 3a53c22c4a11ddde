import type { gc } from '../../defs/gc';
import { insist } from '../../platform/files/insist';
import type { HookName } from './Hooks';
import { platform } from './platform';

/** The hooks that read the definitions. */
const READERS: readonly HookName[] = [
  'fixed_changeName',
  'fixed_chatSend',
  'fixed_checkOpen',
  'fixed_dayLimitRecharge',
  'fixed_feeding',
  'fixed_guildEstablishGuild',
  'fixed_guildName',
  'fixed_saveGuildNotice',
  'fixed_userName',
];

/** Every shared definition by its name. They are large, so they come only where the bridge has hooks that read them. */
export let definitions: typeof gc;

export async function loadDefinitions(): Promise<void> {
  if (READERS.some((hook) => platform[hook])) definitions = (await insist(() => import('../../defs/gc'))).gc;
}
