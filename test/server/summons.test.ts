/*
 * Draws heroes, artifacts and gate prizes many times over to check rates, guarantees and wishes,
 * then sends requests that must be refused. Before each test `Math.random` gets a fresh generator
 * with the same seed, so the statistics come out alike on each run. The helpers turn replies of
 * different shapes into flat lists of ids, which can be counted or searched. Where a rule depends
 * on counters or stars, `role.change` sets them directly.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { isOrangeArtifact } from '#modules/weaponSummon/rules.ts'
import { seeded } from '#server/chance.ts'
import { useTables } from '#test/tables.ts'
import { newRole, type Role } from './play.ts'

useTables()
beforeEach(() => void vi.spyOn(Math, 'random').mockImplementation(seeded(7)))

const PLENTY = { 5: 99_999, 222: 99_999, 223: 99_999 }
const GATE_WISHES = { 1: 91001, 2: 91002, 3: 15005 }

const summoner = (more: PlayerSetup = {}) => newRole({ checkpoint: 610, items: PLENTY, ...more })
const times = <T>(count: number, draw: () => readonly T[]): T[] => Array.from({ length: count }, draw).flat()
/**
 * An empty list gives 0 / 0 = NaN, which `toBeCloseTo` refuses here, so draws that bring nothing
 * can't pass.
 */
const shareOf = <T>(all: readonly T[], fits: (one: T) => boolean) => all.filter(fits).length / all.length
const qualityOf = (hero: number) => DBMgr.data.RoleDB[hero]?.quality
const tenHeroes = (role: Role) => role.ask(10605).shareResult.addHeroRetList?.map(({ roleId }) => roleId) ?? []
const forged = (role: Role) => role.ask(14403).dropList.flatMap(drop => Object.keys(drop).map(Number))
const prayed = (role: Role) => role.ask(14451, { callType: 1 }).recallDropList.map(([item = 0]) => item)

function gateRole(): Role {
  const role = summoner()
  role.ask(14453, { wishHeroMap: GATE_WISHES })
  return role
}

test('heroes come at the rates of the preview, and one who is still to join never does', () => {
  const role = summoner()
  const heroes = times(300, () => {
    // Without this reset the guarantee would add its heroes to the plain rate.
    role.change(({ info }) => Object.assign(info.guaranteeProMap, { 1: 0 }))
    return tenHeroes(role)
  })
  // The second argument makes the tolerance 10 ** -1.6 / 2, about 0.0126, so shares from 3.7% to
  // 6.3% pass.
  expect(shareOf(heroes, hero => qualityOf(hero) === 5)).toBeCloseTo(0.05, 1.6)
  expect(shareOf(heroes, hero => qualityOf(hero) === 4)).toBeCloseTo(0.27, 1.3)
  expect(heroes).toContain(1024)
  expect(heroes).not.toContain(1023)
})

test.each([
  { pool: 'hero summon', role: summoner, draw: tenHeroes, wins: (hero: number) => qualityOf(hero) === 5, within: 30 },
  { pool: 'forge', role: summoner, draw: forged, wins: isOrangeArtifact, within: 20 },
  { pool: 'gate', role: gateRole, draw: prayed, wins: (item: number) => item === GATE_WISHES[1], within: 30 },
])('the $pool keeps its guarantee, also in the middle of several draws', ({ role, draw, wins, within }) => {
  const player = role()
  // Writes the draws as one string and cuts it at each win: `xx|x` gives runs of 2 and 1, also
  // across two requests. The longest must be exactly `within - 1`, such as 29 losses before the
  // 30th draw, so the guarantee has to be reached and not merely kept.
  const losingRuns = times(80, () => draw(player))
    .map(one => (wins(one) ? '|' : 'x'))
    .join('')
    .split('|')
  expect(Math.max(...losingRuns.map(run => run.length))).toBe(within - 1)
})

test('the two wishes get their shares of the legendary heroes', () => {
  const role = summoner()
  role.change(({ info }) => Object.assign(info, { callTotalNum: 1000 }))
  // Has to come before the loop, which edits the `callWishMap` in the stored reply to this
  // request.
  role.ask(10606)
  role.ask(10609, { changeMap: { 1: 91001, 2: 91002 } })
  const heroes = times(400, () => {
    role.change(({ info, replies }) => {
      // After 29 misses the next hero is bound to be legendary, so the shares below are of
      // legendary heroes alone.
      info.guaranteeProMap[1] = 29
      for (const slot of Object.values(replies[10606].callWishMap)) slot.reachTime = 0
    })
    return role.ask(10604).shareResult.addHeroRetList ?? []
  })
  expect(shareOf(heroes, ({ roleId }) => roleId === 1001)).toBeCloseTo(0.4, 1)
  expect(shareOf(heroes, ({ roleId }) => roleId === 1002)).toBeCloseTo(0.3, 1)
})

test('half of the forged artifacts are the wish', () => {
  const role = summoner()
  forged(role)
  role.ask(14404, { changeMap: { 1: 15001 } })
  const artifacts = times(500, () => forged(role)).filter(isOrangeArtifact)
  expect(shareOf(artifacts, item => item === 15001)).toBeCloseTo(0.5, 0.8)
})

test("the gate's first ten-draw holds the main wish, whatever the luck", () => {
  const role = gateRole()
  // Luck that doesn't bring the wish by itself, as the second ten-draw shows, so the first can
  // only owe it to the rule.
  vi.spyOn(Math, 'random').mockReturnValue(0.99)
  expect([prayed(role), prayed(role)].map(items => items.includes(GATE_WISHES[1]))).toEqual([true, false])
})

test('a spare hero becomes essence only where his stars are full and the player wants it', () => {
  const role = summoner({ heroes: [1025], stars: { 1025: 6 } })
  vi.spyOn(Math, 'random').mockReturnValue(0.999)
  const gain = () => Object.keys(role.ask(10604).shareResult.addHeroRetList?.[0]?.additemNumMap ?? {})
  expect(gain()).toEqual(['31025'])
  // The stars are full before and after this, so the setting alone turns 31025 into 78. One star
  // less brings 31025 back, though the setting stays on.
  role.ask(10601, { selfSetting: { blue: true, purple: false, callRed: false } })
  expect(gain()).toEqual(['78'])
  role.change(({ info }) => Object.assign(info.heroMap[1025] ?? {}, { starLv: 5 }))
  expect(gain()).toEqual(['31025'])
})

test.each<[string, (role: Role) => unknown]>([
  ['心愿位尚未解锁', role => role.ask(10609, { changeMap: { 1: 91001 } })],
  ['求仙次数不足', role => role.ask(10610, { heroId: 1001 })],
  ['不能选择这位英雄', role => role.ask(10610, { heroId: 1003 })],
  ['积分不足', role => role.ask(10602)],
  ['该卡池暂未开放', role => role.ask(10601, { id: 101, isTen: true })],
  ['不能许愿这件神兵', role => role.ask(14404, { changeMap: { 1: 4 } })],
  ['请先许下心愿', role => role.ask(14451, { callType: 0 })],
  ['请选择三个不同的心愿', role => role.ask(14453, { wishHeroMap: { ...GATE_WISHES, 2: 91001 } })],
  ['不能许下这个心愿', role => role.ask(14453, { wishHeroMap: { ...GATE_WISHES, 2: 4 } })],
])('refuses: %s', (message, ask) => {
  // Each case gets a new role, so no earlier request can have met the condition that is lacking.
  expect(() => ask(summoner())).toThrow(message)
})
