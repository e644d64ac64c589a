import { stage } from '#engine'
import type { BoxReward } from '#managers/tip/events.ts'
import { Global } from '#src/Global.ts'
import { GameTool } from '#utils/GameTool.ts'
import { keepOnScreen } from './bubbles.ts'
import { Dialog } from './Dialog.ts'

/** Way from a chest to its bubble, and on long screens. */
const OFFSET_Y = 50
const LONG_SCREEN_OFFSET_X = 145

/** What lies in a chest that can't be opened yet. */
export class BoxRewardTip extends Dialog {
  override init(): void {
    this.hear('BOXREWARDTIP', this.peek)
    this.tap('mask', this.hide)
  }

  private peek({ tapTargetNode, rewardData }: BoxReward): void {
    const bubble = this.need('boxTip')
    GameTool.updateItems(this.need('boxTip/reward'), rewardData, true, { scaleX: 0.5, scaleY: 0.5 })
    const { x, y } = stage.canvas.toLocal(tapTargetNode.toWorld())
    bubble.place(x - (Global.isLong ? LONG_SCREEN_OFFSET_X : 0), y + OFFSET_Y)
    keepOnScreen(bubble)
    this.show()
  }
}
