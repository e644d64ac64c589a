/*
 * Tests a band that follows a moving node and is rebuilt in every frame. A tween moves the node,
 * and the points of the band are turned into middles and widths, which are compared at full speed,
 * at rest and after a jump.
 */
import { expect, test } from 'vitest'
import { give, SpriteFrame, stage, tween } from '#engine'
import { MotionTrail } from '#koru/utils/MotionTrail.ts'
import { frames, show } from '#test/engine/hands.ts'

const frame = new SpriteFrame('ui/x#trail', { width: 10, height: 100 })

/** The middle of each pair of points, counted from the middle of the screen, and its width. */
const bandOf = ({ points }: MotionTrail) =>
  Array.from({ length: points.length / 4 }, (_, k) => {
    // Four numbers make one pair: x and y of one edge, then of the other.
    const [x = 0, y = 0, x2 = 0, y2 = 0] = points.slice(k * 4)
    return [(x + x2) / 2 - stage.width / 2, (y + y2) / 2 - stage.height / 2, Math.hypot(x2 - x, y2 - y)].map(Math.round)
  })

test('a trail lies along the way of its node, ends at it in every frame and draws in when it rests', () => {
  const root = show(
    <node x={-100} scale={0.5}>
      <node name="star" x={200} use={give(MotionTrail, { frame, length: 5, offset: { x: 0, y: 40 } })} />
    </node>,
  )
  const trail = root.need('star', MotionTrail)
  tween(trail.node).by(0.1, { x: 240 }).start()
  frames(6)
  // The parent halves everything: 240 become 120, 20 in each of six frames, the offset of 40
  // becomes 20 and the width of 100 becomes 50. From head to tail the width falls to 0 in four
  // steps.
  expect(bandOf(trail)).toEqual([
    [120, 20, 50],
    [100, 20, 38],
    [80, 20, 25],
    [60, 20, 13],
    [40, 20, 0],
  ])
  expect([...trail.opacities]).toEqual([1, 0.75, 0.5, 0.25, 0])
  frames(2)
  // After two frames at rest the band is 40 long instead of 80, and its head half as wide. The
  // spare pairs lie together at the tail.
  expect(bandOf(trail)).toEqual([
    [120, 20, 25],
    [100, 20, 13],
    [80, 20, 0],
    [80, 20, 0],
    [80, 20, 0],
  ])
  // switched off and on elsewhere, it does not reach back
  trail.isActive = false
  trail.node.place(1000, 0)
  trail.isActive = true
  frames(1)
  expect(new Set(bandOf(trail).map(String))).toEqual(new Set(['400,20,0']))
})
