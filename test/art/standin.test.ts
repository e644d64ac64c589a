import { basename, dirname } from 'node:path'
import { afterEach, expect, test, vi } from 'vitest'
import { frames } from '#art/frames.ts'
import { standIn } from '#art/standin.ts'
import { quality } from '#art/style.ts'
import { subjects } from '#art/subjects.ts'
import { paint } from '#src/render/paint/index.ts'

afterEach(() => subjects.clear())

test('every name has a picture, the same one each time, and an empty name has none', () => {
  expect(standIn('ui/public', '')).toBeUndefined()
  for (const name of ['btn_common_yellow', 'no_such_thing', 'x', '龙']) {
    for (const path of ['ui/public', 'icon', 'others', 'heroname', 'bgs/kunlun', 'nowhere']) {
      const { width, height, borders = [0, 0, 0, 0], look } = standIn(path, name)!
      expect([path, name, width > 0 && height > 0, look.kind !== '']).toEqual([path, name, true, true])
      expect(borders[0] + borders[2]).toBeLessThan(width)
      expect(borders[1] + borders[3]).toBeLessThan(height)
      expect(standIn(path, name)).toEqual(standIn(path, name))
    }
  }
})

test.each([
  ['quality05', { kind: 'cell', color: quality(5).frame }],
  ['dk_common_pinzhilan', { kind: 'hoop', color: quality(3).frame }],
  ['dk_lingshou_kapai7', { kind: 'card', color: quality(6).frame }],
  ['img_common_tips_gold', { kind: 'row', color: quality(5).deep }],
  ['dk_common_menhei80', { kind: 'veil' }],
  ['pulic_btn_close', { kind: 'knob', text: 'close' }],
  ['wz_zhandou_hong7', { kind: 'word', text: '7', color: quality(6).frame }],
  ['wz_zhandou_lvwan', { kind: 'word', text: '万', color: quality(2).frame }],
  ['wz_zhandou_gedanghong', { kind: 'word', text: '格挡', color: quality(6).frame }],
  ['wz_zhanli_zengjia10', { kind: 'word', text: '+' }],
  ['bq_common_yilingqu', { kind: 'stamp', text: '已领取' }],
  ['dk_common_zhongzu4', { kind: 'seal', text: '妖' }],
])('the name "%s" tells how it looks', (name, look) => {
  expect(standIn('ui/public', name)?.look).toMatchObject(look)
})

test('what the game tells of an image decides what it shows', () => {
  expect(standIn('icon', '1001')?.look.kind).toBe('item')
  subjects.set('icon/1001', { is: 'item', name: '破障丹' })
  subjects.set('icon/2001', { is: 'hero', name: '伏羲' })
  expect(standIn('icon', '1001')?.look.text).toBe('pill 破')
  expect(standIn('icon', '1001_xiao')).toMatchObject({ width: 34, look: { text: 'pill 破' } })
  expect(standIn('icon', '2001')?.look.kind).toBe('portrait')
})

test('every look can be painted', () => {
  vi.stubGlobal('Path2D', class {})
  const answer = { width: 9, addColorStop() {} }
  const context = new Proxy({} as CanvasRenderingContext2D, { get: () => () => answer, set: () => true })
  const images = [
    'icon/1',
    'icon/hero_a',
    'icon/boss_a',
    'icon/skill_a',
    'others/logo',
    'imgs/a',
    'heroname/a',
    'bgs/a/far',
  ]
  const looks = images.map(path => standIn(dirname(path), basename(path))!.look)
  for (const [, form] of frames) looks.push({ kind: form.split(' ')[0]! })
  for (const look of looks) paint(look, 100, 100, context)
  vi.unstubAllGlobals()
})
