/*
 * Finds which badge keys cost most to check. It runs the red badge bench first, whose import sets
 * up the player, then times isRed for the numeric properties on RedMgr's prototype.
 */
import { RedMgr } from '../src/managers/RedMgr.ts'
import { checks } from '../src/managers/red/checks.ts'
import red from './red.bench.ts'

/**
 * Getters and methods drop out, as their descriptors hold no number.
 */
const names = Object.entries(Object.getOwnPropertyDescriptors(Object.getPrototypeOf(RedMgr))).filter(
  ([, d]) => typeof d.value === 'number',
)
export default {
  name: 'x',
  rounds: 1,
  async run() {
    await red.run()
    const out = []
    for (const [name, d] of names) {
      const t = performance.now()
      let r
      // Ten calls even out the clock; the last answer goes into the label.
      for (let i = 0; i < 10; i++) r = RedMgr.isRed(d.value as number)
      out.push({ what: name + ' ' + r, value: (performance.now() - t) / 10, unit: 'ms' })
    }
    return out.sort((a, b) => b.value - a.value).slice(0, 15)
  },
}
