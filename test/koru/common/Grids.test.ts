/*
 * Takes, frees and moves between the cells of a grid, and checks that a name keeps its first grid.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { Grids } from '#koru/common/Grids.ts'

beforeEach(() => Grids.clearAll())

test('a grid gives each of its cells to one at a time', () => {
  const grid = Grids.create('hurteffect', 50, 50)!
  // 120 / 50 and 149 / 50 both round down to column 2: the first check takes the free cell, so the
  // second finds it taken.
  expect([grid.check(120, 30), grid.check(149, 49), grid.canMove(99, 30)]).toEqual([false, true, true])
  grid.remove(100, 0)
  expect(grid.canMove(120, 30)).toBe(true)
  // -1 / 50 rounds down to column -1; cutting off the fraction would give column 0.
  grid.occupy(-1, 0)
  expect([grid.canMove(-50, 10), grid.canMove(0, 10)]).toEqual([false, true])
  // within its own cell it may always move, into a free one it takes its place along
  expect(grid.checkAndOccupy(-2, 2, -40, 40)).toBe(true)
  expect(grid.checkAndOccupy(-2, 2, 10, 10)).toBe(false)
  expect(grid.checkAndOccupy(10, 10, -2, 2)).toBe(true)
  expect([grid.canMove(-2, 2), grid.canMove(10, 10)]).toEqual([true, false])
})

test('a name that is taken stays with its grid', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  const first = Grids.create('PLAYER', 100, 40)
  expect([Grids.create('PLAYER', 20, 20), Grids.get('PLAYER')]).toEqual([undefined, first])
  expect(warn).toHaveBeenCalledWith('重复创建Grid', 'PLAYER')
})
