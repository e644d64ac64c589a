/*
 * Measures frames of a fight and of dragging the filled world map, and checks whether repeated
 * visits leave anything behind. All of it shares one battle scene, and the fight comes first.
 * After a few visits as a warm-up the baseline is taken, and the rest of the visits are held
 * against it.
 */
import { stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Bench } from '#src/dev/contract.ts'
import { fillWorldMap } from '#src/dev/fillWorldMap.ts'
import { quiet } from '#src/dev/traffic.ts'
import { battleScene } from './battleScene.ts'
import { playFight } from './fights.ts'
import { type Scene, timeFrame } from './frames.ts'
import { watchLeftovers } from './leftovers.ts'

const CROWD = 12
/**
 * The baseline is taken after 5 visits, so the leftovers are those of the 45 that follow.
 */
const VISITS = { first: 5, all: 50 }
const DRAG = { frames: 300, way: 9 }
const REST_FRAMES = 90

/**
 * Leaves the map open: call leave before the next visit. The waits let pending loads finish before
 * the map is filled and before it is drawn again.
 */
async function visit(scene: Scene): Promise<void> {
  UIMgr.show(UIEnums.WORLDMAP)
  await quiet()
  timeFrame(scene)
  await quiet()
  fillWorldMap()
  for (let frame = 0; frame < REST_FRAMES; frame++) stage.step()
  await quiet()
  timeFrame(scene)
}

async function leave(scene: Scene): Promise<void> {
  UIMgr.hide(UIEnums.WORLDMAP)
  await quiet()
  timeFrame(scene)
}

/** To and fro, over the whole map. */
function drag(scene: Scene): number[] {
  const { touches, width, height } = stage
  let [x, y] = [width / 2, height / 2]
  touches.press(1, x, y)
  const times = Array.from({ length: DRAG.frames }, (_, frame) => {
    // The direction turns every 75 frames: 675 right and 225 down, back again, then the same once
    // more, so the finger ends where it began.
    const way = DRAG.way * (Math.floor(frame / (DRAG.frames / 4)) % 2 ? -1 : 1)
    x += way
    y += way / 3
    touches.move(1, x, y)
    return timeFrame(scene)
  })
  touches.lift(1, x, y)
  return times
}

const median = (times: number[]) => times.sort((one, other) => one - other)[Math.floor(times.length / 2)] ?? 0

export default {
  name: `the full world map is dragged; ${VISITS.all} visits`,
  rounds: 1,
  async run() {
    const scene = await battleScene()
    const inFight: number[] = []
    await playFight(2, CROWD, () => void inFight.push(timeFrame(scene)))

    for (let count = 0; count < VISITS.first; count++) {
      await visit(scene)
      await leave(scene)
    }
    const leftovers = watchLeftovers(scene.root)
    for (let count = VISITS.first; count < VISITS.all; count++) {
      await visit(scene)
      await leave(scene)
    }
    // Counted while the map is closed, as at the baseline; the visit below would add a whole open
    // map.
    const left = leftovers()
    await visit(scene)
    // This first drag is not reported; it lets the map settle before the measured one.
    drag(scene)
    return [
      { what: `a fight against ${CROWD} monsters`, value: median(inFight), unit: 'ms/frame' },
      { what: 'the map', value: median(drag(scene)), unit: 'ms/frame' },
      ...left,
    ]
  },
} satisfies Bench
