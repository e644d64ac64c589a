/*
 * Drives the chat window from typing to the drawn rows, with a test server behind it and, for some
 * tests, a second account that reads what the first one wrote. Lines arrive in two ways: sent by a
 * player through the input box, or pushed straight into ChatMgr as if the server had delivered
 * them. The helpers read the visible rows back as short texts, so a test can compare whole lists.
 * Connecting the chat is a step of its own, which lets a test open the window without a
 * connection. Private conversations also go through the device's storage, which some tests fill,
 * break or reload.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { EditBox, type Node, platform, RichText, ScrollView, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import type { ChatLineRecord } from '#managers/chat/messages.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { UserModel } from '#model/UserModel.ts'
import { ChatItem } from '#modules/chat/ChatItem.ts'
import { chat } from '#modules/chat/chat.ts'
import { forgetGuild } from '#modules/guild/membership.ts'
import { connectChat } from '#modules/mainui/chat.ts'
import { join } from '#server/guilds/membership.ts'
import type { Player } from '#server/Player.ts'
import { AWKWARD_NAME, chatLine, STRANGER_BOT } from '#src/dev/social.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { enterCity } from '../mainui/screen.ts'

const TALKER = { level: 20, checkpoint: 110 }
const WORLD = 'UIScrollView'
const CONVERSATION = 'private/list2'
const TOO_SOON = '说话太快了'
/**
 * Game time to let pass between two sendings in one channel, so that the second is not refused as
 * too soon.
 */
const PAUSE_SECONDS = 3

const at = (path: string) => client.window(UIEnums.CHAT).need(path)
const typed = () => at('shurukuang/editbox').need('', EditBox).text
const joinGuild = (player: Player) => join(player, { id: 1 }, player.uId)

// The channel and the times of the last sendings live outside the tests. Left alone, a line sent
// in one test could make the first line of the next one too soon.
beforeEach(() => {
  chat.channel = 1
  Object.assign(ChatMgr.chatstime, { 1: 0, 2: 0, 3: 0 })
})

async function openChat(): Promise<void> {
  connectChat()
  await game.open(UIEnums.CHAT)
}

async function enter(setup: PlayerSetup = TALKER, edit?: (player: Player) => void): Promise<void> {
  await game.login(setup, { edit })
  await openChat()
}

async function say(text: string): Promise<void> {
  client.type(at('shurukuang/editbox'), text)
  await game.tap(at('shurukuang/btn'))
}

async function pickFace(face: number): Promise<void> {
  await game.tap(at('shurukuang/face'))
  await game.tap(at(`faces/face1/scrollview/view/content/icon_bq${face}`))
}

const talkTo = (uId: number) => game.open(UIEnums.CHAT, 'PRIVATECHATTOROLE', { uId, name: '道友' })

/**
 * Hands the line over as message text, so it is parsed like one from outside while the server
 * knows nothing of it.
 */
function push(line: ChatLineRecord): void {
  ChatMgr.message(JSON.stringify({ msgHead: { id: 2702 }, data: { ret: 0, chatWorld: line } }))
}

/** The rows that exist, from the top. */
const rowsOf = (list: string) =>
  at(`${list}/view/content`)
    .children.filter(row => row.active)
    .sort((one, other) => other.y - one.y)
/**
 * A row holds several bodies, such as left, right and sys, of which the active one is shown.
 */
const bodyOf = (row: Node) => row.children.find(body => body.active)!
/**
 * Gives texts like "right: 大家好". The name of the body tells whose line it is: right for the
 * player's own, left for someone else's, sys for a notice.
 */
const linesOf = (list: string) =>
  rowsOf(list).map(row => `${bodyOf(row).name}: ${bodyOf(row).need('richtext', RichText).text}`)

test('the strip of the main screen opens the chat, where a text and a face go out once and come back', async () => {
  await enterCity(TALKER)
  await game.pass(2.5)
  const strip = client.node('Canvas/MainUI/chat')
  await game.tap(strip.need('face'))
  await game.tap(strip.need('chats'))
  client.type(at('shurukuang/editbox'), '  大家好 ')
  at('shurukuang/editbox').need('', EditBox).enter()
  // Without this wait the face would follow the text too closely and be refused.
  await game.pass(PAUSE_SECONDS)
  await pickFace(7)
  // The blanks around the text are cut off, and face 7 travels as the code {7}, which becomes a
  // picture only when it is drawn.
  expect(game.server.asked(12702)).toEqual([{ content: '大家好' }, { content: '{7}' }])
  expect(linesOf(WORLD)).toEqual(['right: 大家好', "right: <img src='icon_bq7' />"])
  expect([typed(), at('faces').active]).toEqual(['', false])
})

test.each([
  ['as long as allowed', TALKER, `${'字'.repeat(76)}{1}{12}`, undefined],
  ['one letter longer', TALKER, `${'字'.repeat(77)}{1}{12}`, '输入的内容太长了'],
  ['of blanks', TALKER, '   ', ''],
  ['of a newcomer', {}, '你好', '通关'],
])('a text %s', async (_, setup, text, refusal) => {
  await enter(setup)
  await say(text)
  // An undefined refusal marks a text that goes out. In the other rows nothing is sent and the
  // text stays in the box for the player to change.
  const isSent = refusal === undefined
  expect([linesOf(WORLD).length, typed()]).toEqual(isSent ? [1, ''] : [0, text])
  expect(client.sees(refusal ?? '')).toBe(true)
})

test('the guild channel takes a guild, has its own interval for texts, and shares that of the world for faces', async () => {
  await enter()
  await game.tap(at('cebian/btn2'))
  expect([chat.channel, client.sees('请先加入仙盟')]).toEqual([1, true])

  await enter(TALKER, joinGuild)
  // A world line goes out just before the guild line. The guild text still passes, having its own
  // interval, but the face right after it is refused.
  await say('天下')
  await game.tap(at('cebian/btn2'))
  await say('同门')
  await pickFace(1)
  expect([linesOf(WORLD), client.sees(TOO_SOON)]).toEqual([['right: 同门'], true])

  // World lines that arrive while the guild channel is open only raise the counter, which stops at
  // 99+; the list keeps its one guild line.
  for (let line = 0; line < 120; line++) push(chatLine(STRANGER_BOT, '甲', '刷屏'))
  expect([linesOf(WORLD).length, client.read(at('cebian/num'))]).toEqual([1, '99+'])
  await game.tap(at('btn_liaotian_guanbi'))
  await game.switchTo('brother', joinGuild)
  await openChat()
  expect(linesOf(WORLD)).toEqual(['left: 同门'])
})

test('without a connection the text stays, and can be sent as soon as there is one', async () => {
  await game.login(TALKER)
  await game.open(UIEnums.CHAT)
  await say('有人吗')
  expect(typed()).toBe('有人吗')
  connectChat()
  await game.settle()
  // Nothing waits for the interval here: the failed try must not count as a sending.
  await game.tap(at('shurukuang/btn'))
  expect(linesOf(WORLD)).toEqual(['right: 有人吗'])
})

test('lines from outside bring no markup and no picture path, and stay within the list', async () => {
  await enter()
  // Fields that would replace the drawn text or the picture path if they were taken over from the
  // message. The row has to show the content as plain text and fall back to a default head.
  const forged = { formatcontent: '<size=99>大', face: true, head: '../../secret' }
  push(Object.assign(chatLine(STRANGER_BOT, AWKWARD_NAME, '<b>$&{99}'), forged))
  push(chatLine(STRANGER_BOT, '', '字'.repeat(18)))
  push({ uId: 0, type: 1, chatExtData: '{"name1":"<u>$&"}' })
  const [short, long, notice] = rowsOf(WORLD).map(bodyOf) as [Node, Node, Node]
  expect(short.need('richtext', RichText).plain).toBe('<b>$&{99}')
  expect(short.need('PlayerAvatar/head/icon', Sprite).src).toBe('icon/Head_traveller')
  expect(short.need('TouXian').width).toBeLessThanOrEqual(360)
  const sizes = [short, long].map(body => [body.need('dk_liaotian_qipao1').width, body.parent?.height])
  expect(sizes).toEqual([
    [110, 122],
    [360, 144],
  ])
  // In a JavaScript replacement string, $& stands for the matched text. The name has to appear
  // literally, so it must not be inserted as such a pattern.
  expect([notice.name, client.read(notice)]).toEqual(['sys', '恭喜<u>$&登上斗法台榜首！'])
})

test('5,000 lines take as many rows and as much drawing as 50, and rows of any height join', async () => {
  await enter()
  const drawn = vi.spyOn(ChatItem.prototype, 'showItem')
  const scrollBack = (count: number) => {
    // The length depends on the distance from the end, so both lists end in the same texts
    // whatever their size. The last line has 1 + 13 = 14 characters, the sixth from the end 1 + 78
    // % 70 = 9.
    const content = (fromEnd: number) => '字'.repeat(1 + ((fromEnd * 13) % 70))
    ChatMgr.chats[1] = Array.from({ length: count }, (_, i) => chatLine(STRANGER_BOT, `${i}`, content(count - i)))
    // Forgets earlier calls, so that only the drawing for the new list and its swipes is counted.
    drawn.mockClear()
    MsgMgr.emit('WORLDCHATINIT')
    for (let swipe = 0; swipe < 5; swipe++) client.drag(at(WORLD), 0, -280)
    const rows = rowsOf(WORLD)
    // Each row has to start exactly where the one above it ends, without gap or overlap, although
    // their heights differ.
    expect(rows.slice(1).map(row => row.y)).toEqual(rows.slice(0, -1).map(row => row.y - row.height))
    // Lines are named by their index, so the count minus the name of the top row is its distance
    // from the end, which can be compared between lists of different size.
    return [drawn.mock.calls.length, rows.length, count - Number(client.read(rows[0]!.need('left/TouXian')))]
  }
  expect(scrollBack(5000)).toEqual(scrollBack(50))
  expect(at(`${WORLD}/view/content`).children.length).toBeLessThan(10)

  // The list of 50 was filled last, so these swipes are enough to reach its first line, named 0,
  // which then has to sit flush with the top of the view.
  for (let swipe = 0; swipe < 30; swipe++) client.drag(at(WORLD), 0, -280)
  client.step(3)
  const [first] = rowsOf(WORLD) as [Node]
  const top = (node: Node) => node.worldBounds.y + node.worldBounds.height
  expect(client.read(first.need('left/TouXian'))).toBe('0')
  expect(top(first)).toBeCloseTo(top(at(WORLD)))
  drawn.mockRestore()
})

test('new lines leave a player who reads older ones where he is, and a bar leads to them', async () => {
  await enter()
  for (let line = 0; line < 30; line++) push(chatLine(STRANGER_BOT, '甲', `${line}`))
  expect(linesOf(WORLD).at(-1)).toBe('left: 29')
  at(WORLD).need('', ScrollView).scrollTo('top')
  // Taken before the new lines arrive, to show that neither of them moves or changes the rows
  // being read.
  const reading = linesOf(WORLD)
  push(chatLine(STRANGER_BOT, '甲', '新'))
  push(chatLine(STRANGER_BOT, '甲', '更新'))
  client.step(1)
  expect([linesOf(WORLD), client.read(at('news'))]).toEqual([reading, '有2条新消息'])
  await game.tap(at('news'))
  expect([linesOf(WORLD).at(-1), at('news').active]).toEqual(['left: 更新', false])
})

test('a private line waits for its reader, and each account keeps its conversation on the device', async () => {
  await game.login(TALKER)
  const reader = UserModel.instance.uId
  await game.switchTo('writer', TALKER)
  const writer = UserModel.instance.uId
  connectChat()
  await talkTo(reader)
  await say("<img src='icon_bq1' />")
  await game.pass(PAUSE_SECONDS)
  await pickFace(2)
  // Typed markup comes back escaped and is read as text, while the picked face becomes a real
  // picture tag.
  const lines = ["&lt;img src='icon_bq1' /&gt;", "<img src='icon_bq2' />"]
  expect(linesOf(CONVERSATION)).toEqual(lines.map(line => `right: ${line}`))

  await game.switchTo('tester')
  await openChat()
  const contact = rowsOf('private/list1')[0]!
  expect([client.read(contact.need('lb2')), client.read(contact.need('num'))]).toEqual([`道友${writer}`, '2'])
  await game.tap(contact.need('btn'))
  await game.tap(at('private/tab2/close'))
  // Reading clears the unread mark. Closing the tab hides the input box as well, as no
  // conversation is left to write in.
  expect([contact.need('num').active, at('private/tab2').active, at('shurukuang').active]).toEqual([
    false,
    false,
    false,
  ])

  await game.ask(12412, { uId: writer })
  await game.reload()
  await openChat()
  // Neither the contact nor its lines are in memory after the reload, so what talkTo shows next
  // comes from the device.
  expect([rowsOf('private/list1'), ChatMgr.chats[3][writer]]).toEqual([[], []])
  await talkTo(writer)
  expect(linesOf(CONVERSATION)).toEqual(lines.map(line => `left: ${line}`))
  await game.tap(rowsOf(CONVERSATION)[0]!.need('left/PlayerAvatar'))
  expect(client.read(`${UIEnums.FRIENDINFO}:jcxx/uid`)).toBe(`${writer} `)
})

test('a private conversation stays open when the player loses his guild', async () => {
  await enter(TALKER, joinGuild)
  await talkTo(STRANGER_BOT)
  forgetGuild()
  expect(at(CONVERSATION).activeInTree).toBe(true)
})

test('lines that the device could not store are shown, stay with the server, and are stored once later', async () => {
  await enter()
  await talkTo(STRANGER_BOT)
  // Every write to the device fails from here on. The line is shown all the same, but no read mark
  // is sent, so the server keeps it.
  const full = vi.spyOn(platform.storage, 'set').mockImplementation(() => {
    throw new Error('The storage is full')
  })
  await say('在吗')
  expect([linesOf(CONVERSATION), game.server.asked(12707)]).toEqual([['right: 在吗'], []])
  full.mockRestore()

  // The read mark fails this time, so the next login brings the line again.
  game.server.refuse(12707)
  // In the first round the line can be stored but not marked as read; in the second it arrives
  // again and must not appear twice.
  for (let login = 0; login < 2; login++) {
    await game.reload()
    await openChat()
    await talkTo(STRANGER_BOT)
    expect(linesOf(CONVERSATION)).toEqual(['right: 在吗'])
  }
})

/**
 * A stored line that carries drawing fields. They are ignored: the text is built again from the
 * content, with the bold tag escaped and the face kept.
 */
const drawnLine = {
  sendUId: STRANGER_BOT,
  face: true,
  content: "<b><img src='icon_bq5' />",
  formatcontent: '<size=99>',
}

test.each([
  ['a drawn line', JSON.stringify({ [STRANGER_BOT]: [drawnLine, 3] }), ["left: &lt;b&gt;<img src='icon_bq5' />"]],
  ['broken text', '{"19020":[', []],
  ['no lists', '{"19020":7}', []],
])('a store with %s', async (_, stored, lines) => {
  await game.login(TALKER)
  // The key holds the player's id, which is known only after the login. The conversation is opened
  // afterwards and has to find this text.
  platform.storage.set(`chat0${UserModel.instance.uId}`, stored)
  await talkTo(STRANGER_BOT)
  // Unreadable data gives an empty conversation, and an entry that is no line, like the 3, is left
  // out; the window opens in either case.
  expect([linesOf(CONVERSATION), UIMgr.isShow(UIEnums.CHAT)]).toEqual([lines, true])
})
