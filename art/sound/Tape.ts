import { RATE, silence, swell, type Wave } from './wave';

const INAUDIBLE = 0.004;

/** Two channels onto which sounds are laid. On a loop, what rings over the end is heard at the start. */
export class Tape {
  left: Wave;
  right: Wave;

  constructor(
    seconds: number,
    readonly loops = false,
  ) {
    this.left = silence(seconds);
    this.right = silence(seconds);
  }

  get seconds(): number {
    return this.left.length / RATE;
  }

  /** `side` goes from -1, left, to 1, right. */
  lay(wave: Wave, at: number, gain = 1, side = 0): void {
    const { left, right, loops } = this;
    const angle = ((side + 1) * Math.PI) / 4;
    const [toLeft, toRight] = [Math.cos(angle) * gain, Math.sin(angle) * gain];
    let place = Math.round(at * RATE);
    if (loops) place = ((place % left.length) + left.length) % left.length;
    for (let i = place < 0 ? -place : 0; i < wave.length; i++) {
      let to = place + i;
      if (to >= left.length) {
        if (!loops) break;
        to %= left.length;
      }
      left[to] += wave[i] * toLeft;
      right[to] += wave[i] * toRight;
    }
  }

  mix({ left, right }: Tape): void {
    for (let i = 0; i < left.length; i++) {
      this.left[i] += left[i];
      this.right[i] += right[i];
    }
  }

  amplify(decibels: number): void {
    const gain = 10 ** (decibels / 20);
    for (const channel of [this.left, this.right])
      for (let i = 0; i < channel.length; i++) channel[i] *= gain;
  }

  /** Cuts off the end when nothing can be heard any more. */
  trim(): void {
    const { left, right } = this;
    const loudest = left.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
    let last = left.length - 1;
    while (last > 0 && Math.abs(left[last]) + Math.abs(right[last]) < loudest * INAUDIBLE) last--;
    this.left = swell(left.slice(0, last), 0, 0.03);
    this.right = swell(right.slice(0, last), 0, 0.03);
  }
}
