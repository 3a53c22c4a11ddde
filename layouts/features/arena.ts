import { rich, txt } from '../kit/controls';
import { col, list } from '../kit/groups';
import { close, dialog, title, view } from '../kit/templates';

export const arena = [
  dialog('ArenaLog', { h: 760 }, title('m_txt_Title', '战斗记录'), list('m_list_Log', 'ArenaLogItem', { w: 510, grow: 1 }), close()),

  view(
    'ArenaLogItem',
    { surface: 'night' },
    col(
      { w: 510, gap: 2, across: 'stretch' },
      txt('m_txt_Time', '', { look: 'small', sample: '3小时前' }),
      rich('m_div_Des', { w: 500, lines: 2, sample: '你挑战了 <span color="#7ff0ec">星野</span>，大获全胜！' }),
    ),
  ),
];
