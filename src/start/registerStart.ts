/*
 * Registers the few classes and login models that the start scene needs before the rest of the
 * game is loaded. It must not import features, because whatever it imports lands in the first
 * chunk.
 */
import { Game } from '../core/app/Game';
import { AccountEntity } from '../core/login/AccountEntity';
import { ServerInfoEntity } from '../core/login/ServerInfoEntity';
import { classes } from '../platform/layout/ClassRegistry';
import { Index } from '../view/start/Index';
import { ServerChange } from '../view/start/ServerChange';
import { ServerGroupItem } from '../view/start/ServerGroupItem';
import { ServerItem } from '../view/start/ServerItem';
import { Animation } from '../widgets/anim/Animation';

/** The classes that the layouts of the start scene name. */
export function registerStartClasses(): void {
  classes.add('runtime.Animation', Animation);
  classes.add('script/view/zel/Index', Index);
  // The shorthand keys keep the names as strings, so they hold even if a build shortens the class
  // names.
  for (const [name, screen] of Object.entries({ ServerChange, ServerGroupItem, ServerItem })) {
    classes.add(`runtime.${name}`, screen);
  }
}

/** The models that log the player in. */
export function registerStartModels(): void {
  Game.registerSEntity('accountEntity', AccountEntity);
  Game.registerSEntity('serverInfoEntity', ServerInfoEntity);
}
