/*
 * Checks the pictures that stand in for image files: each name in the tables must lead to a size
 * and a look that can be painted, and a name that does not must still show something and be named
 * in the log. The log is replaced by a mock, so its calls serve as the list of complaints. The
 * rows that tell what an icon means are set by the tests themselves and cleared after each one.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { type PictureFolder, tables } from '#art/catalog.ts'
import { standInAt } from '#art/figures.ts'
import { word } from '#art/looks.ts'
import { figureDrawings } from '#art/paint/figureDrawings.ts'
import { paint } from '#art/paint/index.ts'
import { standIn } from '#art/standin.ts'
import { subjects } from '#art/subjects.ts'
import { log } from '#engine'

const warn = vi.spyOn(log, 'warn').mockImplementation(() => {})
afterEach(() => {
  subjects.clear()
  // Forgets the calls but keeps the mock, so the log stays quiet.
  warn.mockClear()
})

/**
 * One answer for all calls: the width serves where text is measured, addColorStop where a gradient
 * is made.
 */
const answer = { width: 9, addColorStop() {} }
/** Whatever is painted on it, it only tells of shapes that are filled. */
const canvas = (fill = () => {}) =>
  new Proxy({ fill } as CanvasRenderingContext2D, {
    get: (target, name) => (name === 'fill' ? target.fill : () => answer),
    set: () => true,
  })

// Has to run before the test below, which loads the drawings for the rest of the file.
test('a fight has a ground before its drawings are here', () => {
  const fill = vi.fn()
  const { width, height, look } = standIn('bgs', 'jiaotu/sky')!
  paint(look, width, height, canvas(fill))
  expect(fill).toHaveBeenCalled()
})

test('everything in the tables is described once, has its caption and room to be sliced, and can be painted', async () => {
  await figureDrawings.load()
  const context = canvas()
  // An ordinary function, since an arrow function cannot be called with new. The object it returns
  // takes the place of the new one.
  vi.stubGlobal('Path2D', function path() {
    return context
  })
  vi.stubGlobal('OffscreenCanvas', function sheet() {
    return { getContext: () => context }
  })
  // Effects and head titles are skeletons and go through standInAt. Fonts and particles are left
  // out, and what remains are folders of pictures.
  for (const { effect = {}, headTitles = {}, ttf: _, particles: __, ...folders } of Object.values(tables)) {
    for (const name of Object.keys(effect)) standInAt(`effect/${name}`).missing?.('animation', true)
    for (const name of Object.keys(headTitles)) standInAt(`headTitles/${name}`)
    for (const folder of Object.keys(folders) as PictureFolder[]) {
      for (const name of Object.keys(folders[folder] ?? {})) {
        const { width, height, look, borders: [left, top, right, bottom] = [0, 0, 0, 0] } = standIn(folder, name)!
        // The borders must leave at least something in the middle to stretch: with 10 and 10, a
        // width of 20 would fail.
        expect(left + right < width && top + bottom < height, name).toBe(true)
        paint(look, width, height, context)
      }
    }
  }
  vi.unstubAllGlobals()
  // Duplicates and missing captions do not throw but only warn, so this line is what finds them.
  expect(warn.mock.calls).toEqual([])
})

test.each([
  ['ui/public', 'btn_common_yellow2', '"ui/public#btn_common_yellow2" has no look'],
  ['ui/login', 'constructor', '"ui/login#constructor" has no look'],
  ['ui/nowhere', 'btn_common_yellow', 'the atlas or folder "ui/nowhere"'],
  ['imgs', 'nothing', '"imgs/nothing" has no look'],
  ['icon', 'undefined_xiao', '"icon/undefined" has no look'],
])('%s, %s still shows, and is named in the log', (folder, name, complaint) => {
  subjects.set('icon/1001', { is: 'item', name: '破障丹' })
  expect(standIn(folder, name)?.width).toBeGreaterThan(0)
  // Exactly one warning, so a single gap does not fill the log.
  expect(warn).toHaveBeenCalledExactlyOnceWith(expect.stringContaining(complaint))
})

test('an empty caption, a name in two tables and an unknown effect are named in the log', () => {
  tables['a.ts'] = { 'ui/twice': { title: word('') } }
  tables['b.ts'] = { 'ui/twice': { title: word('二') } }
  standIn('ui/twice', 'title')
  standInAt('effect/nothing')
  // Removed before the expectation, so that a failure leaves no invented tables behind.
  delete tables['a.ts']
  delete tables['b.ts']
  // A dot does not match a line break, so the three complaints must come in this order, each on a
  // line of its own.
  expect(warn.mock.calls.join('\n')).toMatch(/twice: in a.ts and b.ts\n.*empty caption\n"effect\/nothing" has no look/)
})

test('a hero keeps his card where players also fight against him', () => {
  // The row calls him a monster, yet the card must keep the look of the hero.
  subjects.set('icon/HeroCard_chiyou', { is: 'monster', name: '蚩尤' })
  expect(standIn('icon', 'HeroCard_chiyou')?.look).toMatchObject({ kind: 'bust', text: 'chiyou' })
})

test('the row that names an image decides what it shows', () => {
  subjects.set('icon/1001', { is: 'item', name: '破障丹' })
  subjects.set('icon/2001', { is: 'hero', name: '伏羲' })
  // The caption is the first character of the item's name.
  expect(standIn('icon', '1001')?.look).toMatchObject({ motif: 'pill', text: '破' })
  // The small icon finds the row of 1001 too and keeps its motif; only the size differs.
  expect(standIn('icon', '1001_xiao')).toMatchObject({ width: 34, look: { motif: 'pill' } })
  expect(standIn('icon', '2001')?.look.kind).toBe('portrait')
  expect(standIn('icon', '')).toBeUndefined()
})
