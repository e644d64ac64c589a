import { beforeEach, expect, test } from 'vitest'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

useTables()
let player = usePlayer()
beforeEach(() => {
  player = usePlayer()
})

// Houyi: 188 attack and 16.92 more with each level
test('a hero grows by level, stars and order', () => {
  expect(AttMgr.panelAtt('atk', 1001, 3)).toBe(188)
  expect(AttMgr.panelAtt('atk', 1001, 3, 11)).toBe(357)
  expect(AttMgr.panelAtt('atk', 1001, 4, 11)).toBe(Math.floor(357.2 * DBMgr.heroStarUpAddition(1001, 4, 'atkPer')))
  const order = Number(DBMgr.orderUp(1001, 2)?.AdvancedGrowthRate.find(([key]) => key === 'atk')?.[1])
  expect(AttMgr.panelAtt('atk', 1001, 3, 11, 2)).toBe(357 + order)
})

/** The suits of the pieces 4 and 5 are those of Kunwu and Xuantian; the slot is the hundreds' digit. */
const worn = (...items: number[]) =>
  Object.fromEntries(items.map(itemId => [Math.floor(itemId / 100) % 10, { itemId }]))

test('shares count from what the hero has himself, flat gains come on top', () => {
  const equips = worn(11104, 11204, 11304)
  const flat = (key: string) =>
    Object.values(equips)
      .flatMap(({ itemId }) => DBMgr.itemEquip(itemId)?.baseAttribute ?? [])
      .reduce((sum, [name, value]) => sum + (name === key ? Number(value) : 0), 0)
  expect(AttMgr.panelAtt('atk', 1001, 3, 11, 0, { equips })).toBe(Math.floor(357.2 * 1.03 + flat('atk')))
  expect(AttMgr.panelAtt('hp', 1001, 3, 11, 0, { equips })).toBe(Math.floor(2257.2 * 1.03 + flat('hp')))
})

test('the bonus for so many pieces comes from the weakest suit among them', () => {
  const equips = worn(11105, 11205, 11304, 11404)
  expect([1, 2, 3, 4, 5].map(count => AttMgr.equipSuit(count, equips)?.SuitId)).toEqual([2, 2, 1, 1, undefined])
})

test('an artifact counts by its level, star and order, from its first level on', () => {
  const attack = (lv: number, starLv: number) =>
    AttMgr.panelAtt('atk', 1001, 3, 1, 0, { weapon: { heroId: 1001, lv, starLv, realmLv: 1 } })
  expect([attack(0, 1), attack(10, 0), attack(10, 1)]).toEqual([188, 188 + 120 + 30, 188 + 138 + 30])
})

test('whatever the player owns counts for his heroes', () => {
  const attack = () => AttMgr.myHerePanelAtt(1004, 'atk')
  const gains: (() => void)[] = [
    () => Object.assign(player, { tianDaoId: 2 }),
    () => (player.gubaoMap[103] = { id: 103, lv: 2, starLv: 1 }),
    () => (player.raceLvMap = { 3: 2 }),
    () => Object.assign(player, { activeGubaoLv: 4, activeGubaoMap: { 1: { id: 1, star: 1 } } }),
  ]
  const rises = gains.map(gain => {
    const before = attack()
    gain()
    return attack() - before
  })
  expect(rises).toEqual([20, 48 + 25, 16, 21])
})
