export { TaskItem } from './TaskItem';
export { TaskMain } from './TaskMain';
export { UrgentTaskAccept } from './UrgentTaskAccept';
export { UrgentTaskItem } from './UrgentTaskItem';
export { UrgentTaskList } from './UrgentTaskList';
export { UrgentTaskSucc } from './UrgentTaskSucc';
export { WeekTask } from './WeekTask';
export { WeekTaskItem } from './WeekTaskItem';
