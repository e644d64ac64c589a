/*
 * Plays the lessons of the hall from the choice of a course to the result, and tests the guide
 * steps behind them. The usual path is `enterHall`, `choose`, `beginFight`, and then waiting on
 * `fight` until the battle runs. Cases about single steps use `arm` instead, which puts made-up
 * rows into the shared `DBMgr.fightguides` table and starts them. The state looked at is mostly
 * static, in `FightGuideMgr`, `GuideMgr` and `SceneModel`, and the `afterEach` hook clears the
 * made-up rows and the spies.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { CardQuery } from '#common/conveyor/CardQuery.ts'
import type { FightguideRow } from '#db/FightguideDB.ts'
import { rows as lessonRows } from '#db/TeachTollgateDB.ts'
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { FightGuideMgr } from '#managers/FightGuideMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { LessonAction, LessonCards, LessonTrigger } from '#managers/lesson/kinds.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { EmbattleModel } from '#modules/embattle/EmbattleModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { editor } from '#test/modules/embattle/editor.ts'
import { fight } from '#test/scene/fight.ts'
import { followLead, followTutorial } from '#test/tutorial.ts'

const HALL = UIEnums.FIGHTGUIDE
const LESSONS = Object.values(lessonRows)
const HALL_SOURCE = 80
const FIXTURE = 9999

const hall = (path: string) => client.window(HALL).need(path)
const closePages = () => game.tap(`${UIEnums.FUNDEC}:pulic_btn_close`)
/**
 * A lesson's id is its course times 1000 plus its place from 1, so 2003 is the third row of course
 * 2 and sits at index 2. The course has to be open already, since the rows are read from its list.
 */
const lessonRow = (lesson: number) => hall('course/scrollview/view/content').children[(lesson % 1000) - 1]!

/** Enters the hall as a task's button does, with all lessons before this one won. */
async function enterHall(lesson: number): Promise<void> {
  const won = LESSONS.map(({ id }) => id).filter(id => id < lesson)
  await game.login({ checkpoint: 110 }, { main: true, edit: ({ notes }) => notes.lessons.ttIdList.push(...won) })
  UserModel.instance.itemWay(HALL_SOURCE)
  await game.pass(1)
}

async function choose(lesson: number): Promise<void> {
  await game.tap(hall(`book${Math.floor(lesson / 1000)}`))
  await game.tap(lessonRow(lesson).need('btn'))
  await game.pass(1.5)
}

async function beginFight(): Promise<void> {
  // The empty body is intended: each call follows one lead, and the loop ends when `followLead`
  // finds nothing more to follow.
  while (await followLead());
  // a step may have pressed the fight button already
  if (game.server.asked(10105).length) return
  if (EmbattleModel.instance.chooseLeaderState) await editor.tapSlot(2)
  for (const hero of Object.keys(SceneModel.guide?.heroMap ?? {}).map(Number)) {
    // Both conditions are checked anew for each hero, because the steps above may have placed some
    // already. The team is filled up to three, and nobody is tapped who is in it.
    if (editor.team.teamLength < 3 && !editor.team.has(hero)) await editor.tapCard(hero)
  }
  await editor.fight()
}

afterEach(() => {
  // The table is shared by all cases in this file, so rows left by `arm` would still be there for
  // the next one.
  delete DBMgr.fightguides[FIXTURE]
  vi.restoreAllMocks()
})

// The rows come straight from the lesson table, so a lesson added there is played here too.
test.each(LESSONS)('lesson $id, $pointname, is won with lent heroes by doing as it says', async ({ id }) => {
  await enterHall(id)
  await choose(id)
  await beginFight()
  await fight.until(() => SceneModel.running)
  // The hall showing again marks the end of the lesson. The limit of 300 beats keeps a lesson that
  // gets stuck from looping forever; the expectations below then fail.
  for (let beat = 0; beat < 300 && !UIMgr.isShow(HALL); beat++) {
    // where no step is left, the pupil plays on as auto battle would
    if (!FightGuideMgr.cur && SceneModel.running) fight.game._skillcell.auto = true
    await followLead()
  }
  await game.pass(0.5)
  expect(game.server.asked(13302)).toEqual([{ tollgateId: id }])
  expect([FightGuideMgr.cur, FightGuideMgr.inFightGuidePoint]).toEqual([undefined, false])
  expect(client.read(lessonRow(id).need('btn'))).toBe(DBMgr.getLang(1523))
  game.expectInSync()
})

test('courses open one after the other, and a finished one pays once', async () => {
  await enterHall(2001)
  // Entering at 2001 means all of course 1 is won: it is marked complete, course 2 is open but not
  // complete, and course 3 is still locked.
  expect([1, 2, 3].map(slot => [hall(`cmp${slot}`).active, hall(`lock${slot}`).active])).toEqual([
    [true, false],
    [false, false],
    [false, true],
  ])
  expect(RedMgr.serverRed.has(RedMgr.FIGHTGUIDEREWARD)).toBe(true)
  // Neither tap may do anything: course 2 isn't finished and course 3 is locked. The list of 13303
  // requests below, with only id 1 in it, shows that `pro2` asked for nothing.
  await game.tap(hall('pro2'))
  await game.tap(hall('book3'))
  expect(hall('course').active).toBe(false)
  await game.tap(hall('pro1'))
  game.expectInSync()
  // A second press on a reward already claimed must not send another request.
  sendTouch(hall('pro1'))
  await game.settle()
  expect(game.server.asked(13303)).toEqual([{ id: 1 }])
  // These requests go past the window, to show that the server itself refuses a second claim, an
  // unfinished course, a lesson not yet open and one already won.
  await expect(game.ask(13303, { id: 1 })).rejects.toThrow('已领取')
  await expect(game.ask(13303, { id: 2 })).rejects.toThrow('尚未')
  await expect(game.ask(13302, { tollgateId: 2002 })).rejects.toThrow('尚未开启')
  await expect(game.ask(13302, { tollgateId: 1001 })).rejects.toThrow('已领取')
})

test('a reward that is claimed while the hall is read anew stays claimed', async () => {
  await enterHall(2001)
  const arrive = game.server.hold(13303)
  await game.tap(hall('pro1'))
  // AWAKE makes the hall read its state again while the claim's reply is still held. The late
  // reply must then still mark the reward as claimed, or the second touch below would send 13303
  // again.
  MsgMgr.emit('AWAKE')
  await game.pass(0.1)
  arrive()
  await game.pass(1)
  UIMgr.hide(UIEnums.GETITEMTIP)
  sendTouch(hall('pro1'))
  await game.settle()
  expect(game.server.asked(13303)).toEqual([{ id: 1 }])
})

// Each row holds the outcome, the LESSON_WON calls expected on `PlotMgr.check`, and the number of
// 13302 requests.
test.each([
  ['win', [[PlotTrigger.LESSON_WON, 3002]], 1],
  ['lose', [], 0],
] as const)(
  '%s: the hall is back on the course, and only a win is told to story and server',
  async (outcome, told, sent) => {
    await enterHall(3002)
    await choose(3002)
    await beginFight()
    await fight.until(() => SceneModel.running)
    const check = vi.spyOn(PlotMgr, 'check')
    await fight.decide(outcome)
    await followTutorial(() => UIMgr.isShow(HALL))
    await game.pass(0.5)
    // Filtered by kind, so that checks for other plot triggers don't count.
    expect(check.mock.calls.filter(([kind]) => kind === PlotTrigger.LESSON_WON)).toEqual(told)
    expect([client.sees('以法破甲'), game.server.asked(13302).length]).toEqual([true, sent])
  },
)

test('backing out of the formation leaves no lesson armed', async () => {
  await enterHall(2002)
  await choose(2002)
  await editor.tap('dk_common_menhei/btn_common_back')
  expect([FightGuideMgr.inFightGuidePoint, SceneModel.guide]).toEqual([false, undefined])
})

test('a lost lesson is tried again from its first step, and then counts', async () => {
  await enterHall(2003)
  await choose(2003)
  await beginFight()
  await fight.until(() => SceneModel.running)
  fight.decide('lose')
  await fight.untilResult()
  await game.pass(3)
  await game.tap(`${UIEnums.NEWRESULT}:right/tiaozhan/fail/btn2`)
  await game.pass(1.5)
  // After the retry the same lesson is armed and its steps start over at index 0.
  expect([SceneModel.guide?.id, FightGuideMgr.inFightGuidePoint, FightGuideMgr.index]).toEqual([2003, true, 0])
  await beginFight()
  await fight.until(() => SceneModel.running)
  fight.decide('win')
  await fight.untilResult()
  // One request in all, although the lesson was fought twice: the lost fight reported nothing.
  expect(game.server.asked(13302)).toEqual([{ tollgateId: 2003 }])
})

test('a fight that ends during a frozen step leaves the game running', async () => {
  await enterHall(2002)
  await choose(2002)
  await beginFight()
  // The fight has to be frozen by a step before ENDGAME is sent, otherwise there would be no pause
  // to lift.
  await fight.until(() => GuideMgr.pause)
  MsgMgr.emit('ENDGAME')
  await game.pass(0.5)
  expect([GuideMgr.pause, client.node('Canvas/MainUI/guide').active]).toEqual([false, false])
})

test('a step waits while the player has paused the fight', async () => {
  await enterHall(2002)
  await choose(2002)
  await beginFight()
  await fight.until(() => GuideMgr.pause)
  // Deals with the step that froze the fight, so that what has to wait behind the pause window is
  // the one after it.
  await followLead()
  await game.open(UIEnums.PAUSEVIEW)
  await game.pass(6)
  expect(client.node('Canvas/MainUI/guide').active).toBe(false)
  await game.tap(`${UIEnums.PAUSEVIEW}:panel/btn2`)
  await fight.until(() => client.node('Canvas/MainUI/guide').active, 1)
})

/**
 * Puts the given steps into the table under FIXTURE and starts them. A step names only what
 * differs from the usual one, which shows page 1 at once: `arm({ number: [3, 0] })` gives one row
 * with id 0 and the usual values for the rest. The rows must be in place before `init` and `start`
 * are called.
 */
function arm(...steps: Partial<FightguideRow>[]): void {
  const plain = { params: [], funparams: ['1'], lb: '', pause: 0, delay: 0, type: 0, iconparams: [], number: [] }
  const usual = { ...plain, checkpoint: FIXTURE, time: LessonTrigger.AT_ONCE, fun: LessonAction.SHOW_PAGES }
  DBMgr.fightguides[FIXTURE] = steps.map((step, id) => ({ id, ...usual, ...step }))
  FightGuideMgr.init()
  FightGuideMgr.start(FIXTURE)
}

test('a finger that only points at a card holds nothing up, and the next step follows at once', async () => {
  await enterHall(3002)
  await choose(3002)
  const pointing = { fun: LessonAction.POINT_AT_CARDS, funparams: ['0', `${CardQuery.LONE}`, '0'], lb: '看', pause: 1 }
  const oneCard = { type: LessonCards.SCRIPTED, iconparams: [[1002, 1]] }
  // Takes the place of lesson 3002's own steps before the fight begins. The second step is all
  // defaults, so it opens its page at once; that page is what the wait below looks for. The first
  // has `pause: 1`, and the game must still not be paused.
  arm({ time: LessonTrigger.ENEMIES_NEAR, ...pointing, ...oneCard }, {})
  await beginFight()
  await fight.until(() => UIMgr.isShow(UIEnums.FUNDEC), 20)
  expect([client.sees('看'), GuideMgr.pause, FightGuideMgr.cur]).toEqual([true, false, undefined])
})

// The same two pairs are read in three ways. In order, 1001 with 2 comes twice, and 1002 comes
// once even with 0. By weight nothing is laid down beforehand, and in the mixed type only the pair
// with 0 is.
test.each([
  [LessonCards.ORDERED, ['1001', '1001', '1002']],
  [LessonCards.WEIGHTED, []],
  [LessonCards.WEIGHTED_AND_ORDERED, ['1002']],
])('a card script of type %i begins with %j', async (type, heroes) => {
  await game.login()
  arm({
    type,
    iconparams: [
      [1001, 2],
      [1002, 0],
    ],
  })
  expect(FightGuideMgr.guideIcons).toEqual(heroes)
})

test('limits of clears go round by the wave, and count anew when the sides meet', async () => {
  await game.login()
  arm({ number: [3, 0] })
  FightGuideMgr.clearnum = 3
  // `Object.assign` returns the model, which is truthy, so each turn sets the round and yields
  // `canClear`. With 3 clears made, round 0 has reached its limit of 3, round 1 has the limit 0,
  // which means none, and round 2 comes back to 3.
  expect([0, 1, 2].map(round => Object.assign(SceneModel, { round }) && FightGuideMgr.canClear)).toEqual([
    false,
    true,
    false,
  ])
  MsgMgr.emit('FACETOFACE')
  // The round is still 2 with its limit of 3, so clearing is possible again only because the count
  // started anew.
  expect(FightGuideMgr.canClear).toBe(true)
})

test("a step's delay goes before the next one's own, and a page that closes is heard without its name too", async () => {
  await game.login()
  arm(
    { time: LessonTrigger.ENEMIES_NEAR, pause: 1, delay: 3000 },
    { time: LessonTrigger.AFTER_DELAY, params: ['100'] },
    { time: LessonTrigger.WINDOW_CLOSED },
  )
  const paused = vi.fn()
  MsgMgr.on('GAMEPAUSE', paused)
  expect([FightGuideMgr.trigger(LessonTrigger.ENEMIES_NEAR), paused.mock.calls.length]).toEqual([true, 1])
  await game.pass(1)
  await closePages()
  await game.pass(1)
  // A second after the page closed, the 100 ms of the second step alone would be long over. It
  // still waits, because the first step's 3000 ms go before them.
  expect([FightGuideMgr.index, GuideMgr.pause]).toEqual([1, false])
  await game.pass(2)
  expect(FightGuideMgr.index).toBe(2)
  // Closes the page that the second step opened. The third step waits for a closing window and has
  // no `params` to name one, so this closing must set it off.
  await closePages()
  expect(FightGuideMgr.index).toBe(3)
})
