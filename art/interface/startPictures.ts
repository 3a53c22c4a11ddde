/** What the start scene shows besides its background. They share a small page, which comes first. */
export const START_PICTURES: ReadonlySet<string> = new Set([
  'ui_comm1/button_close.png',
  'ui_comm1/button_ember.png',
  'ui_comm1/button_start.png',
  'ui_comm1/button_violet.png',
  'ui_comm1/check_select_red.png',
  'ui_comm1/dialog.png',
  'ui_comm1/dialog_ribbon.png',
  'ui_comm1/input.png',
  'ui_comm1/line_down.png',
  'ui_comm1/mini_violet.png',
  'ui_comm1/msg_tip_bg.png',
  'ui_comm1/night.png',
  'ui_comm1/progress_life_bar.png',
  'ui_comm1/progress_task.png',
  'ui_comm1/s9_bg0.png',
  'ui_comm1/s9_bg19.png',
  'ui_comm1/shade.png',
  'ui_comm1/small_ember.png',
  'ui_comm1/small_violet.png',
  'ui_comm1/tab.png',
  'ui_comm1/vscroll.png',
  'ui_comm1/well.png',
  'ui_comm2/gain_arrow.png',
  'ui_index/index_tips.png',
  'ui_left/co_re_box2.png',
]);

/** The bars and buttons around the field, which the first fight waits for. The rest of their folders can come later. */
export const FIELD_PICTURES =
  /^ui_comm2\/(menu_|hud_|ring_|chat_line|task_box|moving_up|star_light|item_eff)|^ui_left\/(en_ico|en_arrow|co_re_box)/;
