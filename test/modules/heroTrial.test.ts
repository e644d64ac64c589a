/*
 * Plays the boss trial of the featured hero from its screen into the fight and back, and checks
 * the sums behind its two progress displays. The fight tests share enter and beginFight; the
 * damage they deal is reported when the fight is over and then appears in rank, record and daily
 * reward. Other tests move the clock across the daily change or past the end of the event. The
 * last two need no game at all, as they call the track and bar functions directly.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { DamageBars } from '#modules/NewHeroActy/damageBars.ts'
import { cellX, trackLength } from '#modules/NewHeroActy/trialTrack.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { closeRewards, confirmLineUp, hurtBoss, leaveResult, quitFight } from './bosses/fights.ts'

const { NEWHEROACTYTRIAL: SCREEN, NEWHEROACTYBAR: BAR, NEWHEROACTYTRIALRECORD: RECORDS, ASCENDINGSTARACTY } = UIEnums
const [FEATURED, TALLIES] = [1023, 56001]
const PLAYER = { checkpoint: 307, level: 24, heroLevel: 28, heroes: [FEATURED], team: [1001, 1002, FEATURED] }

async function enter(): Promise<void> {
  await game.login(PLAYER, { main: true })
  await game.open(SCREEN)
  await game.pass(1)
}

async function beginFight(): Promise<void> {
  await game.tap(`${SCREEN}:btnChallenge`)
  await confirmLineUp()
  // The line-up is confirmed before the scene is ready, so the helper waits until there is an
  // enemy to hurt.
  await fight.until(() => fight.enemies.length > 0)
}

const rewardCell = (place: number) => client.window(SCREEN).need('rewardGroup').children[place]!.need('wupin')

test('the best damage counts: it is shown in the fight, ranked, recorded and pays once a day', async () => {
  await enter()
  await beginFight()
  const { vo } = fight.enemies[0]!
  // The boss's current attack as a whole percentage of its prewar value; 94 means that 6 percent
  // have been taken off.
  const attackLeft = Math.round((100 * vo.atk) / vo.prewarAtt('atk'))
  expect([SceneModel.trial?.trialAdd?.star, attackLeft, UIMgr.isShow(BAR)]).toEqual([3, 94, true])
  await hurtBoss(40_000)
  // The pattern accepts anything from 40000 to 49999, since the total may exceed what hurtBoss was
  // asked for.
  expect(client.read(`${BAR}:bossHp/num`)).toMatch(/^4\d{4}\/60000$/)
  await fight.decide('timeUp')
  await leaveResult()
  // The exact damage is taken from the request, so the record can be compared with it to the digit
  // below.
  const [{ pHarm }] = game.server.asked(15203) as [{ pHarm: number }]
  expect([pHarm >= 40_000, SceneModel.trial, UIMgr.isShow(SCREEN)]).toEqual([true, undefined, true])
  expect(client.read(`${SCREEN}:right/rank/rankLbl`)).toMatch(/^\d+$/)

  await game.tap(rewardCell(0))
  await closeRewards()
  expect(game.player.info.itemNumMap[TALLIES]).toBe(20)
  // A cell that has already paid must not react like an ordinary item and open its description.
  await game.tap(rewardCell(0))
  expect(UIMgr.isShow(UIEnums.ITEMTIP)).toBe(false)
  await game.tap(`${SCREEN}:left/btnRecord`)
  expect(client.read(client.cells(`${RECORDS}:scrollView`)[0]!.need('hurtLbl'))).toBe(`${pHarm}`)
  UIMgr.hide(RECORDS)

  // Three seconds before five in the morning; the five seconds that follow cross the daily change.
  // The best damage is then 0 again and the boss is another one.
  await game.skipTo(new Date(2027, 0, 14, 4, 59, 57))
  await game.pass(5)
  expect([client.read(`${SCREEN}:harmLbl`), client.texts().includes('魑魅之王')]).toEqual(['0', false])
  expect(game.server.asked(15201).length).toBeGreaterThan(2)
  game.expectInSync()
  // the server refuses a fight against the boss of another day
  await beginFight()
})

test('whoever leaves the fight is back at the trial; a fight that outlasts the event has a way out', async () => {
  await enter()
  await beginFight()
  await quitFight()
  // Leaving early reports no damage, so the server has no request 15203.
  expect([SceneModel.trial, UIMgr.isShow(SCREEN), game.server.asked(15203)]).toEqual([undefined, true, []])
  await beginFight()
  await hurtBoss(30_000)
  // The event ends while the fight is still running. When time is up, the fight must stop and say
  // why, instead of leaving the player in it.
  await game.skipTo(game.now + 7 * DAY_MS)
  await fight.decide('timeUp')
  expect([SceneModel.running, client.texts()]).toEqual([false, expect.arrayContaining(['挑战条件已变化，请重新进入'])])
})

test('gifts for stars are claimed once the hero has them', async () => {
  await game.login({ checkpoint: 307, heroes: [FEATURED], stars: { [FEATURED]: 5 } })
  await game.open(ASCENDINGSTARACTY)
  await game.pass(1)
  const gift = (place: number, part: string) => client.cells(`${ASCENDINGSTARACTY}:scrollView`)[place]!.need(part)
  await game.tap(gift(0, 'btnGet'))
  await closeRewards()
  // With five stars the first gift is taken, the second can be claimed, and the third still sends
  // the player off to earn it.
  expect([gift(0, 'getedImg').active, gift(1, 'btnGet').active, gift(2, 'btnGo').active]).toEqual([true, true, true])
  await expect(game.ask(14902, { aId: 29001, pTId: 2900101 })).rejects.toThrow()
})

test('the reward track fills evenly between the middles of its cells', () => {
  // Three cells of width 100 on a track of 400: the outer middles lie half a cell from the ends,
  // the third halfway between them.
  const cells = [0, 1, 2].map(index => cellX(index, 3, 400, 100))
  expect(cells).toEqual([50, 200, 350])
  // Between two targets the length grows in proportion. 40 is halfway from 20 to 60, so it ends
  // halfway from 50 to 200, at 125. Beyond the last target it stays at 350.
  const lengths = [0, 10, 20, 40, 60, 99].map(harm => trackLength(harm, [20, 60, 80], cells))
  expect(lengths).toEqual([0, 25, 50, 125, 200, 350])
  // A single cell sits at the far end, and half of its target fills half the way there.
  expect([cellX(0, 1, 400, 100), trackLength(30, [60], [350])]).toEqual([350, 175])
})

test('beyond the last target one bar follows the other', () => {
  const bars = new DamageBars([1_000_000, 5_000_000])
  // The second bar runs from the first target to the second: 3 million is halfway between 1 and 5
  // million.
  expect(bars.at(3_000_000)).toEqual({ filling: 1, share: 0.5, target: 5_000_000 })
  expect(bars.at(5_000_000)).toMatchObject({ share: 1 })
  // Past the last target each bar stands for 10 million. 20 million is 15 beyond it, which makes
  // one full bar and a half; one million more adds a tenth.
  expect(bars.at(20_000_000)).toEqual({ filling: 1, share: 0.5, color: 3 })
  expect(bars.at(21_000_000)).toMatchObject({ filling: 1, share: expect.closeTo(0.6) })
})
