import { createMp3Encoder, createOggEncoder } from 'wasm-media-encoders';
import type { Tape } from './Tape';
import { RATE } from './wave';

type Encoder = Pick<Awaited<ReturnType<typeof createMp3Encoder>>, 'encode' | 'finalize'>;

const run = (encoder: Encoder, channels: readonly Float32Array[]): Buffer =>
  // each answer lies in memory that the next one takes
  Buffer.concat([Buffer.from(encoder.encode(channels)), Buffer.from(encoder.finalize())]);

const mono = ({ left, right }: Tape) => [left.map((value, i) => (value + right[i]) / 2)];

export async function musicFile({ left, right }: Tape): Promise<Buffer> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: 2, bitrate: 80, outputSampleRate: 32_000 });
  return run(encoder, [left, right]);
}

/** By the endings that devices ask for. */
export const soundFile: Readonly<Record<'mp3' | 'ogg', (tape: Tape) => Promise<Buffer>>> = {
  async mp3(tape) {
    const encoder = await createMp3Encoder();
    encoder.configure({ sampleRate: RATE, channels: 1, bitrate: 48, outputSampleRate: 32_000 });
    return run(encoder, mono(tape));
  },
  async ogg(tape) {
    const encoder = await createOggEncoder();
    encoder.configure({ sampleRate: RATE, channels: 1, vbrQuality: 0, oggSerialNo: 1 });
    return run(encoder, mono(tape));
  },
};
