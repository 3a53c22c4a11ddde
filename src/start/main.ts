import { openPage } from '../platform/browser/openPage';
import { startBridge } from '../core/bridge/startBridge';
import { startGame } from './startGame';

await Promise.all([startBridge(location), openPage(document.body)]);
startGame();
