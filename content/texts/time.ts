import type { Texts } from './text';

/** Units of time and of big numbers. */
export const time: Texts = {
  3115: ['tenThousands', '万'],
  3116: ['hundredMillions', '亿'],
  3117: ['trillions', '兆'],
  3118: ['tenQuadrillions', '京'],
  3119: ['hundredQuintillions', '垓'],
  3256: ['timeSpan', '%s月%s日%s:%s - %s月%s日%s:%s'],
  4006: ['year', '年'],
  4007: ['month', '月'],
  4008: ['dayOfMonth', '日'],
  4009: ['days', '天'],
  4010: ['hours', '小时'],
  4011: ['shortMinutes', '分'],
  4012: ['seconds', '秒'],
  4013: ['today', '今天'],
  4014: ['justNow', '刚刚'],
  4015: ['minutesAgo', '分钟前'],
  4016: ['hoursAgo', '小时前'],
  4017: ['daysAgo', '天前'],
  4018: ['weeksAgo', '周前'],
  4019: ['monthsAgo', '个月前'],
  4020: ['yearsAgo', '年前'],
  7000: ['daysLeft', '天'],
  7001: ['hoursLeft', '小时'],
  7002: ['noHoursLeft', '0小时'],
};
