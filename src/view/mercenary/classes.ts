export { EmployExplore } from './EmployExplore';
export { EmployFail } from './EmployFail';
export { EmployInfo } from './EmployInfo';
export { EmployItem } from './EmployItem';
export { EmployMain } from './EmployMain';
export { EmployMsgItem } from './EmployMsgItem';
export { EmploySucc } from './EmploySucc';
