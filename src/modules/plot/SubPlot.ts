import type { BranchLineRow } from '#db/BranchLineDB.ts'
import type { Node } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { Global } from '#src/Global.ts'
import type { Events } from '#types'
import { StoryWindow } from './StoryWindow.ts'

declare module '#types' {
  interface Events {
    /** A side story's first row, and its button on the idle strip. */
    SUBPLOT: [story: { data: BranchLineRow; node: Node }]
  }
  interface Messages {
    /** Claims a side story's reward. */
    10106: { ask: { id: number }; answer: object }
  }
}

/** The window has no other way out. */
const REFUSALS_BEFORE_CLOSING = 2

/** Plays a side story line by line, and then claims its reward. */
export class SubPlot extends StoryWindow {
  private story!: Events['SUBPLOT'][0]
  private row!: BranchLineRow
  private refusals = 0
  private isClaimed = false

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('SUBPLOT', story => {
      this.story = story
      this.showRow(story.data)
    })
    this.tapRequest('bg', this.onTap)
    this.dialogue.bobArrow(-1)
  }

  private showRow(row: BranchLineRow): void {
    this.row = row
    this.dialogue.showPortraits(row)
    this.dialogue.say(row)
  }

  private onTap(): void {
    if (this.dialogue.finishLine() || this.isClaimed) return
    Global.platform?.stopSound()
    const next = DBMgr.data.BranchLineDB[this.row.nextID[0] ?? '']
    if (next) this.showRow(next)
    else this.claim()
  }

  private claim(): void {
    const { data, node } = this.story
    const close = this.whileOpen(this.hide)
    const claimed = () => {
      this.isClaimed = true
      close()
      TipMgr.showItems(data.feederRewards)
      if (node.valid) node.destroy()
    }
    Http.send(10106, { id: data.ID }, claimed, 0, () => ++this.refusals >= REFUSALS_BEFORE_CLOSING && close())
  }
}
