/*
 * Follows guilds from founding to leaving, mostly through the windows that a player taps. Several
 * tests change the guild on the server while a client has its windows open, then let the messages
 * arrive with settle and look at what those windows do. Where two players are needed, switchTo
 * changes who is playing, and ids are read beforehand because the models describe the current
 * player. The last part covers rules that need few windows or none: costs, menus, log texts,
 * levels and the change of day.
 */
import { expect, test } from 'vitest'
import { Label, RichText } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { chat } from '#modules/chat/chat.ts'
import { logText } from '#modules/guild/GuildJournal.ts'
import { GuildSkillModel } from '#modules/guild/GuildSkillModel.ts'
import { actionsOn } from '#modules/guild/OfficeMenu.ts'
import { Office } from '#modules/guild/rules.ts'
import { botIds } from '#server/bots.ts'
import { sayInGuild } from '#server/chats.ts'
import { editGuild, ownGuild } from '#server/guilds/guilds.ts'
import { join, removeMember, tellMember } from '#server/guilds/membership.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { joinGuild } from '#test/guild.ts'

const PLAYER = { level: 30, checkpoint: 601, items: { 4: 5000, 39: 500 } }
const { GUILDLIST, GUILDCREATE, GUILDMAINUI, GUILD, GUILDSETTING, GUILDSKILL, GUILDJOURNAL, GUILDFLAGCHANGE } = UIEnums
const at = (window: string, path: string) => client.window(window).need(path)

/**
 * Needs the main screen. The same button leads a player without a guild to the list of guilds and
 * a member to the main window of his own, so the caller's membership decides what is open
 * afterwards.
 */
async function openGuilds(): Promise<void> {
  await game.tap('Canvas/MainUI/bottom/right/an_zhucheng_gonghui')
  await game.pass(1)
}

/**
 * For a player without a guild. It ends with the new guild's main window open, so callers go
 * straight on to the council hall or the skills.
 */
async function found(name: string): Promise<void> {
  await openGuilds()
  await game.tap(at(GUILDLIST, 'anniu/chuangjian'))
  client.type(at(GUILDCREATE, 'name'), name)
  await game.tap(at(GUILDCREATE, 'pulic_btn_yellow'))
  await game.pass(1)
}

/**
 * The list of yesterday's work can come up together with the guild's main window, so it is put
 * away before the button below is tapped.
 */
async function openCouncil(): Promise<void> {
  for (const window of [UIEnums.GUILDYESTERDAYCONTRIBUTE]) if (UIMgr.isShow(window)) UIMgr.hide(window)
  await game.tap(at(GUILDMAINUI, 'btnNode/btn_yizhen'))
}

test('a founder pays, chats at once, and his markup shows as text', async () => {
  await game.login(PLAYER, { main: true })
  await found('<b>盟')
  // Founding costs 300 of item 4, out of the 5000 given at login.
  expect(game.player.info.itemNumMap[4]).toBe(4700)
  // Sent without a new login in between, so the chat must have learned of the guild from the
  // founding itself.
  ChatMgr.send(12704, { content: '同门' })
  await game.settle()
  expect(ChatMgr.chats[2]?.map(({ content }) => content)).toEqual(['同门'])
  await openCouncil()
  expect(client.read(at(GUILD, 'gonghui/name'))).toBe('<b>盟')

  await game.tap(at(GUILD, 'gonghui/btn_gonghui_shezhi1'))
  client.type(at(GUILDSETTING, 'notice'), '<i>公告</i>')
  await game.tap(at(GUILDSETTING, 'btn_common_xiao'))
  // the first one that is locked stays so
  for (const cell of [4, 1]) await game.tap(at(GUILDFLAGCHANGE, 'scrollView/view/content').children[cell]!)
  await game.tap(at(GUILDFLAGCHANGE, 'pulic_btn_yellow'))
  await game.tap(at(GUILDSETTING, 'pulic_btn_yellow'))
  // Flags count from 1, so the cell at index 1 is flag 2. The tap on the cell at index 4 came
  // earlier and must not have been taken up.
  expect(SceneModel.guildInfo?.guild?.flag).toBe(2)
  expect(client.read(at(GUILD, 'gonghui/lab2'))).toBe('<i>公告</i>')
  await game.tap(at(GUILD, 'gonghui/btn2'))
  const lines = at(GUILDJOURNAL, 'scrollView/view/content').children
  // Four rows are drawn, and the first of them bears the date.
  expect([lines[0]?.need('date', Label).text, lines.length]).toEqual(['1-13', 4])
  game.expectInSync()

  await game.tap(at(GUILDJOURNAL, 'pulic_btn_close'))
  // The founder is alone, so the first row is his own, and the menu for a leader on himself offers
  // nothing but action 5.
  await game.tap(client.cells(at(GUILD, 'scrollView'))[0]!.need('btn_gonghui_shezhi2'))
  await game.tap(at(GUILD, 'tip/dk_common_tips/btns/btn5'))
  // it is noon, when guilds fight their duel
  await game.tap(`${UIEnums.ALERT}:ok`)
  expect([UserModel.instance.inGang, UIMgr.isShow(GUILD), UIMgr.isShow(GUILDMAINUI)]).toEqual([false, false, false])
})

test('who is removed while he looks at his guild loses its windows, its chat and its channel', async () => {
  await game.login(PLAYER, { main: true })
  await found('四海盟')
  // Read while the founder is still playing; after the switch the model belongs to a player who
  // has no guild yet.
  const gId = SceneModel.guildInfo?.guild?.id ?? 0
  const leader = UserModel.instance.uId
  await game.switchTo('other', PLAYER)
  await game.ask(12506, { gId })
  const other = UserModel.instance.uId
  await game.switchTo('tester')
  await game.ask(12508, { uId: other })
  await game.switchTo('other')
  await openGuilds()
  await openCouncil()
  // Leaves the chat on the guild's channel, so that its loss has something to correct.
  chat.channel = 2

  // Done as the leader on the server while the other player's client stays connected with two
  // guild windows open.
  game.server.edit(leader, player => removeMember(player, { id: gId }, other))
  await game.settle()
  // The message alone already clears the membership and empties the guild's chat; the windows are
  // still there for the next tap.
  expect([UserModel.instance.inGang, ChatMgr.chats[2]]).toEqual([false, []])
  // The tap on a window that no longer applies is what closes both windows and tells the player
  // why.
  await game.tap(at(GUILD, 'gonghui/btn2'))
  expect([UIMgr.isShow(GUILD), UIMgr.isShow(GUILDMAINUI), client.sees('你已不在仙盟中')]).toEqual([false, false, true])
  await game.open(UIEnums.CHAT)
  expect(chat.channel).toBe(1)
})

test('who is accepted while he looks around can chat at once, and his application is gone', async () => {
  await game.login(PLAYER, { main: true })
  await found('四海盟')
  const gId = SceneModel.guildInfo?.guild?.id ?? 0
  const leader = UserModel.instance.uId
  await game.switchTo('other', PLAYER)
  const applicant = UserModel.instance.uId
  await openGuilds()
  await game.tap(client.cell(at(GUILDLIST, 'scrollView'), '四海盟'))
  await game.tap(at(GUILDLIST, 'anniu/shenqing'))
  // Looks the row up at each call, because the list may have been drawn again since the last one.
  const isWaiting = () => client.cell(at(GUILDLIST, 'scrollView'), '四海盟').need('dk_gonghui_shenqingzhong').active
  expect(isWaiting()).toBe(true)

  game.server.edit(leader, player => join(player, { id: gId }, applicant))
  await game.settle()
  game.server.edit(leader, player => sayInGuild(player, gId, { uId: leader, type: 0, content: '欢迎' }))
  // The applicant has not logged in again or reopened anything, so both hearing and answering rest
  // on the message about his acceptance.
  ChatMgr.send(12704, { content: '多谢' })
  await game.settle()
  expect(ChatMgr.chats[2]?.map(({ content }) => content)).toEqual(['欢迎', '多谢'])
  expect([isWaiting(), at(GUILDLIST, 'anniu/quanxiao').active]).toEqual([false, false])
})

test('the open council hall offers a new leader what he may do now', async () => {
  await game.login(PLAYER, { main: true, edit: joinGuild })
  await openGuilds()
  await openCouncil()
  const settings = at(GUILD, 'gonghui/btn_gonghui_shezhi1')
  // The node is live and is kept across the change, so its state has to be noted before the edit.
  // The hall is not opened again: the button must appear in the window that already stands.
  const before = settings.active
  game.server.edit(game.player.uId, player => {
    editGuild(player, ownGuild(player)).members[player.uId]!.position = Office.LEADER
    tellMember(player, player.uId)
  })
  await game.settle()
  expect([before, settings.active]).toEqual([false, true])
})

test('an officer who removes a member too late sees the list without him, and no menu', async () => {
  await game.login(PLAYER, { main: true })
  await found('四海盟')
  const [member = 0] = botIds(1)
  await game.edit(player => join(player, ownGuild(player), member))
  await openCouncil()
  const rows = () => client.cells(at(GUILD, 'scrollView'))
  // The founder is in the first row and the bot in the second. The menu is opened while the bot is
  // still a member.
  await game.tap(rows()[1]!.need('btn_gonghui_shezhi2'))
  await game.edit(player => removeMember(player, ownGuild(player), member))
  // The chosen action now aims at someone who is gone. The window has to take that as news,
  // dropping his row and closing the menu, and not leave the old list in place.
  await game.tap(at(GUILD, 'tip/dk_common_tips/btns/btn4'))
  expect([rows().length, at(GUILD, 'tip').active]).toEqual([1, false])
})

test('studying brings the skill on, and takes the pages once', async () => {
  await game.login(PLAYER, { main: true })
  await found('四海盟')
  await game.tap(at(GUILDMAINUI, 'btnNode/btn_skill'))
  await game.tap(at(GUILDSKILL, 'detail/sheet/study/btn'))
  // One study adds 10 of the 80 that the skill needs and takes 15 pages, 500 - 15 = 485. Paying
  // twice would show 470.
  expect([client.read(at(GUILDSKILL, 'detail/sheet/progress')), client.read(at(GUILDSKILL, 'huobi/lb'))]).toEqual([
    '10/80',
    '485',
  ])
  game.expectInSync()
})

// With both skills at their first level, a cost of 90 falls by 9, a tenth in all. The result is
// the amount saved, not the remaining cost, and a player without a skill map saves 0.
test('skills lower a cost by their share for its item, and for any', async () => {
  await game.login(PLAYER)
  const [ofItem, ofAny] = [5, 7]
  UserModel.instance.guildSkillMap = Object.fromEntries([ofItem, ofAny].map(id => [id, { activate: 1, schedule: 0 }]))
  expect(GuildSkillModel.guildSkillBuffValue2(4, 90)).toBe(9)
  UserModel.instance.guildSkillMap = undefined
  expect(GuildSkillModel.guildSkillBuffValue2(4, 90)).toBe(0)
})

// The first argument is the member in the row, the second the one who looks at him. A lower
// position is a higher office: the leader has 1, his vice 2 and a plain member 3. Action 1 appears
// for a vice and 2 for a plain member, 5 for the leader on himself, and two plain members have
// nothing to do with each other.
test('the menu offers what an office may do', () => {
  const member = (uId: number, position: number) => ({ uId, position })
  const [leader, vice, plain] = [member(1, 1), member(2, 2), member(3, 3)]
  expect(actionsOn(leader, leader)).toEqual([5])
  expect(actionsOn(vice, leader)).toEqual([1, 3, 4])
  expect(actionsOn(plain, leader)).toEqual([2, 3, 4])
  expect(actionsOn(plain, vice)).toEqual([4])
  expect(actionsOn(member(4, 3), plain)).toEqual([])
})

test('the log bears names with markup, and entries that nobody can read', async () => {
  await game.login(PLAYER)
  // The second name contains {0}, which looks like a placeholder of the log's own text; it has to
  // come out as it was written, just like the tags in both names.
  const text = logText({ type: 3, logTime: 0, ext: JSON.stringify({ uName1: '<b>甲', uName2: '<u>{0}' }) })
  expect(RichText.plain(text)).toBe('<b>甲将<u>{0}请出了仙盟')
  // The lone brace is not valid JSON. The entry still gets its sentence, merely without a name, so
  // one broken entry cannot stop the journal from being drawn.
  expect(RichText.plain(logText({ type: 1, logTime: 0, ext: '{' }))).toBe('创立了仙盟')
})

test("the open list of the guild's levels follows a new level", async () => {
  await game.login(PLAYER, { main: true, edit: joinGuild })
  await game.open(UIEnums.GUILDLVREWARD)
  const level = game.player.info.gLv + 1
  // Levels count from 1 and cells from 0, so the row of a level lies at level - 1. The row is
  // looked up again at each call, as the list may be redrawn.
  const light = () => client.cells(`${UIEnums.GUILDLVREWARD}:scrollView`)[level - 1]!.need('reward/light').active
  const before = light()
  await game.edit(player => {
    editGuild(player, ownGuild(player)).lv = level
  })
  expect([before, light()]).toEqual([false, true])
})

test("yesterday's work stays yesterday's where the list is left open overnight", async () => {
  await game.login({ grown: true }, { main: true })
  await game.open(GUILDMAINUI)
  await game.pass(1)
  await game.skipTo(game.now + DAY_MS)
  await game.pass(2)
  // Asked for after the day has changed, so the answer is the new yesterday, and the window left
  // open must agree with it. The sum has no starting value, so at least one member must have
  // worked.
  const work = Object.values((await game.ask(14223)).userDevoteMap ?? {}).map(({ devotePoints }) => devotePoints)
  expect(client.read(`${UIEnums.GUILDYESTERDAYCONTRIBUTE}:total`)).toBe(`${work.reduce((sum, one) => sum + one)}`)
})
