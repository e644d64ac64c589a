import { Label } from '#engine'
import type { Events } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { Dialog } from './Dialog.ts'
import { gather } from './rewardList.ts'

/** What a chest or a milestone will give. */
export class RewardPreview extends Dialog {
  protected override layer = 'Canvas/MainUI/pop'

  override init(): void {
    this.popup = 2
    this.hear('REWARDPREVIEW', this.preview, true)
    this.tap('dk_common_menhei80', this.hide)
  }

  private preview({ reward, lb }: Events['REWARDPREVIEW'][0]): void {
    this.need('lb_2', Label).text = lb
    const list = this.need('scrollView')
    const content = list.need('view/content')
    GameTool.updateItems(content, reward)
    if (content.width <= list.width) gather(list)
    this.show()
  }
}
