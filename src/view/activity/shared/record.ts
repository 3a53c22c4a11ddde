/*
 * Reads parts of an activity's record, such as its id, dates and banner, through the keys in
 * field. The readers take the shown data whole and unpack activityCfg themselves. Times pass
 * through newDate, and picture names become resource paths.
 */
import { newDate } from '../../../core/base/serverClock';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getResPath } from '../../../defs/util/resPath';
import type { ShowData } from '../../../model/activity/ActivityBase';
import type { ActivityRecord, Kind } from '../../../rules/activity/forms';
import { getDateSection } from '../../../rules/time/timeTexts';

const field = dsConsts.ActivityEntity;

type WithRecord<K extends Kind> = { activityCfg: ActivityRecord<K> };

export const idOf = ({ activityCfg }: ShowData): number => activityCfg[field.id];
export const typeOf = ({ activityCfg }: ShowData): number => activityCfg[field.type];
export const titleOf = ({ activityCfg }: ShowData): string => activityCfg[field.title];
export const endOf = ({ activityCfg }: ShowData): Date => newDate(activityCfg[field.endTime]);

/**
 * The result type follows the record type of the argument, so data of one kind yields the fields
 * of that kind without a cast.
 */
export const dataOf = <S extends WithRecord<Kind>>(data: S): S['activityCfg'][typeof field.actData] =>
  data.activityCfg[field.actData];

/** From when until when an activity runs. */
export const periodOf = (data: ShowData): string =>
  getDateSection(newDate(data.activityCfg[field.startTime]), endOf(data));

/**
 * Takes a bare name, so that a page can also show a banner other than the one under imgBg.
 */
export const bannerPath = (name: string): string => getResPath(ResType.rt_activityBg, name);
export const bannerOf = ({ activityCfg }: ShowData): string => bannerPath(activityCfg[field.imgBg]);

export const activityPicture = (name: string): string =>
  getResPath(ResType.rt_commRes, name, ResFolder.ui_activity);
