import { clock } from '../../platform/clock/Clock';
import { files } from '../../platform/files/Files';
import { sound } from '../../platform/sound/SoundPlayer';
import { callHook, platform } from '../bridge/platform';
import type { ClientConfig } from './ClientConfig';

/** Completes an address with the kind of file that the device plays. */
export function formatAudioUrl(address: string): string {
  if (address.includes('.mp3') || address.includes('.ogg')) return address;
  return address + (platform.os ? '.ogg' : '.mp3');
}

/** Sounds and music as far as the player wants them. One effect starts in a frame. */
export class GameSound {
  private readonly queue: string[] = [];

  constructor(private readonly config: () => ClientConfig) {}

  playSound(address: string): void {
    if (!this.config().soundEnable || callHook('fixed_playSound', address)) return;
    this.queue.push(formatAudioUrl(address));
    clock.timers.callLater(this, this.playSoundInQueue);
  }

  private playSoundInQueue(): void {
    const next = this.queue.shift();
    if (next === undefined) return;
    sound.playEffect(files.address(next));
    clock.timers.callLater(this, this.playSoundInQueue);
  }

  stopSound(address?: string): void {
    if (callHook('fixed_stopSound', address)) return;
    if (address) sound.stopEffect(files.address(formatAudioUrl(address)));
    else sound.stopAllEffects();
  }

  /** Music that plays already goes on. */
  playMusic(address: string, loop = true): void {
    if (!this.config().musicEnable || callHook('fixed_playMusic', address)) return;
    sound.musicVolume = 1;
    if (!sound.musicAddress.includes(files.address(address))) sound.playMusic(files.address(address), loop);
  }

  stopMusic(): void {
    if (callHook('fixed_stopMusic')) return;
    sound.musicVolume = 0;
    sound.stopMusic();
  }

  /** Plays what a talk says, and tells its address. */
  playTalk(id: number | string): string | undefined {
    const address = this.config().talkMusic?.[id];
    if (address) this.playSound(address);
    return address;
  }
}
