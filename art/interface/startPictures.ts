/** What the start scene shows besides its background. They share a small page, which comes first. */
export const START_PICTURES: ReadonlySet<string> = new Set([
  'ui_comm1/button_close.png',
  'ui_comm1/button_ember.png',
  'ui_comm1/button_start.png',
  'ui_comm1/button_violet.png',
  'ui_comm1/check_select_red.png',
  'ui_comm1/dialog.png',
  'ui_comm1/dialog_ribbon.png',
  'ui_comm1/icon_heap.png',
  'ui_comm1/input.png',
  'ui_comm1/line_down.png',
  'ui_comm1/mini_violet.png',
  'ui_comm1/msg_tip_bg.png',
  'ui_comm1/night.png',
  'ui_comm1/progress_life_bar.png',
  'ui_comm1/progress_task.png',
  'ui_comm1/progress_task_bar.png',
  'ui_comm1/s9_bg0.png',
  'ui_comm1/s9_bg19.png',
  'ui_comm1/shade.png',
  'ui_comm1/small_ember.png',
  'ui_comm1/small_violet.png',
  'ui_comm1/tab.png',
  'ui_comm1/tab_side.png',
  'ui_comm1/vscroll.png',
  'ui_comm1/vscroll_bar.png',
  'ui_comm1/vscroll_more.png',
  'ui_comm1/well.png',
  'ui_comm2/gain_arrow.png',
  'ui_index/index_tips.png',
]);

/** How the names begin of what stands and flies around a newcomer's field. His fight waits only for these. */
const FIELD: Readonly<Record<string, string>> = {
  ui_comm1: 'button_plus2 combat_tip fy_rechage1 ico_ icon_heap mask_round mini_ember money progress_ txt_',
  ui_comm2: 'chat_line item_eff menu_ moving_up ring_ star_light task_box',
  ui_left: 'co_re_box en_arrow en_ico',
};

const FIELD_STARTS = Object.entries(FIELD).flatMap(([folder, names]) =>
  names.split(' ').map((name) => `${folder}/${name}`),
);

export const isOfField = (path: string): boolean => FIELD_STARTS.some((start) => path.startsWith(start));
