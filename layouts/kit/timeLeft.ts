import { txt, type TextOptions } from './controls';
import type { Piece } from './Piece';

/** The time that is left, after words that go with it when it is over. */
export function timeLeft(member: string, options: TextOptions, caption = '剩余时间：'): Piece {
  const words = txt('', caption, { look: 'note', x: 0, props: { centerY: 0 } });
  const time = txt(member, '', options);
  const room = words.natural![0];
  const [width, height] = time.natural!;
  time.control!.props.padding = `0,0,0,${room}`;
  return { ...time, natural: [room + width, height], pieces: [words] };
}
