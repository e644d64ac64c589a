/*
 * Plays out the end of a fight without fighting: a test lays the outcome into SceneModel, lets the
 * result window run for a while, and then reads its labels or taps its buttons. Windows of other
 * features are not opened but noted in one list together with the events that end and start
 * fights, so that the order of both can be compared. The remaining tests look at the figures in
 * the window: experience, drops, records, the best hero and the statistics.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { ItemView } from '#common/ItemView.ts'
import { platform } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import { pickMvp } from '#modules/result/Mvp.ts'
import { counts, showOutcome, team } from '#src/dev/outcomes.ts'
import { stages } from '#src/dev/stages.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { NEWRESULT, STATISTICS, PAUSEVIEW } = UIEnums
/**
 * Taken before the spy below replaces it, so that the replacement can still open the real windows;
 * calling UIMgr.dispatch from there would call the replacement again without end.
 */
const { dispatch } = UIMgr
const at = (path: string) => client.window(NEWRESULT).need(path)
/**
 * The container has other children too, so only the item views are counted as cells.
 */
const cells = (panel = 'win') =>
  at(`right/tiaozhan/${panel}/ScrollView/view/items`).children.filter(cell => cell instanceof ItemView)
/** Other features' windows that were asked for, and the events that end and start fights, in their order. */
let happened: unknown[] = []

/**
 * Waits until the window has got through its opening; the expected texts, such as the 4 seconds
 * left on the countdown, hold for this moment.
 */
async function show(won: boolean, scene: Partial<typeof SceneModel> = {}): Promise<void> {
  showOutcome(won, scene)
  await game.pass(2.2)
}

beforeEach(async () => {
  await game.login({ level: 6 })
  // The list is emptied and the listeners are added after the login, so nothing that the login
  // sets off gets into it.
  happened = []
  for (const event of ['ENDGAME', 'STARTGAME'] as const) MsgMgr.on(event, () => void happened.push(event))
  vi.spyOn(UIMgr, 'dispatch').mockImplementation((id, event, data, loaded) => {
    if (id === NEWRESULT || id === STATISTICS || id === PAUSEVIEW) return dispatch(id, event, data, loaded)
    // The callback runs at once, as if the window had been loaded, so the code that waits for it
    // goes on. Whatever it emits is noted before the window itself. A window without data is noted
    // as its bare id, otherwise as a pair.
    loaded?.()
    happened.push(data === undefined ? id : [id, data])
  })
})

afterEach(() => void vi.restoreAllMocks())

describe('the ways out', () => {
  const prevdata = { type: 1 }

  // The scenes are functions because this table is built before beforeEach has logged in; the
  // stages are thus made inside the test. After a win the fight ends before the next window is
  // asked for, after a defeat the window comes first. With a plv of 5 and a player of level 6, the
  // level-up window gets both levels.
  test.each<[string, boolean, () => Partial<typeof SceneModel>, string, unknown[]]>([
    ['back from the main line', true, () => ({ checkpoint: 103 }), 'btn_1', ['ENDGAME']],
    [
      'back with a new level',
      true,
      () => ({ checkpoint: 103, plv: 5 }),
      'btn_1',
      ['ENDGAME', [UIEnums.LVUP, { lv: 5, lv1: 6 }]],
    ],
    ['back to a mode', true, () => ({ guixu: stages.guixu() }), 'btn_2', ['ENDGAME', UIEnums.GUIXU]],
    ['to the heroes', false, () => ({}), 'tiaozhan/fail/btn1', [[UIEnums.HEROLIST, 1], 'ENDGAME']],
    ['to their gear', false, () => ({}), 'tiaozhan/fail/btn3', [[UIEnums.HEROLIST, 1], 'ENDGAME']],
    ['another try', false, () => ({ prevdata }), 'tiaozhan/fail/btn2', [[UIEnums.NEWEMBATTLE, prevdata], 'ENDGAME']],
  ])('%s', async (_, won, scene, button, expected) => {
    await show(won, scene())
    await game.tap(at(`right/${button}`))
    // The window must also have put plv back to 0, whichever way was taken; a level left there
    // would count for the next result.
    expect([happened, UIMgr.isShow(NEWRESULT), SceneModel.plv]).toEqual([expected, false, 0])
  })

  test('another try without a ticket is refused, and the way back stays open', async () => {
    await game.edit({ items: { [ItemEnums.GUIXUQUAN]: 0 } })
    await show(false, { guixu: stages.guixu() })
    await game.tap(at('right/tiaozhan/fail/btn2'))
    // The refusal must come before anything is ended or opened: the list is still empty, and the
    // result window is still there for the second tap.
    expect([happened, client.sees('归墟令不足')]).toEqual([[], true])
    await game.tap(at('right/btn_1'))
    expect(happened).toEqual(['ENDGAME', UIEnums.GUIXU])
  })

  // Wins floor 7 of a made-up tower. By default floor 8 follows it, its condition is met, no
  // floors were climbed today and the tower is open; each option takes away one of these.
  async function climb({ next = true, demand = 0, today = 0, open = true }): Promise<void> {
    const floor = { ...stages.raceTower(), id: 7, condition: [[3, 0]] }
    // The whole table is replaced through its getter, so floor 8 is missing altogether when next
    // is false. Otherwise it names floor 7 as the one before it.
    vi.spyOn(DBMgr.data, 'RaceChapterDB', 'get').mockReturnValue({
      7: floor,
      ...(next && { 8: { ...floor, id: 8, frontId: 7, condition: [[3, demand]] } }),
    })
    vi.spyOn(RaceTowerModel, 'isUnlockRaceTower').mockReturnValue(open)
    RaceTowerModel.rspdData = { racePagodaNumMap: { [floor.pagodaId]: today }, maxStoreyMap: {}, awardIdList: [] }
    await show(true, { raceTower: floor })
  }

  // A limit or a closed tower greys the button and says why. Where there is no next floor, or its
  // condition is not met, as with a demand of 2 against the 0 that passes, there is neither button
  // nor text.
  test.each([
    [{}, 'btnNext', '下一层（4秒）'],
    [{ today: 20 }, 'btnNextGray', '今日层数已达上限'],
    [{ open: false }, 'btnNextGray', '无法继续挑战'],
    [{ next: false }, undefined, ''],
    [{ demand: 2 }, undefined, ''],
  ])('a race tower with %j shows %s', async (tower, button, text) => {
    await climb(tower)
    const shown = ['btnNext', 'btnNextGray'].find(name => at(`right/${name}`).active)
    expect([shown, client.read(at('right/nextLbl'))]).toEqual([button, text])
  })

  test.each([
    ['the countdown', undefined, ['ENDGAME', 'STARTGAME'], { id: 8, isAuto: true }],
    ['a tap', 'btnNext', ['ENDGAME', 'STARTGAME'], { id: 8, isAuto: false }],
    ['nobody who goes back', 'btn_1', ['ENDGAME', [UIEnums.RACETOWER, 301]], { id: 7 }],
  ])('%s starts the next floor, once', async (_, button, expected, floor) => {
    await climb({})
    if (button) await game.tap(at(`right/${button}`))
    // Longer than what is left of the countdown, so a timer that outlived a tap would start a
    // second fight or start one after going back. The exact list of events rules out both.
    await game.pass(8)
    expect(happened).toEqual(expected)
    expect(SceneModel.raceTower).toMatchObject(floor)
  })

  // An empty list stands for going on with the fight; the count of GAMERESUME is derived from it,
  // 1 for an empty list and 0 for any other. The matcher in the last row asks only for isTest
  // among the data.
  test.each([
    ['panel/btn2', false, []],
    ['panel/btn1', false, [UIEnums.DAILYCOPY, 'ENDGAME']],
    ['panel1/btn3', true, ['ENDGAME', [UIEnums.NEWEMBATTLE, expect.objectContaining({ isTest: true })]]],
  ])("the pause window's %s resumes the fight only if it goes on", async (button, testModel, expected) => {
    const resumed = vi.fn()
    MsgMgr.on('GAMERESUME', resumed)
    Object.assign(SceneModel, { testModel, copy: testModel ? undefined : stages.copy() })
    await game.open(PAUSEVIEW)
    await game.tap(`${PAUSEVIEW}:${button}`)
    expect([happened, resumed.mock.calls.length, UIMgr.isShow(PAUSEVIEW)]).toEqual([
      expected,
      expected.length ? 0 : 1,
      false,
    ])
  })
})

test.each([
  ['who did most', counts, 1001],
  ['the first of equals', { hurtlist: { player1002: 30, player1003: 30 } }, 1002],
  ['the first where nobody did anything', {}, 1001],
])('the hero of the match is %s', (_, figures, id) => {
  // The lists are emptied first and then overlaid with the row's figures, so nothing from an
  // earlier row counts. With 30 each for 1002 and 1003, the one who stands first in the team wins.
  Object.assign(SceneModel, { hurtlist: {}, injuredlist: {}, treatmentlist: {} }, figures)
  expect(pickMvp(team)?.roleId).toBe(id)
})

test('experience from 0 over two levels counts the levels between, with a sound for each', async () => {
  const sounds: number[] = []
  MsgMgr.on('SOUND', id => void sounds.push(Number(id)))
  UserModel.instance.userExp = 396
  await show(true, { checkpoint: 103, plv: 4, pexp: 0 })
  await game.pass(2)
  const exp = at('right/tiaozhan/win/exp')
  // From level 4 with nothing to level 6 with 396, the gain is all that levels 4 and 5 require
  // plus the 396. The bar, 446 wide when full, shows only the 396 against what level 6 requires.
  const gain = [4, 5].reduce((sum, level) => sum + DBMgr.data.LeaderLvUpDB[level]!.requirExp, 396)
  expect(['lb_2', 'lb_3', 'lb_4'].map(name => client.read(exp.need(name)))).toEqual(['等级:6', `+${gain}`, '396'])
  expect(exp.need('bar').width).toBeCloseTo((446 * 396) / DBMgr.data.LeaderLvUpDB[6]!.requirExp)
  // One 3006, then a 3008 for each of the two levels gained.
  expect(sounds).toEqual([3006, 3008, 3008])
})

test('drops come as heroes, currencies, then the dearest; an unknown one is skipped', async () => {
  const card = DBMgr.idToItemId(1001)!
  // Sorts the items of type 2 by quality and keeps the two ends, the lowest as plain and the
  // highest as dear.
  const [plain, dear] = Object.values(DBMgr.data.itemsDB)
    .filter(({ type }) => type === 2)
    .sort((a, b) => a.quality - b.quality)
    .filter((_, k, all) => k === 0 || k === all.length - 1)
    .map(({ id }) => id)
  // Integer keys of an object are walked in ascending order, whatever order they are written in,
  // so the expected order has to come from sorting. The id 404404 has no row: it costs a warning
  // and its cell, but not the other cells.
  await show(true, { enterdata: { dropItem: { [plain!]: 1, [dear!]: 1, 4: 5, 3: 5, [card]: 1, 404404: 1 } } })
  expect(cells().map(({ id }) => id)).toEqual([card, 3, 4, dear, plain])
  expect(game.takeWarnings()).toEqual([expect.stringContaining('找不到掉落的道具：404404')])
})

test("the labyrinth shows its stars, and tags the first victory's and the doubled rewards", async () => {
  Object.assign(ChaosLabyrinthModel, { firstItemMap: { 4: 10 }, dualItemMap: { 3: 50 } })
  await show(true, { chaosLabyrinth: stages.chaosLabyrinth(), enterdata: { dropItem: { 3: 50 }, starList: [1, 3] } })
  await game.pass(1)
  // The list holds the numbers of two stars, 1 and 3, yet the first two places light up: the stars
  // are counted, not placed.
  expect(at('stars').children.map(({ active }) => active)).toEqual([true, true, false])
  // One dropped item leads to three cells: the first victory's reward and the doubled one have
  // tagged cells of their own, before the plain drop.
  expect(cells().map(cell => client.texts(cell).find(text => /首通|双倍/.test(text)))).toEqual([
    '首通',
    '双倍',
    undefined,
  ])
})

test('the secret realm marks what is better than last time, and takes a damaged record for none', async () => {
  const records = async (rank: number, damage: number) => {
    await show(true, { daoyun: { ...stages.daoyun(), data: { rank, damage, rewardItemMap: null } } })
    const marks = [1, 2, 3].map(k => at(`right/tiaozhan/win3/putong/xinjilu${k}`).active)
    // Hidden so that the next call opens the window anew and compares with what this one has
    // stored.
    UIMgr.hide(NEWRESULT)
    return marks
  }
  // A lone brace cannot be parsed as JSON. The first result must be treated as the first ever, and
  // its own record must then replace the broken one, or the second comparison would have nothing
  // to go by.
  platform.storage.set(`${Global.openId}daoyunRank00`, '{')
  expect(await records(9, 500)).toEqual([true, true, true])
  // Compared with rank 9 and damage 500: rank 4 is better because a lower rank counts as higher,
  // while 400 is less damage than before.
  expect(await records(4, 400)).toEqual([true, false, false])
})

test("statistics: shares count the treasure, and each tab has its own team's rows and treasure", async () => {
  const figures = { hurtlist: { player1001: 1500, player1004: 100 }, gubao1: { 1: 1 }, gubao1hurts: { 1: 500 } }
  const second = { gubao3: { 1: 2 }, gubao3hurts: { 2: 900 }, plist: [...team, { roleId: 1004, lv: 1, star: 1 }] }
  await show(true, { daoyun: stages.daoyun(), ...figures, ...second })
  await game.tap(at('role/btn'))
  const pve = client.window(STATISTICS).need('pve')
  const seen = () => [...['user1', 'gubao'].map(row => client.read(pve.need(`${row}/pro1`))), pve.need('user2').active]
  // In the first tab 1500 from hero 1001 and 500 from the treasure make 2000, hence 75% and 25%.
  // The 100 of hero 1004 is left out, as he belongs to the second tab, where 100 and 900 give 10%
  // and 90%.
  expect([...seen(), pve.need('gubao/bar1').width]).toEqual(['75.0%', '25.0%', true, 42.5])
  await game.tap(`${STATISTICS}:tabs1/tab2`)
  expect(seen()).toEqual(['10.0%', '90.0%', false])
})
