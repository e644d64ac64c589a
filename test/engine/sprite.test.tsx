/*
 * Checks that a sprite whose pictures arrive out of order settles on the one asked for last, and
 * that its clones keep what they had when they were copied.
 */
import { afterEach, expect, test } from 'vitest'
import { clone, Sprite, SpriteFrame, sources } from '#engine'
import { show } from './hands.ts'

afterEach(() => {
  sources.image = undefined
})

test('only the picture that was asked for last shows, however late the others come', async () => {
  const arrive = new Map<string, () => void>()
  sources.image = path =>
    new Promise(done => arrive.set(path, () => done(new SpriteFrame(path, { width: 50, height: 60 }))))
  const icon = show(<sprite src="icon/first" />)
  // Copied while the first picture is still on its way, before the original asks for another.
  const early = clone(icon)
  icon.need('', Sprite).src = 'icon/last'
  arrive.get('icon/last')?.()
  await new Promise(setImmediate)
  const late = clone(icon)
  arrive.get('icon/first')?.()
  await new Promise(setImmediate)
  expect([icon, early, late].map(node => node.need('', Sprite).src)).toEqual(['icon/last', 'icon/first', 'icon/last'])
  expect([late.width, late.height]).toEqual([50, 60])
})
