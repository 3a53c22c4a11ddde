/**
 * The theme's own pictures by short name. The keys are those of a layout node, so that a row can be spread
 * into its properties; `size` is one state of the picture in design pixels.
 */
export interface Skin {
  readonly skin: string;
  readonly size: readonly [width: number, height: number];
  /** Edges that keep their size when the picture is stretched: top, right, bottom, left. */
  readonly sizeGrid?: string;
  /** States from top to bottom: up, over, and down or chosen. */
  readonly stateNum?: number;
  /** A light that fades out so slowly that a page's few shades would show as rings. */
  readonly soft?: boolean;
}

const BUTTON = { size: [200, 73], sizeGrid: '26,36,32,36', stateNum: 3 } as const;
const SMALL = { size: [134, 62], sizeGrid: '22,24,26,24', stateNum: 3 } as const;
const MINI = { size: [110, 52], sizeGrid: '20,22,24,22', stateNum: 3 } as const;

export const SKINS = {
  buttonEmber: { skin: 'ui_comm1/button_ember.png', ...BUTTON },
  buttonViolet: { skin: 'ui_comm1/button_violet.png', ...BUTTON },
  buttonRose: { skin: 'ui_comm1/button_rose.png', ...BUTTON },
  buttonGrey: { skin: 'ui_comm1/button_grey.png', ...BUTTON },
  /** Of several the chosen one is a fact, and no longer looks like a button. */
  buttonChoice: { skin: 'ui_comm1/button_choice.png', ...BUTTON },
  buttonStart: { skin: 'ui_comm1/button_start.png', size: [300, 84], sizeGrid: '30,36,40,36', stateNum: 3 },
  smallEmber: { skin: 'ui_comm1/small_ember.png', ...SMALL },
  smallViolet: { skin: 'ui_comm1/small_violet.png', ...SMALL },
  smallRose: { skin: 'ui_comm1/small_rose.png', ...SMALL },
  smallGrey: { skin: 'ui_comm1/small_grey.png', ...SMALL },
  miniEmber: { skin: 'ui_comm1/mini_ember.png', ...MINI },
  miniViolet: { skin: 'ui_comm1/mini_violet.png', ...MINI },
  /** For plain pictures that take taps. */
  miniStill: { skin: 'ui_comm1/mini_still.png', size: MINI.size, sizeGrid: MINI.sizeGrid },

  stepLess: { skin: 'ui_comm1/step_less.png', size: [50, 52], stateNum: 3 },
  stepMore: { skin: 'ui_comm1/step_more.png', size: [50, 52], stateNum: 3 },
  stepLeast: { skin: 'ui_comm1/step_least.png', size: [76, 52], stateNum: 3 },
  stepMost: { skin: 'ui_comm1/step_most.png', size: [76, 52], stateNum: 3 },

  back: { skin: 'ui_comm1/button_back.png', size: [58, 58], stateNum: 3 },
  help: { skin: 'ui_comm1/button_help.png', size: [58, 58], stateNum: 3 },
  close: { skin: 'ui_comm1/button_close.png', size: [60, 60], stateNum: 3 },
  plus: { skin: 'ui_comm1/button_plus2.png', size: [38, 38], stateNum: 3 },
  roundTool: { skin: 'ui_comm1/button_round.png', size: [72, 72], stateNum: 3 },

  tab: { skin: 'ui_comm1/tab.png', size: [120, 58], sizeGrid: '24,20,22,20', stateNum: 3 },
  tabSide: { skin: 'ui_comm1/tab_side.png', size: [120, 72], sizeGrid: '28,20,22,20', stateNum: 3 },
  check: { skin: 'ui_comm1/check_select_red.png', size: [40, 40], stateNum: 3 },
  radio: { skin: 'ui_comm1/radio.png', size: [36, 36], stateNum: 3 },
  input: { skin: 'ui_comm1/input.png', size: [160, 48], sizeGrid: '16,16,16,16' },
  inputFocus: { skin: 'ui_comm1/input_focus.png', size: [160, 48], sizeGrid: '16,16,16,16' },

  // The moving part of a bar has the name of its track and "_bar".
  vscroll: { skin: 'ui_comm1/vscroll.png', size: [8, 48], sizeGrid: '5,0,5,0' },
  vscrollBar: { skin: 'ui_comm1/vscroll_bar.png', size: [8, 48], sizeGrid: '5,0,5,0' },
  /** In the lower corner, while there is more below it. */
  vscrollMore: { skin: 'ui_comm1/vscroll_more.png', size: [45, 45] },
  hscroll: { skin: 'ui_comm1/hscroll.png', size: [48, 8], sizeGrid: '0,5,0,5' },
  hscrollBar: { skin: 'ui_comm1/hscroll_bar.png', size: [48, 8], sizeGrid: '0,5,0,5' },
  progressExp: { skin: 'ui_comm1/progress_exp.png', size: [160, 17], sizeGrid: '8,9,8,9' },
  progressExpBar: { skin: 'ui_comm1/progress_exp_bar.png', size: [160, 17], sizeGrid: '8,9,8,9' },
  progressLife: { skin: 'ui_comm1/progress_life.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressLifeBar: { skin: 'ui_comm1/progress_life_bar.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressLow: { skin: 'ui_comm1/progress_low.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressLowBar: { skin: 'ui_comm1/progress_low_bar.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressLost: { skin: 'ui_comm1/progress_lost.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressFellow: { skin: 'ui_comm1/progress_fellow.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressFellowBar: { skin: 'ui_comm1/progress_fellow_bar.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressFoe: { skin: 'ui_comm1/progress_foe.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressFoeBar: { skin: 'ui_comm1/progress_foe_bar.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressShield: { skin: 'ui_comm1/progress_shield.png', size: [80, 4], sizeGrid: '1,2,1,2' },
  progressShieldBar: { skin: 'ui_comm1/progress_shield_bar.png', size: [80, 4], sizeGrid: '1,2,1,2' },
  progressTask: { skin: 'ui_comm1/progress_task.png', size: [160, 24], sizeGrid: '11,13,11,13' },
  progressTaskBar: { skin: 'ui_comm1/progress_task_bar.png', size: [160, 24], sizeGrid: '11,13,11,13' },
  progressGuard: { skin: 'ui_comm1/progress_guard.png', size: [200, 30], sizeGrid: '14,16,14,16' },
  progressGuardBar: { skin: 'ui_comm1/progress_guard_bar.png', size: [200, 30], sizeGrid: '14,16,14,16' },
  progressBoss: { skin: 'ui_comm1/progress_boss.png', size: [200, 30], sizeGrid: '14,16,14,16' },
  progressBossBar: { skin: 'ui_comm1/progress_boss_bar.png', size: [200, 30], sizeGrid: '14,16,14,16' },

  paper: { skin: 'ui_comm1/paper.png', size: [80, 80], sizeGrid: '20,20,24,20' },
  /** Decorates paper that often stays empty. */
  paperMoon: { skin: 'ui_comm1/paper_moon.png', size: [152, 168] },
  night: { skin: 'ui_comm1/night.png', size: [80, 96], sizeGrid: '44,20,24,20' },
  well: { skin: 'ui_comm1/well.png', size: [80, 80], sizeGrid: '24,20,20,20' },
  shade: { skin: 'ui_comm1/shade.png', size: [48, 48], sizeGrid: '16,16,16,16' },
  dialog: { skin: 'ui_comm1/dialog.png', size: [200, 200], sizeGrid: '56,50,60,50' },
  /** Its seal stands out over the upper edge: the frame itself starts 30 pixels lower. */
  messageBox: { skin: 'ui_comm1/s9_bg19.png', size: [564, 338], sizeGrid: '90,50,50,50' },
  ribbon: { skin: 'ui_comm1/dialog_ribbon.png', size: [240, 74], sizeGrid: '0,60,0,60' },
  plate: { skin: 'ui_comm1/plate.png', size: [188, 42], sizeGrid: '20,24,20,24' },
  money: { skin: 'ui_comm1/money.png', size: [160, 36], sizeGrid: '17,20,17,20' },
  cost: { skin: 'ui_comm1/cost.png', size: [568, 80], sizeGrid: '0,20,0,140' },
  redDot: { skin: 'ui_comm1/ico_red.png', size: [28, 28] },

  /** Names of sections on paper; the line runs out to the right. */
  headingLine: { skin: 'ui_comm1/heading_line.png', size: [240, 16], sizeGrid: '0,10,0,24' },
  lineAcross: { skin: 'ui_comm1/line_across.png', size: [200, 2], sizeGrid: '0,40,0,40' },
  lineDown: { skin: 'ui_comm1/line_down.png', size: [2, 120], sizeGrid: '30,0,30,0' },
  arrow: { skin: 'ui_comm1/arrow.png', size: [40, 44] },
  previous: { skin: 'ui_comm1/previous.png', size: [44, 56] },
  next: { skin: 'ui_comm1/next.png', size: [44, 56] },
  bubble: { skin: 'ui_comm1/say_pop.png', size: [120, 74], sizeGrid: '20,20,40,70' },
  /** Lies over the whole screen behind something special. */
  veil: { skin: 'ui_comm1/veil.png', size: [16, 16], sizeGrid: '4,4,4,4' },
  /** White shapes that cut a picture out. */
  maskRound: { skin: 'ui_comm1/mask_round.png', size: [100, 100] },
  maskSquare: { skin: 'ui_comm1/mask_square.png', size: [92, 92], sizeGrid: '14,14,14,14' },
  /** Lets a line of words fade out at its right end. */
  maskLine: { skin: 'ui_comm1/mask_line.png', size: [64, 8], sizeGrid: '0,34,0,4' },

  titleBar: { skin: 'ui_comm2/title_bar.png', size: [640, 92], sizeGrid: '4,0,84,0' },
  playerBar: { skin: 'ui_comm2/player_bar.png', size: [640, 124], sizeGrid: '4,0,116,0' },
  cityBar: { skin: 'ui_comm2/city_bar.png', size: [640, 168] },
  cityFoot: { skin: 'ui_comm2/city_foot.png', size: [640, 156], sizeGrid: '46,4,10,8' },
  /** Keeps the icons under the player bar readable on any ground. */
  headerFade: { skin: 'ui_comm2/header_fade.png', size: [640, 130] },
  heroBar: { skin: 'ui_comm2/hero_bar.png', size: [640, 165] },
  /** Its dome stands 22 pixels over the bar itself. */
  menuBar: { skin: 'ui_comm2/menu_bar.png', size: [640, 114] },
  menuFight: { skin: 'ui_comm2/menu_fight.png', size: [124, 106] },
  menuFightOn: { skin: 'ui_comm2/menu_fight_on.png', size: [124, 106] },
  menuRole: { skin: 'ui_comm2/menu_role.png', size: [86, 84] },
  menuRoleOn: { skin: 'ui_comm2/menu_role_on.png', size: [86, 84] },
  menuPartner: { skin: 'ui_comm2/menu_partner.png', size: [86, 84] },
  menuPartnerOn: { skin: 'ui_comm2/menu_partner_on.png', size: [86, 84] },
  menuMake: { skin: 'ui_comm2/menu_make.png', size: [86, 84] },
  menuMakeOn: { skin: 'ui_comm2/menu_make_on.png', size: [86, 84] },
  menuPromote: { skin: 'ui_comm2/menu_promote.png', size: [86, 84] },
  menuPromoteOn: { skin: 'ui_comm2/menu_promote_on.png', size: [86, 84] },
  menuBag: { skin: 'ui_comm2/menu_bag.png', size: [86, 84] },
  menuBagOn: { skin: 'ui_comm2/menu_bag_on.png', size: [86, 84] },
  menuShop: { skin: 'ui_comm2/menu_shop.png', size: [86, 84] },
  menuShopOn: { skin: 'ui_comm2/menu_shop_on.png', size: [86, 84] },
  menuFightLight: { skin: 'ui_comm2/menu_fight_light.png', size: [124, 106] },
  chatLine: { skin: 'ui_comm2/chat_line.png', size: [624, 42], sizeGrid: '0,48,0,52' },
  taskBox: { skin: 'ui_comm2/task_box.png', size: [250, 72], sizeGrid: '24,24,24,24' },
  /** Rings and frames lie over a head that they surround; the head fills them but for the rim. */
  ringRound: { skin: 'ui_comm2/ring_round.png', size: [100, 103] },
  ringSquare: { skin: 'ui_comm2/ring_square.png', size: [106, 109], sizeGrid: '20,20,24,20' },
  ringBoss: { skin: 'ui_comm2/ring_boss.png', size: [124, 128] },
  heroSlot: { skin: 'ui_comm2/hero_slot.png', size: [84, 84] },
  heroSlotChosen: { skin: 'ui_comm2/hero_slot_chosen.png', size: [90, 90] },

  hudMercenary: { skin: 'ui_comm2/hud_mercenary.png', size: [80, 80] },
  hudDuel: { skin: 'ui_comm2/hud_duel.png', size: [80, 80] },
  hudDungeon: { skin: 'ui_comm2/hud_dungeon.png', size: [80, 80] },
  hudBoss: { skin: 'ui_comm2/hud_boss.png', size: [80, 80] },
  hudAbyss: { skin: 'ui_comm2/hud_abyss.png', size: [80, 80] },
  hudCity: { skin: 'ui_comm2/hud_city.png', size: [80, 80] },
  hudMail: { skin: 'ui_comm2/hud_mail.png', size: [80, 80] },
  hudTask: { skin: 'ui_comm2/hud_task.png', size: [80, 80] },
  hudAchievement: { skin: 'ui_comm2/hud_achievement.png', size: [80, 80] },
  hudInvite: { skin: 'ui_comm2/hud_invite.png', size: [80, 80] },
  hudRecord: { skin: 'ui_comm2/hud_record.png', size: [80, 80] },
  hudStop: { skin: 'ui_comm2/hud_stop.png', size: [80, 80] },
  hudSave: { skin: 'ui_comm2/hud_save.png', size: [80, 80] },
  hudShare: { skin: 'ui_comm2/hud_share.png', size: [80, 80] },
  hudLeave: { skin: 'ui_comm2/hud_leave.png', size: [80, 80] },
  hudRank: { skin: 'ui_comm2/hud_rank.png', size: [80, 80] },
  hudReward: { skin: 'ui_comm2/hud_reward.png', size: [80, 80] },
  hudInspire: { skin: 'ui_comm2/hud_inspire.png', size: [80, 80] },
  toolPets: { skin: 'ui_comm2/tool_pets.png', size: [84, 84] },
  toolInherit: { skin: 'ui_comm2/tool_inherit.png', size: [84, 84] },
  toolContract: { skin: 'ui_comm2/tool_contract.png', size: [84, 84] },
  toolProperties: { skin: 'ui_comm2/tool_properties.png', size: [84, 84] },
  toolDetails: { skin: 'ui_comm2/tool_details.png', size: [84, 84] },

  rankPlace: { skin: 'ui_comm2/rank_place.png', size: [54, 60] },
  skillSlot: { skin: 'ui_comm2/skill_slot.png', size: [64, 67] },
  skillSlotLocked: { skin: 'ui_comm2/skill_slot_locked.png', size: [64, 67] },
  ribbonVictory: { skin: 'ui_comm2/ribbon_victory.png', size: [480, 96] },
  ribbonDefeat: { skin: 'ui_comm2/ribbon_defeat.png', size: [480, 96] },
  moonVictory: { skin: 'ui_comm2/moon_victory.png', size: [260, 260] },
  moonDefeat: { skin: 'ui_comm2/moon_defeat.png', size: [260, 260] },
  moonGrade: { skin: 'ui_comm2/moon_grade.png', size: [260, 260] },
  /** Turns slowly behind a moon. */
  rays: { skin: 'ui_comm2/rays.png', size: [430, 430] },
  glow: { skin: 'ui_comm2/glow.png', size: [200, 200], soft: true },
  rewardBand: { skin: 'ui_comm2/reward_band.png', size: [640, 160], sizeGrid: '10,0,10,0' },
  /** The window of moonlight behind a hero, and what the hero stands on. */
  heroWindow: { skin: 'ui_comm2/hero_window.png', size: [378, 430] },
  pedestal: { skin: 'ui_comm2/pedestal.png', size: [244, 56] },
} as const satisfies Record<string, Skin>;

export type SkinName = keyof typeof SKINS;
