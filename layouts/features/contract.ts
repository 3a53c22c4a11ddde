/*
 * Builds two dialogs for contracts: one compares the worn contract with the candidates for its
 * place, the other raises a contract's stars and has a second face for the highest star.
 */
import { candidates, facts, worn, wornStamp } from '../kit/choosing';
import { btn, img, item, txt } from '../kit/controls';
import { box, hbox, vbox } from '../kit/groups';
import { icons } from '../kit/samples';
import { close, dialog, title } from '../kit/templates';

const CONTRACT =
  '<span color="#ce7200">天使契约·三星</span><br>攻击：<span color="#360a0a">12850</span><br>' +
  '生命：<span color="#360a0a">98640</span><br>暴击：<span color="#360a0a">980</span>';

const choose = dialog(
  'ContractChoose',
  { h: 900 },
  title('m_txt_Title', '', { sample: '更换契约' }),
  worn(facts('m_div_CurPro', 160, CONTRACT), wornStamp()),
  candidates('ContractChooseItem'),
  close(),
);

/**
 * Both faces of the star dialog spread this, so they cover the same room and only one may be
 * visible at a time.
 */
const INSIDE = { x: 0, y: 40, w: 580, h: 620 } as const;

/**
 * The group for the highest star begins hidden. Its button stands at the same 190 and 528 as the
 * one for raising, so the foot looks alike on both faces.
 */
const star = dialog(
  'ContractUpStar',
  { h: 690 },
  title('m_txt_Title', '提升星级'),
  box(
    'm_grp_Content',
    { ...INSIDE, props: { mouseThrough: true } },
    img('', 'well', { x: 24, y: 22, w: 532, h: 160 }),
    item('m_item_Cur', { x: 120, y: 52 }),
    img('', 'arrow', { x: 266, y: 76, w: 48, h: 53 }),
    item('m_item_Next', { x: 360, y: 52 }),
    img('', 'paper', { x: 24, y: 194, w: 532, h: 140 }),
    txt('', '升星效果：', { x: 48, y: 206, look: 'value', surface: 'paper' }),
    vbox('m_grp_Info', { x: 48, y: 244, w: 484, gap: 8 }),
    txt('', '升星消耗：', { x: 48, y: 350, look: 'gold' }),
    hbox('m_grp_Cost', { x: 48, y: 384, h: 100, gap: 18, props: { centerX: 0 }, sample: icons(2) }),
    txt('m_txt_NeedLv', '', { x: 290, y: 350, w: 242, look: 'bad', text: 'right' }),
    btn('m_btn_UpStar', '升星', { x: 190, y: 528 }),
  ),
  box(
    'm_grp_Max',
    { ...INSIDE, hidden: true },
    img('', 'glow', { x: 150, y: 70, w: 280, h: 280 }),
    item('m_item_Max', { x: 230, y: 150, scale: 1.2 }),
    txt('', '星级已达最高', { x: 40, y: 340, w: 500, look: 'head', text: 'center' }),
    btn('', '确定', { name: 'sure', x: 190, y: 528 }),
  ),
  close(),
);

export const contracts = [choose, star];
