import type { Node } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DAY, HOUR, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { int } from '#utils/num.ts'
import { setRedDotImgByType } from '#utils/redDot.ts'
import type { MailRecord } from './messages.ts'

/** A mail as the list holds it: with a copy of the index that is selected. */
export interface ListedMail extends MailRecord {
  curIndex?: number
}

export const awaitsClaim = ({ reward, isRecv }: MailRecord): boolean => !!reward && !isRecv
export const needsAttention = (mail: MailRecord): boolean => !mail.isRead || awaitsClaim(mail)
export const isFinished = ({ isRead, isRecv }: MailRecord): boolean => isRead && isRecv

/** The list shows mails with a lower score first. */
export function doneScore({ isRead, isRecv, reward }: MailRecord): number {
  return Number(isRead && !reward) + Number(isRecv)
}

/** Shows a badge if one of the mails needs attention: a gift if such a mail has an attachment. */
export function showMailBadge(badge: Node, mails: readonly MailRecord[]): void {
  const { GIFT, YELLOW } = GameEnum.RedDotTypeEnum
  const waiting = mails.filter(needsAttention)
  badge.active = waiting.length > 0
  setRedDotImgByType(waiting.some(({ reward }) => reward) ? GIFT : YELLOW, badge)
}

export function expiryText({ time }: MailRecord, now: number): string {
  const seconds = int(DBMgr.setting('MAIL_DELETE_TIME_UNREAD')) * DAY - (now - time) / SECOND_MS
  const days = Math.floor(seconds / DAY)
  if (days > 0) return `${days + 1}${DBMgr.getLang(1514 /* 天后删除 */)}`
  return `${Math.max(1, Math.floor(seconds / HOUR))}${DBMgr.getLang(1515 /* 小时后删除 */)}`
}

export function sentText({ time }: MailRecord): string {
  const [year, month, day, clock] = DateUtil.dateFormat('Y M D h:m', time).split(' ')
  const date = [
    year,
    DBMgr.getLang(1508 /* 年 */),
    month,
    DBMgr.getLang(1509 /* 月 */),
    day,
    DBMgr.getLang(1510 /* 日 */),
  ]
  return `${date.join('')}   ${clock}`
}
