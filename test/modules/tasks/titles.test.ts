/*
 * Follows the way from finished tasks to a new title: the four tasks of the first title are
 * claimed, the last claim leads to a request for the rise, and a seal and a popup celebrate it.
 * Message 12206 claims a task, 12205 asks for the rise and 12204 brings the page up to date. By
 * holding these replies back, the tests close or refresh the page between the steps and check that
 * the title is neither lost nor taken twice. The rest covers the hint finger, the list of titles
 * and the server's limits on claims.
 */
import { expect, test, vi } from 'vitest'
import { Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { TianDaoTaskModel } from '#modules/tianDaoTask/TianDaoTaskModel.ts'
import { Goal, type Player, progress } from '#server/kit.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { main } from '#test/modules/mainui/screen.ts'
import { rowsOf } from './rows.ts'

const at = (path: string) => `${UIEnums.TIANDAOTASK}:${path}`
const FIRST_PRIZE = 1022
const FIRST_ENTRY_SOUND = 3031

/**
 * Finishes, together with what the login at checkpoint 110 and level 8 brings, the tasks of the
 * first title, but leaves them unclaimed.
 */
function doFirstTasks(player: Player) {
  progress(player, Goal.SUMMON, 3)
  progress(player, Goal.HERO_LEVEL_UP, 10)
}

/**
 * Taps the top row each time, which relies on a claimed task giving up its place; the half second
 * lets the list rearrange. Tests that need to step in at the last claim split the four into 3 and
 * 1.
 */
async function claimAll(tasks = 4) {
  for (let claims = 0; claims < tasks; claims++) {
    await game.tap(rowsOf(client.node(at('right/task/scrollView')))[0]!.need('btnGet'))
    await game.pass(0.5)
  }
}

test('the last claim earns the title, whose prize comes after the seal and the popup; then the next one is up', async () => {
  await game.login({ checkpoint: 110, level: 8 }, { main: true, edit: doFirstTasks })
  // The caption is turned into a number so that the gain from the title can be compared.
  const power = () => Number(main('topui/head/fight').need('', Label).text)
  const before = power()
  await game.open(UIEnums.TIANDAOTASK)
  await game.pass(1)
  await claimAll()
  // The seal comes first and waits for a tap, and only then does the popup with the new title
  // open. The pauses let each effect reach the point where it accepts input.
  await game.pass(3)
  await game.tap(at('effect/effectBtnNode'))
  await game.pass(4)
  expect(client.read(`${UIEnums.TIANDAOTASKLVUP}:content/next`)).toBe('凡尘')

  await game.tap(`${UIEnums.TIANDAOTASKLVUP}:content/blackBg`)
  await game.pass(3)
  expect(UIMgr.isShow(UIEnums.TIANDAOTASKLVUP)).toBe(false)
  // The page has moved on to the next title, while the popup named the one just earned. Exactly
  // one rise was asked for, and its prize, a hero, has arrived.
  expect(client.read(at('middle/name'))).toBe('问道')
  expect(game.server.asked(12205)).toEqual([{ id: 1 }])
  expect(UserModel.instance.heroMap[FIRST_PRIZE]).toBeDefined()
  expect(power()).toBeGreaterThan(before)
  game.expectInSync()
})

test('the effect of the first visit plays once, though the page is brought up to date', async () => {
  await game.login({ checkpoint: 110, level: 8 }, { main: true })
  await game.open(UIEnums.TIANDAOTASK)
  await game.pass(3)
  // The growing number of requests proves that the refresh really happened. Without that, the
  // missing sound would prove nothing. The listener is added after three seconds, so the first and
  // rightful play is not heard.
  const { length } = game.server.asked(12204)
  const heard = vi.fn()
  MsgMgr.on('SOUND', heard)
  MsgMgr.emit('GAMEDAYREADY')
  await game.pass(0.5)
  expect(game.server.asked(12204).length).toBeGreaterThan(length)
  expect(heard).not.toHaveBeenCalledWith(FIRST_ENTRY_SOUND)
})

test('the finger points at the titles when the next one can be taken, until a window opens', async () => {
  await game.login({ checkpoint: 110, level: 8 }, { main: true, edit: doFirstTasks })
  // Looks through all children and not just the first of that name, so that a second finger would
  // be counted too.
  const fingers = () => main('').children.filter(({ name, active }) => name === 'taskFinger' && active)
  await game.pass(1)
  expect(fingers()).toHaveLength(1)
  const root = await game.open(UIEnums.TIANDAOTASK)
  expect(fingers()).toHaveLength(0)
  await game.tap(root.need('title/btn_common_back'))
  await game.pass(1)
  expect(fingers()).toHaveLength(1)
})

// The first case relies on the hint that comes by itself after login; the second sends one to the
// task bar by hand.
test.each([
  ['at the titles', () => {}],
  ['at the task bar', () => MsgMgr.emit('TASKGUIDEIDLEENABLE', main('MainTaskLayer'))],
])('a finger that hints %s lies under the windows that open by themselves', async (_, hint) => {
  await game.login({ checkpoint: 110, level: 8 }, { main: true, edit: doFirstTasks })
  await game.pass(1)
  hint()
  const popup = await game.open(UIEnums.SIGNINDAILY)
  const order = main('').drawOrder
  const fingers = order.filter(({ name, active }) => name === 'taskFinger' && active)
  // An earlier place in the drawing order lies underneath. Comparing with a list of one also
  // demands that there is exactly one active finger.
  expect(fingers.map(finger => order.indexOf(finger) < order.indexOf(popup))).toEqual([true])
})

test('a title is celebrated though the player looks at another one at the last claim, and leaves before the reply', async () => {
  await game.login({ checkpoint: 110, level: 8 }, { main: true, edit: doFirstTasks })
  await game.open(UIEnums.TIANDAOTASK)
  await game.pass(1)
  await claimAll(3)
  // Both replies are held, so the test decides when each step goes on. The last claim is let
  // through while another title is in view; that leads to the rise, and the page is closed before
  // its reply.
  const [lastClaim, rise] = [game.server.hold(12206), game.server.hold(12205)]
  await claimAll(1)
  MsgMgr.emit('TIANDAOTASKSCROLLENDED', 1)
  await game.pass(1)
  lastClaim()
  await game.settle()
  UIMgr.hide(UIEnums.TIANDAOTASK)
  rise()
  await game.pass(1)
  await game.tap(`${UIEnums.TIANDAOTASKLVUP}:content/blackBg`)
  await game.pass(3)
  // The head on the main screen must carry the new title as well, even though the page that asked
  // for it is gone.
  expect(client.read(main('topui/head/TouXian'))).toContain('凡尘')
})

test('a title is celebrated though the player leaves before the reply to his last claim', async () => {
  await game.login({ checkpoint: 110, level: 8 }, { main: true, edit: doFirstTasks })
  await game.open(UIEnums.TIANDAOTASK)
  await game.pass(1)
  await claimAll(3)
  // Here the page is already closed when the claim's reply arrives, so the rise has to be asked
  // for without it.
  const lastClaim = game.server.hold(12206)
  await claimAll(1)
  UIMgr.hide(UIEnums.TIANDAOTASK)
  lastClaim()
  await game.pass(1)
  await game.tap(`${UIEnums.TIANDAOTASKLVUP}:content/blackBg`)
  await game.pass(3)
  expect(client.read(main('topui/head/TouXian'))).toContain('凡尘')
})

test('a title is taken once and celebrated to the end, though the page is brought up to date meanwhile', async () => {
  await game.login({ checkpoint: 110, level: 8 }, { main: true, edit: doFirstTasks })
  await game.open(UIEnums.TIANDAOTASK)
  await game.pass(1)
  const rise = game.server.hold(12205)
  await claimAll()
  await game.pass(2)
  // The first refresh falls into the time when the rise is still unanswered, and must not ask for
  // it a second time.
  MsgMgr.emit('AWAKE')
  await game.pass(2)
  // The second refresh is held and answered only after the rise. Its late arrival must not break
  // off the seal or the popup that follows.
  const refresh = game.server.hold(12204)
  MsgMgr.emit('AWAKE')
  await game.pass(0.1)
  rise()
  await game.pass(1)
  refresh()
  await game.pass(3)
  await game.tap(at('effect/effectBtnNode'))
  await game.pass(4)
  expect(client.read(`${UIEnums.TIANDAOTASKLVUP}:content/next`)).toBe('凡尘')
  expect(game.server.asked(12205)).toHaveLength(1)
})

test('a rise that was refused is asked for again at the next opening', async () => {
  await game.login({ checkpoint: 110, level: 8 }, { edit: doFirstTasks })
  await game.open(UIEnums.TIANDAOTASK)
  await game.pass(1)
  // The claims go through and only the rise fails. All tasks are then paid but the title is
  // missing, a state that only a new request can resolve.
  game.server.refuse(12205)
  await claimAll()
  expect(client.node(at('effect')).active).toBe(false)

  await game.reload()
  await game.open(UIEnums.TIANDAOTASK)
  await game.pass(1)
  expect(UserModel.instance.maxTianDaoId).toBe(1)
})

test('whoever holds the last title asks for no further one', async () => {
  // Puts the player at the last title with every task marked as paid. That is the state that
  // normally leads to a rise, so only the end of the list can hold the request back.
  await game.login(player => {
    player.info.tianDaoId = DBMgr.tiandaoTaskArr.length
    for (const record of Object.values(player.notes.titleTasks)) if (record) record.state = true
  })
  await game.open(UIEnums.TIANDAOTASK)
  await game.pass(1)
  expect(client.read(at('right/task/achieved'))).toBe('已达成')
  expect(game.server.asked(12205)).toEqual([])
})

test('the list of titles begins with the one that is held and ends with those passed', async () => {
  await game.login(player => {
    player.info.tianDaoId = 4
  })
  const list = (await game.open(UIEnums.TIANDAOTASKDRTAILS)).need('scrollView')
  await game.pass(1)
  // Takes the first visible attribute of each row as a mark for its title. From the held one the
  // values climb, +700, +1100, +1600, and then drop to +100, where the passed titles begin.
  const health = rowsOf(list).map(
    row =>
      row
        .need('attrs')
        .children.find(line => line.active)!
        .need('value', Label).text,
  )
  expect(health.slice(0, 5)).toEqual(['+700', '+1100', '+1600', '+100', '+200'])
})

test('a task of a title that is held already is still paid, but none of a title that is out of reach', async () => {
  const [first, , third] = DBMgr.tiandaoTaskArr
  const hold = (player: Player) => {
    player.info.tianDaoId = first!.id
    // Both tasks are recorded as finished and unpaid, so only the title they belong to can decide.
    // The first title is held and pays; the third lies beyond the next one and is refused.
    for (const id of [first!.task[0]!, third!.task[0]!]) {
      player.notes.titleTasks[id] = { taskId: id, progress: 1e9, state: false }
    }
  }
  await game.login({ checkpoint: 110 }, { edit: hold })
  await game.ask(12206, { id: first!.task[0]! })
  await expect(game.ask(12206, { id: third!.task[0]! })).rejects.toThrow('没有这项')
})

test('a task of the world boss is not listed while he is away', async () => {
  await game.login({ checkpoint: 110 })
  // Splits off the last task of the first title. The others are in reverse here and are turned
  // round again for the comparison, because the order of the list counts.
  const [first = 0, ...others] = DBMgr.tiandaoTaskArr[0]!.task.toReversed()
  const task = DBMgr.data.TaskDB[first]!
  const { type } = task
  task.type = 329
  const listed = TianDaoTaskModel.getDataListArr().map(({ id }) => id)
  // The task record is shared by all tests of the file, so its type is put back before the
  // expectation, which might fail and end the test.
  task.type = type
  expect(listed).toEqual(others.toReversed())
})
