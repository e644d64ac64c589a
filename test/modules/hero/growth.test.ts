/*
 * Plays the hero windows against the test server: levelling, breakthroughs, stars, swiping between
 * heroes, tabs and tips. Most tests log in with a setup, open a window and then tap, drag or hold
 * its nodes while game.pass moves the time on; where a particular hero matters,
 * SceneModel.panelheroid is set between the login and the opening. Results are read from the
 * nodes, from the player that the server has saved and from the client's own managers, which must
 * agree. Refused, lost and late replies are provoked by message id.
 */
import { expect, test, vi } from 'vitest'
import { Sprite, stage } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { middle } from '#src/dev/nodes.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { COIN, EXPDAN, UPDAN } = ItemEnums
const [HOUYI, KUAFU, JINGWEI, NVJIAO] = [1001, 1004, 1003, 1007]
const team = [HOUYI, KUAFU, JINGWEI]
const RICH = { [EXPDAN]: 1e6, [COIN]: 1e6, [UPDAN]: 1000 }
const HOUYI_SHARD = 31001

const sheet = (path: string, window: string = UIEnums.HERO) => client.node(`${window}:rightpanel/infos/${path}`)
const saved = (id = HOUYI) => game.player.info.heroMap[id]!

async function openLevelWindow(setup: PlayerSetup, hero = HOUYI) {
  // The setup is spread last, so items given by a test replace RICH as a whole and do not add to
  // it.
  await game.login({ team, items: RICH, ...setup })
  SceneModel.panelheroid = hero
  return game.open(UIEnums.HERO)
}

async function holdLevelButton(seconds: number) {
  const { x, y } = middle(sheet('btnup'))
  // Press and lift share one touch id and one point, so they make a single hold. The pause after
  // the lift leaves the last request time to be answered.
  stage.touches.press(1, x, y)
  await game.pass(seconds)
  stage.touches.lift(1, x, y)
  await game.pass(0.6)
}

test('a held button levels for what it shows until an item runs out, and then leads to its source', async () => {
  // The bag holds enough for exactly three levels and 5 more: 22 + 48 + 78 = 148 EXPDAN go on the
  // way from level 1 to 4. The 5 that remain do not pay for another level, so there are three
  // requests and only the first of the two costs turns red.
  const window = await openLevelWindow({ items: { [EXPDAN]: 22 + 48 + 78 + 5, [COIN]: 1000 } })
  const powerBefore = AttMgr.totalFight
  expect(client.texts(sheet('consume/layoutNd'))).toEqual(['22', '100'])
  await holdLevelButton(0.7)
  expect(game.server.asked(10210)).toHaveLength(3)
  expect(client.sees(DBMgr.getLang(2033))).toBe(true)
  expect(client.read(sheet('lv'))).toBe('4')
  expect(client.read(sheet('hp'))).toBe(`${AttMgr.myHerePanelAtt(HOUYI, 'hp')}`)
  expect(client.read(window.need('huobi/lb_0'))).toBe('5')
  expect(sheet('consume/layoutNd').children.map(cell => cell.need('num1').color)).toEqual(['#ff0000', '#464348'])
  expect(AttMgr.totalFight).toBeGreaterThan(powerBefore)
  game.expectInSync()
})

test('one hold runs on into one breakthrough, which tells what the level has opened', async () => {
  await openLevelWindow({ heroLevel: 8 })
  // Three seconds are more than the two levels from 8 to 10 need. The hold goes on into the
  // breakthrough and ends there, so the level stays 10 while realmLv becomes 1.
  await holdLevelButton(3)
  expect(saved()).toMatchObject({ lv: 10, realmLv: 1 })
  const popup = client.window(UIEnums.HEROTUPOTIP)
  // Only the last argument differs between the two values, 0 before the breakthrough and 1 after
  // it, since the level is 10 in both.
  const healthIn = (order: number) => `${AttMgr.heroBaseAtt('hp', HOUYI, 3, 10, order)}`
  expect([1, 5].map(n => client.read(popup.need(`info/value${n}`)))).toEqual([healthIn(0), healthIn(1)])
  expect(client.read(popup.need('unlockLayout'))).toBe(`领悟被动技能「${DBMgr.data.SkillDB[1001041]?.skillName}」`)
  await game.tap(popup.need('blackBg'))
  expect(client.read(sheet('lv1'))).toBe('/20')
})

// A row gives the setup, the hero on show, changes to his saved record and the visible parts, in
// the order in which the test checks them. Level 10 without a breakthrough offers one at a cost.
// Level 20 with realmLv 1 is ready for the second while the team is still at 10, so a tip replaces
// the cost and the button sends nothing.
test.each<[string, PlayerSetup, number, object, string[]]>([
  ['who is no main hero', {}, NVJIAO, {}, ['cantup']],
  ['at the last level', { heroLevel: 60, stars: { [HOUYI]: 12 } }, HOUYI, {}, ['full']],
  ['at the end of his order', { heroLevel: 10 }, HOUYI, {}, ['btntp', 'consume']],
  ['an order ahead of the others', { heroLevel: 10 }, HOUYI, { lv: 20, realmLv: 1 }, ['btntp', 'UpReallvTip']],
])('the sheet of a hero %s', async (_, setup, hero, changes, shown) => {
  await game.login({ team, ...setup }, { edit: ({ info }) => Object.assign(info.heroMap[hero]!, changes) })
  SceneModel.panelheroid = hero
  await game.open(UIEnums.HERO)
  const parts = ['cantup', 'full', 'btnup', 'btntp', 'consume', 'UpReallvTip']
  expect(parts.filter(part => sheet(part).active)).toEqual(shown)
  if (!shown.includes('UpReallvTip')) return
  await game.tap(sheet('btntp'))
  expect(game.server.asked(10211)).toEqual([])
})

test('the window that confirms a breakthrough stays until one has succeeded', async () => {
  await game.login({ team, heroLevel: 10, items: RICH })
  const window = await game.open(UIEnums.HEROTUPO, 'HEROTUPO', { id: HOUYI })
  // Only the first request is refused. The second tap can bring realmLv to 1 only if the window
  // has outlasted the refusal.
  game.server.refuse(10211)
  await game.tap(window.need('pulic_btn_yellow'))
  await game.tap(window.need('pulic_btn_yellow'))
  expect([window.valid, saved().realmLv]).toEqual([false, 1])
  game.expectInSync()
})

test('at the cap of his stars the level button leads to the star-up window', async () => {
  await game.login({ team, items: RICH, heroLevel: 31 })
  const cap = DBMgr.heroStarUp(HOUYI, 3)!.AdvanceLevel
  // A hero who has broken through at level 10 has realmLv 1, so cap / 10 marks the breakthrough at
  // the cap as done. Otherwise the sheet would still have a breakthrough to offer.
  await game.edit(({ info }) => Object.assign(info.heroMap[HOUYI]!, { lv: cap, realmLv: cap / 10 }))
  SceneModel.panelheroid = HOUYI
  await game.open(UIEnums.HERO)
  await game.tap(sheet('btnup'))
  await game.tap(`${UIEnums.ALERT}:ok`)
  expect([UIEnums.HERO, UIEnums.HEROSTARUP].map(UIMgr.isShow)).toEqual([false, true])
  expect(game.server.asked(10210)).toEqual([])
})

test('a refusal leaves no lock, a lost reply is paid once, and a reply outlives its window', async () => {
  await openLevelWindow({})
  // The level counts the payments: the refused tap leaves it at 1, the lost request and the tap
  // during the wait bring it to 2 together, and the held one makes it 3.
  game.server.refuse(10210)
  await game.tap(sheet('btnup'))
  game.server.lose(10210)
  await game.tap(sheet('btnup'))
  await game.tap(sheet('btnup'))
  await game.pass(4)
  expect(saved().lv).toBe(2)
  const release = game.server.hold(10210)
  await game.tap(sheet('btnup'))
  UIMgr.hide(UIEnums.HERO)
  const checkFeatures = vi.fn()
  // Listening starts only now, so the one call belongs to the reply that comes after the window
  // has closed.
  MsgMgr.on('CHECKFUNOPEN', checkFeatures)
  release()
  await game.pass(2.5)
  expect(checkFeatures).toHaveBeenCalledExactlyOnceWith(3, 3)
  expect(UserModel.instance.heroMap[HOUYI]?.lv).toBe(3)
  expect(game.server.asked(11901)).toHaveLength(1)
  game.expectInSync()
})

test('one key takes what its popup shows, even if the popup is closed before the reply', async () => {
  await openLevelWindow({})
  await game.pass(3)
  await game.tap(sheet('consume/btnone'))
  const popup = client.window(UIEnums.HEROONEUP)
  // The amounts are read before the request because the popup is closed when the reply comes. They
  // stand in the order COIN, UPDAN, EXPDAN, which the list of items below has to follow.
  const shown = client.texts(popup.need('layoutNd'))
  expect(client.read(popup.need('lv2'))).toBe('15级')
  const release = game.server.hold(10220)
  await game.tap(popup.need('btnup'))
  await game.tap(popup.need('btncan'))
  release()
  await game.pass(1)
  const taken = [COIN, UPDAN, EXPDAN].map(item => RICH[item] - UserModel.instance.getItemNum(item))
  expect(taken.map(count => DBMgr.formatNum(count))).toEqual(shown)
  expect([client.read(sheet('lv')), client.read(sheet('lv1'))]).toEqual(['15', '/20'])
  expect(sheet('consume/btnone').active).toBe(false)
  game.expectInSync()
})

test('a swipe of more than 50 brings the neighbour, around the ends; so does a tap in the strip', async () => {
  const window = await openLevelWindow({})
  const area = window.need('lefthero/heroContent')
  const seen = []
  // A drag to the right brings the previous hero, one to the left the next. 50 is not enough and
  // leaves HOUYI, 51 wraps from the first hero to the last, NVJIAO, and the two drags of -51 lead
  // back to HOUYI and on to KUAFU.
  for (const way of [50, 51, -51, -51]) {
    client.drag(area, way, 0)
    await game.pass(0.5)
    seen.push(SceneModel.panelheroid)
    expect(area.need('hero')).toMatchObject({ x: 0, opacity: 255 })
  }
  expect(seen).toEqual([HOUYI, NVJIAO, HOUYI, KUAFU])
  await game.tap(window.need('heroViewList/view/content').children[2]!)
  expect(client.read(window.need('lefthero/name'))).toBe(DBMgr.data.RoleDB[JINGWEI]?.name)
})

test('the secret skill that a hero takes by himself at level 20 shows at once', async () => {
  await game.login(
    { team, items: RICH, heroLevel: 19 },
    { edit: ({ info }) => Object.assign(info.occupSkillMap, { 11: { id: 11, lv: 1 } }) },
  )
  SceneModel.panelheroid = KUAFU
  const window = await game.open(UIEnums.HERO)
  const power = () => Number(client.read(window.need('lefthero/lb_fight')))
  await game.tap(sheet('btnup'))
  await game.pass(1.5)
  expect(saved(KUAFU)).toMatchObject({ lv: 20, spSkillId: 11 })
  expect(client.texts(sheet('skills/skill3'))).toEqual(['1', '秘技'])
  expect(power()).toBe(AttMgr.myHeroFight(KUAFU))
})

test('tabs follow the hero, and a locked one says why', async () => {
  const window = await openLevelWindow({})
  const tabs = () => client.texts(window.need('rightpanel/btns')).join()
  expect(tabs()).toBe('详情,装备,升星,神兵,神魂,灵丹')
  expect(window.need('FuncBtns/btn_weapon/icon', Sprite).grey).toBe(true)
  await game.tap(window.need('rightpanel/btns/btn4'))
  expect(client.sees(DBMgr.data.FunctionUnlockDB[13]!.clew)).toBe(true)
  client.drag(window.need('lefthero/heroContent'), -80, 0)
  expect(tabs()).toBe('详情,装备,升星,神魂')
  expect(window.need('FuncBtns/btn_weapon').active).toBe(false)
})

test('one hero with five stars opens the artifacts of all, and their buttons say so', async () => {
  // The stars are KUAFU's while HOUYI is on show, so an open button here means that the unlock
  // counts for all heroes.
  const window = await openLevelWindow({ stars: { [KUAFU]: 5 } })
  expect([
    window.need('FuncBtns/btn_weapon/icon', Sprite).grey,
    client.texts(window.need('FuncBtns/btn_weapon')),
  ]).toEqual([false, []])
  await game.tap(window.need('FuncBtns/btn_weapon'))
  expect(UIMgr.isShow(UIEnums.YIBAO)).toBe(true)
})

test("a tab's badge stays the hero's own when badges are refreshed for nobody in particular", async () => {
  const window = await openLevelWindow({})
  await game.tap(sheet('btnup'))
  await game.edit({ items: { [EXPDAN]: 5e5 } })
  await game.pass(1)
  expect(window.need('rightpanel/btns/btn1/red').active).toBe(true)
})

test('the chosen hero takes the place and the level of the main hero on show', async () => {
  const window = await openLevelWindow({})
  await holdLevelButton(0.6)
  // Read before the exchange, because afterwards this level is NVJIAO's and HOUYI is at 1.
  const { lv } = saved()
  await game.tap(window.need('FuncBtns/btnchange'))
  await game.tap(`${UIEnums.SETMAINHERO}:btn`)
  expect(UserModel.instance.mainHeroList).toEqual([NVJIAO, KUAFU, JINGWEI])
  expect([SceneModel.panelheroid, client.read(sheet('lv')), saved().lv]).toEqual([NVJIAO, `${lv}`, 1])
  game.expectInSync()
})

test('a window without any hero for it shows only the way back', async () => {
  await game.login()
  // The empty list is returned only once, so the spy comes after the login, where another call
  // could use it up before the window opens.
  vi.spyOn(SceneModel, 'updateHaveHeroList').mockReturnValueOnce([])
  const window = await game.open(UIEnums.HEROSTARUP)
  expect(client.texts(window)).toEqual(['还没有可以在这里培养的英雄', '英雄升星'])
  await game.tap(window.need('dk_common_back/close'))
  expect([UIEnums.HEROSTARUP, UIEnums.HEROLIST].map(UIMgr.isShow)).toEqual([false, true])
})

/** The guard against double taps outlives a login, so each star comes on a day of its own. */
let starDay = 1

/**
 * Buys the seventh star for HOUYI with two taps that have no time between them, and returns the
 * popup that presents it.
 */
async function starUp() {
  const at = new Date(2027, 0, starDay++, 12)
  await game.login({ grown: true, team, stars: { [HOUYI]: 6 }, items: { [HOUYI_SHARD]: 500 } }, { at })
  SceneModel.panelheroid = HOUYI
  await game.open(UIEnums.HEROSTARUP)
  const button = sheet('items/pulic_btn_yellow', UIEnums.HEROSTARUP)
  client.tap(button)
  await game.tap(button)
  return client.window(UIEnums.HEROSTARUPTIP)
}

test('a star is paid once, and the window shows it when the popup has played and closed', async () => {
  const popup = await starUp()
  const factor = () => client.read(sheet('att2', UIEnums.HEROSTARUP))
  expect(game.player.info.itemNumMap[HOUYI_SHARD]).toBe(500 - DBMgr.heroStarUp(HOUYI, 6)!.requirDebris)
  expect(factor()).toBe('124%')
  await game.pass(3)
  expect(popup.need('title')).toMatchObject({ x: 319, y: 173 })
  await game.tap(popup.need('bg'))
  expect([saved().starLv, factor()]).toEqual([7, '132%'])
  game.expectInSync()
  // A reload makes the client work out its power again from the saved data, and that must match
  // the sum it kept while running.
  const power = AttMgr.totalFight
  await game.reload()
  expect(AttMgr.totalFight).toBe(power)
})

test.each([0, 0.5, 1])('two taps after %d s skip the show of a star to its end, and a third closes it', async wait => {
  const popup = await starUp()
  await game.pass(wait)
  client.tap(popup.need('bg'))
  expect(client.sees('再次点击跳过')).toBe(true)
  client.tap(popup.need('bg'))
  // Time goes on after the skip, so a leftover of the interrupted show would still get to move the
  // nodes. The title ends at x 334 here but at 319 in the test that lets the show play, so the two
  // numbers are not interchangeable.
  await game.pass(2)
  expect(popup.need('title')).toMatchObject({ active: true, x: 334 })
  expect(popup.need('atts')).toMatchObject({ active: true, height: 550 })
  expect(popup.need('title/stars').children.map(({ opacity }) => opacity)).toEqual(Array(6).fill(255))
  expect(popup.need('title/stars/star1', Sprite).frame?.name).toBe('img_common_starda2')
  client.tap(popup.need('bg'))
  expect(popup.valid).toBe(false)
})

test("a hero's tip shows his own secret skill before a recommended one, and how far his fragments go", async () => {
  await game.login({ items: { [HOUYI_SHARD]: 20 } })
  // The hero's own skill is made 42 while the window is opened with 41, so the call below tells
  // which of the two wins. The stub keeps the tip itself from opening.
  vi.spyOn(DBMgr.data.RoleDB[HOUYI]!, 'spOccupation', 'get').mockReturnValue([42])
  const occupationTip = vi.spyOn(TipMgr, 'occupationTip').mockReturnValue()
  const tip = await game.open(UIEnums.HEROTIP, 'HEROTIP', { id: HOUYI, skillId: 41, isShowBottom: true })
  await game.tap(tip.need('skills/skill3'))
  expect(occupationTip).toHaveBeenCalledWith(HOUYI, 42, 2, false)
  // 20 of 80 fragments are a quarter, which makes 368 the width of a full bar if it grows evenly.
  expect([client.read(tip.need('suipian')), tip.need('suipian/bar').width]).toEqual(['20/80', 92])
  vi.restoreAllMocks()
})

test('the arrow of a long biography goes at its end', async () => {
  await game.login()
  // Five characters repeated sixty times make 300, so the test does not depend on the length of
  // the real text.
  vi.spyOn(DBMgr.data.BiographyDB[HOUYI]!, 'biography', 'get').mockReturnValue('十日并出，'.repeat(60))
  const window = await game.open(UIEnums.HEROBIOGRAPHY, 'HEROBIOGRAPHY', HOUYI)
  const arrow = window.need('dk_yxxq_xiaojiantou')
  expect(arrow.active).toBe(true)
  client.drag(window.need('scrollView'), 0, 400)
  await game.pass(2)
  expect(arrow.active).toBe(false)
  vi.restoreAllMocks()
})
