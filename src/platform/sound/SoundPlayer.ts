/** Plays sounds where there are loudspeakers. */
export interface SoundDevice {
  playEffect(address: string, volume: number, ended: () => void): void;
  stopEffect(address: string): void;
  startMusic(address: string, volume: number, loop: boolean): void;
  setMusicVolume(volume: number): void;
  stopMusic(): void;
  /** Silence while the program is in the background. */
  pause(paused: boolean): void;
}

export const SILENT: SoundDevice = {
  playEffect: () => {},
  stopEffect: () => {},
  startMusic: () => {},
  setMusicVolume: () => {},
  stopMusic: () => {},
  pause: () => {},
};

/** Effects by address, and one channel of music that remembers what it plays. */
export class SoundPlayer {
  device: SoundDevice = SILENT;
  effectVolume = 1;

  /**
   * Unfinished plays by address. A count that would fall to 0 is removed instead, so a key here
   * means there is something to stop.
   */
  private readonly playing = new Map<string, number>();
  private music = '';
  private loudness = 1;

  playEffect(address: string): void {
    if (this.effectVolume <= 0) return;
    // Counted before the device is called: an `ended` that came at once would otherwise leave a
    // count of 1 behind.
    this.playing.set(address, (this.playing.get(address) ?? 0) + 1);
    this.device.playEffect(address, this.effectVolume, () => this.ended(address));
  }

  stopEffect(address: string): void {
    // Ends all overlapping plays of the address together; an address without a count does not
    // reach the device.
    if (this.playing.delete(address)) this.device.stopEffect(address);
  }

  stopAllEffects(): void {
    // A Map may lose the current key while it is iterated, and the others are still visited.
    for (const address of this.playing.keys()) this.stopEffect(address);
  }

  /** Address of the music that plays, "" for none. */
  get musicAddress(): string {
    return this.music;
  }

  get musicVolume(): number {
    return this.loudness;
  }
  set musicVolume(volume: number) {
    // Kept here too, so a volume set while no music plays holds for the next `playMusic`.
    this.loudness = volume;
    this.device.setMusicVolume(volume);
  }

  playMusic(address: string, loop = true): void {
    this.music = address;
    this.device.startMusic(address, this.loudness, loop);
  }

  stopMusic(): void {
    this.music = '';
    this.device.stopMusic();
  }

  private ended(address: string): void {
    // Two plays go from 2 to 1, then the key goes. An end reported after `stopEffect` finds no
    // key, reads 1 and deletes nothing.
    const left = (this.playing.get(address) ?? 1) - 1;
    if (left > 0) this.playing.set(address, left);
    else this.playing.delete(address);
  }
}

export const sound = new SoundPlayer();
