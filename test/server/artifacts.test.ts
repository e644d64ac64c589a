/*
 * Sends artifact, totem and treasure requests through a role and checks both the refusals and the
 * resulting levels. A helper makes a fresh grown role per case and patches one weapon record, so
 * no case depends on another. The refusal table matches part of the error text, and the later
 * tests read the weapon levels or the list of updated weapons in the reply.
 */
import { expect, test } from 'vitest'
import type { PlayerSetup } from '#model/gm.ts'
import type { WeaponRecord } from '#model/LoginSnapshot.ts'
import { newRole, type Role } from './play.ts'

// The rules of artifacts, totems and active treasures that no window lets a player break.

const [HOUYI, XINGTIAN, JINGWEI, NEZHA, NVWA] = [1001, 1002, 1003, 1013, 1014]
const heroId = HOUYI

/**
 * The setup is spread last, so a case can replace the team or switch off the grown state. The
 * weapon fields are merged into the existing record of HOUYI, which must therefore be present.
 */
function smith(weapon: Partial<WeaponRecord> = {}, setup: PlayerSetup = {}): Role {
  const role = newRole({ grown: true, team: [HOUYI, XINGTIAN, JINGWEI], ...setup })
  role.change(({ info }) => Object.assign(info.weaponMap[HOUYI]!, weapon))
  return role
}

test.each<[string, Partial<WeaponRecord>, (role: Role) => unknown, PlayerSetup?]>([
  ['需要一名五星', {}, role => role.ask(10203, { heroId }), { grown: false }],
  ['只有主力', {}, role => role.ask(10203, { heroId: NVWA })],
  ['已达到等级上限', { lv: 10 }, role => role.ask(10219, { heroId })],
  ['尚未达到等级上限', { lv: 9 }, role => role.ask(10218, { heroId })],
  ['无法再突破', { lv: 30, realmLv: 5 }, role => role.ask(10218, { heroId })],
  ['英雄星级不足', { starLv: 3 }, role => role.ask(10204, { heroId })],
  ['神兵已满星', { starLv: 6 }, role => role.ask(10204, { heroId }), { stars: { [HOUYI]: 12 } }],
  ['尚未解锁', {}, role => role.ask(10205, { heroId, location: 2 })],
  ['没有待选择', {}, role => role.ask(10212, { heroId, location: 1, isNew: true })],
  ['相差不能超过3级', {}, role => role.ask(14210, { raceId: 3 })],
  ['不是该英雄的图腾', {}, role => role.ask(10209, { heroId, totemsUpId: 101 })],
  ['前置星位', {}, role => role.ask(10209, { heroId, totemsUpId: 204 })],
  ['已经点亮', {}, role => [1, 2].map(() => role.ask(10209, { heroId, totemsUpId: 201 }))],
  ['已拥有该神器', {}, role => role.ask(14802, { id: 1 })],
  ['尚未拥有', {}, role => role.ask(14804, { id: 8 })],
  ['神器已满星', {}, role => Array.from({ length: 12 }, () => role.ask(14804, { id: 1 })), { items: { 33001: 999 } }],
])('refused: %s', (reason, weapon, ask, setup) => {
  expect(() => ask(smith(weapon, setup))).toThrow(reason)
})

test.each([
  ['the materials', 104, 9, 54],
  ['the order', 1000, 10, 895],
])('one key goes as far as %s allow', (_, held, lv, left) => {
  // Level 9 costs 50 in all and level 10 costs 105, so the last step takes 55. With 104 held, 54
  // remain after level 9, one too few; with 1000 the level cap stops it and 895 are left.
  const role = smith({}, { items: { 228: held } })
  role.ask(10219, { heroId })
  expect([role.info.weaponMap[HOUYI]?.lv, role.info.itemNumMap[228]]).toEqual([lv, left])
})

test('other artifacts follow the lowest main one, and none falls when the main heroes change', () => {
  const role = smith({}, { team: [HOUYI, XINGTIAN, NEZHA] })
  const changedBy = (hero: number) => role.ask(10203, { heroId: hero }).updateWeaponList.map(weapon => weapon.heroId)
  expect(changedBy(HOUYI)).toEqual([HOUYI])
  expect(changedBy(NEZHA)).toEqual([NEZHA])
  // XINGTIAN is the last main hero left behind, so raising him lifts the minimum and NVWA follows.
  // The order of these three calls matters.
  expect(changedBy(XINGTIAN)).toEqual(expect.arrayContaining([XINGTIAN, NVWA]))
  changedBy(HOUYI)
  role.ask(10217, { heroId: 1004, oldHeroId: HOUYI })
  // HOUYI was raised twice and keeps his 10 after leaving the team; NVWA stays at 9.
  expect([HOUYI, XINGTIAN, NVWA].map(hero => role.info.weaponMap[hero]?.lv)).toEqual([10, 9, 9])
})

test('one main artifact beside two heroes without any raises no other', () => {
  const role = smith({}, { team: [HOUYI, JINGWEI, 1004] })
  expect(role.ask(10203, { heroId }).updateWeaponList.map(weapon => weapon.heroId)).toEqual([HOUYI])
})
