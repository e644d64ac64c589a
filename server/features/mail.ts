/*
 * Keeps the player's mailbox: reading, claiming, deleting, and the badges for unread mails and
 * waiting rewards. All mails live in the `mails` note, keyed by id, and expired ones are removed
 * before each request. A mail must be received before it can be cleared in bulk, and one with an
 * unclaimed reward cannot be deleted by hand.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { E_MAIL_TYPE, type MailRecord } from '#modules/mailbox/messages.ts'
import { defineFeature, ensure, owned, type Player, sendMail } from '#server/kit.ts'
import { claimMail, hasUnclaimedReward } from '#server/mail.ts'
import { int } from '#utils/num.ts'

const Badge = { UNREAD: 13, UNCLAIMED: 14 } as const

const mailOf = ({ notes }: Player, id: unknown) => owned(notes.mails, id, '邮件不存在')
/**
 * Important mails are left out of the bulk claim and the bulk deletion; they can only be handled
 * one by one.
 */
const normalMails = ({ notes }: Player) =>
  Object.values(notes.mails).filter(({ mailType }) => mailType !== E_MAIL_TYPE.IMPORTANT)

export default defineFeature({
  notes: { mails: {} },
  messages: {
    11001: ({ notes }) => ({ mails: notes.mails }),

    11002(player, { mailId }) {
      const mail = mailOf(player, mailId)
      mail.isRead = true
      // A mail without a reward counts as received once it is read, which is what lets the bulk
      // deletion take it.
      if (!mail.reward) mail.isRecv = true
    },

    11003(player, { mailId }) {
      const mail = mailOf(player, mailId)
      ensure(!hasUnclaimedReward(mail), '请先领取附件')
      return remove(player, [mail])
    },

    11004(player) {
      const done = normalMails(player).filter(({ isRecv }) => isRecv)
      return remove(player, done)
    },

    11005(player, { mailId }) {
      const mail = mailOf(player, mailId)
      ensure(hasUnclaimedReward(mail), '没有可领取的附件')
      return { mail: claimMail(player, mail) }
    },

    11006(player) {
      const due = normalMails(player).filter(hasUnclaimedReward)
      return { mails: Object.fromEntries(due.map(mail => [mail.mailId, claimMail(player, mail)])) }
    },
  },

  enter(player) {
    // `enterGame` sets `lastLogin` after this hook, so the gift is sent at the first login and not
    // again.
    if (player.notes.lastLogin) return
    sendMail(player, {
      title: '初入沧海的薄礼',
      text: '道友远来辛苦。山海路远，些许盘缠，请<color=#b9422f>收下</color>再启程。代金符可在聚宝阁抵充值之用。',
      // nobody can pay with money here
      reward: { [ItemEnums.GOLD]: 100, [ItemEnums.COIN]: 5000, [ItemEnums.VOUCHER]: 10_000 },
    })
  },

  beforeRequest(player) {
    // The setting is in days. Despite its name, it applies here to read, important and unclaimed
    // mails too; a mail whose age equals the lifetime already goes.
    const lifetime = int(DBMgr.setting('MAIL_DELETE_TIME_UNREAD')) * DAY_MS
    const expired = Object.values(player.notes.mails).filter(({ time }) => time + lifetime <= player.now)
    remove(player, expired)
  },

  badges({ notes }) {
    const mails = Object.values(notes.mails)
    return { [Badge.UNREAD]: mails.some(({ isRead }) => !isRead), [Badge.UNCLAIMED]: mails.some(hasUnclaimedReward) }
  },

  grow(player) {
    sendMail(player, { title: '山海见闻', text: '近日东海有异兽出没，道友出行，多加小心。' })
    sendMail(player, {
      title: '仙阁来信',
      text: '道友修为精进，仙阁特赠<color=#b9422f>求仙令</color>，愿道友再遇良伴。',
      reward: { [ItemEnums.CHOUKA]: 5 },
      important: true,
      sender: '仙阁',
    })
  },
})

function remove({ notes: { mails } }: Player, gone: readonly MailRecord[]) {
  // Deletes from the note itself, so the map returned is what remains, and the delete messages
  // send it back whole.
  for (const { mailId } of gone) delete mails[mailId]
  return { mails }
}
