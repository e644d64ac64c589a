/*
 * Samples of the mailbox, from the welcome mail to an empty box and an overlong list. Two of them
 * skip the request and hand made-up mails to the screen's own response handler.
 */
import { type Node, sendTouch } from '#engine'
import { DAY_MS } from '#koru/utils/time.ts'
import { Mailbox } from '#modules/mailbox/Mailbox.ts'
import type { MailRecord } from '#modules/mailbox/messages.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Keys the mails by mailId, the shape the handler is given here; two mails with one id would
 * collapse into the later one.
 */
const show = (root: Node, mails: MailRecord[]) =>
  root.need('', Mailbox).rqstHandler({ mails: Object.fromEntries(mails.map(mail => [mail.mailId, mail])) })

/**
 * mailId drives the variety: the mail is mailId days old, its text repeats mailId * 2 times, each
 * third id has no reward, and ids from 19 up are unclaimed. The title mixes tags with $&, which
 * String.replace would expand in a replacement string.
 */
const longMail = (mailId: number): MailRecord => ({
  mailId,
  mailType: 0,
  mailTitle: '<b>$&{1}</b>很长很长的标题'.repeat(6),
  mailText: '山海路远，<color=#b9422f>道友珍重</color>。'.repeat(mailId * 2),
  sendName: '落款很长的仙阁'.repeat(8),
  time: Date.now() - mailId * DAY_MS,
  reward: mailId % 3 ? '3:50000&4:100&5:2&212:1&7002:1&7015:1&11102:3&11202:3' : '',
  isRead: true,
  isRecv: mailId < 19,
  configId: 0,
})

export default [
  {
    name: 'welcome',
    reads: {
      'bg/count': '1/100',
      'bg/list/view/content/item/lb_2': '30天后删除',
      'bg/neirong/letter/view/content/time': '2027年1月13日   12:00',
    },
  },
  { name: 'important', player: { grown: true } },
  {
    name: 'claimed',
    async after(root, wait) {
      sendTouch(root.need('bg/neirong/fujian/lingqu'))
      await wait(1)
    },
    reads: { 'bg/neirong/fujian/lingqu': '' },
  },
  { name: 'empty', after: root => show(root, []) },
  {
    name: 'long',
    // Ids run from 1 to 20. The first row should read 10 days left, which fits mail 20: 20 days
    // old against the 30 days shown in the welcome sample.
    after: root =>
      show(
        root,
        Array.from({ length: 20 }, (_, i) => longMail(i + 1)),
      ),
    reads: { 'bg/list/view/content/0/lb_2': '10天后删除' },
  },
] satisfies Sample[]
