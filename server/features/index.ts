import { arena } from './arena/arena';
import { rooms } from '../rooms/rooms';
import { bosses } from './boss/bosses';
import { teams } from './boss/teams';
import { worldBoss } from './boss/worldBoss';
import { chat } from './chat/chat';
import { city } from './city/city';
import { copyFights } from './copy/copyFights';
import { calendar } from './time/calendar';
import { dailyBuys } from './user/dailyBuys';
import { entering } from './user/entering';
import { fame } from './achieve/achieve';
import type { Feature } from './Feature';
import { following } from './user/following';
import { abyssGear } from './abyss/abyssGear';
import { contracts } from './contract/contracts';
import { crystals } from './crystal/crystals';
import { affixes } from './devilArms/affixes';
import { devilArms } from './devilArms/devilArms';
import { inheritedGear } from './inherit/inheritedGear';
import { runes } from './rune/runes';
import { spirits } from './spirit/spirits';
import { forge } from './forge/forge';
import { heroes } from './hero/heroes';
import { items } from './bag/items';
import { lineUp } from './hero/lineUp';
import { mails } from './mail/mails';
import { militaryRank } from './militaryRank/militaryRank';
import { notices } from './chat/notices';
import { offline } from './user/offline';
import { pieces } from './equip/pieces';
import { biographies } from './partner/biographies';
import { partners } from './partner/partners';
import { pets } from './pet/pets';
import { profile } from './user/profile';
import { coupons } from './coupon/coupons';
import { histories } from './history/histories';
import { mercenaries } from './mercenary/mercenaries';
import { nobles } from './noble/nobles';
import { rating } from './rating/rating';
import { recharge } from './recharge/recharge';
import { abyssTrader } from './shop/abyssTrader';
import { shops } from './shop/shops';
import { slotMachine } from './shop/slotMachine';
import { signing } from './sign/signing';
import { sharing } from './share/sharing';
import { stageAwards } from './copy/stageAwards';
import { sweeps } from './copy/sweeps';
import { tasks } from './task/tasks';
import { tower } from './copy/tower';
import { toCome } from './toCome';
import { waves } from './copy/waves';

/** Everything that players can do. */
export const features: readonly Feature[] = [
  // Clients judge all other news of a day by its calendar.
  calendar,
  entering,
  items,
  heroes,
  lineUp,
  notices,
  mails,
  chat,
  pieces,
  forge,
  crystals,
  runes,
  contracts,
  abyssGear,
  inheritedGear,
  spirits,
  devilArms,
  affixes,
  profile,
  offline,
  dailyBuys,
  following,
  sharing,
  signing,
  coupons,
  recharge,
  shops,
  abyssTrader,
  slotMachine,
  mercenaries,
  histories,
  nobles,
  rating,
  waves,
  copyFights,
  stageAwards,
  sweeps,
  tower,
  rooms,
  city,
  bosses,
  teams,
  worldBoss,
  arena,
  militaryRank,
  fame,
  tasks,
  pets,
  partners,
  biographies,
  ...toCome,
];
