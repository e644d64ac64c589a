/*
 * Plays the scenery and its effects in real frames: camera pans, monsters that drop in, shining
 * items, trails, afterimages and a skeleton's events. Tests of the camera first swap in a real
 * background through landscape, whose pan updates the scene after each frame. The others put a
 * node on a layer of the scene, let time pass with play or frames, and look at the children that
 * are left.
 */
import { expect, test, vi } from 'vitest'
import ground from '#assets/prefab/bgs/bg0.tsx'
import { EnergyEffect } from '#common/EnergyEffect.ts'
import { FlyItem } from '#common/FlyItem.ts'
import { DBShadowModel } from '#common/shadow/DBShadowModel.ts'
import { CustomSkt } from '#common/spine/CustomSkt.ts'
import { make, Node, stage } from '#engine'
import { DownInMgr } from '#managers/DownInMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { fighter, foe, frames, play, still } from './staged.ts'

function landscape() {
  const scene = SceneModel.scene!
  scene.node.destroy()
  scene.changeBg(stage.canvas.add(make(ground, 'prefab/bgs/bg0')))
  scene.init()
  return { scene, pan: (seconds: number) => frames(seconds * 60, () => scene.update(1 / 60)) }
}

test('the camera pans to a point and then follows again; layers pass at their own pace and repeat', () => {
  const { scene, pan } = landscape()
  // The mock returns the camera's x at the moment of arrival, because five seconds later the
  // camera is back on the fighter at 2640. Rounding to steps of 20 allows for about 10 pixels
  // either way.
  const arrived = vi.fn(() => scene.cameraX)
  scene.lookAt = still(fighter(2640))
  scene.moveTo(100, arrived)
  pan(5)
  expect([arrived.mock.results.map(result => Math.round(result.value / 20) * 20), scene.hub.x, scene.top.x]).toEqual([
    [100],
    -2640,
    -2640,
  ])
  const xs = ['yuanjing1', 'zhong1', 'qianjing1', 'qianjing2'].map(name => Math.round(scene.node.need(name).x))
  expect(xs).toEqual([-400, -1000, 1200, -400])
})

test("a pan ends at the field's edge, and says so", () => {
  const { scene, pan } = landscape()
  const arrived = vi.fn()
  Object.assign(SceneModel, { left: -260, right: 1540 })
  scene.moveTo(5000, arrived)
  pan(2)
  expect(arrived).toHaveBeenCalledOnce()
  // A precision of -1 accepts a difference below 5, so the camera must rest between 890 and 900,
  // far short of 5000.
  expect(scene.cameraX).toBeCloseTo(895, -1)
})

test('monsters that drop in are free once the last has landed, even if one is gone by then', () => {
  const { scene } = landscape()
  const monsters = [300, 500, 700].map(x => foe(x))
  const marks = () => scene.node.children.filter(node => node.name === 'warning').length
  DownInMgr.init(monsters, scene)
  // The third is destroyed before it lands, yet its turn must still run out: at 0.95 seconds the
  // first is down but locked, with one mark left, and 0.1 seconds later it is free.
  monsters[2]?.destroy()
  play(0.95)
  expect([monsters[0]?.y, monsters[0]?.locked, marks()]).toEqual([0, true, 1])
  play(0.1)
  expect([monsters[0]?.locked, marks()]).toEqual([false, 0])
})

test.each([
  [3, ['Lan', undefined]],
  [5, ['Cheng', undefined, 'Cheng_1', 'Cheng_2', undefined]],
])('a dropped item of quality %i shines %j, and stays on the ground', (quality, lights) => {
  const item = SceneModel.scene!.top.add(new FlyItem())
  const seen: unknown[] = []
  item.start({ icon: 'skill_atk', quality })
  frames(180, () => {
    const light = item.children[0]?.components.find(part => 'animation' in part)
    const name = light && 'animation' in light ? light.animation : undefined
    // Only changes are noted. The length check lets a first undefined in, which would otherwise
    // equal the last entry of an empty list.
    if (!seen.length || seen.at(-1) !== name) seen.push(name)
  })
  expect([seen, item.x, item.y]).toEqual([lights, -230, 0])
})

test('a trail has a speck every ten pixels, and they fade', () => {
  const { top } = SceneModel.scene!
  const node = top.add(new Node())
  new EnergyEffect().show(4, node)
  // One jump of 35 pixels must leave specks at 0, 10, 20 and 30, so the gap is filled and not just
  // the end point.
  node.x = 35
  play(0.1)
  expect(top.children.slice(1).map(speck => speck.x)).toEqual([0, 10, 20, 30])
  play(0.4)
  expect(top.children).toEqual([node])
})

test('afterimages stay where the node was, fade, and leave no timer behind', () => {
  const { top, hub } = SceneModel.scene!
  const node = top.add(new Node())
  // Timers from before must have settled, or the count taken next would not be a fair measure for
  // the end.
  play(1)
  const timers = vi.getTimerCount()
  DBShadowModel.instance.makeShadow(node, 0.25, 0.5, hub)
  frames(18, () => (node.x += 10))
  expect(hub.children.map(({ x }) => Math.round(x / 60))).toEqual([0, 1, 2])
  expect(hub.children[0]?.opacity).toBeCloseTo(178, -1)
  play(0.5)
  expect([hub.children, vi.getTimerCount()]).toEqual([[], timers])
})

test('a self-timed skeleton tells each event once a round, at its own speed', () => {
  const skeleton = SceneModel.scene!.top.add(new Node()).use(CustomSkt, { src: 'effect/jueseqiu', timeScale: 2 })
  const listener = vi.fn()
  skeleton.setEventListener(listener)
  // At double speed one duration holds two rounds, hence two events.
  play(skeleton.setAnimation(0, 'loop', true).animation.duration)
  expect(listener).toHaveBeenCalledTimes(2)
})
