import { DAY, HOUR, MINUTE } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'

/** How long ago something was, in its largest unit. */
export function timestampToFormar(seconds: number): string {
  if (seconds >= DAY) return DBMgr.getLang(1564 /* …天前 */, Math.floor(seconds / DAY))
  if (seconds >= HOUR) return DBMgr.getLang(1565 /* …小时前 */, Math.floor(seconds / HOUR))
  return DBMgr.getLang(1566 /* …分钟前 */, Math.floor(seconds / MINUTE))
}

/** A day, by a pattern of "yyyy", "MM" and "dd". */
export function timeFormat(time: number, pattern = 'yyyyMMdd'): string {
  const date = new Date(time)
  return pattern
    .replace('yyyy', `${date.getFullYear()}${DBMgr.getLang(1508 /* 年 */)}`)
    .replace('MM', `${date.getMonth() + 1}${DBMgr.getLang(1509 /* 月 */)}`)
    .replace('dd', `${date.getDate()}${DBMgr.getLang(1510 /* 日 */)}`)
}

/** The moment, for the notes of a fight. */
export function logtime(now = new Date()): string {
  const day = [now.getFullYear(), now.getMonth() + 1, now.getDate()].join('/')
  return `${day} ${[now.getHours(), now.getMinutes(), now.getSeconds()].join(':')}`
}
