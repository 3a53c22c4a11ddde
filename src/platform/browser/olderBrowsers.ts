/** What `lib` in tsconfig.json allows beyond the oldest browsers that play the game. */
import 'core-js/proposals/accessible-object-hasownproperty';
import 'core-js/proposals/array-find-from-last';
import 'core-js/proposals/change-array-by-copy-stage-4';
import 'core-js/proposals/relative-indexing-method';
