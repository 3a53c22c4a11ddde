import { activities } from './activity/activities';
import { fishing } from './fishing/fishing';
import { maze } from './copy/maze';
import { trials } from './copy/trials';
import { rooms } from '../rooms/rooms';
import { fame } from './achieve/achieve';
import { arena } from './arena/arena';
import { items } from './bag/items';
import { bosses } from './boss/bosses';
import { teams } from './boss/teams';
import { worldBoss } from './boss/worldBoss';
import { chat } from './chat/chat';
import { notices } from './chat/notices';
import { city } from './city/city';
import { abysses } from './copy/abyss';
import { copyFights } from './copy/copyFights';
import { stageAwards } from './copy/stageAwards';
import { sweeps } from './copy/sweeps';
import { tower } from './copy/tower';
import { waves } from './copy/waves';
import { coupons } from './coupon/coupons';
import { pieces } from './equip/pieces';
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
import { fieldPk } from './fieldPk/fieldPk';
import { halidoms } from './fieldPk/halidoms';
import { stagedFights } from './fieldPk/stagedFights';
import { trophies } from './fieldPk/trophies';
import { forge } from './forge/forge';
import { guildFeatures } from './guild';
import { heroes } from './hero/heroes';
import { lineUp } from './hero/lineUp';
import { mails } from './mail/mails';
import { awakening } from './fairy/awakening';
import { fairies } from './fairy/fairies';
import { cafe } from './cafe/cafe';
import { magicBooks } from './magicSchool/books';
import { medals } from './medal/medals';
import { starSigns } from './starSign/starSigns';
import { starSouls } from './starSign/starSouls';
import { militaryRank } from './militaryRank/militaryRank';
import { offline } from './user/offline';
import { biographies } from './partner/biographies';
import { partners } from './partner/partners';
import { pets } from './pet/pets';
import { profile } from './user/profile';
import { histories } from './history/histories';
import { mercenaries } from './mercenary/mercenaries';
import { nobles } from './noble/nobles';
import { rankLists } from './rank/rankLists';
import { rating } from './rating/rating';
import { recharge } from './recharge/recharge';
import { sharing } from './share/sharing';
import { abyssTrader } from './shop/abyssTrader';
import { shops } from './shop/shops';
import { slotMachine } from './shop/slotMachine';
import { signing } from './sign/signing';
import { tasks } from './task/tasks';
import { calendar } from './time/calendar';
import { dailyBuys } from './user/dailyBuys';
import { entering } from './user/entering';
import { visits } from './user/visits';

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
  trials,
  abysses,
  maze,
  rooms,
  city,
  bosses,
  teams,
  worldBoss,
  arena,
  fieldPk,
  trophies,
  halidoms,
  stagedFights,
  rankLists,
  militaryRank,
  activities,
  fishing,
  fairies,
  awakening,
  magicBooks,
  cafe,
  starSigns,
  starSouls,
  // Titles are earned with what the features above have given.
  medals,
  ...guildFeatures,
  fame,
  tasks,
  pets,
  partners,
  biographies,
  // What neighbours do is done to a player whom the features above have brought up to date.
  visits,
];
