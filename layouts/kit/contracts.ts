/*
 * Checks what screens take for granted about a layout beyond its members: which kinds of children
 * stand at which place in a box, which names stand there in which order, and what starts hidden.
 * Three tables hold these demands by layout name, and brokenContracts looks up the name in each of
 * them, finds the box or member in the tree and returns a line of text for each demand that is not
 * kept. A layout that stands in none of the tables gives an empty list.
 */
import type { Layout, LayoutNode } from '../../src/platform/layout/LayoutNode';

/** Where other children may follow those that are found by place. */
const MORE_MAY_FOLLOW = '…';

const times = (count: number, type: string): string[] => Array.from({ length: count }, () => type);
const STARS = times(10, 'Image');
const TWINKLES = times(10, 'Animation');
const MENU_BOX = ['Image', 'Image'];
const SLOT = ['Label', 'Label', 'Animation'];

/** Kinds of the children that screens find by their place, by layout and by the box's member or name. */
const PLACES: Readonly<Record<string, Readonly<Record<string, readonly string[]>>>> = {
  CopyExpItem: { m_grp_Star: times(3, 'Image') },
  CopyWinOrFail: { m_box_Star: [...times(3, 'Image'), MORE_MAY_FOLLOW] },
  DevilArms: { m_grp_Star: STARS },
  'otherPlayer/DevilArmsOther': { m_grp_Star: [...STARS, MORE_MAY_FOLLOW] },
  EmployMain: { m_grp_Reward: times(3, 'ItemIcon') },
  MainMenu: {
    Role: MENU_BOX,
    Partner: MENU_BOX,
    Make: MENU_BOX,
    Promote: MENU_BOX,
    Bag: MENU_BOX,
    Shop: MENU_BOX,
    Fight: MENU_BOX,
  },
  FairyMain: { m_grp_Star: STARS, m_grp_StarAni: TWINKLES },
  GuildTreasure: { m_grp_Reward: ['ItemIcon', MORE_MAY_FOLLOW] },
  SpiritTreasure: { m_grp_Item: ['ItemIcon', MORE_MAY_FOLLOW] },
  PartnerItem: { m_grp_Star: STARS },
  PartnerStar: { m_grp_Star: STARS },
  PetDetail: { m_grp_Star: STARS },
  PetFeed: { m_grp_Star: STARS },
  PetStrength: { m_grp_Star: STARS },
  PetUpStar: { m_grp_Star: STARS },
  PetInfo: {
    m_grp_Prop0: [...times(6, 'Image'), MORE_MAY_FOLLOW],
    m_grp_Prop1: [...times(6, 'Image'), MORE_MAY_FOLLOW],
    m_grp_Prop2: [...times(6, 'Image'), MORE_MAY_FOLLOW],
    m_grp_Prop3: [...times(6, 'Image'), MORE_MAY_FOLLOW],
  },
  PetResonanceItem: { m_grp_Item: times(3, 'ItemIcon') },
  TaskMain: { m_grp_DailyBox: times(5, 'Image'), m_grp_DailyAni: times(5, 'Animation') },
  TeamOrganize: {
    m_box_Role0: [...SLOT, MORE_MAY_FOLLOW],
    m_box_Role1: [...SLOT, 'Button', MORE_MAY_FOLLOW],
    m_box_Role2: [...SLOT, 'Button', MORE_MAY_FOLLOW],
  },
  Achievement: { m_grp_Star: STARS, m_grp_Ani: TWINKLES },
  AchievementDetail: { m_box_StarBox: STARS },
  StarDetail: { m_grp_AniPoint: TWINKLES },
  StarTray: { m_grp_StarSoul: times(9, 'StarSoulItem') },
  'battle/GuildBattle': {
    m_box_GRank0: ['Label', 'Label', MORE_MAY_FOLLOW],
    m_box_GRank1: ['Label', 'Label', MORE_MAY_FOLLOW],
    m_box_GRank2: ['Label', 'Label', MORE_MAY_FOLLOW],
  },
  'activity/TwoHeroGiftItem': { m_grp_Item: [...times(8, 'ItemIcon'), MORE_MAY_FOLLOW] },
};

/**
 * The same names stand in each of the three boxes, so they are looked for among the children of
 * their box and not in the whole layout.
 */
const BOSS_RANKS = {
  m_box_rank0: ['TxtName', 'TxtDamage'],
  m_box_rank1: ['TxtName', 'TxtDamage'],
  m_box_rank2: ['TxtName', 'TxtDamage'],
};

/** Names or members that must stand directly in a box, in this order; "" is the layout itself. */
const NAMES: Readonly<Record<string, Readonly<Record<string, readonly string[]>>>> = {
  BossFightBar: { m_box_Bgs: ['ImgBar0', 'ImgBar1', 'ImgBar2', 'ImgBar3', 'ImgBar4'] },
  MainMenu: { '': ['Role', 'Partner', 'Make', 'Promote', 'Bag', 'Shop', 'Fight'] },
  GuildWarDisMemItem: { '': ['selectBox'] },
  GuildWarDisRewardItem: { '': ['selectBox'] },
  NameBarMain: { m_grp_Content: ['m_grp_Noble', 'm_img_AngelEquip'] },
  TaskMain: { m_grp_DailyBox: ['DailyBox0', 'DailyBox1', 'DailyBox2', 'DailyBox3', 'DailyBox4'] },
  'battle/KillAnime': { m_box_Kill: ['ImgHead', 'TxtName'], m_box_BeKilled: ['ImgHead', 'TxtName'] },
  'battle/CSWorldBossBattle': BOSS_RANKS,
  'battle/QMBossBattle': BOSS_RANKS,
  'battle/FakeQMBossBattle': BOSS_RANKS,
};

/** Members that start hidden, because their screen only ever shows them; "" is the layout itself. */
const HIDDEN: Readonly<Record<string, readonly string[]>> = {
  GainWay: [''],
  GuildDonateItem: [''],
  HeroItem: ['m_grp_Normal', 'm_grp_Unlock', 'm_img_Lock'],
  HeroMenu: [''],
  'otherPlayer/HeroMenuOther': [''],
  Index: ['m_grp_Info', 'm_btn_Switching', 'm_img_Freward'],
  MailItem: ['m_grp_Unread', 'm_grp_Read', 'm_img_Unget', 'm_img_Get'],
  MsgBox: ['m_ckb_IsCheck', 'm_btn_Cancel', 'm_btn_Sure', 'm_btn_Yes'],
  PartnerBiography: ['m_grp_Detail'],
  PartnerDetail: ['m_bar_Target'],
  PKEnemy: ['m_txt_CD', 'm_grp_Cost'],
  PvpWinOrFail: ['m_box_PK', 'm_box_Arena', 'm_box_QieCuo', 'm_btn_OK', 'm_btn_FailOK', 'm_box_Upwarn'],
  StarItem: ['m_txt_Name', 'm_txt_Title', 'm_txt_Tips', 'm_btn_Sign', 'm_btn_Strength', 'm_btn_Change'],
  WorldBossRankItem: ['m_txt_Rank', 'm_img_Rank', 'm_txt_Name', 'm_txt_Empty', 'm_txt_Damage'],
  'battle/GuildBattle': ['m_box_GRankShow'],
};

/**
 * Searches depth first and returns the first node whose member or name is the key. Everything
 * inside a child is searched before the child's next sibling, so a deep node in an earlier box
 * wins over a later one near the top. A key that is used twice therefore leads to the first in
 * this order. Cell templates are searched as well.
 */
function find(node: LayoutNode, key: string): LayoutNode | undefined {
  if (!key) return node;
  for (const child of node.child ?? []) {
    if (child.props.var === key || child.props.name === key) return child;
    const inside = find(child, key);
    if (inside) return inside;
  }
  return undefined;
}

/**
 * Without the mark at the end, kinds and count must be the same. With it, only the start is
 * compared: for ItemIcon and the mark, ItemIcon,Label fits, but Label,ItemIcon does not. Too few
 * children fail in both cases, because a place without a child has no kind.
 */
const kindsFit = (found: readonly string[], wanted: readonly string[]): boolean =>
  wanted.at(-1) === MORE_MAY_FOLLOW
    ? wanted.slice(0, -1).every((type, place) => found[place] === type)
    : found.join() === wanted.join();

/** Where children do not stand as the screen looks for them. */
export function brokenContracts(name: string, layout: Layout): string[] {
  // A box that is not found counts as one without children, so its demands are reported as broken
  // instead of being passed over.
  const childrenOf = (box: string): LayoutNode[] => find(layout, box)?.child ?? [];
  const places = Object.entries(PLACES[name] ?? {}).flatMap(([box, wanted]) => {
    const found = childrenOf(box).map(({ type }) => type);
    return kindsFit(found, wanted)
      ? []
      : [`${name}: ${box} holds ${found.join()} instead of ${wanted.join()}`];
  });
  const names = Object.entries(NAMES[name] ?? {}).flatMap(([box, wanted]) => {
    // Each child gives both its name and its member, as the table may use either. Only direct
    // children are asked; one that lies a box deeper does not count.
    const found = childrenOf(box).flatMap(({ props }) => [props.name, props.var]);
    // Children that are not listed may stand between the others: Role,x,Partner still passes for
    // Role,Partner.
    const order = found.filter((one) => wanted.includes(String(one)));
    return order.join() === wanted.join()
      ? []
      : [`${name}: ${box} does not hold ${wanted.join()} in this order`];
  });
  // Only a stated false will do. A member that is missing, or one that leaves its visibility open,
  // is reported too.
  const hidden = (HIDDEN[name] ?? []).flatMap((member) =>
    find(layout, member)?.props.visible === false
      ? []
      : [`${name}: ${member || 'it'} is not hidden at first`],
  );
  return [...places, ...names, ...hidden];
}
