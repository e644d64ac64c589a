/*
 * Measures in the browser what long play leaves behind and how long a frame of a crowded fight
 * takes. One battle scene serves both parts: many small fights for the leftovers, then a large one
 * whose frames are timed in turn with those of a plain scene.
 */
import type { Bench } from '#src/dev/contract.ts'
import { battleScene } from './battleScene.ts'
import { playFight } from './fights.ts'
import { type Scene, timeFrame, timeFrames } from './frames.ts'
import { watchLeftovers } from './leftovers.ts'
import { plain } from './plainScene.ts'
import { stepFrame } from './wallClock.ts'

const CROWD = 12
const FIGHTS = { first: 5, all: 50 }
/** Where only leftovers are counted, one frame in so many is drawn. */
const DRAW_EVERY = 20

async function playMany(scene: Scene, fights: number): Promise<void> {
  let frames = 0
  // Frames 1 to 19 are only stepped, and the 20th is drawn.
  const frame = () => (++frames % DRAW_EVERY ? stepFrame() : timeFrame(scene))
  for (let fight = 0; fight < fights; fight++) await playFight(1, CROWD / 3, frame)
  timeFrame(scene)
}

export default {
  name: `a fight against ${CROWD} monsters; ${FIGHTS.all} fights against ${FIGHTS.first}`,
  rounds: 1,
  async run() {
    const [yardstick, scene] = [await plain(), await battleScene()]
    // What the first five fights make and keep is there before the counting starts.
    await playMany(scene, FIGHTS.first)
    const leftovers = watchLeftovers(scene.root)
    await playMany(scene, FIGHTS.all - FIGHTS.first)
    const left = leftovers()

    timeFrames(yardstick)
    const times: number[] = []
    const plainTimes: number[] = []
    await playFight(2, CROWD, () => {
      times.push(timeFrame(scene))
      plainTimes.push(timeFrame(yardstick))
    })
    // Sorts in place; of 200 times, a share of 0.99 picks index 198.
    const at = (all: number[], share: number) => all.sort((a, b) => a - b)[Math.floor(all.length * share)] ?? 0
    return [
      { what: 'plain PixiJS scene', value: at(plainTimes, 0.5), unit: 'ms/frame' },
      { what: 'median', value: at(times, 0.5), unit: 'ms/frame' },
      { what: 'worst in a hundred', value: at(times, 0.99), unit: 'ms/frame' },
      ...left,
    ]
  },
} satisfies Bench
