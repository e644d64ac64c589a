/*
 * Follows breeding from the choice of a pair to the hatched egg, and the lending of creatures
 * between players. The first three tests tap the windows and use refused, held or refreshed states
 * to see that the page neither loses nor invents progress. The last one works on a bare server
 * with two players and no client, where each request is answered at once and a refusal is thrown.
 */
import { expect, test } from 'vitest'
import { Skeleton } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { Counter } from '#server/counters.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { BareServer } from '#test/server/play.ts'
import { at, cells } from './screen.ts'

const { BREEDINGHOUSE: HOUSE, CREATURSELECT: SELECT, CREATURAPPLYRECORD: RECORD } = UIEnums

test('a pair breeds an egg that hatches at its fourth knock, and at the next one after a refusal', async () => {
  await game.login({ grown: true })
  await game.open(HOUSE)
  for (const slot of ['btnSelf', 'btnOther']) {
    await game.tap(at(HOUSE, slot))
    await game.tap(cells(SELECT)[0]!.need('btnSelect'))
  }
  await game.tap(at(HOUSE, 'btnDetermine'))
  // One breeding has been begun, and the line about the limit now shows a 9.
  expect(client.read(at(HOUSE, 'limit/lb'))).toContain('9')
  const { creaturEggId = 0 } = await game.ask(13464, { type: 1 })
  // Asked too early, the egg is refused as not hatched yet. The creature checked next is part of
  // the pair and cannot be chosen again while it breeds.
  await expect(game.ask(13457, { creaturEggId })).rejects.toThrow('还没有孵好')
  const [creaturId = 0] = Object.keys(game.player.info.creaturMap ?? {}).map(Number)
  await expect(game.ask(13454, { creaturId })).rejects.toThrow('正在繁育')

  await game.skipTo(game.now + 2 * MINUTE_MS)
  // Prepared before the knocks, so that it meets the hatching request which the fourth knock
  // sends.
  game.server.refuse(13457)
  for (let knock = 0; knock < 4; knock++) {
    await game.tap(at(HOUSE, 'egg'))
    await game.pass(1)
    // The crack reached by this knock is remembered and compared after a refresh, which must not
    // set the egg back to an earlier stage.
    const crack = at(HOUSE, 'egg/effect').need('', Skeleton).animation
    MsgMgr.emit('AWAKE')
    await game.pass(1)
    expect(at(HOUSE, 'egg/effect').need('', Skeleton).animation).toBe(crack)
  }
  // After the refused fourth knock there are still 12 creatures. The next knock sends the request
  // again without starting over and brings the thirteenth.
  expect(SceneModel.haveScreaturList()).toHaveLength(12)
  await game.tap(at(HOUSE, 'egg'))
  await game.pass(1)
  expect([client.sees('获得灵兽'), SceneModel.haveScreaturList().length]).toEqual([true, 13])
  expect([at(HOUSE, 'egg').active, at(HOUSE, 'btnSelf/addImg').active]).toEqual([false, true])
})

test('a refused switch of the automatic agreement takes its tick back', async () => {
  await game.login({ grown: true })
  await game.open(RECORD)
  await game.tap(at(RECORD, 'btnBox'))
  // The first tap was accepted, so the tick is on. The second would switch it off, but its refusal
  // must restore the tick to match what the server still holds.
  game.server.refuse(13463)
  await game.tap(at(RECORD, 'btnBox'))
  expect([at(RECORD, 'btnBox/img_common_gou').active, game.player.notes.lending.agreesToAll]).toEqual([true, true])
})

test('a refresh before the switch of the automatic agreement is answered leaves its tick as it was tapped', async () => {
  await game.login({ grown: true })
  await game.open(RECORD)
  const arrive = game.server.hold(13463)
  const isTicked = () => at(RECORD, 'btnBox/img_common_gou').active
  await game.tap(at(RECORD, 'btnBox'))
  MsgMgr.emit('AWAKE')
  await game.pass(0.5)
  // Sampled while the reply is held. The refresh has run by then and still sees the old state from
  // the server, so it would remove the tick if it simply copied that.
  const waiting = isTicked()
  arrive()
  await game.pass(0.5)
  expect([waiting, isTicked()]).toEqual([true, true])
})

test('an owner who agrees to all lends one creature to an applicant, and is rewarded once', () => {
  const server = new BareServer()
  const [applicant, owner] = [server.enter({ grown: true }), server.enter({ grown: true })]
  const creaturId = applicant.ask(13450, {}).creaturList![0]!.id
  applicant.ask(13454, { creaturId })
  // Two applications are made for one breeding, so that agreeing to both at once would show as two
  // creatures lent.
  const wanted = applicant.ask(13455, { creaturId }).creaturList!.slice(0, 2)
  for (const { id } of wanted) applicant.ask(13452, { creaturId, applyCreaturId: id })
  expect(owner.ask(13450, {}).creaturList![0]!.redPoint).toBe(true)
  // The applicant cannot agree to an application himself; for him it counts as lapsed.
  expect(() => applicant.ask(13453, { applyId: 1, state: 1 })).toThrow('已失效')

  // Switching the agreement on also settles what is already waiting. The 30 is the reward for one
  // loan, though two applications were open.
  expect(owner.ask(13465, { state: 1 })).toMatchObject({ dealState: true, rewardItemMap: { 5001: 30 } })
  expect(owner.ask(13450, {}).creaturList!.filter(({ leaseNum }) => leaseNum)).toHaveLength(1)
  expect(applicant.ask(13464, { type: 1 }).creaturList!.map(({ id }) => id)).toEqual([creaturId, wanted[0]!.id])
  // This creature has the sex of the borrowed partner, so exchanging the own one for it would make
  // a pair of the same sex, which is refused.
  const rival = Object.values(applicant.info.creaturMap ?? {}).find(({ sex }) => sex === wanted[0]!.sex)!
  expect(() => applicant.ask(13454, { creaturId: rival.id })).toThrow('一雄一雌')
  // Uses up the ten breedings of the day in one step. The agreed application remains, but breeding
  // can no longer begin.
  applicant.change(player => new Counter('breeding.begun', 'day').use(player, 10, 10))
  const { applyId = 0 } = applicant.ask(13464, { type: 1 })
  expect(() => applicant.ask(13456, { applyId })).toThrow('次数不足')
})
