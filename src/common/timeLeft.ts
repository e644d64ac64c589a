/*
 * The ways in which windows write the time that is left. All take seconds, and suit `Countdown` as its `format`.
 * Plain clocks are `DateUtil.secondsFormat` ("26:03:04"), `Tool.timeTransitionString` (the same, within a day) and
 * `Tool.formatDate` ("1天02时", a clock on the last day).
 */
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DAY, HOUR } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'

export interface CaptionStyle {
  /** Without it "剩余时间". */
  caption?: string
  /** Without it ":". */
  colon?: string
  /** Colours the time; only for a rich text. */
  color?: string
}

const endedText = () => DBMgr.getLang(1464 /* 已结束 */)

/** "01天02小时" above a day, "02小时03分钟" above an hour, else "03分钟04秒". */
export function twoUnitsText(seconds: number): string {
  const days = `d${DBMgr.getLang(1096 /* 天 */)}`
  const hours = `h${DBMgr.getLang(1109 /* 小时 */)}`
  const minutes = `m${DBMgr.getLang(1106 /* 分钟 */)}`
  const rest = `s${DBMgr.getLang(1099 /* 秒 */)}`
  const pattern = seconds > DAY ? days + hours : seconds > HOUR ? hours + minutes : minutes + rest
  return DateUtil.secondsDateFormat(pattern, seconds)
}

/** The two largest units, or "已结束". */
export function timeLeftText(seconds: number): string {
  return seconds > 0 ? twoUnitsText(seconds) : endedText()
}

/** "剩余时间:01天02小时", or "已结束" alone. */
export function captionedTimeLeft(seconds: number, { caption, colon = ':', color }: CaptionStyle = {}): string {
  if (seconds <= 0) return endedText()
  const time = color ? `<color=${color}>${twoUnitsText(seconds)}</c>` : twoUnitsText(seconds)
  return `${caption ?? DBMgr.getLang(1463 /* 剩余时间 */)}${colon}${time}`
}

/** "活动剩余时间：01天02小时", or "已结束" alone. */
export function activityTimeLeft(seconds: number): string {
  return captionedTimeLeft(seconds, { caption: DBMgr.getLang(1697 /* 活动剩余时间 */), colon: '：' })
}

/** "01天02小时" above a day, else a clock from "24:00:00" down. */
export function daysOrClockText(seconds: number): string {
  return seconds > DAY ? twoUnitsText(seconds) : DateUtil.secondsFormat(seconds)
}

/** The days that are left, begun ones included: "2天", with `unit` "" a bare number; or "已结束". */
export function daysLeftText(seconds: number, unit = DBMgr.getLang(1096 /* 天 */)): string {
  return seconds > 0 ? `${Math.ceil(seconds / DAY)}${unit}` : endedText()
}
