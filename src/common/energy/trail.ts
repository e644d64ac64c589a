/*
 * Lends out trail specks and takes them back, with one pool per quality.
 */
import { Node, Sprite } from '#engine'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'

const SPECK_SCALE = 0.6

const poolKey = (quality: number) => `ENERGYEFFECTNODE${quality}`

/** A speck of a trail, from the pool where one waits. */
export function takeSpeck(quality: number, src: string, additive: boolean): Node {
  const speck = ObjectPool.shift<Node>(poolKey(quality)) ?? new Node('speck')
  Object.assign(speck.get(Sprite) ?? speck.use(Sprite), { src, additive })
  speck.active = true
  // A speck that has faded comes back at scale 0, so its size is set anew; opacity is left to the
  // caller.
  speck.scale = SPECK_SCALE
  return speck
}

export function returnSpeck(quality: number, speck: Node): void {
  if (!speck.valid) return
  speck.detach(true)
  ObjectPool.push(speck, poolKey(quality))
}
