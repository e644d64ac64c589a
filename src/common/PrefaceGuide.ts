import { type Node, RichText } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PrefaceHint } from '#managers/guide/steps.ts'
import { num } from '#utils/num.ts'
import { nodeOf, spotOf } from './guide/Aim.ts'
import { pointAt } from './guide/finger.ts'

/** From the place of the waiting effect to its middle. */
const EFFECT = { x: 243, y: 245 }

/** Points at something in the first fight of all, on the layer of the forced guide, and takes no touches. */
export class PrefaceGuide {
  readonly #layer: Node

  constructor(layer: Node, { lb, node, effect = false }: PrefaceHint) {
    this.#layer = layer
    layer.active = true
    for (const part of ['blackBg', 'warring']) layer.need(part).active = false
    const talk = layer.need('talk')
    talk.active = true
    talk.need('richtext', RichText).text = lb
    const [x, y] = `${DBMgr.data.CommonParamDB.GUIDE_BUBBLE_POSITION?.value}`.split('|')
    talk.place(num(x), num(y))
    const spot = spotOf(nodeOf(node), layer)
    const finger = layer.need('quan')
    finger.active = true
    pointAt(finger, effect ? { x: spot.x + EFFECT.x, y: spot.y + EFFECT.y } : spot)
    MsgMgr.on('PREFACEGUIDEEND', this.#end, this)
  }

  #end(): void {
    this.#layer.active = false
    MsgMgr.off('PREFACEGUIDEEND', this.#end, this)
  }
}
