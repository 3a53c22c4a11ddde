import { setTimeout as wait } from 'node:timers/promises';
import { MAPS } from '../../art/cast';
import { tiledMap } from '../../art/maps/tiled';
import { buildData } from '../../content/data';
import { languageTable } from '../../content/texts';
import { clientConfig } from '../../server/clientConfig';
import { type Services, startServices } from '../../server/services/startServices';
import { HeadlessClient } from '../../server/testing/HeadlessClient';
import { MORNING } from '../../server/testing/morning';
import { WebServer } from '../../server/web/WebServer';
import { Game } from '../../src/core/app/Game';
import { Scene } from '../../src/core/screen/Scene';
import { setTableSource, useJson } from '../../src/defs/tables/access';
import { setLangTexts } from '../../src/defs/util/lang';
import { clock } from '../../src/platform/clock/Clock';
import { files } from '../../src/platform/files/Files';
import { classes } from '../../src/platform/layout/ClassRegistry';
import { registerClasses } from '../../src/start/registerClasses';
import { Index } from '../../src/view/start/Index';
import { registerCheckers } from '../../src/points/registerCheckers';
import { useQuietFiles } from './quietFiles';

const FRAME = 16;
/** Frames between two looks at the connection. */
const TURN = 6;
const SEED = 1;

/** The whole game with its local services, without a screen and as fast as the machine plays it. */
export class PlayedGame {
  readonly services: Services;
  readonly client: HeadlessClient;
  private readonly web: WebServer;

  private constructor(web: WebServer, services: Services, client: HeadlessClient) {
    this.web = web;
    this.services = services;
    this.client = client;
  }

  static async start(): Promise<PlayedGame> {
    const web = new WebServer();
    clock.now = MORNING;
    const services = startServices(web, { seed: SEED, now: () => clock.now });
    const client = new HeadlessClient(await web.listen(0));
    Game.instance.config.openMap = clientConfig.openMap;
    const data = buildData();
    setTableSource({ loaded: (path) => data[path], remoteUrl: () => '', fetch: () => {} });
    useJson(true);
    setLangTexts(languageTable());
    await useQuietFiles();
    for (const map of MAPS) files.put(`map/${map.id}.json`, tiledMap(map));
    if (classes.names.length === 0) registerClasses();
    registerCheckers();
    return new PlayedGame(web, services, client);
  }

  /** A new player comes into the game. */
  async enter(account: string): Promise<void> {
    await this.client.enter('Register', account);
    for (const url of [Index.url_ui, Index.url_fight]) {
      const open = Scene.viewList.length;
      Scene.loadView(url, Scene.topViewInfo);
      await this.client.until(() => Scene.viewList.length > open);
    }
  }

  /** Lets game time pass. */
  async pass(ms: number): Promise<void> {
    await this.passUntil(() => false, ms);
  }

  /** Lets game time pass to the frame in which something is so; false when that takes too long. */
  async passUntil(isSo: () => boolean, longest: number): Promise<boolean> {
    const end = clock.now + longest;
    let isNow = isSo();
    for (let frame = 1; !isNow && clock.now < end; frame++) {
      clock.step(FRAME);
      if (frame % TURN === 0) await this.settle();
      isNow = isSo();
    }
    await this.settle();
    return isNow;
  }

  /** Lets all arrive that is on its way, so that a busy machine changes nothing in the course of the game. */
  private async settle(): Promise<void> {
    const { schedule, turns } = this.services.game;
    schedule.runDue();
    await this.client.echo();
    await new Promise<void>((answered) => turns.add(answered));
    await this.client.echo();
    // A new connection takes its time, however fast the game goes.
    if (!this.client.inGame) await wait(1);
    this.client.frames.length = 0;
  }

  mine<T>(key: number): T {
    return Game.getEntity('userEntity').get<T>(key)!;
  }

  async close(): Promise<void> {
    this.client.close();
    await this.services.close();
    await this.web.close();
  }
}
