/*
 * Chooses the one event to offer in the middle of the field. `findMidEvent` goes through `RULES`
 * from top to bottom and returns the first whose conditions all hold, so the order of the rows is
 * their priority: a missing third hero hides an open fishing window. `TimeEntity` asks at each
 * look and tells the result; nothing is remembered here.
 */
import { Game } from '../../core/app/Game';
import { TimeActiveType as kind } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { prop_GuildEntity as guildKey } from '../../defs/models/guildEntity';
import { LinkMainId as to } from '../../defs/screens/links';
import { id_c_open as opening } from '../../defs/tables/rowIds';
import type { MidEvent } from './menuIcons';
import { player } from '../player';
import type { TimeEntity } from './TimeEntity';
import { isUnlocked } from '../unlocked';

/**
 * A condition that is left out does not restrict the rule.
 */
interface Rule extends Omit<MidEvent, 'endTime'> {
  /** The feature must be unlocked. */
  readonly opening?: number;
  /** It must be open now, and ends with its window. */
  readonly window?: kind;
  readonly happens?: () => boolean;
  /**
   * Used only when no window supplies an end.
   */
  readonly end?: () => Date;
}

/**
 * Places count from 0.
 */
const THIRD_HERO = 2;
const FOURTH_HERO = 3;
/** So many guilds take part in the war. */
const GUILDS = 8;

/**
 * The place is fixed when the list is built, but the hero is looked up at each look, so the event
 * goes away once he has joined.
 */
const lacksHero = (place: number) => (): boolean =>
  Game.getEntity('heroManagerEntity').getHeroByIndex(place) === undefined;

/** The first one that happens now is shown. */
const RULES: readonly Rule[] = [
  {
    name: Lang.nobleRises,
    icon: 'fm_noble',
    linkArr: [to.Noble],
    happens: () => Game.getEntity('nobleEntity').needShowUp(),
    opening: opening.vip,
  },
  {
    name: Lang.archerJoins,
    icon: 'fm_job',
    linkArr: [to.UnlockJob],
    happens: lacksHero(THIRD_HERO),
    opening: opening.openRole3,
  },
  {
    name: Lang.knightJoins,
    icon: 'fm_job',
    linkArr: [to.UnlockJob],
    happens: lacksHero(FOURTH_HERO),
    opening: opening.openRole4,
  },
  {
    name: Lang.goddessComes,
    icon: 'fm_godness',
    linkArr: [to.Girl],
    opening: opening.nvshen,
    window: kind.godness,
  },
  {
    name: Lang.guildWarBegins,
    icon: 'fm_guildBattle',
    linkArr: [to.GuildWarMain],
    happens: () => {
      const guild = Game.getEntity('guildEntity');
      const rank = guild.get<number>(guildKey.combatRank) ?? 0;
      // `!!` matters: only an exact `false` drops a rule, and a missing value would let it
      // through. Without a rank, 0 fails; rank 8 passes and 9 does not.
      return !!guild.get(guildKey.haveGuild) && rank >= 1 && rank <= GUILDS;
    },
    opening: opening.hanghuizhan,
    window: kind.guildBattle,
  },
  {
    name: Lang.abyssTraderComes,
    icon: 'fm_syshop',
    linkArr: [to.ShopAbyss],
    happens: () => player().isAbyssTraderSelling(),
    end: () => player().getAbyssTraderEnd(),
  },
  {
    name: Lang.endlessMaze,
    icon: 'fm_maze',
    linkArr: [to.MazeMain],
    opening: opening.maze,
    window: kind.infiniteMaze,
  },
  {
    name: Lang.fishingBegins,
    icon: 'fm_fishing',
    linkArr: [to.Fishing],
    opening: opening.fishing,
    window: kind.fishing,
  },
  {
    name: Lang.endlessAbyss,
    icon: 'fm_devil',
    linkArr: [to.DevilField, 4],
    opening: opening.devilField5,
    window: kind.endlessAbyssBoss,
  },
];

export function findMidEvent(time: TimeEntity): MidEvent | undefined {
  for (const { name, icon, linkArr, opening: openId, window, happens, end } of RULES) {
    // A rule without `happens` yields undefined here and goes on.
    if (happens?.() === false) continue;
    if (openId !== undefined && !isUnlocked(openId)) continue;
    const test = window === undefined ? undefined : time.checkTimeLimitOpen(window);
    if (test?.isOpen === false) continue;
    // Without either end it stays undefined, as for the noble and the heroes.
    return { name, icon, linkArr, endTime: test?.endTime ?? end?.() };
  }
  // The caller turns this into a single `null` if an event was shown before.
  return undefined;
}
