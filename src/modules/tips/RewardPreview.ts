/*
 * Shows a caption and a row of rewards, placing the row by how much room it takes.
 */
import { Label } from '#engine'
import { Entrance, Layer } from '#koru/ui/window.ts'
import type { Events } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { Dialog } from './Dialog.ts'
import { centerItems } from './rewardList.ts'

/** What a chest or a milestone will give. */
export class RewardPreview extends Dialog {
  protected override layer = Layer.POP

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('REWARDPREVIEW', this.showRewards)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showRewards({ reward, lb }: Events['REWARDPREVIEW'][0]): void {
    this.need('lb_2', Label).text = lb
    const list = this.need('scrollView')
    const content = list.need('view/content')
    GameTool.updateItems(content, reward)
    // Measured once the items are in: a row 300 wide in a list of 400 is centred, a wider one
    // keeps its place.
    if (content.width <= list.width) centerItems(list)
  }
}
