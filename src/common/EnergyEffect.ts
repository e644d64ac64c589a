/*
 * Samples a node's position on a timer and fills the way since the last sample with specks that
 * fade by themselves. Ending the effect stops new specks only; those already placed finish their
 * fade and are handed back.
 */
import { type Node, type Point, tween } from '#engine'
import type { TimerId } from '#koru/ticker/TimeMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { returnSpeck, takeSpeck } from './energy/trail.ts'

const TICK_MS = 50
/** Pixels between two specks. */
const SPECK_GAP = 10
const FADE_SECONDS = 0.3
const SPECK = { opacity: 255, z: 750 }

/** A fading trail in the colour of a quality, behind a node that moves. It ends with that node. */
export class EnergyEffect {
  #timer: TimerId | undefined

  show(quality: number, node: Node): void {
    const last = { x: node.x, y: node.y }
    // A second call replaces the first trail; its timer would otherwise run on with no handle to
    // clear it.
    this.destroy()
    this.#timer = setInterval(() => {
      if (!node.valid) this.destroy()
      else if (node.parent) drawTrail(quality, node.parent, last, node)
      last.x = node.x
      last.y = node.y
    }, TICK_MS)
  }

  destroy(): void {
    clearInterval(this.#timer)
  }
}

function drawTrail(quality: number, parent: Node, from: Point, to: Point): void {
  const length = Math.hypot(to.x - from.x, to.y - from.y)
  // A way of 25 gets specks at 0, 10 and 20; a node at rest gets none.
  for (let way = 0; way < length; way += SPECK_GAP) {
    const speck = parent.add(takeSpeck(quality, `others/TuoWei_${SceneModel.itemeffs[quality]}`, false))
    Object.assign(speck, SPECK)
    speck.place(from.x + ((to.x - from.x) * way) / length, from.y + ((to.y - from.y) * way) / length)
    tween(speck)
      .to(FADE_SECONDS, { opacity: 0, scale: 0 })
      .call(() => returnSpeck(quality, speck))
      .start()
  }
}
