import { DBMgr } from '#managers/DBMgr.ts'
import { serverClock } from './serverClock.ts'
import { DAY, HOUR } from './time.ts'
import { numberToChinese } from './tool/numbers.ts'

/** The game day begins at this hour. */
const DAY_START_HOUR = 5

/** At least as wide as the pad, and never short of a digit. */
function padded(value: number, pad: string): string {
  const digits = String(value)
  return digits.length < pad.length ? (pad + digits).slice(-pad.length) : digits
}

/** Dates, countdowns and lengths of time as texts. Days and hours are those of the device's time zone. */
export class DateUtil {
  /** Puts a time into a pattern such as "Y-M-D h:m:s": the date as plain numbers, the time of day padded. */
  static dateFormat(pattern: string, time: Date | number, pad = '00'): string {
    const date = new Date(time)
    return pattern
      .replace('Y', String(date.getFullYear()))
      .replace('M', String(date.getMonth() + 1))
      .replace('D', String(date.getDate()))
      .replace('h', padded(date.getHours(), pad))
      .replace('m', padded(date.getMinutes(), pad))
      .replace('s', padded(date.getSeconds(), pad))
      .replace('S', padded(date.getMilliseconds(), pad).slice(-pad.length))
  }

  /** A length of time; the largest unit of the pattern takes all that there is. Below 0 it stands at 0. */
  static secondsFormat(seconds: number, pattern = 'h:m:s', pad = '00'): string {
    if (pattern.includes('d')) return this.secondsDateFormat(pattern, seconds)
    const all = Math.max(0, Math.floor(seconds))
    const minutes = Math.floor(all / 60)
    return pattern
      .replace('h', padded(Math.floor(all / HOUR), pad))
      .replace('m', padded(pattern.includes('h') ? minutes % 60 : minutes, pad))
      .replace('s', padded(all % 60, pad))
  }

  /** A length of time in days, hours, minutes and seconds, whichever the pattern names. */
  static secondsDateFormat(pattern: string, seconds: number): string {
    const all = Math.max(0, Math.floor(seconds))
    return pattern
      .replace('d', padded(Math.floor(all / DAY), '00'))
      .replace('h', padded(Math.floor(all / HOUR) % 24, '00'))
      .replace('m', padded(Math.floor(all / 60) % 60, '00'))
      .replace('s', padded(all % 60, '00'))
  }

  static getOneDaySecond(): number {
    return DAY
  }

  /** How long ago a time in milliseconds was, in words. */
  static getTimeDiffDisplayText(time: number): string {
    const hours = Math.floor((serverClock.now - time) / 1000 / HOUR)
    const days = Math.floor(hours / 24)
    if (hours < 1) return DBMgr.getLang(1729 /* …小时内 */, 1)
    if (days < 1) return DBMgr.getLang(1565 /* …小时前 */, hours)
    if (days < 7) return DBMgr.getLang(1564 /* …天前 */, numberToChinese(days))
    if (days < 30) return DBMgr.getLang(1698 /* …周前 */, numberToChinese(Math.floor(days / 7)))
    return DBMgr.getLang(1699 /* …个月前 */, '一')
  }

  /** Whole days until a time in milliseconds; before five in the morning it is still yesterday. */
  static distanceDay(time: number): number {
    const now = serverClock.now
    const target = new Date(time)
    if (new Date(now).getHours() < DAY_START_HOUR) target.setDate(target.getDate() - 1)
    return Math.ceil((target.getTime() - now) / 1000 / DAY)
  }

  /** Start of the game day that holds the time, both in milliseconds. */
  static getBaseFiveOClockTime(time: number): number {
    const date = new Date(time)
    if (date.getHours() < DAY_START_HOUR) date.setDate(date.getDate() - 1)
    return date.setHours(DAY_START_HOUR, 0, 0, 0)
  }

  /** Five o'clock on the time's calendar day, in milliseconds. */
  static getDayFiveTime(time: number): number {
    return new Date(time).setHours(DAY_START_HOUR, 0, 0, 0)
  }

  /** Midnight at the start of a date such as 20240305, in milliseconds. */
  static getTimestamp(date: number | string): number {
    const digits = String(date)
    return new Date(+digits.slice(0, 4), +digits.slice(4, 6) - 1, +digits.slice(6, 8)).getTime()
  }

  /** The midnight that ends the time's day; both in seconds. */
  static curDayHasTime(time: number): number {
    return new Date(time * 1000).setHours(24, 0, 0, 0) / 1000
  }

  static getDateByTime(time: number): Date {
    return new Date(time * 1000)
  }

  /** Seconds from the time to the midnight that begins this day of its year, or of the next one. */
  static getSurplusTime(time: number, month: number, day: number, next = false): number {
    const year = this.getDateByTime(time).getFullYear() + (next ? 1 : 0)
    return new Date(year, month - 1, day).getTime() / 1000 - time
  }

  /**
   * Seconds from the time to the end of the next such day: this year's, for January out of December the start of next
   * year's, and otherwise 0 or, with `next`, next year's.
   */
  static getTimeByMonthdaya(time: number, month: number, day: number, next = false): number {
    const now = this.getDateByTime(time)
    const thisMonth = now.getMonth() + 1
    if (month > thisMonth || (month === thisMonth && day >= now.getDate())) {
      return this.getSurplusTime(time, month, day + 1)
    }
    if (month === 1 && thisMonth === 12) return this.getSurplusTime(time, month, day, true)
    return next ? this.getSurplusTime(time, month, day + 1, true) : 0
  }
}
