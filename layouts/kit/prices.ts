import { scaled, txt } from './controls';
import { hbox } from './groups';
import type { Piece } from './Piece';

/** From the edges of a pack, 640 wide. */
const SIDE = 52;

const icon = (member: string): Piece => scaled(member, 30, { own: 40, sample: 'ui_comm1/ico_diamond.png' });
const caption = (words: string): Piece => txt('', words, { look: 'note' });

/**
 * What a pack usually costs, what it costs now, and what that saves, in line. Prices in money of the game have
 * its picture; those in real money name it.
 */
export function prices(y: number, pays: 'coins' | 'cash'): Piece[] {
  const inCoins = pays === 'coins';
  const unit = inCoins ? '' : '元';
  const line = { y, h: 34, gap: 4 };
  return [
    hbox(
      '',
      { ...line, x: SIDE },
      caption('平日价:'),
      ...(inCoins ? [icon('m_img_OldIcon')] : []),
      txt('m_txt_OldPrice', '', { look: 'note', sample: `1280${unit}`, props: { struck: true } }),
    ),
    hbox(
      '',
      { ...line, props: { centerX: 0 } },
      caption('限购价:'),
      ...(inCoins ? [icon('m_img_NewCost')] : []),
      txt('m_txt_NewPrice', '', { look: 'value', sample: `300${unit}` }),
    ),
    hbox(
      '',
      { ...line, right: SIDE },
      ...(inCoins ? [caption('立减'), icon('m_img_SubIcon')] : []),
      txt('m_txt_SubNum', '', { look: 'good', size: 20, sample: inCoins ? '980!!' : '立减980元' }),
    ),
  ];
}
