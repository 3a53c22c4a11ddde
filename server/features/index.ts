import { arena } from './arena';
import { chat } from './chat';
import { city } from './city';
import { copyFights } from './copyFights';
import { dailyBuys } from './dailyBuys';
import { entering } from './entering';
import { fame } from './fame';
import type { Feature } from './Feature';
import { following } from './following';
import { forge } from './forge';
import { heroes } from './heroes';
import { items } from './items';
import { lineUp } from './lineUp';
import { mails } from './mails';
import { notices } from './notices';
import { offline } from './offline';
import { pieces } from './pieces';
import { profile } from './profile';
import { sharing } from './sharing';
import { stageAwards } from './stageAwards';
import { sweeps } from './sweeps';
import { tasks } from './tasks';
import { tower } from './tower';
import { treasure } from './treasure';
import { unwritten } from './unwritten';
import { waves } from './waves';

/** Everything that players can do. */
export const features: readonly Feature[] = [
  entering,
  items,
  heroes,
  lineUp,
  notices,
  mails,
  chat,
  pieces,
  forge,
  profile,
  offline,
  dailyBuys,
  following,
  sharing,
  waves,
  copyFights,
  stageAwards,
  sweeps,
  tower,
  city,
  treasure,
  arena,
  fame,
  tasks,
  unwritten,
];
