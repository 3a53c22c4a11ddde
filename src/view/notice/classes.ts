export { Notice } from './Notice';
export { NoticeContent } from './NoticeContent';
