import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { E_MAIL_TYPE, type MailRecord } from '#modules/mailbox/messages.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { grant, type Items, sumItems } from './items.ts'
import type { Player } from './Player.ts'

declare module './types.ts' {
  interface Notes {
    mails: ById<MailRecord>
  }
}

export interface Letter {
  title: string
  /** Rich text: what a player wrote has to be escaped. */
  text: string
  reward?: Items
  important?: boolean
  sender?: string
}

/** Puts a mail into the player's mailbox. A full one makes room: its oldest mail goes, and its attachment is granted. */
export function sendMail(player: Player, { title, text, reward = [], important, sender = '四海信使' }: Letter): void {
  const { mails } = player.notes
  const all = Object.values(mails)
  const oldest = all.find(({ isRecv }) => isRecv) ?? all[0]
  if (oldest && all.length >= int(DBMgr.setting('MAIL_LIMIT'))) {
    claimMail(player, oldest)
    delete mails[oldest.mailId]
  }
  const mailId = player.nextId()
  mails[mailId] = {
    mailId,
    mailType: important ? E_MAIL_TYPE.IMPORTANT : E_MAIL_TYPE.NORMAL,
    mailTitle: title,
    mailText: text,
    sendName: sender,
    time: player.now,
    reward: Object.entries(sumItems(reward))
      .map(pair => pair.join(':'))
      .join('&'),
    isRead: false,
    isRecv: false,
    configId: 0,
  }
}

/** What a player earned in an event or with a pass, and had not claimed by its end. */
export function mailUnclaimed(player: Player, name: Num, reward: Items): void {
  if (!reward.length) return
  sendMail(player, { title: `${name}奖励`, text: `“${name}”已结束，附件是尚未领取的奖励。`, reward })
}

export function hasUnclaimedReward({ reward, isRecv }: MailRecord): boolean {
  return reward !== '' && !isRecv
}

/** Grants a mail's attachment, unless that was done before. */
export function claimMail(player: Player, mail: MailRecord): MailRecord {
  const pairs = hasUnclaimedReward(mail) ? mail.reward.split('&').map(pair => pair.split(':')) : []
  grant(player, pairs)
  return Object.assign(mail, { isRead: true, isRecv: true })
}
