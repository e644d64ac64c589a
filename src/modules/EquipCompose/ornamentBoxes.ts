/*
 * Provides the two boxes of the ornament page: the result of a synthesis and the milestone reward.
 * Both are filled by show and share one way of closing, which hides the node and keeps it for the
 * next time. A claimed reward goes into the player's data, and an event then tells the page to
 * redraw.
 */
import { ItemView } from '#common/ItemView.ts'
import { Button, Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById, OrnamentRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { milestone, ornamentItem } from './rules.ts'

declare module '#types' {
  interface Messages {
    /** Claims the reward for many syntheses. */
    11806: { ask: object; answer: { addOrnamentsList: OrnamentRecord[]; itemNumMap: ById<number> } }
  }
  interface Events {
    ORNAMENTCOMPOSEUPDATE: []
  }
}

/** A box over the ornament page, which a tap beside it closes. */
class Box extends Component {
  override onLoad(): void {
    // Uses find with an optional call, so a box may lack either of the two nodes.
    for (const name of ['blackBg', 'pulic_btn_close']) this.find(name)?.on('touchend', this.hide, this)
  }

  hide(): void {
    this.node.active = false
  }
}

/** What came of a synthesis. */
export class OrnamentComposeTip extends Box {
  show({ succeed, ornaments, returnItemMap }: Answer<11802>): void {
    const decoration = succeed ? 'dk_common_chenggongzs' : 'dk_common_shibaizs'
    for (const part of [1, 2, 3]) this.need(`zs${part}`, Sprite).src = `ui/public#${decoration}${part}`
    this.need('title', Sprite).src = `ui/Workshop#${succeed ? 'wz_dzgf_hccg' : 'wz_dzgf_hcsb'}`
    // Success shows the one new ornament under its item id; otherwise the materials that came back
    // are listed.
    GameTool.updateItems(
      this.need('gains'),
      succeed && ornaments ? [[ornamentItem(ornaments.configId), 1]] : returnItemMap,
    )
    this.node.active = true
  }
}

/** The reward for many syntheses. */
export class GetOrnament extends Box {
  private readonly claimButton = this.need('btnGet', Button)

  override onLoad(): void {
    // Needed to keep the closing taps that the base class binds.
    super.onLoad()
    onRequestTap(this.claimButton.node, () => this.claim())
  }

  show(): void {
    const { item, threshold, reward } = milestone()
    const held = UserModel.instance.getItemNum(item)
    ItemView.in(this.need('item')).id = reward
    this.need('progress', Label).text = `${held}/${threshold}`
    this.claimButton.interactable = held >= threshold
    this.node.active = true
  }

  private claim(): void {
    // The tap is bound to the node, so the button's state is checked here too; show has set it
    // from held against threshold.
    if (!this.claimButton.interactable) return void TipMgr.langTip(1512 /* 进度未满，还不能领取 */)
    Http.send(11806, {}, ({ addOrnamentsList, itemNumMap }) => {
      for (const ornament of addOrnamentsList ?? []) UserModel.instance.updateOrnament(ornament)
      UserModel.instance.updateItem(itemNumMap)
      TipMgr.showItems([[milestone().reward, 1]])
      // Refreshes the progress just while the box is open, because show would bring a closed one
      // back.
      if (this.valid && this.node.active) this.show()
      // Comes after both updates, so that the page redraws from the new ornaments and counts.
      MsgMgr.emit('ORNAMENTCOMPOSEUPDATE')
    })
  }
}
