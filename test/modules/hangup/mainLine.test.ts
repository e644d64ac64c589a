/*
 * Tests the strip's map and its fight button: how a player gets from one checkpoint to the next,
 * and what holds him back. The checkpoint in a setup is the last one passed, so the avatar stands
 * on the one after it. Most tests pass claimBoxes at login, since old unclaimed boxes keep the map
 * in an earlier chapter. The button opens a window whose btn leads to a real fight and whose btn2
 * wins without one; rewards, offers and announcements then follow one after another.
 */
import { expect, onTestFinished, test } from 'vitest'
import { intersects, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { ZandorActivityModel } from '#modules/activity/ZandorActivityModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { editor } from '#test/modules/embattle/editor.ts'
import { main } from '#test/modules/mainui/screen.ts'
import { fight } from '#test/scene/fight.ts'
import { openFeatures } from '#test/tables.ts'
import { leaveResult } from '../bosses/fights.ts'
import { claimBoxes, enterStrip, isInputBlocked, isOpen, strip } from './strip.ts'

/** Strong enough to pass the early checkpoints without a fight. */
const STRONG = { level: 30, heroLevel: 50 }
const INFO = UIEnums.CHECKPOINTINFO

const onMap = (name: string) => main(`hangup/scroll/mask/bg/${name}`)
const chapterTitle = () => client.read(main('hangup/scroll/right/title'))
const nameOf = (chapter: number) => DBMgr.data.ThreadChapterDB[chapter]!.name
const tapFight = () => game.tap(main('bottom/btnfight'))
/**
 * The avatar's y is 13 less than that of the point it stands on, so the offset is added before
 * comparing.
 */
const expectAvatarAt = (id: number) =>
  expect([onMap('my').x, onMap('my').y + 13]).toEqual([onMap(`${id}`).x, onMap(`${id}`).y])

/**
 * Passes the next checkpoint by btn2, for which the player must be strong enough, then closes the
 * windows that this opens and gives the map two seconds to catch up.
 */
async function crush(): Promise<void> {
  await tapFight()
  await game.tap(`${INFO}:btn2`)
  UIMgr.closeAllOpen()
  await game.pass(2)
}

test('the fight button leads over the checkpoint and the editor into a fight, whose win walks the avatar on', async () => {
  await enterStrip({ checkpoint: 201, level: 30, heroLevel: 1 }, claimBoxes)
  expectAvatarAt(202)
  await tapFight()
  expect(client.read(`${INFO}:Title`)).toBe(DBMgr.data.ThreadCheckpointsDB[202]!.pointName)
  await game.tap(`${INFO}:btn`)
  await game.pass(1)
  await editor.fight()
  // The order matters: the verdict is given once the two sides have met, and the result window,
  // whose button is tapped below, comes after it.
  await fight.untilContact()
  await fight.decide('win')
  await fight.untilResult()
  await game.pass(2)
  await game.tap(`${UIEnums.NEWRESULT}:right/btn_1`)
  UIMgr.closeAllOpen()
  await game.pass(2)
  expectAvatarAt(203)
  expect(onMap('202/big/dk_guaji_boss1').need('', Sprite).src).toMatch('yitongguan')
  // The length of the path comes from the chapter's own segment table; with 202 passed, index 2 of
  // chapter 2 applies.
  expect(onMap('bg/pro').need('', Sprite).fill).toBeCloseTo(DBMgr.data.ThreadChapterDB[2]!.segment[2]!)
  game.expectInSync()
})

test.each([false, true])(
  'an offer after a victory: %s; it is seen before the feature that opens is announced',
  async isDue => {
    const rule = DBMgr.data.GiftsShowSetDB[58201]!
    // Kept so that the row can be put back, as the two cases share the table. This crush passes
    // 205, so the range from 205 to 205 makes the offer due exactly here.
    const { checkPoint2Id } = rule
    if (isDue) rule.checkPoint2Id = [[205, 205]]
    onTestFinished(() => {
      rule.checkPoint2Id = checkPoint2Id
    })
    await enterStrip({ ...STRONG, checkpoint: 204 }, claimBoxes)
    await tapFight()
    await game.tap(`${INFO}:btn2`)
    await game.pass(1)
    UIMgr.hide(UIEnums.EASYCRUSHING)
    await game.pass(1)
    // An offer that is due holds the announcement back until it is closed; without one the
    // announcement comes at once.
    expect([isOpen(UIEnums.FIRSTCHARGE), isOpen(UIEnums.FUNOPEN)]).toEqual([isDue, !isDue])
    UIMgr.hide(UIEnums.FIRSTCHARGE)
    await game.pass(1)
    expect(isOpen(UIEnums.FUNOPEN)).toBe(true)
  },
)

test('a new chapter waits for the last box and over a reload, and opens by the fight button', async () => {
  // The boxes up to 209 are claimed at login, so once 210 is passed box9 is still open, and it
  // keeps the button from changing the chapter.
  await enterStrip({ ...STRONG, checkpoint: 209 }, claimBoxes)
  await crush()
  await tapFight()
  expect(client.seesLang(1516)).toBe(true)
  await game.tap(onMap('box9'))
  expect(strip().map.find('box9')).toBeUndefined()

  await game.reload()
  expect([chapterTitle(), strip().fightBtnState]).toEqual([nameOf(2), 'xiayizhang'])
  await tapFight()
  // Input is blocked while the chapter changes. Four seconds later the block is gone and the
  // bottom bar is back at -308.
  expect(isInputBlocked()).toBe(true)
  await game.pass(4)
  expect([chapterTitle(), strip().fightBtnState, isInputBlocked(), main('bottom').y]).toEqual([
    nameOf(3),
    'zhandou',
    false,
    -308,
  ])
  expectAvatarAt(301)

  await game.reload()
  expect([chapterTitle(), strip().fightBtnState]).toEqual([nameOf(3), 'zhandou'])
})

test('a change of view calls the chapter change off, and the next tap begins it anew', async () => {
  await enterStrip({ ...STRONG, checkpoint: 209 }, claimBoxes)
  await crush()
  // Claimed once more, because passing 210 has made another box due since the login.
  await game.edit(claimBoxes)
  // Not awaited, so that the event on the next line strikes while the change is still under way.
  client.tap(main('bottom/btnfight'))
  MsgMgr.emit('GOMAINWAY', true)
  await game.pass(1)
  expect([isInputBlocked(), main('bottom').y, main('topright').y]).toEqual([false, -308, 330])
  MsgMgr.emit('GOMAINWAY', false)
  await tapFight()
  await game.pass(4)
  expect(chapterTitle()).toBe(nameOf(3))
})

test.each([
  ['by the fight button', tapFight],
  ['after a reload', game.reload],
])(
  'old boxes hold the player in their chapter; once they are claimed he is back at his checkpoint %s',
  async (_, goOn) => {
    // No boxes are claimed here, so the map stays in chapter 1 although the player is already in
    // chapter 3. Message 10110 then claims them, and the way back to 305 is free.
    await enterStrip({ ...STRONG, checkpoint: 304 })
    expect(chapterTitle()).toBe(nameOf(1))
    await game.ask(10110)
    await goOn()
    await game.pass(4)
    expect([chapterTitle(), strip().fightBtnState]).toEqual([nameOf(3), 'zhandou'])
    expectAvatarAt(305)
  },
)

test.each([
  ['a low level', { checkpoint: 209, level: 1 }, () => isOpen(UIEnums.RECOMEND)],
  ['low main heroes', { checkpoint: 209, level: 30, heroLevel: 1 }, () => isOpen(UIEnums.COMMONMAINHEROTIP)],
  ['the end of the main line', { ...STRONG, checkpoint: 610 }, () => client.seesLang(1525)],
])('the fight button tells of %s', async (_, setup, tells) => {
  await enterStrip(setup, claimBoxes)
  await tapFight()
  // The hint comes in place of the checkpoint window, not on top of it.
  expect([tells(), isOpen(INFO)]).toEqual([true, false])
})

test('what lies ahead on the map only shows what it holds, and a refused box stays', async () => {
  await enterStrip({ checkpoint: 103 })
  await game.tap(onMap('108'))
  expect(client.seesLang(1152)).toBe(true)
  // Box2 is behind the player, so its tap sends a claim, which fails and must leave the box
  // standing. Box5 lies ahead: it opens a tip and sends nothing, hence one request in total.
  game.server.refuse(10109)
  await game.tap(onMap('box2'))
  await game.tap(onMap('box5'))
  expect([isOpen(UIEnums.BoxRewardTip), onMap('box2').valid, game.server.asked(10109).length]).toEqual([true, true, 1])
})

test('nothing runs over the rewards of a crush, and the feature that it opens is announced after them', async () => {
  await enterStrip({ ...STRONG, checkpoint: 203 }, claimBoxes)
  // Filters in a fixed order, so the result tells which of the two windows are open, not which
  // came first.
  const popups = () => [UIEnums.EASYCRUSHING, UIEnums.FUNOPEN].filter(isOpen)
  await tapFight()
  await game.tap(`${INFO}:btn2`)
  await game.pass(1)
  expect([popups(), client.sees('/分钟')]).toEqual([[UIEnums.EASYCRUSHING], false])
  await game.tap(`${UIEnums.EASYCRUSHING}:heidi`)
  await game.pass(0.5)
  expect(popups()).toEqual([UIEnums.FUNOPEN])
})

test('a refused crush offers the fight in its place', async () => {
  await enterStrip({ ...STRONG, checkpoint: 201 }, claimBoxes)
  await tapFight()
  game.server.refuse(10118)
  await game.tap(`${INFO}:btn2`)
  expect(['btn', 'btn2'].map(name => client.window(INFO).need(name).active)).toEqual([true, false])
  expect(UserModel.instance.maxCheckpointId).toBe(201)
})

test('a win within a map point of several checkpoints reopens their window, which shows the step', async () => {
  await enterStrip({ ...STRONG, checkpoint: 201 }, claimBoxes)
  const [first, second] = [202, 203].map(id => DBMgr.data.ThreadCheckpointsDB[id]!)
  const section = DBMgr.checkpointbyplot[first!.plotPoint]!
  // Puts 203 on the same map point as 202, in the lookup by point as well as in its own row.
  // Passing 202 then leaves one more step at that point. Both edits are undone when the test
  // finishes, since other tests read these tables.
  section.push(second!)
  second!.plotPoint--
  onTestFinished(() => {
    section.pop()
    second!.plotPoint++
  })
  await tapFight()
  await game.tap(`${INFO}:btn2`)
  await game.pass(2)
  const window = client.window(INFO)
  // There is one dot for each checkpoint of the point, 537 apart, and the first is marked as
  // passed. Two steps of 537 make the bar 1074 wide.
  expect(window.need('dots').children.map(dot => [dot.x, dot.need('pass').active])).toEqual([
    [0, true],
    [537, false],
  ])
  expect([window.need('bar').width, window.need('linger').x]).toEqual([1074, 297])
})

test.each([1, 2, 3, 4, 5, 6])('the clearance event leaves the last map point of chapter %i free', async chapter => {
  openFeatures(Feature.ACTIVITY_HALL)
  await enterStrip({ checkpoint: chapter * 100 + 9 }, claimBoxes)
  expectAvatarAt(chapter * 100 + 10)
  const places = [onMap('my/head'), onMap(`${chapter}10/big/dk_guaji_boss1`)].map(node => node.worldBounds)
  // The node is moved to two heights, and at neither may it cover the avatar's head or the picture
  // of the last point.
  for (const y of [192, 250]) {
    const node = main('hangup/zandorActivity')
    node.y = y
    expect(places.filter(place => intersects(place, node.worldBounds))).toEqual([])
  }
})

test('after the last victory its map point is marked as passed', async () => {
  await enterStrip({ grown: true, checkpoint: 609 }, claimBoxes)
  // Looked up at each call, so that the second reading sees the picture as it is after the fight.
  const marker = () => onMap('610/big/dk_guaji_boss1').need('', Sprite).src
  expect(marker()).toMatch('weitongguan')
  await fight.start()
  await fight.decide('win')
  await leaveResult()
  await game.pass(1)
  expect(marker()).toMatch('yitongguan')
})

test("the clearance event's node tells of a reward, then of the way to the next, and goes with the last", async () => {
  openFeatures(Feature.ACTIVITY_HALL)
  await enterStrip({ checkpoint: 107 })
  const node = main('hangup/zandorActivity')
  // Sets the claimed goals in the client's model and announces the change, with no request to the
  // server. Once goal 1 is claimed the next is 1-10, and from 107 that is 110 - 107 = 3
  // checkpoints away.
  const claim = (...goals: number[]) => {
    ZandorActivityModel.instance.rewaredMap = Object.fromEntries(goals.map(id => [id, true]))
    MsgMgr.emit('UPDATAZANDORACTIVITY')
  }
  expect(client.texts(node)).toEqual(['通关1-5', '可 领 取'])
  claim(1)
  expect(client.texts(node)).toEqual(['通关1-10', '再 过', '3', '关'])
  claim(...Object.keys(DBMgr.data.activityClearanceDB).map(Number))
  expect(node.valid).toBe(false)
})
