import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { Notice } from './Notice';
import { NoticeContent } from './NoticeContent';

/** The board with announcements. */
export const noticeClasses: Readonly<Record<string, NodeClass>> = { Notice, NoticeContent };
