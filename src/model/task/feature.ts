/*
 * Ties the general feature type to the task model, its command ids and its value names.
 */
import type { cmdID, prop_TaskEntity } from '../../defs/models/taskEntity';
import type { Feature } from '../FeatureModel';
import type { TaskEntity } from './TaskEntity';

export type TaskCommand = (typeof cmdID)[keyof typeof cmdID];
export type TaskValue = keyof typeof prop_TaskEntity;

export type TaskFeature = Feature<TaskEntity, TaskCommand, TaskValue>;
