/*
 * Covers the level-up popup, the running line of text, the recommendations and the trail behind a
 * finger. Table rows, model values or touches are set by hand, then windows, texts or live
 * particles are read, often after a stretch of game time. Which window lies on top is checked by
 * tapping through them in turn.
 */
import { expect, test } from 'vitest'
import { ItemView } from '#common/ItemView.ts'
import { Particles, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { GlobalClick } from '#modules/GlobalClick.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { spyOnWindows } from './screen.ts'

test('a rise of several levels shows the sum of their rewards, one cell for each item', async () => {
  await game.login()
  // Going from level 1 to 3 collects rows 2 and 3: item 4 comes to 20 + 5 = 25, item 3 to 100. The
  // amounts are strings and have to be added as numbers.
  Object.assign(DBMgr.data.LeaderLvUpDB[2]!, {
    reward: [
      [4, '20'],
      [3, '100'],
    ],
  })
  Object.assign(DBMgr.data.LeaderLvUpDB[3]!, { reward: [[4, '5']] })
  const popup = await game.open(UIEnums.LVUP, 'LVUP', { lv: 1, lv1: 3 })
  const cells = popup.need('main/content').children.map(cell => cell instanceof ItemView && [cell.id, cell.num])
  expect(cells).toEqual([
    [3, 100],
    [4, 25],
  ])
})

test('a new level lies over the offers that come with the same victory, and under the tips of its rewards', async () => {
  await game.login({ checkpoint: 203 }, { main: true })
  const level = await game.open(UIEnums.LVUP, 'LVUP', { lv: 1, lv1: 3 })
  // The offers open later than the popup and would cover it if the order of opening decided.
  for (const offer of [UIEnums.CELEBRATIONSIGNIN, UIEnums.FIRSTCHARGE]) await game.open(offer)
  await game.tap(level.need('main/content').children[0]!)
  await game.tap(`${UIEnums.ITEMTIP}:info`)
  UIMgr.hide(UIEnums.ITEMTIP)
  await game.tap(level.need('blackBg'))
  expect([UIEnums.LVUP, UIEnums.CELEBRATIONSIGNIN, UIEnums.FIRSTCHARGE].map(UIMgr.isShow)).toEqual([false, true, true])
})

test.each([UIEnums.CELEBRATIONSIGNIN, UIEnums.COMPETITIONCARD, UIEnums.HEROSTARUPTIP])(
  'a line that runs over the screen waits while %s is open',
  async id => {
    await game.login({ grown: true }, { main: true })
    TipMgr.paoma({ content: '天降祥瑞' })
    await game.pass(1)
    expect(client.sees('天降祥瑞')).toBe(true)
    await game.open(id)
    await game.pass(10)
    expect(client.sees('天降祥瑞')).toBe(false)
    UIMgr.hide(id)
    await game.pass(1)
    expect(client.sees('天降祥瑞')).toBe(true)
  },
)

test('the recommendations give their figures, and only an open feature can be gone to', async () => {
  await game.login({ checkpoint: 103 })
  // The start lies 4000 seconds back, but the last calculation came 3660 seconds after it, and
  // that is what 01:01:00 shows.
  const startTime = game.now / 1000 - 4000
  SceneModel.hangupdata = {
    startTime,
    lastCalculateTime: startTime + 3660,
    earningeItemMap: {},
    fastNum: 1,
    freeFastNum: 1,
  }
  // fastNum and freeFastNum are 1 each, so 2 of the total are used up.
  const total = SceneModel.fastPanelUseTotalNum + SceneModel.fastPanelfreeTotalNum
  const entries = (await game.open(UIEnums.RECOMEND)).need('content').children
  expect(entries.map(entry => client.read(entry.need('label')))).toEqual(['01:01:00', `${total - 2}/${total}`, ''])
  expect(entries.map(entry => entry.need('what').active)).toEqual([true, true, false])
  // The spy comes after the recommendations are open, because from here on windows are listed in
  // place of being opened.
  const opened = spyOnWindows()
  // Entry 2 belongs to a closed feature, so its tap adds nothing to the list; entry 1 adds
  // FASTPANEL.
  for (const i of [2, 1]) await game.tap(entries[i]!.need('btn'))
  expect(opened).toEqual([UIEnums.FASTPANEL])
})

test('a drag of more than ten units leaves sparks behind the finger, until it is lifted', async () => {
  await game.login()
  new GlobalClick(stage.canvas)
  stage.touches.press(1, 100, 100)
  const trail = client.get('Canvas/shubiao', Particles)
  stage.touches.move(1, 110, 100)
  expect(trail.node.active).toBe(false)
  // This is 11 units from the press at 100; the 10 before were not enough.
  stage.touches.move(1, 111, 100)
  await game.pass(0.1)
  stage.touches.move(1, 600, 100)
  await game.pass(0.1)
  // Sparks from around 111 are still alive beside those from around 600. A second later the old
  // ones are gone, and the lift removes the rest at once.
  expect(new Set(trail.alive.map(({ x }) => x > 400))).toEqual(new Set([false, true]))
  await game.pass(1)
  expect(trail.alive.every(({ x }) => x > 400)).toBe(true)
  stage.touches.lift(1, 600, 100)
  expect([trail.node.active, trail.alive]).toEqual([false, []])
})
