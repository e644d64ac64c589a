/*
 * Plays the friend window and the friend card against the test server, mostly by tapping nodes and
 * reading back their texts, badges and sprites. The helpers at the top find nodes anew on each
 * call, so they must run after the window is open. Friendships are prepared or changed on the
 * server's side through befriend and unfriend, which lets a test tell what the client was told
 * from what it still believes. Requests are counted by their number, and replies are held,
 * swallowed or refused to check what the client does in between.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { EditBox, type Node, platform, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { presenceText } from '#modules/friend/rules.ts'
import { toSeconds } from '#server/clock.ts'
import { befriend, unfriend } from '#server/friendships.ts'
import type { Player } from '#server/Player.ts'
import { friend, STRANGER_BOT, STRONGEST_BOT } from '#src/dev/social.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { watchChannel } from '../profile/channel.ts'

const SOCIABLE = { checkpoint: 110 }
const THREE_BOTS = [STRONGEST_BOT, STRONGEST_BOT + 1, STRONGEST_BOT + 2]

const at = (path: string) => client.window(UIEnums.FRIEND).need(path)
const onCard = (path: string) => client.window(UIEnums.FRIENDINFO).need(path)
/**
 * Hidden children are left out, so a list that keeps a row but switches it off counts as shorter.
 */
const rowsOf = (list: string) => at(`${list}/view/content`).children.filter(row => row.active)
const openTab = (tab: number) => game.tap(at(`cebian/cebian${tab}`))
const openCard = (uId: number) => game.open(UIEnums.FRIENDINFO, 'FRIENDINFO', uId)
/**
 * The state of a row's gift is read from its sprite, as the part after '#an_friend_'. In these
 * tests 'linqu' is a gift to collect, 'zhensong' one that can be given and 'zhensong2' one already
 * given.
 */
const giftOf = (row: Node) => row.need('an_friend_zhensong', Sprite).src.split('#an_friend_')[1]
const flowers = () => UserModel.instance.getItemNum(ItemEnums.FRIENDSHIP)

/**
 * Takes the ids first and the player later, because the login calls its edit with the player it
 * has prepared.
 */
const withFriends = (uIds: readonly number[]) => (player: Player) => {
  for (const uId of uIds) befriend(player, uId)
}

async function openFriends(uIds: readonly number[] = []): Promise<void> {
  await game.login(SOCIABLE, { edit: withFriends(uIds) })
  await game.open(UIEnums.FRIEND)
}

/**
 * Types into the box and taps the search button, then returns the rows that are visible in the
 * result list, which is empty when nobody matches.
 */
async function search(text: string): Promise<Node[]> {
  client.type(at('tuijian/EditBox'), text)
  await game.tap(at('tuijian/btn_gonghui_shousuo'))
  return rowsOf('tuijian/scrollView')
}

/**
 * The first tap only brings up the question on the card; the yellow button in its tip carries the
 * action out.
 */
async function confirmOnCard(button: string): Promise<void> {
  await game.tap(onCard(button))
  await game.tap(onCard('tip/pulic_btn_yellow'))
}

/**
 * Overrides single settings for the running test. A key that limits does not hold falls through to
 * the real method.
 */
function limitTo(limits: { FRIEND_LIMIT?: string; THE_MAXIMUM_NUMBER_OF_WITHDRAWALS?: string }): void {
  // The real method is taken before the spy replaces it; read afterwards it would be the spy
  // itself, and the fallback would call itself without end.
  const { setting } = DBMgr
  const spy = vi.spyOn(DBMgr, 'setting')
  spy.mockImplementation(key => limits[key as keyof typeof limits] ?? setting.call(DBMgr, key))
  // Registered as a hook and not written at the end of a test, so the limits are lifted after a
  // failed test too.
  onTestFinished(() => spy.mockRestore())
}

// Both players live on the same server, and each switch logs in the other one, so the window has
// to be opened again after it. What one side did is checked only through what the other side then
// sees.
test('one player finds another and applies, who accepts and gives a gift, which is collected once', async () => {
  await game.login(SOCIABLE)
  // Kept before the switch, because UserModel then holds the second player, who needs this id for
  // his search.
  const first = UserModel.instance.uId
  await game.switchTo('second', SOCIABLE)
  await game.open(UIEnums.FRIEND)
  await openTab(2)
  const [found] = (await search(`${first}`)) as [Node]
  await game.tap(found.need('an_friend_shenqin'))
  expect([client.read(found.need('dk_common_bqk')), found.need('an_friend_shenqin').active]).toEqual(['已申请', false])

  await game.switchTo('tester')
  await game.open(UIEnums.FRIEND)
  await openTab(3)
  await game.tap(rowsOf('shenqing/scrollView')[0]!.need('an_friend_tongyi'))
  expect(client.read(at('lab1'))).toBe('好友:1/50')
  await openTab(1)
  const [row] = rowsOf('haoyou/scrollView') as [Node]
  await game.tap(row.need('an_friend_zhensong'))
  // The second tap meets a gift that is already given. It must send nothing, which is why one
  // request 12402 is expected for two taps.
  await game.tap(row.need('an_friend_zhensong'))
  expect([giftOf(row), game.server.asked(12402).length]).toEqual(['zhensong2', 1])

  await game.switchTo('second')
  await game.open(UIEnums.FRIEND)
  const [giver] = rowsOf('haoyou/scrollView') as [Node]
  expect([giftOf(giver), client.read(giver.need('status'))]).toEqual(['linqu', '在线'])
  // This tap is not awaited, so the next one follows before the reply. The pair must collect one
  // flower and not go on to give one: the sprite ends as 'zhensong', not as 'zhensong2'.
  client.tap(giver.need('an_friend_zhensong'))
  await game.tap(giver.need('an_friend_zhensong'))
  expect([flowers(), giftOf(giver), client.read(at('haoyou/lab2'))]).toEqual([1, 'zhensong', '今日已收桃花:1/30'])
  game.expectInSync()
})

test('the badge of the main screen leads to applications and gifts, and goes out when all is done', async () => {
  const entrance = 'Canvas/MainUI/topui/head/left/btn_main_haoyou'
  await game.login(SOCIABLE, { main: true })
  await game.pass(1)
  expect(client.node(`${entrance}/red`).active).toBe(true)
  await game.tap(entrance)
  await openTab(3)
  await game.tap(rowsOf('shenqing/scrollView')[0]!.need('an_friend_jujue'))
  // One application was refused by hand, and the yellow button accepts what is left. That empties
  // the tab and puts its badge out, while the new friends bring gifts that light the badge of the
  // first tab.
  await game.tap(at('shenqing/pulic_btn_yellow'))
  const badges = () => [at('cebian/cebian1/red').active, at('cebian/cebian3/red').active]
  expect([badges(), at('shenqing/wu').active]).toEqual([[true, false], true])

  // The reward popup is replaced to record what it would show and to keep it from opening over the
  // window.
  const popup = vi.spyOn(TipMgr, 'modifyRewardDataTip').mockReturnValue()
  await openTab(1)
  await game.tap(at('haoyou/pulic_btn_yellow'))
  expect(popup.mock.calls.map(([items]) => items)).toEqual([{ [ItemEnums.FRIENDSHIP]: 2 }])
  expect([...badges(), client.node(`${entrance}/red`).active]).toEqual([false, false, false])
  // With nothing left to collect or give, the second tap must end in a message on the client, so
  // the count of 12404 stays at one.
  await game.tap(at('haoyou/pulic_btn_yellow'))
  expect([client.sees('没有可收取和赠送的桃花'), game.server.asked(12404).length]).toEqual([true, 1])
  popup.mockRestore()
})

test('whoever has ended the friendship is gone from the list once a gift for him is refused', async () => {
  await openFriends([STRONGEST_BOT])
  // Ends the friendship on the server only. The row is expected to be still there afterwards, and
  // it is the refused gift that makes the client drop it.
  await game.edit(player => unfriend(player, STRONGEST_BOT))
  const friends = () => rowsOf('haoyou/scrollView')
  expect(friends()).toHaveLength(1)
  await game.tap(friends()[0]!.need('an_friend_zhensong'))
  expect(friends()).toHaveLength(0)
})

test('gifts that were collected while the reply got lost are not offered again', async () => {
  await openFriends([STRONGEST_BOT])
  await openTab(3)
  await game.tap(at('shenqing/pulic_btn_yellow'))
  await openTab(1)
  // Counts the rows where something can still be done, be it collecting or giving, by leaving out
  // those already given to.
  const offered = () => rowsOf('haoyou/scrollView').filter(row => giftOf(row) !== 'zhensong2').length
  expect(offered()).toBeGreaterThan(0)
  // The server stops answering for the length of this tap only. After four seconds the client must
  // have found out by itself that the gifts are settled, and the flowers must have arrived.
  game.server.swallows = true
  await game.tap(at('haoyou/pulic_btn_yellow'))
  game.server.swallows = false
  await game.pass(4)
  expect([offered(), flowers() > 0]).toEqual([0, true])
})

test('a valued customer of an official channel has a service button, which puts out the badge that led to it', async () => {
  await openFriends()
  await openTab(3)
  await game.tap(at('shenqing/pulic_btn_yellow'))
  // Applications and gifts are both dealt with first, so that later nothing but the service button
  // can light the friend badge.
  await game.ask(12404)
  expect(at('btnService').active).toBe(false)
  UIMgr.hide(UIEnums.FRIEND)

  // The channel, the creation time and the stored flag are set while the window is closed, and the
  // badge is recomputed by hand, since none of these changes comes as a message from the server.
  watchChannel()
  UserModel.instance.highValueUserCreateTime = toSeconds(game.now)
  platform.storage.set(`highValue${game.player.uId}`, '1')
  RedMgr.updateRed(RedMgr.FRIEND)
  await game.open(UIEnums.FRIEND)
  expect(RedMgr.isRed(RedMgr.FRIEND)).toBe(true)
  await game.tap(at('btnService'))
  expect([UIMgr.isShow(UIEnums.HEIGHVALUEUSERTIP), RedMgr.isRed(RedMgr.FRIEND)]).toEqual([true, false])
})

test('made-up players accept at once; a search tells friends apart, and its end brings the recommendations back', async () => {
  await openFriends([STRONGEST_BOT])
  await openTab(2)
  await game.tap(at('tuijian/pulic_btn_yellow'))
  // All six recommended players turn into friends at one tap. With the one from the login that
  // makes 1 + 6 = 7 friends on the server.
  expect(rowsOf('tuijian/recommendScv').map(row => row.need('imgHas').active)).toEqual(Array(6).fill(true))
  expect(game.player.notes.friendships.friends).toHaveLength(7)
  await game.tap(at('tuijian/pulic_btn_green'))
  expect(rowsOf('tuijian/recommendScv').map(row => row.need('btnAdd').active)).toEqual(Array(6).fill(true))

  expect((await search(`${STRONGEST_BOT}`)).map(row => client.read(row.need('dk_common_bqk')))).toEqual(['已是好友'])
  // The text is taken literally: read as a pattern, '.*' would match everybody, but here it finds
  // nobody and shows the empty notice.
  expect([await search('.*'), at('tuijian/wu').active]).toEqual([[], true])
  await game.tap(at('tuijian/btn_gonghui_shanchu'))
  expect(['recommendScv', 'wu'].map(name => at(`tuijian/${name}`).active)).toEqual([true, false])
})

// Emitting AWAKE makes the client refresh its data. The test does so twice, once in the middle of
// typing and once with search results on show.
test('a refresh leaves the search, its results, a name that is being typed and other recommendations alone', async () => {
  await openFriends()
  await openTab(2)
  const names = () => rowsOf('tuijian/recommendScv').map(row => client.read(row.need('TouXian')))
  const first = names()
  await game.tap(at('tuijian/pulic_btn_green'))
  const others = names()
  const box = at('tuijian/EditBox').need('', EditBox)
  const refresh = async () => {
    MsgMgr.emit('AWAKE')
    await game.pass(0.5)
  }
  // The box is focused and typed into without finishing the input, so the refresh arrives while
  // the text is not yet submitted.
  box.focus()
  box.type('1')
  await refresh()
  expect([names(), box.text]).toEqual([others, '1'])
  // Guards the check above: if both sets of recommendations were equal, a refresh that brought
  // back the first set would go unnoticed.
  expect(others).not.toEqual(first)

  expect(await search(`${STRONGEST_BOT}`)).toHaveLength(1)
  // Changed on the server after the search. The row must pick up the new state from the refresh,
  // while the list stays visible and the box keeps its text.
  await game.edit(player => befriend(player, STRONGEST_BOT))
  await game.pass(1)
  await refresh()
  const [found] = rowsOf('tuijian/scrollView')
  expect([at('tuijian/scrollView').active, client.read(found!.need('dk_common_bqk')), box.text]).toEqual([
    true,
    '已是好友',
    `${STRONGEST_BOT}`,
  ])
})

// With one friend and a limit of two there is room for one more. Accepting all therefore takes one
// application, leaves two rows waiting and shows the message.
test('at the limits the server accepts what fits and gives no more gifts; the client asks no more until the next login', async () => {
  await openFriends([STRONGEST_BOT])
  limitTo({ FRIEND_LIMIT: '2', THE_MAXIMUM_NUMBER_OF_WITHDRAWALS: '1' })
  await openTab(3)
  await game.tap(at('shenqing/pulic_btn_yellow'))
  expect([rowsOf('shenqing/scrollView').length, client.sees('好友数量已达上限')]).toEqual([2, true])
  const [first, second] = game.player.notes.friendships.waiting
  // Asked directly, past the window, to test the server's own count: with a limit of one the first
  // gift goes through and the second is refused.
  await game.ask(12403, { fId: first! })
  await expect(game.ask(12403, { fId: second! })).rejects.toThrow('今日收取桃花已达上限')
  await openTab(1)
  await openTab(2)
  await game.tap(at('tuijian/pulic_btn_yellow'))
  // The client has learned that the list is full, so the tap that would apply to everybody sends
  // no request at all.
  expect(game.server.asked(12408)).toEqual([])
  await game.reload()
  // A fresh login must forget the remembered number, or the client would go on refusing after the
  // limit has changed or friends have left.
  expect(UserModel.instance.friendNum).toBeUndefined()
})

test('tabs wait for the reply of the current one, but no longer than four seconds', async () => {
  await openFriends()
  // The reply to the recommendations is held for the whole test, so only the time limit can free
  // the tabs. The first tap on tab 4 is ignored, the second one after the wait gets through.
  game.server.hold(12414)
  await openTab(2)
  await openTab(4)
  expect(at('tuijian').active).toBe(true)
  await game.pass(3.2)
  await openTab(4)
  expect([at('tuijian').active, client.read(at('lab2'))]).toEqual([false, '黑名单：0/50'])
})

// The rows sit on the borders. Minutes and days count the one that has begun, so 0 s reads as 1
// minute, 3599 s as 60 and 86 401 s, one second over a day, as 2 days. Exactly 3600 s is 1 hour,
// and from 604 800 s, seven days, no number is given.
test.each([
  [0, '1分钟前在线'],
  [3599, '60分钟前在线'],
  [3600, '1小时前在线'],
  [86_401, '2天前在线'],
  [604_800, '很久没有上线了'],
])('a friend who left %i seconds ago reads %s', async (seconds, text) => {
  await game.login()
  const offlineTime = Math.floor(UserModel.instance.servertime / 1000) - seconds
  expect(presenceText(friend(1, '甲', { offlineTime }))).toBe(text)
})

test('from his card a friend is black-listed, and still counts, or deleted', async () => {
  await openFriends(THREE_BOTS)
  const state = () => [rowsOf('haoyou/scrollView').length, client.read(at('lab1'))]
  for (const button of ['an_friend_lahei', 'an_friend_shanchu']) {
    await game.tap(rowsOf('haoyou/scrollView')[0]!.need('PlayerAvatar'))
    expect(onCard('an_friend_tianjia').active).toBe(false)
    await confirmOnCard(button)
  }
  // Of three friends one is black-listed and one deleted. Only one row is left, but the
  // black-listed friend still takes up a place, hence 2/50.
  expect([...state(), UIMgr.isShow(UIEnums.FRIENDINFO)]).toEqual([1, '好友:2/50', false])
  // Giving a gift updates the list, and the count must not fall to the number of visible rows
  // through that.
  await game.tap(rowsOf('haoyou/scrollView')[0]!.need('an_friend_zhensong'))
  UIMgr.hide(UIEnums.GETITEMTIP)
  expect(state()).toEqual([1, '好友:2/50'])

  await openTab(4)
  const [blocked] = rowsOf('heimingdan/scrollView') as [Node]
  await game.tap(blocked.need('PlayerAvatar'))
  await confirmOnCard('an_friend_lahei')
  expect(client.sees('该玩家已在黑名单中')).toBe(true)
  await game.tap(onCard('pulic_btn_close'))
  await game.tap(blocked.need('an_friend_qinchu'))
  // Once taken off the black list he is back among the friends. The rows grow from 1 to 2 while
  // the count stays at 2, as he was included all along.
  await openTab(1)
  expect(state()).toEqual([2, '好友:2/50'])
})

test('a card shows the three heroes with the lowest ids, copies its texts, applies and leads to the chat', async () => {
  await game.login(SOCIABLE)
  // Each level is the id less 1000, so a level tells which hero stands in a place: 1001, 1002 and
  // 1004 are shown, and 1005 is left out.
  const heroMap = Object.fromEntries([1005, 1002, 1004, 1001].map(id => [id, { lv: id - 1000, starLv: 2 }]))
  // Both texts are awkward on purpose of the check: '<b>' would vanish if read as markup, and '$&'
  // would be swapped for the matched text if used as the replacement in String.replace. They must
  // come out unchanged in the clipboard and in the chat tab.
  game.server.amend(11401, { heroMap, guildName: '<b>昆仑', userName: '$&甲' })
  await openCard(STRANGER_BOT)
  expect([1, 2, 3].map(n => client.read(onCard(`zxzr/pos${n}`)))).toEqual(['等级：1', '等级：2', '等级：4'])

  const copy = vi.spyOn(Global.platform!, 'copy')
  for (const button of ['mingpian/btnCopyName', 'jcxx/btnCopyGuild', 'jcxx/btnCopyUid']) await game.tap(onCard(button))
  expect(copy.mock.calls.map(([text]) => text)).toEqual(['$&甲', '<b>昆仑', `${STRANGER_BOT}`])
  await game.tap(onCard('an_friend_tianjia'))
  // This made-up player accepts at once, so the application shows up directly as a friendship.
  expect(game.player.notes.friendships.friends).toEqual([STRANGER_BOT])
  await game.tap(onCard('btn/btn2'))
  expect([client.read(`${UIEnums.CHAT}:private/tab2`), UIMgr.isShow(UIEnums.FRIENDINFO)]).toEqual(['$&甲', false])
})

test('what comes late about one player does not cover the card of the next', async () => {
  await game.login(SOCIABLE)
  await openCard(STRANGER_BOT)
  // Only the request caused by AWAKE is caught here. Its reply about the first player is let go
  // when the card already shows the second.
  const arrive = game.server.hold(11401)
  MsgMgr.emit('AWAKE')
  await game.pass(0.1)
  await openCard(STRONGEST_BOT)
  arrive()
  await game.pass(0.1)
  // The label ends in a space, which belongs to the expected text.
  expect(client.read(onCard('jcxx/uid'))).toBe(`${STRONGEST_BOT} `)
})

test('openings that fail leave the card closed, and the next one works', async () => {
  await game.login()
  game.server.refuse(11401)
  // The first opening fails because its request is refused, the second because there is no player
  // with that id. Both must reject, and neither may block the openings that follow.
  for (const uId of [STRANGER_BOT, -999]) await expect(openCard(uId)).rejects.toThrow('did not open')
  await game.pass(1)
  expect(client.sees("can't found:-999")).toBe(true)
  await openCard(-1005)
  expect([client.read(onCard('mingpian/TouXian')), client.read(onCard('jcxx/uid'))]).toEqual(['雷泽樵夫', '5'])
  // Collects the names of those buttons that are visible and expects none: such a player can be
  // neither black-listed nor deleted, and has no guild name to copy.
  expect(['an_friend_lahei', 'an_friend_shanchu', 'jcxx/btnCopyGuild'].filter(name => onCard(name).active)).toEqual([])
})
