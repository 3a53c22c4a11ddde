export { AddToHome } from './AddToHome';
export { DailyShare } from './DailyShare';
export { DailyShareItem } from './DailyShareItem';
export { ShareHistoryItem } from './ShareHistoryItem';
export { Shortcut } from './Shortcut';
