/*
 * Paints the small icon of each currency on a canvas that only takes notes, and groups the
 * currencies by what was noted. Two names in one group would look alike to the player.
 */
import { afterAll, expect, test, vi } from 'vitest'
import { paint } from '#art/paint/index.ts'
import { standIn } from '#art/standin.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { useTables } from '../tables.ts'

const MONEY = 1
const drawn: unknown[] = []
const gradient = { addColorStop: (...stop: unknown[]) => drawn.push(stop) }
/**
 * Each property reads as a function that returns the gradient, so any drawing call works.
 * Assignments are swallowed: only outlines and colour stops reach the notes.
 */
const context = new Proxy({} as CanvasRenderingContext2D, { get: () => () => gradient, set: () => true })

useTables()
vi.stubGlobal(
  'Path2D',
  class {
    constructor(outline: string) {
      drawn.push(outline)
    }
  },
)
afterAll(() => void vi.unstubAllGlobals())

test('whatever stands in purses and prices is told apart by its shape or colours', () => {
  const { itemsDB } = DBMgr.data
  // Money by its type, and also the items that the code itself names in ItemEnums.
  const currencies = Object.values(itemsDB).filter(({ id, type }) => type === MONEY || isNamed(id))
  const namesByLook = new Map<string, string[]>()
  for (const { icon, name } of currencies) {
    const { look, width, height } = standIn('icon', `${icon}_xiao`)!
    // Emptied in place, because the gradient and Path2D write into this same array.
    drawn.length = 0
    paint(look!, width, height, context)
    const key = JSON.stringify(drawn)
    namesByLook.set(key, [...(namesByLook.get(key) ?? []), name])
  }
  // Guards against a filter that finds next to nothing and so passes.
  expect(currencies.length).toBeGreaterThan(40)
  expect([...namesByLook.values()].filter(({ length }) => length > 1)).toEqual([])
})

const isNamed = (id: number) => Object.values<number>(ItemEnums).includes(id)
