/*
 * Checks drawing for treasures: what a draw costs, how its result is shown, the daily limit, and
 * the rates. Much of it concerns order, with replies to the draws (12902 for one, 12903 for ten)
 * and to the day's counters (12901) being held, dropped or refused, while windows close and
 * reopen. The client keeps the counters between windows, so the tests look at whether an old reply
 * or an old day can bring back a free draw that is spent. Random results are pinned through
 * fixChance where the outcome matters.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { CARD, FRAGMENT, loginWith, press } from './treasures.ts'

const { GUBAOCALL, GUBAOCALLTIP, GUBAOCALLGAILV, GETGUBAOTIP } = UIEnums
const [SINGLE, TEN] = [`${GUBAOCALL}:an_soushen_dcsh`, `${GUBAOCALL}:an_soushen_scsh`]
const [TICKET, GOLD] = [32, 4]

/**
 * Reads the amounts that the client believes in; the server's own are compared by expectInSync.
 */
const held = (...items: number[]) => items.map(item => UserModel.instance.getItemNum(item))

/** Near 0 each draw gives the first row of its pool, 神农鼎; near 1 the last one, skyfire or a treasure. */
function fixChance(value: number): void {
  const random = vi.spyOn(Math, 'random').mockReturnValue(value)
  onTestFinished(() => random.mockRestore())
}

test('a treasure that comes ten times is new once, and the other cards turn into its fragments', async () => {
  await loginWith({}, { [TICKET]: 10 })
  await game.open(GUBAOCALL)
  fixChance(0)
  await press(TEN, 2)
  expect(client.read(`${GETGUBAOTIP}:name/lab`)).toBe('神农鼎')
  await press(`${GETGUBAOTIP}:dk_common_menhei80`, 2.5)
  const counts = client
    .node(`${GUBAOCALLTIP}:content`)
    .children.map(cell => cell.need('num').active && client.read(cell.need('num')))
  // A cell without a visible number gives false. That is the first card, the treasure itself; the
  // nine others became 20 fragments each, 9 × 20 = 180.
  expect(counts).toEqual([false, ...Array(9).fill('20')])
  expect(held(TICKET, FRAGMENT + 101)).toEqual([0, 180])
  game.expectInSync()
})

test('single draws are free, then take tickets, then gold; the tenth in a row without luck is a treasure', async () => {
  await loginWith({}, { [TICKET]: 1, [GOLD]: 2000, [CARD + 302]: 1 })
  fixChance(0.9999)
  const purses = []
  const countTreasures = () => Object.keys(game.player.info.gubaoMap).length
  const owned = countTreasures()
  for (let draw = 0; draw < 10; draw++) {
    // Checked ahead of each draw, so this also proves that none of the first nine brought a
    // treasure.
    expect(countTreasures()).toBe(owned)
    await game.ask(12902)
    purses.push(held(TICKET, GOLD).join())
  }
  // The purse after the third draw is still full, so three were free. The fourth takes the only
  // ticket, and the fifth costs 150 gold.
  expect(purses.slice(2, 5)).toEqual(['1,2000', '0,2000', '0,1850'])
  expect(countTreasures()).toBe(owned + 1)
})

test('the day’s limit stops ten draws before single ones, and the next day’s counters come by themselves', async () => {
  await loginWith({}, { [TICKET]: 999 })
  // 19 × 10 draws and 9 single ones make 199. Ten more no longer fit, on the client as on the
  // server, but one does and brings the count to 200.
  for (let draws = 0; draws < 190; draws += 10) await game.ask(12903)
  for (let draws = 190; draws < 199; draws++) await game.ask(12902)
  await game.open(GUBAOCALL)
  await game.tap(TEN)
  expect(client.sees('今日剩余寻宝次数不足十次')).toBe(true)
  await expect(game.ask(12903)).rejects.toThrow('次数不足')
  await press(SINGLE)
  expect((await game.ask(12901)).callNum).toBe(200)

  expect(client.sees('免费次数：1')).toBe(false)
  // One millisecond past the refresh. The window is still open, and after the event it must show
  // the free draw without being opened again.
  await game.skipTo(SceneModel.getNextRefreshTime(5) + 1)
  MsgMgr.emit('GAMEDAYREADY')
  await game.pass(0.1)
  expect(client.sees('免费次数：1')).toBe(true)
})

test('a refresh that is answered after the free draw does not offer it once more', async () => {
  await loginWith({}, { [TICKET]: 5 })
  await game.open(GUBAOCALL)
  // From here on replies are kept back. The refresh that AWAKE starts is asked before the draw, so
  // its answer still counts the free draw as unused.
  const replies = game.server.keepReplies()
  MsgMgr.emit('AWAKE')
  await game.pass(0.1)
  // Later replies pass again, while those already kept wait for arrive. The draw is thus answered
  // first and the older counters come in last.
  replies.goOn()
  await press(SINGLE)
  replies.arrive()
  // no further answer hides the old one
  game.server.keepReplies()
  await game.pass(1)
  expect(client.sees('免费次数')).toBe(false)
})

test('a refused draw unlocks at once; one that is under way takes no second tap, and outlasts its window', async () => {
  await loginWith({}, { [TICKET]: 30 })
  await game.open(GUBAOCALL)
  game.server.refuse(12902)
  // The refusal has to release the buttons within this time, or the following tap on ten draws
  // would be lost.
  await press(SINGLE, 1.1)
  const power = AttMgr.totalFight
  client.tap(TEN)
  client.tap(SINGLE)
  UIMgr.hide(GUBAOCALL)
  await game.pass(2)
  // The only single draw on record is the refused one, so the tap made during the ten draws sent
  // nothing. 30 tickets less 10 leave 20.
  expect([game.server.asked(12902).length, ...held(TICKET)]).toEqual([1, 20])
  expect(AttMgr.totalFight).toBeGreaterThan(power)
  game.expectInSync()
})

test('a free draw that was repeated after its window was reopened is no longer offered', async () => {
  await loginWith({}, { [TICKET]: 5 })
  await game.open(GUBAOCALL)
  // The request is lost, so the client has to repeat it, which makes two on record in the end. By
  // then the window that started it has been replaced by a new one.
  game.server.drop(12902)
  await press(SINGLE)
  UIMgr.hide(GUBAOCALL)
  await game.open(GUBAOCALL)
  // With the counters held back, nothing but the reply to the repeated draw can tell the new
  // window that the free one is spent.
  game.server.hold(12901)
  await game.pass(4)
  expect([game.server.asked(12902).length, client.node(`${SINGLE}/lb_free`).active]).toEqual([2, false])
})

test('yesterday’s draws don’t count any more while the new day’s counters are on their way', async () => {
  await loginWith({}, { [TICKET]: 5 })
  await game.ask(12902)
  await game.open(GUBAOCALL)
  const asksForTicket = () => client.node(`${SINGLE}/xiaohao`).active
  expect(asksForTicket()).toBe(true)
  UIMgr.hide(GUBAOCALL)
  await game.skipTo(SceneModel.getNextRefreshTime(5) + 1)
  // The new counters are delayed, so the window has only those of yesterday and must see by itself
  // that their day is over.
  const arrive = game.server.hold(12901)
  await game.open(GUBAOCALL)
  expect(asksForTicket()).toBe(false)
  arrive()
  await game.pass(0.1)
  expect(client.sees('免费次数：1')).toBe(true)
})

test('without the day’s counters a tap draws nothing, but asks for them again', async () => {
  await loginWith({}, { [TICKET]: 10 })
  game.server.refuse(12901)
  await game.open(GUBAOCALL)
  await game.pass(1.1)
  // The tap is spent on fetching the counters: all 10 tickets remain, and the free draw is shown
  // afterwards.
  await press(TEN)
  expect([...held(TICKET), client.sees('免费次数：1')]).toEqual([10, true])
})

test('the rates count every row of the usual pool, show each item once, and draw only what is in sight', async () => {
  await game.login()
  const window = await game.open(GUBAOCALLGAILV)
  await game.pass(1)
  const nodes = window.need('srollView/view/content').children
  const titles = nodes.filter(({ name }) => name === 'title').map(title => client.read(title.need('lab')))
  // The shares add up to 2 + 6 + 25 + 34 + 33 = 100, which would fail if rows that share an item
  // were counted once only.
  expect(titles).toEqual(['传说古宝（2%）', '史诗古宝（6%）', '精良古宝（25%）', '碎片（34%）', '其他道具（33%）'])
  // Rows of the pool may lead to the same item. The set leaves each one once, and that must be the
  // number of nodes besides the titles.
  const items = new Set(Object.values(DBMgr.data.GubaoCallDB).map(row => row.items[0]?.[0]))
  expect(nodes.length - titles.length).toBe(items.size)
  // Nodes out of sight exist but are transparent, and scrolling down to them makes them visible.
  expect(nodes.at(-1)?.opacity).toBe(0)
  client.drag(window.need('srollView'), 0, 1500)
  expect(nodes.at(-1)?.opacity).toBe(255)
  await game.pass(1)
  await game.tap(window.need('panel/pulic_btn_close'))
  expect(window.valid).toBe(false)
})

test('a second draw that gets out before a slow reply has its result shown after the first', async () => {
  await loginWith({}, { [TICKET]: 11, [CARD + 302]: 1 })
  await game.open(GUBAOCALL)
  fixChance(0.9999)
  // The single draw stays unanswered while ten more are sent, so two results have to share one
  // popup window.
  const arrive = game.server.hold(12902)
  await press(SINGLE, 4)
  await press(TEN, 0)
  arrive()
  const shown: string[] = []
  for (let popups = 0; popups < 6; popups++) {
    await game.pass(3)
    // Noted before anything is closed, as the content node is active only for ten cards. Each
    // round then closes one popup, the treasure's first where it is open, to make way for the
    // next.
    if (UIMgr.isShow(GUBAOCALLTIP)) shown.push(client.node(`${GUBAOCALLTIP}:content`).active ? 'ten' : 'one')
    if (UIMgr.isShow(GETGUBAOTIP)) await press(`${GETGUBAOTIP}:dk_common_menhei80`, 0)
    else UIMgr.hide(GUBAOCALLTIP)
  }
  expect(shown).toEqual(['ten', 'one'])
})
