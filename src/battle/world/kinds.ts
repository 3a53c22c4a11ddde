/** What buttons, panels and menus leave free of the screen, in pixels. */
interface ScreenPlan {
  /** How broad the columns at both sides are. */
  readonly left: number;
  readonly right: number;
  /** Where the head of the page ends. */
  readonly header: number;
  /** The menu, the chat, and the cards or targets above them. */
  readonly footer: number;
  /** Of the header and the footer so much is closed, and nothing shows behind it. */
  readonly closedAbove: number;
  readonly closedBelow: number;
  /** Panels stand at the sides, and the fight goes on below them. Else these are columns of buttons. */
  readonly hasPanels: boolean;
  /** Low cards stand above the menu, and the next opponent in a tag beside the buttons. */
  readonly hasCards: boolean;
  /** Whom one may attack stands in a row above the bottom menu, where the archers of a fight would be. */
  readonly hasTargetsBelow: boolean;
}

/**
 * How figures stand. `free`: where they are, if there is room. `wave`: foes come from all sides, and each is drawn near
 * whom he fights. `rows`: each team in its own, one above the other. `block`: the player's heroes with their leader.
 * `flanks`: the same, and rivals at both sides of them.
 */
type Formation = 'free' | 'wave' | 'rows' | 'block' | 'flanks';

/**
 * What other players are to him who looks. `passers`: nobody, until they fight him. `contestants`: the same, but those
 * of his guild are friends. `friends`: they fight with him. `guilds`: all but those of his guild are foes. `foes`: he
 * may attack each of them. `rival`: the one whom he fights. `townsfolk`: nobody fights.
 */
type Others = 'passers' | 'contestants' | 'friends' | 'guilds' | 'foes' | 'rival' | 'townsfolk';

/**
 * Which names show. `usual`: those that have room, without titles before a boss or among many. `short`: those that have
 * room, always without titles. `both`: as `short`, and that of the rival even without room. `all`: all with their
 * titles, up to the edges of the screen.
 */
type Names = 'usual' | 'short' | 'both' | 'all';

/** At what share of their size people are drawn, so that they leave each other room and bosses tower over them. */
interface Sizes {
  readonly heroes: number;
  /** They must not catch the eye before fighters do. */
  readonly strangers: number;
  readonly monsters: number;
  /** Under monsters, at their full size. */
  readonly ring: { readonly most: number; readonly line: number };
}

/** What the world asks about a kind of fight. Every battle hands over one. */
export interface FightKind {
  readonly screen: ScreenPlan;
  readonly formation: Formation;
  /** Many meet around a boss: others keep off the player's team, and go farther for room. */
  readonly isCrowded: boolean;
  /** Monsters come by the dozen, and nobody has a row or a side of his own. */
  readonly hasWaves: boolean;
  readonly others: Others;
  readonly names: Names;
  readonly sizes: Sizes;
  /** How many numbers fly: all, few beside those of a boss, or small ones for teams that hit each other. */
  readonly numbers: 'all' | 'few' | 'small';
  /** A goddess leads the heroes, who guard her. */
  readonly isLedByGoddess: boolean;
  /** Who decides what blows do: the world, a script, or the battle service, also over life and death. */
  readonly judge: 'world' | 'script' | 'service';
  /** A scene of the story or the guide, in which monsters hit softly and the player's leader stands on. */
  readonly isStaged: boolean;
  /** The heroes pick up what falls, all at once or one by one, or it picks itself. */
  readonly loot: 'together' | 'oneByOne' | 'byItself';
  /** Whoever joins the team fights at once. */
  readonly renewsTeam: boolean;
  /** What the boss's bar tells about him at a tap. */
  readonly bossDialog: 'reward' | 'fieldReward' | 'strategy' | undefined;
  /** Blows at the boss tell what they score. */
  readonly blowsScore: boolean;
  /** The boss's bar tells his stage. */
  readonly tellsStage: boolean;
}

const BUTTONS: ScreenPlan = {
  left: 84,
  right: 84,
  header: 125,
  footer: 425,
  closedAbove: 0,
  closedBelow: 84,
  hasPanels: false,
  hasCards: false,
  hasTargetsBelow: false,
};
const PANELS: ScreenPlan = { ...BUTTONS, left: 168, right: 146, header: 120, hasPanels: true };
const BOSS: ScreenPlan = { ...PANELS, footer: 340 };
const TARGETS: ScreenPlan = { ...PANELS, hasTargetsBelow: true };

const FIGHTER = 0.85;
const SIZES: Sizes = {
  heroes: FIGHTER,
  strangers: FIGHTER * 0.82,
  monsters: FIGHTER,
  ring: { most: 58, line: 2.5 },
};

const copy: FightKind = {
  screen: BUTTONS,
  formation: 'free',
  isCrowded: false,
  hasWaves: true,
  others: 'passers',
  names: 'usual',
  sizes: SIZES,
  numbers: 'all',
  isLedByGoddess: false,
  judge: 'world',
  isStaged: false,
  loot: 'together',
  renewsTeam: false,
  bossDialog: undefined,
  blowsScore: false,
  tellsStage: false,
};

const story: FightKind = {
  ...copy,
  screen: PANELS,
  formation: 'block',
  isCrowded: true,
  hasWaves: false,
  isStaged: true,
};

const boss: FightKind = {
  ...copy,
  screen: BOSS,
  formation: 'flanks',
  isCrowded: true,
  hasWaves: false,
  numbers: 'few',
  judge: 'service',
  bossDialog: 'reward',
};

const guildWar: FightKind = {
  ...boss,
  // Whom one may attack stands below the fight, not at its right.
  screen: { ...TARGETS, right: 30 },
  formation: 'free',
  others: 'guilds',
  names: 'short',
  numbers: 'small',
};

const freeForAll: FightKind = { ...boss, screen: TARGETS, others: 'foes', bossDialog: undefined };

/** Each kind tells in what it differs from the one that it is like. */
export const kinds = {
  field: {
    ...copy,
    screen: { ...BUTTONS, header: 200, footer: 382, hasCards: true },
    formation: 'wave',
    loot: 'byItself',
    renewsTeam: true,
  },
  copy,
  stageBoss: { ...copy, tellsStage: true },
  abyss: { ...copy, loot: 'oneByOne' },
  goldTrial: {
    ...copy,
    // The goddess's life and the waves show at the top, and only a hint above the chat.
    screen: { ...BUTTONS, header: 233, footer: 285 },
    formation: 'wave',
    isLedByGoddess: true,
  },
  experienceTrial: {
    ...copy,
    // Its boss has no bar at the top.
    names: 'short',
    // What comes out of the slime looks like it, and is as tall as a hero.
    sizes: { ...SIZES, monsters: 0.45, ring: { most: 108, line: 5 } },
  },
  duel: {
    ...copy,
    // One only watches.
    screen: { ...BUTTONS, left: 8, right: 8, footer: 290 },
    formation: 'rows',
    hasWaves: false,
    names: 'both',
    numbers: 'small',
  },
  story,
  guidedTeam: { ...story, judge: 'script' },
  /** The first field boss, whom the player takes from a rival. */
  guidedFieldBoss: { ...story, formation: 'flanks', others: 'rival' },
  boss,
  worldBoss: { ...boss, others: 'contestants', bossDialog: undefined },
  cooperate: { ...boss, screen: TARGETS, others: 'friends', bossDialog: 'strategy' },
  freeForAll,
  guildWar,
  guildBoss: { ...guildWar, screen: TARGETS, bossDialog: 'fieldReward', blowsScore: true },
  city: {
    ...copy,
    screen: { ...BUTTONS, header: 252, footer: 252, closedAbove: 200, closedBelow: 212 },
    others: 'townsfolk',
    names: 'all',
    sizes: { ...SIZES, heroes: 1, strangers: 1, monsters: 1 },
  },
} satisfies Record<string, FightKind>;
