import { clock } from '../clock/Clock';
import { OutOfReach } from '../files/FileSource';
import type { SoundDevice } from '../sound/SoundPlayer';
import { browserFiles } from './BrowserFiles';

/** Before music that was out of reach is asked for again. */
const PAUSE = 3000;

function complain(address: string): undefined {
  console.warn(`cannot play "${address}"`);
}

/**
 * Effects are decoded once and played by the audio context; music streams through an element. Browsers
 * allow sound only after the first touch: until then effects are dropped and the music waits.
 */
export class BrowserSound implements SoundDevice {
  private context: AudioContext | undefined;
  private readonly decoded = new Map<string, Promise<AudioBuffer | undefined>>();
  private readonly sources = new Map<string, Set<AudioBufferSourceNode>>();
  private readonly music = new Audio();
  private awaitedMusic = '';
  private wantsMusic = false;
  private paused = false;

  constructor() {
    const unlock = (): void => {
      this.context ??= new AudioContext();
      void this.context.resume();
      this.play();
    };
    // On some iPhones a lifted finger lets sound begin in "touchend" or "click" only.
    for (const event of ['pointerup', 'touchend', 'click', 'keydown'])
      addEventListener(event, unlock, { capture: true });
    this.music.onerror = () => void this.awaitMusic(this.music.src);
    this.music.onplaying = () => (this.awaitedMusic = '');
  }

  playEffect(address: string, volume: number, ended: () => void): void {
    const { context } = this;
    if (!context || context.state !== 'running' || this.paused) return ended();
    void this.decode(context, address).then((buffer) => {
      if (!buffer || this.paused) return ended();
      const source = context.createBufferSource();
      const gain = context.createGain();
      gain.gain.value = volume;
      source.buffer = buffer;
      source.connect(gain).connect(context.destination);
      const playing = this.sources.get(address) ?? new Set();
      this.sources.set(address, playing.add(source));
      source.onended = () => {
        playing.delete(source);
        ended();
      };
      source.start();
    });
  }

  stopEffect(address: string): void {
    for (const source of this.sources.get(address) ?? []) source.stop();
  }

  startMusic(address: string, volume: number, loop: boolean): void {
    this.music.src = address;
    this.music.volume = volume;
    this.music.loop = loop;
    this.wantsMusic = true;
    this.play();
  }

  setMusicVolume(volume: number): void {
    this.music.volume = volume;
  }

  stopMusic(): void {
    this.wantsMusic = false;
    this.music.pause();
  }

  pause(paused: boolean): void {
    this.paused = paused;
    if (paused) {
      // What is left of an effect would play when the player comes back.
      for (const address of this.sources.keys()) this.stopEffect(address);
      // Even a silent context keeps the processor awake.
      void this.context?.suspend();
      this.music.pause();
    } else {
      void this.context?.resume();
      this.play();
    }
  }

  /** The element takes "ask again later" for a broken file, so it gets a second try when the file is there. */
  private async awaitMusic(address: string): Promise<void> {
    if (address === this.awaitedMusic) return complain(address);
    this.awaitedMusic = address;
    try {
      await browserFiles.bytes(address);
    } catch (error) {
      if (!(error instanceof OutOfReach)) return complain(address);
      this.awaitedMusic = '';
      return clock.timers.once(PAUSE, this, this.reloadMusic, address);
    }
    this.reloadMusic(address);
  }

  private reloadMusic(address: string): void {
    if (this.music.src !== address) return;
    this.music.load();
    this.play();
  }

  private play(): void {
    // A refusal only means that the player has not touched the page yet.
    if (this.wantsMusic && !this.paused && this.music.paused) this.music.play().catch(() => {});
  }

  private decode(context: AudioContext, address: string): Promise<AudioBuffer | undefined> {
    let buffer = this.decoded.get(address);
    if (!buffer) {
      buffer = browserFiles
        .bytes(address)
        .then((bytes) => context.decodeAudioData(bytes))
        .catch((error: unknown) => {
          if (error instanceof OutOfReach) this.decoded.delete(address);
          return complain(address);
        });
      this.decoded.set(address, buffer);
    }
    return buffer;
  }
}
