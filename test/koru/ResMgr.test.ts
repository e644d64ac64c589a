/*
 * Checks when `ResMgr` lets go of pictures and figures, and how it loads by path alone. Each
 * sprite or skeleton that shows an asset counts in its `refs`, and loads in progress hold it too.
 * `checkGc` drops only what nothing holds, so the tests destroy the holders one by one and look
 * after each pass.
 */
import { expect, test, vi } from 'vitest'
import { Node, Skeleton, Sprite, stage } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { client } from '../client.ts'

client.begin()
const ICON = 'icon/5'
const FIGURE = 'role/Hero_test'
const add = () => stage.canvas.add(new Node('host'))

test('a picture stays while anything shows it or loads it, and goes with the last', () => {
  const [first, second] = [add().use(Sprite), add().use(Sprite)]
  // The first sprite asks twice but counts once, which makes two references.
  for (const sprite of [first, first, second]) ResMgr.loadImage(ICON, sprite)
  const picture = ResMgr.getRes(ICON, 'image')
  expect(picture?.refs).toBe(2)
  first.node.destroy()
  ResMgr.checkGc(999)
  expect([ResMgr.getRes(ICON, 'image'), picture?.refs]).toEqual([picture, 1])
  second.node.destroy()
  // No sprite is left, so this load alone keeps the picture.
  ResMgr.addLoadings(ICON)
  ResMgr.checkGc(999)
  expect(ResMgr.getRes(ICON, 'image')).toBe(picture)
  ResMgr.delLoadings(ICON)
  ResMgr.checkGc(9)
  expect(ResMgr.getRes(ICON, 'image')).toBe(picture)
  // The waiting adds up over the calls: 9 was not enough, 1 more is.
  ResMgr.checkGc(1)
  expect(ResMgr.getRes(ICON, 'image')).toBeUndefined()
})

test('the end of a fight gives back its figures, but for those that still show', () => {
  const fighter = add().use(Skeleton)
  fighter.src = FIGURE
  const figure = ResMgr.getRes(FIGURE, 'spine')
  if (!figure) throw new Error('no figure')
  // Stands for the hold that a fight has on the figure, beside that of the skeleton. Releasing
  // must give back only this one.
  figure.refs++
  ResMgr.gamespines.set(FIGURE, figure)
  ResMgr.relaeseGameSpine()
  expect([ResMgr.gamespines.size, ResMgr.getRes(FIGURE, 'spine')]).toEqual([0, figure])
  fighter.node.destroy()
  ResMgr.checkGc(999)
  expect(ResMgr.getRes(FIGURE, 'spine')).toBeUndefined()
})

test('a plain load finds the kind of an asset by its path, and names what it cannot get', () => {
  const loaded: unknown[] = []
  vi.spyOn(console, 'warn').mockReturnValueOnce()
  for (const path of ['ui/public', 'imgs/shan', 'prefab/none'])
    ResMgr.loadRes(path, (error, asset) => loaded.push(error?.message ?? asset?.kind))
  expect(loaded).toEqual(['atlas', 'image', 'could not be loaded: prefab/none'])
})
