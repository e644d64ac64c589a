/*
 * Checks the rules of the link game on its model, then plays whole games in its window. The first
 * half lays boards by hand or from seeds and looks at paths, reshuffles and emptied boards; the
 * second half taps tiles, steps the clock and watches how a game ends. The model is a single
 * instance shared by all tests, so a test that alters a layout has to put it back. What a game
 * reports on closing arrives through `LINKGAMESUCCESS` and is gathered in `finds`.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { type BoardPlace, LinkGameModel } from '#modules/linkGame/LinkGameModel.ts'
import { seeded } from '#server/chance.ts'
import { client } from '../../client.ts'
import { usePlayer } from '../../player.ts'
import { useTables } from '../../tables.ts'

client.begin()
useTables()
usePlayer()

const model = LinkGameModel.instance
const finds: number[] = []
// Registered once for all tests, so `finds` has to be emptied in place and never replaced. An
// empty array means that nothing was reported, while [0] is a report without finds.
MsgMgr.on('LINKGAMESUCCESS', count => finds.push(count))

beforeEach(() => {
  UIMgr.clearAll()
  finds.length = 0
  platform.storage.set(`${UserModel.instance.uId}linkGame`, '1')
  // Vitest runs the returned function after each test, which takes the fixed `Math.random` away
  // again.
  return () => void vi.restoreAllMocks()
})

/** Lays tiles into the upper left part of an empty board; "." is a free cell. */
function lay(...lines: string[]): void {
  // Cells beyond the given text count as free, and one digit is one type of tile: '.12' fills a
  // row with 0, 1, 2 and zeros. Only `gridMap` is set; `realMap` and `sumCount` keep their earlier
  // values.
  model.gridMap = Array.from({ length: model.row }, (_, row) =>
    Array.from({ length: model.col }, (_, column) => Number(lines[row]?.[column]?.replace('.', '0') ?? 0)),
  )
}

const pathOf = (from: BoardPlace, to: BoardPlace) =>
  model
    .isCanEliminate(...from, ...to)
    .map(place => place.join())
    .join(' ')

// A path lists the start, its corners and the end, with two corners at most; an empty text means
// no way. In "over the other corner" both direct corners are taken, and a way round by 0,1 and 0,3
// and 2,3 would need three.
test.each([
  ['side by side', ['...', '.11'], [1, 1], [1, 2], '1,1 1,2'],
  ['over both free corners: up or down first', ['...', '.1.', '..1'], [1, 1], [2, 2], '1,1 2,1 2,2'],
  ['over the other corner', ['...', '.12', '.31'], [1, 1], [2, 2], ''],
  ['around the outside', ['....', '.121', '....'], [1, 1], [1, 3], '1,1 0,1 0,3 1,3'],
  ['on one edge, with another tile between', ['..', '.1', '.2', '.1'], [1, 1], [3, 1], '1,1 1,0 3,0 3,1'],
  ['shut in', ['.2.', '212', '.2.', '.1.'], [1, 1], [3, 1], ''],
  ['of two types', ['12'], [0, 0], [0, 1], ''],
  ['to itself', ['11'], [0, 0], [0, 0], ''],
] as [string, string[], BoardPlace, BoardPlace, string][])('joins tiles %s', (_, lines, from, to, path) => {
  lay(...lines)
  expect(pathOf(from, to)).toBe(path)
})

test('boards from many seeds are emptied, and never need many reshuffles', () => {
  const layouts = new Set<number | undefined>()
  let mostShuffles = 0
  for (let seed = 1; seed <= 300; seed++) {
    // A seeded `Math.random` makes each board repeatable, so the seed in a failure message is
    // enough to get it back.
    vi.spyOn(Math, 'random').mockImplementation(seeded(seed))
    model.createGridMap()
    layouts.add(model.curMapData?.id)
    for (let left = model.sumCount; left > 0; left -= 2) {
      const shuffles = model.reshuffleUntilPlayable()
      expect(shuffles, `seed ${seed}`).toBeDefined()
      mostShuffles = Math.max(mostShuffles, shuffles ?? 0)
      const path = model.findPath()
      // The ends of the path are the two tiles, the places between them mere corners. If no path
      // is found nothing is cleared, and the check for an empty board below fails.
      for (const place of [path[0], path.at(-1)]) if (place) model.gridMap[place[0]]![place[1]] = 0
    }
    expect(model.gridMap.flat().every(type => type === 0)).toBe(true)
  }
  // Both layouts must have come up among the seeds, or one of them would go untested.
  expect([...layouts].sort()).toEqual([1, 2])
  expect(mostShuffles).toBeLessThan(20)
})

test('a tile without a partner is left out, and a board that stays locked is given up', () => {
  const layout = model.curMapData
  // A constant 0 makes both calls of `createGridMap` pick the same layout, so the cell changed in
  // between is the one in use.
  vi.spyOn(Math, 'random').mockReturnValue(0)
  model.createGridMap()
  const { parameters } = model.curMapData!
  // Flips one cell of the layout between 0 and 1, which changes its number of tiles by one. The
  // layout is shared, so the same flip is repeated after the board is made.
  parameters[1]![1] = 1 - parameters[1]![1]!
  model.createGridMap()
  parameters[1]![1] = 1 - parameters[1]![1]!
  expect([model.sumCount % 2, model.gridMap.flat().filter(Boolean).length]).toEqual([0, model.sumCount])
  // Two tiles of different types can't be paired in any order, so reshuffling has to end with
  // `undefined` instead of going on forever.
  lay('....', '.12.')
  model.realMap = [
    [1, 1],
    [1, 2],
  ]
  expect(model.reshuffleUntilPlayable()).toBeUndefined()
  model.curMapData = layout
})

/**
 * The nodes lie row by row, one for each cell, so tile [2, 3] is child 2 * `col` + 3.
 */
const tile = ([row, column]: BoardPlace) =>
  client.node(`${UIEnums.LINKGAME}:content`).children[row * model.col + column]!

/** Joins the next pair; `brings` says whether it makes a find. */
function joinPair(brings: boolean): void {
  // The value stays in force until the mocks are restored: 0.9 makes the pair bring a find, 0.1
  // none.
  vi.spyOn(Math, 'random').mockReturnValue(brings ? 0.9 : 0.1)
  const path = model.findPath()
  client.tap(tile(path[0]!))
  client.tap(tile(path.at(-1)!))
  client.step(0.3)
}

async function begin(): Promise<void> {
  await client.open(UIEnums.LINKGAME)
  client.tap(`${UIEnums.LINKGAME}:mask/btnBegin`)
}

const isFinished = () => client.node(`${UIEnums.LINKGAME}:finish`).active

test('the fifth find ends the game, and closing reports it once', async () => {
  await begin()
  for (let pair = 1; pair <= 5; pair++) joinPair(true)
  // Counted after the fifth find: two further taps on a matching pair must leave the board as it
  // is.
  const left = model.gridMap.flat().filter(Boolean).length
  const path = model.findPath()
  for (const place of [path[0]!, path.at(-1)!]) client.tap(tile(place))
  client.step(6)
  expect([isFinished(), client.read(`${UIEnums.LINKGAME}:finish/grade`)]).toEqual([true, '绝品'])
  expect(model.gridMap.flat().filter(Boolean)).toHaveLength(left)
  client.tap(`${UIEnums.LINKGAME}:finish/blackBg`)
  expect([finds, UIMgr.isShow(UIEnums.LINKGAME)]).toEqual([[5], false])
})

test('an emptied board is reported even without a find, and even if it closes before the end is shown', async () => {
  await begin()
  // Ends when no pair is left. The closing tap follows at once, and no question comes up because
  // the game is already over.
  while (model.findPath().length) joinPair(false)
  client.tap(`${UIEnums.LINKGAME}:title/btnClose`)
  expect([finds, UIMgr.isShow(UIEnums.LINKGAME)]).toEqual([[0], false])
})

// Running out of time without a find reports nothing, unlike an emptied board, which reports 0.
test.each([
  [0, []],
  [2, [2]],
])('when the time is up, %i finds are reported as %j', async (count, reported) => {
  await begin()
  for (let pair = 0; pair < count; pair++) joinPair(true)
  client.step(model.curMapData!.time + 1)
  expect([isFinished(), client.read(`${UIEnums.LINKGAME}:clock/time`)]).toEqual([true, '0'])
  client.tap(`${UIEnums.LINKGAME}:finish/blackBg`)
  expect(finds).toEqual(reported)
})

test('leaving early asks first, and keeps what was found', async () => {
  await begin()
  joinPair(true)
  client.tap(`${UIEnums.LINKGAME}:title/btnClose`)
  // The question window loads asynchronously and has to be there before its buttons can be tapped.
  await client.loaded()
  client.step(0.5)
  client.tap(`${UIEnums.COMMONDETERMINETIP}:cancel`)
  expect([finds, UIMgr.isShow(UIEnums.LINKGAME)]).toEqual([[], true])
  client.tap(`${UIEnums.LINKGAME}:title/btnClose`)
  await client.loaded()
  client.step(0.5)
  client.tap(`${UIEnums.COMMONDETERMINETIP}:ok`)
  expect([finds, UIMgr.isShow(UIEnums.LINKGAME)]).toEqual([[1], false])
})

test('the rules open by themselves in the first game on a device only', async () => {
  platform.storage.remove(`${UserModel.instance.uId}linkGame`)
  // The key is removed once, before the loop. Opening the game must set it itself, or the rules
  // would show again the second time.
  for (const isShown of [true, false]) {
    await client.open(UIEnums.LINKGAME)
    await client.loaded()
    expect(UIMgr.isShow(UIEnums.FUNDEC)).toBe(isShown)
    UIMgr.clearAll()
  }
})
