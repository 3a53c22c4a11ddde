/*
 * Starts the bridge and opens the page side by side; `startGame` waits for both.
 */
import { openPage } from '../platform/browser/openPage';
import { startBridge } from '../core/bridge/startBridge';
import { startGame } from './startGame';

void Promise.all([startBridge(location), openPage(document.body)]).then(startGame);
