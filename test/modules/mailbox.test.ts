/*
 * Plays the mailbox window against the test's game server: letters are put into the player's
 * notes, the window is opened, and its rows and buttons are tapped. The checks read the texts on
 * screen, the gold and the mails that are left. Where timing matters, a reply is held back by its
 * request number, more taps are made, and then it is let through.
 */
import { expect, test } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { expiryText, sentText } from '#modules/mailbox/mails.ts'
import { type Letter, sendMail } from '#server/mail.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { MAILBOX, GETITEMTIP } = UIEnums
const { GOLD } = ItemEnums
const at = (path: string) => `${MAILBOX}:bg/${path}`
const rows = () => client.node(at('list/view/content')).children
const titles = () => rows().map(row => client.read(row.need('lb_1')))
const openTitle = () => client.read(at('neirong/title'))
const gold = () => game.player.info.itemNumMap[GOLD] ?? 0
const gift = (title: string) => ({ title, reward: { [GOLD]: 5 } })

/** The mails are sent in this order, so the last one is listed first. */
async function openMailbox(...letters: (Partial<Letter> & Pick<Letter, 'title'>)[]): Promise<void> {
  // Gold starts at 0, so that gold() afterwards counts attachments alone.
  await game.login({ checkpoint: 110, items: { [GOLD]: 0 } })
  await game.edit(player => {
    player.notes.mails = {}
    for (const letter of letters) sendMail(player, { text: '', ...letter })
  })
  await game.open(MAILBOX)
}

async function closeReward(): Promise<string[]> {
  await game.pass(1)
  const texts = client.texts(client.window(GETITEMTIP))
  UIMgr.hide(GETITEMTIP)
  return texts
}

test('attachments are claimed singly, once also on a double tap, then all at once; then the mails are deleted', async () => {
  await openMailbox(gift('甲'), gift('乙'), { title: '丙' }, gift('丁'))
  // This tap is not awaited, so the second one follows before the reply: a single request 11005
  // and a single 5 gold must result.
  client.tap(at('neirong/fujian/lingqu'))
  await game.tap(at('neirong/fujian/lingqu'))
  expect([game.server.asked(11005).length, gold()]).toEqual([1, 5])
  await closeReward()

  await game.tap(at('yijianlingqu'))
  // Two gifts of 5 are left, so the window shows 10 and the gold goes from 5 to 15.
  expect(await closeReward()).toContain('10')
  expect([gold(), titles()]).toEqual([15, ['丙', '丁', '乙', '甲']])
  expect([client.node(at('toggles/normalPageToggle1/red')).active, RedMgr.isRed(RedMgr.MAIL)]).toEqual([false, false])

  await game.tap(at('yijianshanchu'))
  expect([client.sees('暂时还没有邮件哦~'), client.read(at('count')), game.player.notes.mails]).toEqual([
    true,
    '0/100',
    {},
  ])
  game.expectInSync()
})

test.each([
  { letters: [], page: 'important' },
  { letters: [gift('甲')], page: 'normal' },
  { letters: [gift('甲'), { title: '乙', important: true }], page: 'important' },
])('with $letters.length new mails the $page page opens', async ({ letters, page }) => {
  await openMailbox(...letters)
  expect(client.node(at('yijianlingqu')).active).toBe(page === 'normal')
  expect(client.node(at('toggles/importantPageToggle2/checkmark')).active).toBe(page === 'important')
})

test('the mail that takes a deleted one’s place stays unread until it is tapped, and the badge follows', async () => {
  // 乙 was sent last and is therefore open first. Deleting it brings up a title with a tag, a
  // replacement pattern and a placeholder, which must appear unchanged.
  await openMailbox({ title: '<b>$&{1}' }, { title: '乙' })
  const badge = client.node(at('toggles/normalPageToggle1/red'))
  await game.tap(at('neirong/shanchu'))
  expect([openTitle(), badge.active, client.read(at('count'))]).toEqual(['<b>$&{1}', true, '1/100'])
  await game.tap(rows()[0]!)
  expect(badge.active).toBe(false)
})

test('late replies neither open nor remove another mail than the one that they are about', async () => {
  await openMailbox({ title: '甲' }, { title: '乙' }, { title: '丙' })
  const releaseReading = game.server.hold(11002)
  // The rows are 丙, 乙, 甲. The reply about 乙 arrives when 丙 has been chosen again, and must not
  // bring 乙 back.
  await game.tap(rows()[1]!)
  await game.tap(rows()[0]!)
  releaseReading()
  await game.pass(0.1)
  expect(openTitle()).toBe('丙')

  // Here 丙 is being deleted while 乙 is chosen: the reply takes 丙 off the list and leaves 乙 open.
  const releaseDeleting = game.server.hold(11003)
  await game.tap(at('neirong/shanchu'))
  await game.tap(rows()[1]!)
  releaseDeleting()
  await game.pass(0.1)
  expect([titles(), openTitle()]).toEqual([['乙', '甲'], '乙'])
})

test('a refresh puts new mails on top, and leaves the one that is being read where it is', async () => {
  await openMailbox({ title: '甲' }, { title: '乙' }, { title: '丙' })
  await game.tap(rows()[1]!)
  // 丁 pushes 乙 from row 1 to row 2, so the open mail cannot be kept by its row number.
  await game.edit(player => sendMail(player, { title: '丁', text: '' }))
  MsgMgr.emit('AWAKE')
  await game.pass(1)
  expect([titles(), openTitle()]).toEqual([['丁', '丙', '乙', '甲'], '乙'])
})

test('a mail that was claimed before the mailbox was reopened offers no more, and stays where it is read', async () => {
  await openMailbox({ ...gift('甲'), text: '山海见闻'.repeat(200) })
  const arrive = game.server.hold(11005)
  await game.tap(at('neirong/fujian/lingqu'))
  // The window is closed and opened again with the claim under way, so the reply meets a later
  // opening than the one that asked.
  UIMgr.hide(MAILBOX)
  await game.open(MAILBOX)
  client.drag(at('neirong/letter'), 0, 100)
  await game.pass(2)
  const letter = client.node(at('neirong/letter/view/content'))
  const { y } = letter
  arrive()
  await game.pass(1)
  expect([client.node(at('neirong/fujian/lingqu')).active, client.node(at('neirong/shanchu')).active]).toEqual([
    false,
    true,
  ])
  expect([letter.y, y > 200]).toEqual([y, true])
})

test('a mail tells when it was sent, and how long it stays', async () => {
  await openMailbox({ title: '甲' })
  const mail = { ...Object.values(game.player.notes.mails)[0]!, time: new Date(2024, 2, 7, 9, 5).getTime() }
  expect(sentText(mail)).toBe('2024年3月7日   09:05')
  // The results fit a stay of 30 days: after 10.5 days 19.5 are left, shown as 20; after 29.5 it
  // is half a day, shown as 12 hours; past the end it still reads 1 hour.
  const left = [10.5, 29.5, 31].map(days => expiryText(mail, mail.time + days * DAY_MS))
  expect(left).toEqual(['20天后删除', '12小时后删除', '1小时后删除'])
})
