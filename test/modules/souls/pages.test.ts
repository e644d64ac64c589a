/*
 * Walks through the pages for enhancing, refining and backtracing a soul. openPage gives a single
 * soul, opens the page for it and answers the id by which saved finds its record; the path helpers
 * look nodes up at the moment of a call. Tests then hold, refuse or drop messages in the middle of
 * an attempt or a run, and compare screen, requests and stock.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnServer } from '#test/holdings.ts'
import { DEW, HOUYI, LAMP, PENDING, SPAR, type Wanted } from './fixture.ts'
import { isOpen, press, pressQuickly, saved, withSouls } from './play.ts'

const { SOULUPGRADE, SOULREFINE, SOULBACKTRACE, SOULUPGRADESETING: SETTINGS, SOULFASTUPGRADERES: RESULTS } = UIEnums
const { SOULREFINETIP: CHOICE, SOULREFINECONFIRMTIP: QUESTION } = UIEnums
const on = (page: string) => (path: string) => client.node(`${page}:rightpanel/infos/${path}`)
const [enhance, refine, backtrace] = [on(SOULUPGRADE), on(SOULREFINE), on(SOULBACKTRACE)]

// Math.random is mocked in one test; without this the fixed 0.99 would leak into later rolls.
afterEach(() => vi.restoreAllMocks())

async function openPage(
  page: 'SOULUPGRADE' | 'SOULREFINE' | 'SOULBACKTRACE',
  soul: Wanted,
  items?: PlayerSetup['items'],
) {
  const [id = 0] = await withSouls([soul], items)
  await game.open(UIEnums[page], page, { id })
  await game.pass(0.5)
  return id
}

/** Begins a run towards the offered level of this index, or without a target. */
async function startRun(option?: number) {
  await game.tap(enhance('consume/btn1'))
  if (option !== undefined) client.tap(client.node(`${SETTINGS}:levels`).children[option]!)
  await game.tap(`${SETTINGS}:btnConfirm`)
}

test('single attempts show the chance rising to certainty, then the new level and sub attribute', async () => {
  const id = await openPage('SOULUPGRADE', { quality: 2, born: 0, lv: 5 })
  // 0.99 fails at 85% and passes at 100%, so the first press must fail and the second succeed.
  vi.spyOn(Math, 'random').mockReturnValue(0.99)
  expect(client.texts(enhance('chance'))).toEqual(['成功率：', '85%', '再失败1次后必定成功'])
  expect([client.seesLang(1966), client.sees('+6级解锁')]).toEqual([true, true])
  await press(enhance('consume/btn2'))
  expect(client.texts(enhance('chance'))).toEqual(['成功率：', '100%'])
  await press(enhance('consume/btn2'), 2)
  expect(client.texts(enhance('level'))).toEqual(['等级', '6'])
  expect([enhance('full').active, enhance('consume').active]).toEqual([true, false])
  // The first sub attribute came at level 3 and the second at 6, so of these two rows the second
  // is marked as new.
  expect(
    enhance('subs')
      .children.slice(0, 2)
      .map(row => row.need('open/xin').active),
  ).toEqual([false, true])
  const { itemId, attr } = saved(id)
  expect(client.read(enhance('main/value'))).toBe(AttMgr.formatValue(attr, AttMgr.soulMainAttrValue(itemId, attr, 6)))
  game.expectInSync()
})

test('a second tap during an attempt sends nothing', async () => {
  await openPage('SOULUPGRADE', {})
  for (const _ of [1, 2]) await pressQuickly(enhance('consume/btn2'))
  expect(game.server.asked(10516)).toHaveLength(1)
})

// The levels cost 10, 15 and 20 spar, as the spent sums 10, 25 and 45 show. With 30 the run stops
// at level 2, because the 5 left do not pay for the third. A run finished at once sends one 10517
// with the target level, or without lv if none was chosen.
test.each([
  { ends: 'at its target', option: 0, spar: 500, lv: 3, spent: 45 },
  { ends: 'when the materials are short', option: undefined, spar: 30, lv: 2, spent: 25 },
  { ends: 'after the step in which it is stopped', option: 2, tap: 'btn3', spar: 500, lv: 1, spent: 10 },
  { ends: 'at once by one request', option: 0, tap: 'btn4', spar: 500, lv: 3, spent: 45, bulk: [{ lv: 3 }] },
  { ends: 'at once, also without a target', option: undefined, tap: 'btn4', spar: 45, lv: 3, spent: 45, bulk: [{}] },
])('a run ends $ends, and tells what it spent', async ({ option, tap, spar, lv, spent, bulk = [] }) => {
  const id = await openPage('SOULUPGRADE', {}, { [SPAR]: spar })
  await startRun(option)
  if (tap) await game.tap(enhance(`consume/${tap}`))
  await game.pass(4.5)
  expect([saved(id).lv, client.read(`${RESULTS}:spent/spar/num`)]).toEqual([lv, `${spent}`])
  expect(game.server.asked(10517)).toEqual(bulk.map(more => ({ idList: [id], ...more })))
  expect(client.texts(enhance('level'))).toEqual(['等级', `+${lv}`, `+${lv + 1}`])
  expect(enhance('consume/btn2').active).toBe(true)
})

test.each([
  { fault: 'refuse', message: 10516, results: false },
  { fault: 'drop', message: 10516, results: false },
  { fault: 'refuse', message: 10517, results: true },
] as const)('a run comes to rest when $message meets $fault', async ({ fault, message, results }) => {
  await openPage('SOULUPGRADE', {})
  await startRun(2)
  game.server[fault](message)
  // The fault is set before this tap, as btn4 sends the 10517 that must meet it. The run has begun
  // by then, and its results are still shown.
  if (message === 10517) await game.tap(enhance('consume/btn4'))
  await game.pass(2)
  expect([enhance('consume/btn2').active, isOpen(RESULTS)]).toEqual([true, results])
})

test('closing in the middle of a run ends it, and the attempt in flight still counts for the power', async () => {
  const id = await openPage('SOULUPGRADE', { wearer: HOUYI })
  AttMgr.updateFight(false)
  const release = game.server.hold(10516)
  await startRun()
  UIMgr.hide(SOULUPGRADE)
  // The reply comes after the page is gone. It still raises the soul to 1 and renews the hero's
  // power, but no further attempt follows and no results open.
  release()
  await game.pass(3)
  expect([saved(id).lv, isOpen(RESULTS)]).toEqual([1, false])
  expect(UserModel.instance.heroMap[HOUYI]?.clientfight).toBe(AttMgr.myHeroFight(HOUYI))
})

test.each([true, false])('a refine is asked for, paid once and settled: replace %s', async replace => {
  const id = await openPage('SOULUPGRADE', { lv: 6 })
  const before = saved(id).subAttrMap
  await press(`${SOULUPGRADE}:rightpanel/btns/btn2`)
  await press(refine('consume/btn'))
  // Ticking the box spares the question next time, which the last lines of the test rely on.
  await game.tap(`${QUESTION}:dk_common_gouxuan`)
  await pressQuickly(`${QUESTION}:pulic_btn_yellow`)
  // Pressed again right after the confirmation. DEW falls from 5 to 4, so the quick taps and this
  // press paid once.
  await press(refine('consume/btn'), 1.5)
  const rolled = saved(id).resetSubAttrMap
  // Level 6 has brought two enhancements to the four born attributes, and a new roll spreads the
  // same number.
  expect(Object.values(rolled).reduce((sum, count) => sum + count)).toBe(2)
  // Nothing is chosen yet, so this press must send no request; the single 10511 below belongs to
  // the press after the choice.
  await press(`${CHOICE}:btn1`)
  await game.tap(`${CHOICE}:info${replace ? 2 : 1}`)
  await press(`${CHOICE}:btn1`)
  expect(game.server.asked(10511)).toEqual([{ id, replace }])
  expect([saved(id).subAttrMap, heldOnServer(DEW), isOpen(SOULUPGRADE)]).toEqual([replace ? rolled : before, 4, false])
  game.expectInSync()
  expect(UserModel.instance.soulMap[id]?.subAttrMap).toEqual(saved(id).subAttrMap)

  await press(refine('consume/btn'))
  expect([isOpen(QUESTION), heldOnServer(DEW)]).toEqual([false, 3])
})

test('a pending refine is offered at the opening, and again after a refusal in place of a new roll', async () => {
  await openPage('SOULREFINE', { set: PENDING })
  await game.tap(`${CHOICE}:info2`)
  game.server.refuse(10511)
  await press(`${CHOICE}:btn1`)
  expect(isOpen(CHOICE)).toBe(false)
  await press(refine('consume/btn'))
  // The unsettled offer comes back, and no 10510 is sent for a new roll.
  expect([isOpen(CHOICE), game.server.asked(10510)]).toEqual([true, []])
})

test('a backtrace is paid once, hands spar back and leaves the soul as it was born', async () => {
  const id = await openPage('SOULBACKTRACE', { lv: 3 }, { [LAMP]: 2 })
  const release = game.server.hold(10512)
  await press(backtrace('consume/btn'))
  await press(`${UIEnums.SOULBACKTRACECONFIRMTIP}:dk_common_gouxuan`)
  await press(`${UIEnums.SOULBACKTRACECONFIRMTIP}:pulic_btn_yellow`, 1.2)
  await press(backtrace('consume/btn'))
  release()
  await game.pass(1)
  // The press while the reply is out costs no further lamp. The 36 spar handed back are four
  // fifths of the 45 that three levels cost.
  expect([game.server.asked(10512).length, heldOnServer(LAMP), heldOnServer(SPAR)]).toEqual([1, 1, 10_036])
  expect([saved(id).lv, ...Object.values(saved(id).subAttrMap)]).toEqual([0, 0, 0, 0, 0])
  expect([client.read(backtrace('level/lv')), backtrace('refusal').active]).toEqual(['0', true])
})
