/*
 * Tests the world map as a player handles it, from dragging and zooming to attacks on strongholds,
 * the escort, walking teams and events. Most tests log in, open the map and let some time pass
 * before they tap. `takeUpTo` and `game.edit` change progress on the server, and the client picks
 * it up when it opens the map or starts a fight. Some tests skip the windows and ask
 * `WorldMapScene` or a `TeamWalker` directly, where numbers matter more than taps.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { levelsOf } from '#modules/WorldMap/rules.ts'
import { TeamWalker } from '#modules/WorldMap/TeamWalker.ts'
import { WorldMapRefreshEnum, WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { closePopup, confirmLineUp, leaveResult } from '#test/modules/bosses/fights.ts'
import { fight } from '#test/scene/fight.ts'

const { WORLDMAP: MAP, WORLDSTRONGHOLDUI: STRONGHOLD } = UIEnums
const EXPLORER = { checkpoint: 208, level: 22, heroLevel: 30, items: { 4: 2000 } }

const map = () => client.window(MAP).need('mapContainer/map')
/**
 * Each region has its own cloud node, and an active one means that the region is still covered.
 */
const cloudsOver = (id: number) => map().need(`yun/q${id}`).active

/** A finger that goes from the middle of the screen by these ways. */
function drag(...ways: [x: number, y: number][]): void {
  // Each way is relative to the point before it, so [12, 12] and [30, -20] end at +42, -8. The
  // finger lifts where the last move left it.
  let [x, y] = [stage.width / 2 + 150, stage.height / 2 + 150]
  stage.touches.press(1, x, y)
  for (const [dx, dy] of ways) {
    x += dx
    y += dy
    stage.touches.move(1, x, y)
  }
  stage.touches.lift(1, x, y)
}

/** Has the server's players take strongholds up to this one. */
const takeUpTo = (id: number) =>
  game.edit(player => {
    player.editWorld('strongholds').current = id
  })

describe('panning and zooming', () => {
  beforeEach(async () => {
    await game.login(EXPLORER, { main: true })
    await game.open(MAP)
    await game.pass(2)
  })
  // Rounded to whole pixels, so that tiny fractions don't count as movement.
  const place = () => [Math.round(map().x), Math.round(map().y)]

  test('a drag needs more than ten pixels on both axes, and never uncovers an edge', () => {
    const [x, y] = place()
    // 50 pixels sideways but only 3 on the other axis: one axis over the threshold is not enough.
    drag([50, 3])
    expect(place()).toEqual([x, y])
    // The step that starts the drag counts as well: 12 + 30 = 42 and 12 - 20 = -8.
    drag([12, 12], [30, -20])
    expect(place()).toEqual([x! + 42, y! - 8])
    // the first stronghold lies near the eastern edge
    drag([-12, -12], ...Array.from({ length: 60 }, (): [number, number] => [-40, 0]), [0, 0])
    // Sixty steps of 40 pixels push far past the edge, yet the right border of the scaled map must
    // not come inside the right half of the stage.
    expect(map().x + (map().width * map().scaleX) / 2).toBeGreaterThanOrEqual(stage.width / 2)
  })

  test('the wheel and two fingers zoom about their place, within the bounds', () => {
    const { touches } = stage
    // The spot on the map beneath the pointer. Zooming about the pointer has to keep it there, so
    // it is compared again after the wheel has turned.
    const under = () => map().toLocal({ x: 700, y: 400 })
    const before = under()
    touches.wheel(700, 400, -200)
    expect(map().scaleX).toBeCloseTo(0.97)
    expect(under().y).toBeCloseTo(before.y)
    // Sixty notches the other way run into the lower bound, which must lie between 0.5 and 0.58.
    for (let notch = 0; notch < 60; notch++) touches.wheel(640, 360, 100)
    expect(map().scaleX).toBeGreaterThan(0.5)
    expect(map().scaleX).toBeLessThan(0.58)
    touches.press(1, 600, 360)
    touches.press(2, 700, 360)
    touches.move(1, 599, 360)
    // Moves the second finger pixel by pixel, as a real pinch does. The distance grows from 100 to
    // 200, which has to bring the scale above 0.7.
    for (let x = 701; x < 800; x++) touches.move(2, x, 360)
    expect(map().scaleX).toBeGreaterThan(0.7)
    // both on one spot: nothing to measure
    touches.move(2, 599, 360)
    // The distance before this move was zero. A scale taken from its ratio could become NaN, which
    // the next check would not pass.
    touches.move(1, 598, 360)
    expect(map().scaleX).toBeGreaterThan(0)
    touches.lift(1, 598, 360)
    touches.lift(2, 599, 360)
  })

  test('what is dragged is not tapped', async () => {
    const marker = map().need('strongholds/stronghold1').toWorld(0, 0)
    stage.touches.press(1, marker.x, marker.y)
    // Starts on the marker and passes the ten pixels on both axes, so the release must count as
    // the end of a drag and not open the stronghold.
    for (const way of [12, 24]) stage.touches.move(1, marker.x + way, marker.y + way)
    stage.touches.lift(1, marker.x + 24, marker.y + 24)
    await game.pass(1)
    expect(UIMgr.isShow(STRONGHOLD)).toBe(false)
  })
})

test('the clouds lift off what was unlocked, after the news of the region, and stay away', async () => {
  await game.login(EXPLORER, { main: true })
  await game.open(MAP)
  await game.pass(3)
  // At first only region 1 is uncovered; `takeUpTo(3)` then unlocks two more while the map is
  // closed.
  expect([cloudsOver(1), cloudsOver(2)]).toEqual([false, true])
  await game.tap(`${MAP}:dk_common_back/close`)
  await takeUpTo(3)
  await game.open(MAP)
  await game.pass(2)
  // The clouds wait for the news to be closed, so the player sees them lift.
  expect(cloudsOver(2)).toBe(true)
  await closePopup(UIEnums.WORLDSTRONGHOLDUNLOCK)
  await game.pass(3)
  expect([1, 2, 3, 4].map(cloudsOver)).toEqual([false, false, false, true])
  // A fresh client must still know that the news was shown and the clouds are gone.
  await game.reload()
  await game.open(MAP)
  await game.pass(2)
  expect(UIMgr.isShow(UIEnums.WORLDSTRONGHOLDUNLOCK)).toBe(false)
  expect(cloudsOver(3)).toBe(false)
})

test('past the last stronghold the news comes once', async () => {
  await game.login(EXPLORER, { main: true })
  await takeUpTo(12)
  // The same visit twice with unchanged progress: the news shows in the first and stays away in
  // the second.
  for (const isNews of [true, false]) {
    await game.open(MAP)
    await game.pass(2)
    expect(UIMgr.isShow(UIEnums.WORLDSTRONGHOLDUNLOCK)).toBe(isNews)
    if (isNews) await closePopup(UIEnums.WORLDSTRONGHOLDUNLOCK)
    await game.pass(3)
    await game.tap(`${MAP}:dk_common_back/close`)
  }
})

test('a post is attacked from the map, and its health shows the damage of the fight', async () => {
  await game.login(EXPLORER, { main: true })
  await game.open(MAP)
  await game.pass(3)
  await game.tap(map().need('strongholds/stronghold1'))
  await game.pass(1)
  const slot = (index: number) => client.window(STRONGHOLD).need(`scrollView/view/content/levels/item${index}`)
  // The fourth post can't be attacked while those below it stand, and the tap is answered with a
  // hint instead of a fight.
  await game.tap(slot(4))
  expect(client.sees('请先攻破下方的关隘')).toBe(true)
  await game.tap(slot(1))
  await confirmLineUp()
  await leaveResult()
  // The damage is taken from the request the client sent, so the checks compare the client's own
  // count with the health that is left.
  const damage = Number(game.server.asked(13503)[0]?.damage)
  const [post] = levelsOf(1)
  expect(damage).toBeGreaterThan(0)
  // blows that go beyond an enemy's health don't count
  expect(damage).toBeLessThanOrEqual(post!.blood)
  // A post without an entry counts as 0. With a `blood` of 1000, a damage of 400 must leave 600,
  // and a damage of 1000 leaves 0 or no entry at all.
  expect(WorldMapScene.instance.idToHpMap[post!.id] ?? 0).toBe(post!.blood - damage)
  expect(client.read(`${STRONGHOLD}:free/lab`)).toContain('5')
  game.expectInSync()
  // One attack used up one of six free ones; the next day all six are back.
  await game.skipTo(game.now + DAY_MS)
  await game.pass(1)
  expect(client.read(`${STRONGHOLD}:free/lab`)).toContain('6')
})

test('two victories break the boss of a stronghold, with nothing left over', async () => {
  await game.login(EXPLORER, { main: true })
  for (const stronghold of [1, 6, 11]) {
    const levels = levelsOf(stronghold)
    const boss = levels.at(-1)!
    await game.edit(player => {
      // Gives every level but the last a wound equal to its full health, so that the boss is the
      // one left to fight.
      const wounds = Object.fromEntries(levels.slice(0, -1).map(({ id, blood }) => [id, blood]))
      Object.assign(player.editWorld('strongholds'), { current: stronghold, wounds })
    })
    await fight.start({ scene: { worldSrongHold: boss } })
    // The health may only be summed once all three enemies stand there, or the sum comes out too
    // small.
    await fight.until(() => fight.enemies.length === 3)
    const health = fight.enemies.reduce((sum, { vo }) => sum + vo.hp, 0)
    // Two fights must be enough, yet nearly all of the second must be needed. If the enemies have
    // 1000.5 health together, the boss may have at most 2000 and must have more than 1900.95.
    expect(boss.blood).toBeLessThanOrEqual(2 * Math.floor(health))
    expect(boss.blood).toBeGreaterThan(1.9 * health)
    // Leaves the fight before the next stronghold starts its own.
    MsgMgr.emit('ENDGAME')
    await game.pass(3)
  }
})

test('the escort is won on the map: story, fight, and the way to it', async () => {
  await game.login(EXPLORER, { main: true })
  await takeUpTo(2)
  await game.open(MAP)
  await game.pass(2)
  await closePopup(UIEnums.WORLDSTRONGHOLDUNLOCK)
  await game.pass(3)
  await game.tap(map().need('func').children[0]!)
  await game.pass(1)
  const PLOT = UIEnums.WORLDUNLOCKFUNCPLOT
  for (const _ of DBMgr.data.WorldfunctionDB[1]!.description1) await game.tap(`${PLOT}:img_tansuo_shijian1`)
  await game.tap(`${PLOT}:pulic_btn_yellow`)
  await confirmLineUp()
  await fight.decide('win')
  await leaveResult()
  await game.pass(1)
  // The win unlocks the function and takes its marker off the map at once. `recordList` follows
  // only after the story is closed and the way has been walked.
  expect(UserModel.instance.worldUnLockFunctionList).toEqual([1])
  expect(map().need('func').children).toHaveLength(0)
  await closePopup(PLOT)
  await game.pass(6)
  expect(WorldMapScene.instance.recordList).toEqual([1])
})

test('walkers follow their leader, keep to the unlocked regions and take no short walks', async () => {
  await game.login(EXPLORER, { main: true })
  await game.open(MAP)
  await game.pass(2)
  const layer = map().need('teamcontent')
  const node = layer.children[1]!
  // Built by hand on one of the map's own nodes, so that the test alone decides how much time each
  // step takes.
  const walker = new TeamWalker(1, node)
  // The team has to be in place before `refreshTeam`, which takes the walkers from it.
  WorldMapScene.instance.mapExploreData = {
    exploreTeamMap: { 1: { id: 1, heroId1: 1001, heroId2: 1002, heroId3: 1003, dispatch: true, addition: 0 } },
  }
  walker.refreshTeam()
  const home = DBMgr.data.WorldRegionDB[1]!.coordinates
  const [xs, ys] = [home.map(([x]) => x), home.map(([, y]) => y)]
  const chance = vi.spyOn(Math, 'random')
  let way = 0
  for (let step = 0; step < 3000; step++) {
    // Runs through 0, 1/97 and so on up to 96/97 and starts over, so the choices vary but are the
    // same in every run.
    chance.mockReturnValue((step % 97) / 97)
    const before = node.need('player1').x
    // Every fifth step is ten times as long, like a frame that comes late. Together the 3000 steps
    // make 600 * 0.2 + 2400 * 0.02 = 168 units of time.
    walker.walk(step % 5 ? 0.02 : 0.2)
    const { x, y } = node.need('player1')
    way += Math.abs(x - before)
    // One pixel of tolerance around the outline of region 1, the only one unlocked.
    expect(x).toBeGreaterThanOrEqual(Math.min(...xs) - 1)
    expect(x).toBeLessThanOrEqual(Math.max(...xs) + 1)
    expect(y).toBeLessThanOrEqual(Math.max(...ys) + 1)
  }
  expect(way).toBeGreaterThan(1000)
  const [leader, last] = [node.need('player1'), node.need('player3')]
  expect(Math.hypot(leader.x - last.x, leader.y - last.y)).toBeLessThan(300)
})

test('the blessing of a taken stronghold acts in its part of the abyss, and the line-up tells of it', async () => {
  // Starts a fight on this storey, reads the attack of the first hero and leaves again, so that
  // calls can follow one another.
  const attackIn = async (storey: number) => {
    await fight.start({ scene: { guixu: DBMgr.data.GuixuChapterDB[storey] } })
    const [hero] = fight.heroes
    const { atk } = hero!.vo
    MsgMgr.emit('ENDGAME')
    await game.pass(3)
    return atk
  }
  await game.login(EXPLORER, { main: true })
  const before = await attackIn(1003)
  await takeUpTo(2)
  // The text promises 8 percent; asking for more than 5 leaves room for rounding. Storey 2003 lies
  // in another part, so its value must equal the one from before the blessing.
  expect((await attackIn(1003)) / before).toBeGreaterThan(1.05)
  expect(await attackIn(2003)).toBeCloseTo(before)
  expect(UserModel.instance.getWorldMax(1003)?.text2).toContain('攻击力提高8%')
})

test('stars and quality of a hero raise his income, and a team is as good as its weakest', async () => {
  await game.login({ ...EXPLORER, grown: true }, { main: true })
  const { instance } = WorldMapScene
  const [first, second, third] = Object.values(UserModel.instance.heroMap)
  for (const [hero, starLv] of [
    [first, 5],
    [second, 2],
    [third, 9],
  ] as const)
    hero!.starLv = starLv
  // Quality 3, 4 or 5 adds 5, 10 or 15, and each star adds 1: five stars with quality 4 make 15.
  // Another quality has no entry here and would spoil the sum.
  const quality = (roleId: number) => ({ 3: 5, 4: 10, 5: 15 })[DBMgr.data.RoleDB[roleId]!.quality]!
  const incomes = [first, second, third].map(hero => instance.worldHeorIncome(hero!.heroId))
  expect(incomes).toEqual([5 + quality(first!.roleId), 2 + quality(second!.roleId), 9 + quality(third!.roleId)])
  expect(instance.worldHeorIncome(99_999)).toBe(0)
  const team = {
    id: 1,
    heroId1: first!.heroId,
    heroId2: second!.heroId,
    heroId3: third!.heroId,
    dispatch: true,
    addition: 0,
  }
  // Team 2 has an empty third place and team 3 doesn't exist; both must give 0 instead of the
  // lowest income of the heroes present.
  instance.mapExploreData = { exploreTeamMap: { 1: team, 2: { ...team, id: 2, heroId3: 0 } } }
  expect([1, 2, 3].map(id => instance.exploreTeamMinAdditionHero(id))).toEqual([Math.min(...incomes), 0, 0])
})

test('an event is found through the list, and one with the link game ends with its finds', async () => {
  await game.login({ grown: true }, { main: true })
  await game.open(MAP)
  await game.pass(2)
  await closePopup(UIEnums.WORLDSTRONGHOLDUNLOCK)
  await game.pass(3)
  const { instance } = WorldMapScene
  const furnace = Object.values(instance.exploreEventMap).find(
    ({ eventId }) => DBMgr.data.WorldOverallEventsDB[eventId]?.type === 3,
  )!
  const markers = map().need('eventLayer').children
  const count = markers.length
  // Sends the message by which the map is led to one event, here the furnace.
  MsgMgr.emit('WORLDMAPREFRESH', WorldMapRefreshEnum.REFRESH_EVENT_STATUS, furnace.id)
  await game.pass(0.5)
  // Markers are matched by position, so the coordinates must equal those of the event exactly.
  await game.tap(markers.find(({ x, y }) => x === furnace.locationX && y === furnace.locationY)!)
  expect(UIMgr.isShow(UIEnums.WORLDREPEATEVENT)).toBe(true)
  UIMgr.hide(UIEnums.WORLDREPEATEVENT)
  MsgMgr.emit('LINKGAMESUCCESS', 2)
  await game.pass(1)
  // Requires exactly one request, with the furnace's own id although its tale was hidden before
  // the report came.
  expect(game.server.asked(13518)).toMatchObject([{ id: furnace.id, boxNum: 2 }])
  expect(map().need('eventLayer').children).toHaveLength(count - 1)
  expect(instance.exploreEventMap[furnace.id]).toBeUndefined()
  // The tale opens again for its closing words, after the event has left both the map and the
  // model.
  expect(UIMgr.isShow(UIEnums.WORLDREPEATEVENT)).toBe(true)
})

test('without an answer the map stays shut but for the way back, and opens at the next visit', async () => {
  await game.login(EXPLORER, { main: true })
  // Only the first request for the world data is refused. The second visit asks again and gets its
  // answer, so the clouds can lift.
  game.server.refuse(13501)
  await game.open(MAP)
  await game.pass(1)
  await game.tap(`${MAP}:btn_dashijie_licheng`)
  expect(UIMgr.isShow(UIEnums.WORLDMAPCOURSE)).toBe(false)
  await game.tap(`${MAP}:dk_common_back/close`)
  expect(UIMgr.isShow(MAP)).toBe(false)
  await game.open(MAP)
  await game.pass(3)
  expect(cloudsOver(1)).toBe(false)
})
