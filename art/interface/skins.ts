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
}

const BUTTON = { size: [200, 73], sizeGrid: '26,36,32,36', stateNum: 3 } as const;
const SMALL = { size: [134, 62], sizeGrid: '22,24,26,24', stateNum: 3 } as const;
const MINI = { size: [110, 52], sizeGrid: '20,22,24,22', stateNum: 3 } as const;

export const SKINS = {
  buttonEmber: { skin: 'ui_comm1/button_ember.png', ...BUTTON },
  buttonViolet: { skin: 'ui_comm1/button_violet.png', ...BUTTON },
  buttonRose: { skin: 'ui_comm1/button_rose.png', ...BUTTON },
  buttonGrey: { skin: 'ui_comm1/button_grey.png', ...BUTTON },
  buttonStart: { skin: 'ui_comm1/button_start.png', size: [300, 84], sizeGrid: '30,36,40,36', stateNum: 3 },
  smallEmber: { skin: 'ui_comm1/small_ember.png', ...SMALL },
  smallViolet: { skin: 'ui_comm1/small_violet.png', ...SMALL },
  smallRose: { skin: 'ui_comm1/small_rose.png', ...SMALL },
  smallGrey: { skin: 'ui_comm1/small_grey.png', ...SMALL },
  miniEmber: { skin: 'ui_comm1/mini_ember.png', ...MINI },
  miniViolet: { skin: 'ui_comm1/mini_violet.png', ...MINI },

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
  hscroll: { skin: 'ui_comm1/hscroll.png', size: [48, 8], sizeGrid: '0,5,0,5' },
  hscrollBar: { skin: 'ui_comm1/hscroll_bar.png', size: [48, 8], sizeGrid: '0,5,0,5' },
  progressExp: { skin: 'ui_comm1/progress_exp.png', size: [160, 17], sizeGrid: '8,9,8,9' },
  progressExpBar: { skin: 'ui_comm1/progress_exp_bar.png', size: [160, 17], sizeGrid: '8,9,8,9' },
  progressLife: { skin: 'ui_comm1/progress_life.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressLifeBar: { skin: 'ui_comm1/progress_life_bar.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressFoe: { skin: 'ui_comm1/progress_foe.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressFoeBar: { skin: 'ui_comm1/progress_foe_bar.png', size: [84, 11], sizeGrid: '5,6,5,6' },
  progressTask: { skin: 'ui_comm1/progress_task.png', size: [160, 24], sizeGrid: '11,13,11,13' },
  progressTaskBar: { skin: 'ui_comm1/progress_task_bar.png', size: [160, 24], sizeGrid: '11,13,11,13' },
  progressBoss: { skin: 'ui_comm1/progress_boss.png', size: [200, 30], sizeGrid: '14,16,14,16' },
  progressBossBar: { skin: 'ui_comm1/progress_boss_bar.png', size: [200, 30], sizeGrid: '14,16,14,16' },

  paper: { skin: 'ui_comm1/paper.png', size: [80, 80], sizeGrid: '20,20,24,20' },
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
} as const satisfies Record<string, Skin>;

export type SkinName = keyof typeof SKINS;
