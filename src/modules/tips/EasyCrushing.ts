import { ScrollView, Skeleton } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import type { SweepReward } from '#managers/tip/events.ts'
import { GameTool } from '#utils/GameTool.ts'
import { playThenLoop } from '#utils/playOnce.ts'
import { Dialog } from './Dialog.ts'
import { byQuality, centerItems } from './rewardList.ts'

declare module '#types' {
  interface Events {
    /** A fight was won without being fought. */
    EASYCRUSHING: [sweep: SweepReward]
  }
}

const REWARD_SOUND = 3018
/** Rewards that stand in one row, and those that need no scrolling. */
const ROW = 4
const PAGE = 8

/** What a fight brought that the player's strength decided at once. */
export class EasyCrushing extends Dialog {
  protected override layer = Layer.MAIN
  protected override undisturbed = true

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openInTurn('EASYCRUSHING', this.fill, ({ cb }) => cb !== undefined)
  }

  private fill({ rewardList, cb }: SweepReward): void {
    const list = this.need('scrollview')
    const content = list.need('view/content')
    GameTool.updateItems(content, byQuality(rewardList))
    if (rewardList.length <= ROW) centerItems(list)
    else if (rewardList.length <= PAGE) {
      list.need('', ScrollView).enabled = false
      content.y = 90
    }
    this.need('heidi').once('touchend', () => {
      cb?.()
      this.hide()
    })
  }

  override start(): void {
    MsgMgr.emit('SOUND', REWARD_SOUND)
    playThenLoop(this.need('bgSkt', Skeleton), 'uiEft_qingsongnianya')
  }
}
