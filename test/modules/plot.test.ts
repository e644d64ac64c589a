/*
 * Plays story steps, a side story and a paged description through the test client. A step opened
 * in the plot window reports its successor through PLOTNEXT, whether a tap, the timer, an option
 * or the skip button ends it. The helper that opens a step returns an array which its listener
 * goes on filling, so a test can act first and compare afterwards.
 */
import { expect, test, vi } from 'vitest'
import type { DramaplotRow } from '#db/DramaplotDB.ts'
import { Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotType } from '#managers/plot/kinds.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { PLOT, SUBPLOT, FUNDEC } = UIEnums
const [FIRST, SECOND, AFTER_SKIP] = [9002, 9003, 9011]
const plain = {
  Plot: 0,
  time: 0,
  parameters: [],
  Name: '',
  Name2: '',
  nextID: [FIRST, SECOND],
  Content: [],
  skipOverID: 9010,
  End: 0,
}

/** Shows a step, and answers the successors that the player reports. */
async function show(
  step: Pick<DramaplotRow, 'Types'> & Partial<DramaplotRow>,
  auto = false,
): Promise<(number | undefined)[]> {
  // In a JavaScript replacement string `$&` stands for the matched text. A plain string replace
  // would therefore turn this name into "{name}青", which the first test would notice.
  await game.login(({ info }) => {
    info.baseInfo.name = '$&青'
  })
  // These are the rows that a step may lead to: the two in nextID and the one reached by skipping.
  // They must exist before the step opens.
  for (const ID of [FIRST, SECOND, AFTER_SKIP]) DBMgr.data.DramaplotDB[ID] = { ...plain, ID, Types: PlotType.BUBBLE }
  const reported: (number | undefined)[] = []
  MsgMgr.on('PLOTNEXT', next => reported.push(next?.ID))
  PlotMgr.auto = auto
  await game.open(PLOT, 'PLOT', { ...plain, ID: 9001, ...step })
  return reported
}

test('a tap first completes the line, with the name as it is spelled, then ends the step, once', async () => {
  const reported = await show({ Types: PlotType.DIALOGUE, Content: ['{name}，你终于醒了，可还记得{name}是谁？'] })
  await game.tap(`${PLOT}:bg`)
  // Only the first {name} is filled in; the second stays as written. The empty list shows that
  // this tap did not end the step yet.
  expect([client.read(`${PLOT}:talk/talk/words`), reported]).toEqual(['$&青，你终于醒了，可还记得{name}是谁？', []])
  await game.tap(`${PLOT}:bg`)
  // The step has already ended here, so the skip button must not add a second report to the list.
  await game.tap(`${PLOT}:pass`)
  expect(reported).toEqual([FIRST])
})

// A playTime of 2000 runs out within pass(2). Dialogue moves on by itself only on auto, a choice
// waits for the player even then, and a black card needs no auto.
test.each([
  ['dialogue on auto', { Types: PlotType.DIALOGUE }, true, [FIRST]],
  ['dialogue', { Types: PlotType.DIALOGUE }, false, []],
  ['choice on auto', { Types: PlotType.CHOICE }, true, []],
  ['black card', { Types: PlotType.BLACK_CARD }, false, [FIRST]],
])('after its time, a %s', async (_, step, auto, expected) => {
  const reported = await show({ ...step, playTime: 2000 }, auto)
  await game.pass(2)
  expect(reported).toEqual(expected)
})

test('options and the skip button lead to their own successors', async () => {
  const chosen = await show({ Types: PlotType.CHOICE, Content: ['去', '留'] })
  // The second option takes the second entry of nextID, hence 9003.
  await game.tap(client.node(`${PLOT}:talk/choice/choice`).children[1]!)
  expect(chosen).toEqual([SECOND])
  const skipped = await show({ Types: PlotType.BUBBLE })
  await game.tap(`${PLOT}:pass`)
  // The step's skipOverID is 9010, and what is reported is the ID after it, 9011.
  expect(skipped).toEqual([AFTER_SKIP])
})

test('a step that comes while the player fades out keeps it open', async () => {
  await show({ Types: PlotType.BUBBLE })
  const closed = vi.fn()
  MsgMgr.on('PLOTCLOSE', closed)
  UIMgr.hide(PLOT)
  // The short wait leaves the window partway through its fade, so the next step arrives before the
  // hiding is over. Full opacity and no PLOTCLOSE then show that the hiding was dropped.
  await game.pass(0.1)
  const window = await game.open(PLOT, 'PLOT', DBMgr.data.DramaplotDB[FIRST])
  expect([window.opacity, closed.mock.calls.length]).toEqual([255, 0])
})

// With one refusal the second tap claims the 3 pieces of item 11. With two, the second tap closes
// the window without a reward, and the story stays among the unlocked ones.
test.each([1, 2])('a side story whose claim is refused %i times can be claimed or left', async refusals => {
  await game.login({ checkpoint: 101, guides: 'side' })
  const data = {
    ID: 9001,
    Types: 1,
    time: 1,
    parameters: 101,
    nextID: [],
    Name: '',
    Content: ['好'],
    feederRewards: [[11, 3] as [number, number]],
  }
  DBMgr.data.BranchLineDB[data.ID] = data
  await game.open(SUBPLOT, 'SUBPLOT', { data, node: new Node() })
  for (let tap = 0; tap < 2; tap++) {
    if (tap < refusals) game.server.refuse(10106)
    await game.tap(`${SUBPLOT}:bg`)
  }
  expect([UIMgr.isShow(SUBPLOT), UserModel.instance.getItemNum(11)]).toEqual([false, refusals === 1 ? 3 : 0])
  expect(PlotMgr.unlockSubPlots().includes(data)).toBe(refusals === 2)
})

test('the pages of a description wrap around', async () => {
  await game.login()
  await game.open(FUNDEC, 'FUNDEC', 2)
  // Going left from the first page leads to the last, 3/3; the drag then goes forward from there
  // to 1/3.
  await game.tap(`${FUNDEC}:left`)
  expect(client.read(`${FUNDEC}:pageNum`)).toBe('3/3')
  client.drag(`${FUNDEC}:pageview`, -200, 0)
  expect(client.read(`${FUNDEC}:pageNum`)).toBe('1/3')
})
