import type { Node } from '#engine'
import { textsIn } from '#src/dev/nodes.ts'
import { lineage } from '#src/engine/lineage.ts'
import { touch } from './finger.ts'
import { followGuidance } from './guidance.ts'
import { close, goHome, tap } from './player.ts'
import { controlsIn, descendants, openWindows, pathOf } from './screen.ts'

// What a player does who only has a few minutes: he follows every badge, and takes whatever is free.

const FREE = /^(领取|一键领取|全部领取|可领取|免费|签到)$/
/** A badge may stay lit for something that he can't afford. */
const MAX_TAPS_ON_ONE = 3
const MAX_TAPS_IN_A_VISIT = 60

const isLit = (node: Node) => node.name === 'red' && node.activeInTree

/** The controls in a node with a lit badge, or with a text that promises something for nothing. */
function offersIn(root: Node): Node[] {
  const badges = descendants(root).filter(isLit)
  const badged = new Set(badges.flatMap(badge => lineage(badge)))
  return controlsIn(root).filter(
    control =>
      (badged.has(control) && !controlsIn(control).some(one => one !== control && badged.has(one))) ||
      textsIn(control).some(text => FREE.test(text)),
  )
}

/** Takes what the open windows offer, from the front to the back, and closes them. */
async function takeOffers(): Promise<void> {
  const taps = new Map<string, number>()
  for (let tapped = 0; tapped < MAX_TAPS_IN_A_VISIT; tapped++) {
    const [front] = openWindows()
    if (!front) return
    if (await followGuidance()) continue
    const offer = offersIn(front.node).find(node => (taps.get(pathOf(node)) ?? 0) < MAX_TAPS_ON_ONE)
    if (offer) {
      taps.set(pathOf(offer), (taps.get(pathOf(offer)) ?? 0) + 1)
      await touch(offer)
    } else await close(front)
  }
}

/** Opens what this control leads to, and takes all that it offers. */
export async function visit(control: Node): Promise<void> {
  await tap(() => control)
  await takeOffers()
  await goHome()
}
