/*
 * Checks the game data against itself: whether cells have the form that their column demands,
 * whether the ids in them lead to something that exists, and whether the pictures they call for
 * are among the paths that KINDS lists. What to check is written down in FORMS, REFERENCES,
 * PARAMETERS and PICTURES, and the functions below only walk through these. `dataFaults` builds
 * one World and hands it to `rowFaults` for the rows of ordinary tables and to `parameterFaults`
 * for c_game. Faults are gathered as lines of text, not thrown, so one run shows them together,
 * and an empty list means that none was found.
 */
import { fileURLToPath } from 'node:url';
import { MAPS } from '../art/cast';
import { KINDS } from '../art/kinds';
import { keyColumn, parameters, rowsOf } from '../content/data';
import { ResType } from '../src/defs/consts/resources';
import { LinkMainId } from '../src/defs/screens/links';
import type { GameRows } from '../src/defs/tables/gameRows';
import type { TableName } from '../src/defs/tables/namedRows';
import { id_c_game } from '../src/defs/tables/rowIds';
import { getResPath } from '../src/defs/util/resPath';
import tables from './lists/tables.json';

type Row = Readonly<Record<string, unknown>>;

/**
 * Rejects NaN and the infinities, which `typeof` alone would let pass.
 */
const isNumber = (cell: unknown): cell is number => typeof cell === 'number' && Number.isFinite(cell);
const isText = (cell: unknown): cell is string => typeof cell === 'string';
const isInt = (cell: unknown) => isNumber(cell) && Number.isInteger(cell);
/**
 * An empty array passes, since `every` holds where there are no entries. The same goes for
 * isLists, on both levels: [] and [[]] pass.
 */
const isList = (cell: unknown) => Array.isArray(cell) && cell.every(isNumber);
/**
 * The length of the inner lists is not looked at, so 'pairs' and 'lists' are judged alike and
 * differ only in the wording of the fault. [[18, 4], [20, 1]] passes; the flat [18, 4] does not,
 * because 18 is no list.
 */
const isLists = (cell: unknown) => Array.isArray(cell) && cell.every(isList);

/** The value forms of cells, as the list of tables names them. */
const FORMS: Record<string, (cell: unknown) => boolean> = {
  int: isInt,
  number: isNumber,
  text: isText,
  list: isList,
  pairs: isLists,
  lists: isLists,
  'pairs or lists': isLists,
  'int or text': (cell) => isInt(cell) || isText(cell),
  // Wrapping the cell before `flat` lets a single value and a list share one test: 7 becomes [7],
  // and [7, 'a'] stays [7, 'a']. Only one level is opened, so a list within a list fails.
  args: (cell) => [cell].flat().every((value) => isNumber(value) || isText(value)),
  // Keys of an object are text and have to be turned into numbers first: { 18: 2 } passes, while {
  // 0: 2 } and { a: 2 } fail, the latter because Number('a') is NaN and no comparison with NaN
  // holds.
  map: (cell) =>
    typeof cell === 'object' &&
    Object.entries(cell!).every(([key, value]) => Number(key) > 0 && isInt(value)),
  any: () => true,
};

/** Reads the ids out of a cell: it is one, a list, pairs that begin with one, a map by id, or a joined text. */
const READ = {
  // No reader tests its cell; the casts only satisfy the type checker. The reader named in
  // REFERENCES has to suit the form that the list of tables gives the column.
  one: (cell: unknown) => [cell],
  each: (cell: unknown) => cell as unknown[],
  // A slice keeps an empty list empty, where [0] would give undefined and be reported as a lost
  // id. [5, 99] leaves [5].
  first: (cell: unknown) => (cell as unknown[]).slice(0, 1),
  pairs: (cell: unknown) => (cell as unknown[][]).map(([id]) => id),
  // Gives text, not numbers: { 18: 2, 21: 1 } becomes '18' and '21'.
  keys: (cell: unknown) => Object.keys(cell as object),
  // `String` lets a lone number through as well: 7 gives ['7'], and '7,8' gives ['7', '8'].
  joined: (cell: unknown) => String(cell).split(','),
  // Takes the id from the end of an entry, whatever its length: [[1, 50, 201]] gives [201].
  last: (cell: unknown) => (cell as unknown[][]).map((entry) => entry.at(-1)),
};

/**
 * The three words beside the table names have no rows to look in, so `has` in wholeWorld answers
 * for them in branches of its own. Another such word needs a branch there too, or it would be
 * taken for a table.
 */
type Target = Exclude<TableName, 'c_sensitive'> | 'link' | 'map' | 'property';
type Reference = readonly [column: string, how: keyof typeof READ, to: Target];

/** Where the cells of a table point to. */
const REFERENCES: Partial<Record<TableName, readonly Reference[]>> = {
  c_arenaRankReward: [['rewardId', 'one', 'c_reward']],
  c_bossCSWorld: [
    ['mapId', 'one', 'map'],
    ...Array.from({ length: 10 }, (_, i): Reference => [`rankAward${i + 1}`, 'pairs', 't_item']),
    ['lastShotAward', 'pairs', 't_item'],
    ['rechargeId', 'each', 'c_shop'],
    ['guildAward1st', 'pairs', 't_item'],
  ],
  c_bossOther: [
    ['id', 'one', 't_monster'],
    ['mapId', 'one', 'map'],
    ['showItems', 'pairs', 't_item'],
    ['RewardOwner', 'pairs', 't_item'],
    ['RewardPartake', 'pairs', 't_item'],
    ['littleMonster', 'joined', 't_monster'],
    ['nextCopy', 'one', 'c_bossOther'],
  ],
  c_compound: [
    ['id', 'one', 't_item'],
    ['reqItems1', 'one', 't_item'],
    ['reqItems2', 'one', 't_item'],
  ],
  c_entrust: [
    ['taskIds', 'each', 'c_task'],
    ['rewardId', 'one', 'c_reward'],
  ],
  c_fish: [['itemId', 'one', 't_item']],
  c_gem: [['itemID', 'one', 't_item']],
  c_guide: [['next', 'one', 'c_guide']],
  c_guildGift: [['rewardId', 'one', 'c_reward']],
  c_guildGrown: [['uiLink', 'first', 'link']],
  c_guildLvl: [['props', 'pairs', 'property']],
  c_heartStunt: [
    ['skillId', 'one', 't_skill'],
    ['skillId2', 'one', 't_skill'],
  ],
  c_infiniteMaze: [
    ['items', 'pairs', 't_item'],
    ['needItems', 'pairs', 't_item'],
  ],
  c_payInfo: [['id', 'one', 'c_recharge']],
  c_realm: [
    ['reqItems', 'each', 't_item'],
    ['propertys', 'pairs', 'property'],
  ],
  c_recharge: [
    ['payId', 'one', 'c_payInfo'],
    ['displayId', 'one', 't_item'],
  ],
  c_reward: [['rewardItems', 'keys', 't_item']],
  c_shop: [['itemId', 'one', 't_item']],
  c_starSoul: [
    ['id', 'one', 't_item'],
    ['needItems', 'pairs', 't_item'],
  ],
  c_task: [
    ['rewardId', 'one', 'c_reward'],
    ['uiLink', 'first', 'link'],
  ],
  c_vipCopy: [['copyIds', 'each', 't_copy']],
  t_affix: [
    ['id', 'one', 't_item'],
    ['affixResId', 'one', 't_affixRes'],
    ['propertys', 'pairs', 'property'],
    ['itemNum', 'first', 't_item'],
  ],
  t_affixRes: [
    ['needAffixes', 'each', 't_affix'],
    ['skill2', 'first', 't_talismanSkill'],
    ['skill5', 'first', 't_talismanSkill'],
    ['skill8', 'first', 't_talismanSkill'],
  ],
  t_angelDemonEquip: [
    ['id', 'one', 't_itemAngelDemon'],
    ['nextId', 'one', 't_angelDemonEquip'],
    ['needItems', 'pairs', 't_item'],
    ['nextStarId', 'one', 't_angelDemonEquip'],
    ['starNeedItems', 'pairs', 't_item'],
  ],
  t_buff: [['effectRes', 'one', 't_effect']],
  t_collector: [['skill', 'each', 't_skill']],
  t_copy: [
    ['displayID', 'one', 'map'],
    ['bossID', 'one', 't_monster'],
    ['lootDisplay', 'joined', 't_copyLoot'],
    ['randMonsters', 'each', 't_monster'],
  ],
  t_copyLoot: [
    ['exItems', 'pairs', 't_item'],
    ['lootChildIds', 'pairs', 't_copyLootChild'],
    ['showItems', 'pairs', 't_item'],
  ],
  t_copyLootChild: [['items', 'pairs', 't_item']],
  t_elfWaking: [['reqItems', 'first', 't_item']],
  t_elfWakingLvl: [
    ['cost', 'first', 't_item'],
    ['nextId', 'one', 't_elfWakingLvl'],
  ],
  t_employ: [
    ['heroIds', 'each', 't_hero'],
    ['items', 'pairs', 't_item'],
    ['items2', 'pairs', 't_item'],
    ['items3', 'pairs', 't_item'],
    ['extItems', 'pairs', 't_item'],
  ],
  t_gainWay: [['uiLink', 'first', 'link']],
  t_guildCopy: [
    ['award', 'pairs', 't_item'],
    ['section', 'each', 't_guildCopyBoss'],
  ],
  t_guildCopyBoss: [
    ['bossId', 'one', 't_monster'],
    ['copyId', 'one', 't_copy'],
    ['award', 'pairs', 't_item'],
    ['lastShotAward', 'pairs', 't_item'],
  ],
  t_hero: [
    ['skillIds', 'each', 't_skill'],
    ['skillIds2', 'each', 't_skill'],
  ],
  t_heroArms: [
    ['heroId', 'one', 't_hero'],
    ['needItems', 'first', 't_item'],
  ],
  t_heroArmsLvl: [['needItems', 'first', 't_item']],
  t_heroGift: [
    ['heroId', 'one', 't_hero'],
    ['cost', 'pairs', 't_item'],
    ['nextId', 'one', 't_heroGift'],
  ],
  t_heroPledge: [['cost', 'pairs', 't_item']],
  t_heroStar: [
    ['needItems', 'pairs', 't_item'],
    ['skillId', 'one', 't_talismanSkill'],
  ],
  t_heroTask: [
    ['heroId', 'one', 't_hero'],
    ['reward', 'pairs', 't_item'],
  ],
  t_holyEquip: [
    ['id', 'one', 't_itemEquip'],
    ['nextId', 'one', 't_holyEquip'],
  ],
  t_inheritedEquip: [
    ['id', 'one', 't_itemEquip'],
    ['nextId', 'one', 't_inheritedEquip'],
  ],
  t_item: [['dropId', 'pairs', 't_gainWay']],
  t_itemAngelDemon: [['id', 'one', 't_item']],
  t_itemBreak: [
    ['id', 'one', 't_item'],
    ['props', 'pairs', 'property'],
    ['skill', 'one', 't_skill'],
  ],
  t_itemEquip: [
    ['id', 'one', 't_item'],
    ['slotStrengthProperty', 'one', 'property'],
    ['propertys', 'pairs', 'property'],
    ['fixProp', 'pairs', 'property'],
  ],
  t_itemEquipSpirit: [['id', 'one', 't_item']],
  t_itemEquipSpiritRes: [
    ['skill2', 'first', 't_talismanSkill'],
    ['skill4', 'first', 't_talismanSkill'],
    ['skill6', 'first', 't_talismanSkill'],
  ],
  t_itemLogic: [
    ['create', 'pairs', 't_item'],
    ['create2', 'pairs', 't_copyLootChild'],
    ['needItems', 'first', 't_item'],
  ],
  t_itemRealm: [['id', 'one', 't_item']],
  t_magicBook: [['nextId', 'one', 't_magicBook']],
  t_magicKing: [
    ['reqItems', 'first', 't_item'],
    ['initAffixes', 'each', 't_affix'],
    ['skills', 'one', 't_skill'],
  ],
  t_medalLvl: [['reqItems', 'pairs', 't_item']],
  t_monster: [['skillIds', 'each', 't_skill']],
  t_paTaTreasury: [
    ['copyId', 'one', 't_copy'],
    ['treasury', 'pairs', 't_item'],
  ],
  t_sellItem: [
    ['id', 'one', 't_item'],
    ['items', 'pairs', 't_item'],
  ],
  t_skill: [
    ['buffID', 'joined', 't_buff'],
    ['casterEffect', 'one', 't_effect'],
    ['targetEffect', 'one', 't_effect'],
    ['flyEffect', 'one', 't_effect'],
  ],
  t_talisman: [
    ['id', 'one', 't_item'],
    ['sEffect', 'one', 't_monster'],
  ],
  t_talismanConpound: [
    ['obtainId', 'one', 't_talisman'],
    ['reqItems', 'each', 't_item'],
  ],
  t_talismanLvl: [['needItems', 'pairs', 't_item']],
  t_talismanRes: [['resonance', 'each', 't_talisman']],
  t_talismanStar: [
    ['needItems', 'pairs', 't_item'],
    ['skillId', 'one', 't_talismanSkill'],
  ],
  t_treasure: [
    ['id', 'one', 't_item'],
    ['items', 'last', 't_itemLogic'],
  ],
};

/** Ids in the texts of game parameters. */
const EACH = /\d+/g;
/**
 * The colon is looked at but not taken: '18:4,20:1' gives 18 and 20 and leaves out the numbers
 * behind the colons.
 */
const BEFORE_COLON = /\d+(?=:)/g;
/**
 * Takes the number that opens a run joined by commas: '18,4|20,1' gives 18 and 20. The comma in
 * the lookbehind shuts out the 4 of '18,4,7'. The digit there shuts out the tail of a number, or
 * '1,20,3' would also give the 0 of 20.
 */
const BEFORE_COMMA = /(?<![\d,])\d+(?=,)/g;
/**
 * As neither comma is taken, one can close a number and open the next: '1,18,20,3' gives 18 and
 * 20, without the first and the last.
 */
const BETWEEN_COMMAS = /(?<=,)\d+(?=,)/g;

/** Where the game parameters point to: row and positions. */
const PARAMETERS: readonly (readonly [keyof GameRows, readonly number[], RegExp, TableName])[] = [
  [id_c_game.copyNeedItem, [0], BEFORE_COMMA, 't_item'],
  [id_c_game.copyIdSection, [1], EACH, 't_copy'],
  [id_c_game.vitalityCfg, [5, 6, 7, 8, 9], EACH, 't_itemLogic'],
  [id_c_game.dailyTasksCfg, [0, 1], EACH, 'c_task'],
  [id_c_game.parRingCfg, [0, 1, 2, 3], EACH, 't_item'],
  [id_c_game.guildAct, [6, 7, 8], EACH, 't_item'],
  [id_c_game.rebirth, [0], EACH, 't_item'],
  [id_c_game.worldBossCfg, [19], BEFORE_COLON, 't_item'],
  [id_c_game.inheritedEquip, [0], EACH, 't_item'],
  [id_c_game.inheritedEquip, [1, 2, 3, 4], BEFORE_COLON, 't_itemEquip'],
  [id_c_game.demonLotusCfg, [0], EACH, 't_item'],
  [id_c_game.towerCopy, [0], EACH, 't_copy'],
  [id_c_game.trumpCfg, [0], EACH, 't_item'],
  [id_c_game.labaCfg, [1], EACH, 't_item'],
  [id_c_game.weekTasksCfg, [3, 4], EACH, 'c_task'],
  [id_c_game.lotteryChestCfg, [1], EACH, 't_itemLogic'],
  [id_c_game.weekVitalityCfg, [2, 3], EACH, 't_itemLogic'],
  [id_c_game.guildVitalityCfg, [5, 6, 7, 8, 9], EACH, 't_itemLogic'],
  [id_c_game.guildWeekVitalityCfg, [3, 4, 5], EACH, 't_itemLogic'],
  [id_c_game.guildFuliCfg, [3, 4, 5], EACH, 't_itemLogic'],
  [id_c_game.guildGrownCfg, [2], EACH, 't_item'],
  [id_c_game.guildGiftBoxCfg, [0], BEFORE_COMMA, 't_item'],
  [id_c_game.holyEquip, [0], EACH, 't_item'],
  [id_c_game.holyEquip, [1, 2, 3, 4], BEFORE_COLON, 't_itemEquip'],
  [id_c_game.holyEquip, [5, 6], BEFORE_COLON, 't_item'],
  [id_c_game.syCopyCfg, [0], BEFORE_COLON, 't_copy'],
  [id_c_game.sdkShareCfg, [2], BEFORE_COLON, 't_item'],
  [id_c_game.achieveCfg, [0], EACH, 't_talismanSkill'],
  [id_c_game.wingSkillCfg, [1, 2, 3, 4], EACH, 't_skill'],
  [id_c_game.guildBattleCfg, [0, 6], BEFORE_COLON, 't_item'],
  [id_c_game.guildBattleCfg, [3], BETWEEN_COMMAS, 't_item'],
  [id_c_game.guildBattleCfg, [7], BEFORE_COMMA, 't_item'],
  [id_c_game.vip, [4], EACH, 'c_reward'],
  [id_c_game.vip, [5], BEFORE_COLON, 'c_reward'],
  [id_c_game.magicKingCfg, [0, 6], EACH, 't_item'],
  [id_c_game.fishing, [0, 1], EACH, 'c_reward'],
  [id_c_game.spiritCfg, [0, 5], EACH, 't_item'],
  [id_c_game.CSGuildBossCfg, [1], EACH, 't_copyLoot'],
  [id_c_game.addToHomeCfg, [0], BEFORE_COLON, 't_item'],
];

/** This effect is turned with its caster and is drawn looking down; the others look up. */
const TURNED = 303;

/** Pictures and animations that a row needs, by the paths that the client asks for. */
const PICTURES: Partial<Record<TableName, (row: Row) => string[]>> = {
  t_item: ({ iconId }) => [getResPath(ResType.rt_itemIcon, iconId as number)],
  t_skill: ({ icon }) => [getResPath(ResType.rt_skillIcon, icon as number)],
  t_talismanSkill: ({ icon }) => [getResPath(ResType.rt_skillIcon, icon as number)],
  // The last argument picks the view, so just one view of an effect is demanded: 4 for the turned
  // one, 0 for the rest.
  t_effect: ({ id }) => [
    getResPath(ResType.rt_effect, id as number, undefined, undefined, id === TURNED ? 4 : 0),
  ],
  t_monster: ({ displayID }) => [`monster/m${String(displayID)}_s/4.atlas`],
  // A hero may have several looks, and each needs a file: '12,13' asks for role/r12_s/4.atlas and
  // role/r13_s/4.atlas.
  t_hero: ({ displayID }) =>
    String(displayID)
      .split(',')
      .map((look) => `role/r${look}_s/4.atlas`),
  // A medal whose iconId is missing or 0 asks for no picture, instead of for one with the number
  // 0.
  t_medal: ({ iconId }) => (iconId ? [getResPath(ResType.rt_medalEffect, iconId as number)] : []),
  c_task: ({ icon }) => [getResPath(ResType.rt_taskIcon, icon as number)],
  c_fish: ({ picture }) => (picture ? [getResPath(ResType.rt_fishPicture, picture as number)] : []),
};

/**
 * The highest property id that `has` accepts. Properties are known by this range alone, so adding
 * one means raising it.
 */
const PROPERTIES = 61;

/** Finds out whether an id of a kind exists. */
export interface World {
  /**
   * `target` is a table name or 'link', 'map' or 'property'. The id comes as a number or as text,
   * depending on the reader that took it from its cell.
   */
  has(target: string, id: unknown): boolean;
  hasFile(path: string): boolean;
}

/**
 * Ids of rows are kept as text because map keys and joined cells yield text, and a Set of numbers
 * would not find '18'. The key column is asked for by table instead of being taken to be `id`.
 */
const idOf = (table: TableName, row: Row) => String(row[keyColumn(table)]);

/** What is wrong with one row: values of a wrong form, and ids that lead nowhere. */
export function rowFaults(table: TableName, row: Row, world: World): string[] {
  // The entry at index 1 of a column is a key of FORMS. A form that is named in the list of tables
  // but lacking in FORMS makes the call below throw, so the two have to grow together.
  const columns = tables[table].columns as Record<string, readonly string[]>;
  const name = `${table} ${idOf(table, row)}`;
  // An undefined cell counts as absent, and an absent column is no fault: only what the row holds
  // is tested.
  const cells = Object.entries(row).filter(([, cell]) => cell !== undefined);
  // An unknown column is caught first, as it has no form to look up, and is reported as "not a
  // column". A count of 1.5 in a column of form int gives "count is 1.5, not int".
  const wrongForms = cells
    .filter(([column, cell]) => !columns[column] || !FORMS[columns[column][1]](cell))
    .map(
      ([column, cell]) =>
        `${name}: ${column} is ${JSON.stringify(cell)}, not ${columns[column]?.[1] ?? 'a column'}`,
    );
  // Has to come before ids are read: `pairs` would throw on [18, 4], since it cannot take the
  // number 18 apart. A row therefore shows its lost ids only once its forms are right.
  if (wrongForms.length > 0) return wrongForms;
  // The number 0 means that the cell points to nothing, so an effectRes of 0 passes, while 202 is
  // looked up and reported if missing. The comparison is strict, so a text '0' out of a joined
  // cell is looked up like other ids.
  const lost = (REFERENCES[table] ?? []).flatMap(([column, how, to]) =>
    row[column] === undefined
      ? []
      : READ[how](row[column])
          .filter((id) => id !== 0 && !world.has(to, id))
          .map((id) => `${name}: ${column} leads to ${to} ${String(id)}`),
  );
  // Tables without an entry in PICTURES need no file. Lost ids and missing pictures are told
  // together, as neither search depends on the other.
  const unseen = (PICTURES[table]?.(row) ?? [])
    .filter((path) => !world.hasFile(path))
    .map((path) => `${name}: nobody draws ${path}`);
  return [...lost, ...unseen];
}

/**
 * Answers from the real data. Files, maps and links are collected at the start, the ids of a table
 * only when something first points to it.
 */
function wholeWorld(): World {
  const files = new Set(KINDS.flatMap((kind) => kind.paths()));
  // Lives as long as this World, so a table that many cells point to is walked once. Rows that
  // change afterwards are not seen; that takes a new World.
  const ids = new Map<string, Set<string>>();
  const idsOf = (table: TableName) => {
    const known = ids.get(table);
    if (known) return known;
    const found = new Set(rowsOf(table).map((row) => idOf(table, row)));
    ids.set(table, found);
    return found;
  };
  // Maps and links are compared as they stand, unlike the ids of tables: for a Set, 5 and '5'
  // differ. Columns that point to them need a reader that leaves the type of the id alone, such as
  // `one` or `first`.
  const maps = new Set<unknown>(MAPS.map(({ id }) => id));
  const links = new Set<unknown>(Object.values(LinkMainId));
  return {
    has(target, id) {
      if (target === 'link') return links.has(id);
      if (target === 'map') return maps.has(id);
      // `Number` takes ids in digits as well as numbers. For an empty pair the id is undefined,
      // which becomes NaN and is refused.
      if (target === 'property') return Number(id) > 0 && Number(id) <= PROPERTIES;
      return idsOf(target as TableName).has(String(id));
    },
    hasFile: (path) => files.has(path),
  };
}

/**
 * Does for c_game what REFERENCES does for other tables, but finds ids by position and pattern, as
 * they are buried in longer texts.
 */
function parameterFaults(world: World): string[] {
  return PARAMETERS.flatMap(([row, positions, ids, to]) => {
    const cells = parameters[row] as readonly unknown[];
    return positions.flatMap((position) => {
      // `String` joins lists with commas, nested ones too: [[18, 4], [20, 1]] becomes '18,4,20,1'.
      // With a global pattern, `match` returns the matches alone and starts from the beginning
      // each time, so the patterns can be shared between cells.
      const found = String(cells[position]).match(ids);
      // `match` gives null, not an empty list, when nothing fits. A missing cell reads 'undefined'
      // and ends here too. Without this fault, a position or pattern that no longer suits the data
      // would silently check nothing.
      if (!found) return [`c_game ${row}: nothing at ${position}`];
      // Here 0 is not passed over as in rowFaults: a '0' that the pattern finds has to exist like
      // other ids.
      return found
        .filter((id) => !world.has(to, id))
        .map((id) => `c_game ${row}: ${position} leads to ${to} ${id}`);
    });
  });
}

/** Every row of the game data that is not as the client needs it. */
export function dataFaults(): string[] {
  // Shared by both kinds of checks, so that ids gathered for one serve the other.
  const world = wholeWorld();
  // The rows of c_game are left to parameterFaults, which reaches their cells by position.
  const names = Object.keys(tables).filter((name): name is TableName => name !== 'c_game');
  return [
    ...names.flatMap((name) => rowsOf(name).flatMap((row) => rowFaults(name, row as Row, world))),
    ...parameterFaults(world),
  ];
}

// Holds only when this module is the program that was started, so the tests can import it without
// running the report.
if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const faults = dataFaults();
  for (const fault of faults) console.log(fault);
  console.log(faults.length === 0 ? 'The game data is sound' : `${faults.length} faults`);
  // Setting the code instead of calling `process.exit` lets Node finish writing the lines before
  // it ends by itself.
  process.exitCode = faults.length === 0 ? 0 : 1;
}
