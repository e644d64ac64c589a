import { Label, type Node, type Point, Sprite, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'

const HEIGHT = 50
/** Seconds in which a text rises, in which it stays, and until the next one comes. */
const STEP_SECONDS = 0.2

interface Entry {
  readonly node: Node
  readonly position: Point
}

/** Rewards that float up from the button that brought them, one after the other. */
export class RewardFloatingTextMgr {
  private readonly layer: Node
  private queue: Entry[] = []

  constructor(layer: Node) {
    this.layer = layer
    MsgMgr.on('REWARDFLOATINGTEXT', this.updateChain, this)
    MsgMgr.on('SHOW', this.reset, this)
    MsgMgr.on('HIDE', this.reset, this)
  }

  private updateChain(rewards: readonly Pair[], from: Node): void {
    if (!rewards.length || !from.valid) return
    const place = from.toWorld()
    ResMgr.loadPrefab('prefab/floatingText/FloatingText', prefab => {
      if (!this.layer.valid) return
      const position = this.layer.toLocal(place)
      for (const [item, count] of rewards) {
        const node = ResMgr.instantiatePrefab(prefab)
        const row = DBMgr.row('itemsDB', item)
        if (row) ResMgr.loadImage(`icon/${row.icon}`, node.need('icon', Sprite))
        node.need('CTKaiTiSJ', Label).text = `X${count}`
        this.queue.push({ node, position })
      }
      this.recovery()
    })
  }

  private recovery(): void {
    const entry = this.queue.shift()
    if (entry) this.showFloatingText(entry)
  }

  private showFloatingText({ node, position }: Entry): void {
    this.layer.add(node).place(position.x, position.y)
    tween(node)
      .to(STEP_SECONDS, { y: position.y + HEIGHT })
      .delay(STEP_SECONDS)
      .call(text => text.destroy())
      .start()
    if (this.queue.length) TickerMgr.setTimeout(STEP_SECONDS, () => this.recovery())
  }

  /** Another window is another matter: what has not come yet stays away. */
  private reset(): void {
    for (const { node } of this.queue.splice(0)) node.destroy()
  }
}
