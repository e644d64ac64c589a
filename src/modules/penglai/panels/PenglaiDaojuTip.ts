/*
 * Offers the blessings listed on a node and sends the chosen one when the player answers. draw()
 * fills the options, choose() records an id in selectId and moves the frame to it, and answer()
 * refuses to send while selectId is 0. After the reply the screen is told, a toast names the
 * blessing and the panel closes.
 */
import { playClick } from '#common/AudioBtn.ts'
import { Label, type Node, ScrollView, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { int } from '#utils/num.ts'
import type { NodeEvent } from '../messages.ts'
import { idsOf } from '../rules.ts'
import { NodePanel } from './EventPanel.ts'

/** Three blessings, of which the player takes one. */
export class PenglaiDaojuTip extends NodePanel<NodeEvent> {
  private selectId = 0
  private readonly options = ['t1', 't2', 't3'].map(name => this.need(`info/${name}`))
  private readonly frame = this.need('info/dk_common_tiaomuxuanzhong')

  constructor(node: Node) {
    super(node)
    for (const [index, option] of this.options.entries()) this.tap(option, () => this.choose(index))
  }

  protected override draw({ strengthenIdList }: NodeEvent): void {
    this.frame.active = false
    for (const [index, id] of idsOf(strengthenIdList).slice(0, this.options.length).entries()) {
      const [option, blessing] = [this.options[index]!, DBMgr.row('ExpeditionStrengthenDB', id)]
      option.need('descScrv/view/content', Label).text = blessing?.desc ?? ''
      option.need('descScrv', ScrollView).scrollTo('top')
      option.need('name', Label).text = blessing?.name ?? ''
      option.need('quality', Sprite).src = `ui/public#quality0${blessing?.quality ?? 1}`
      option.need('icon_hun', Sprite).src = `icon/${blessing?.icon ?? ''}`
    }
  }

  private choose(index: number): void {
    if (!this._isActive) return
    playClick()
    this.selectId = int(idsOf(this._data?.strengthenIdList)[index])
    this.frame.active = this.selectId > 0
    // One frame serves all the options, so it is moved to the height of the chosen one.
    this.frame.y = this.options[index]!.y
  }

  protected override answer(): void {
    // Copied to a local, since hide() zeroes the field while the reply still needs the id for the
    // toast.
    const { selectId: strengthenId } = this
    if (!this._data) return
    if (!strengthenId) return void TipMgr.langTip(1592 /* 请选择一个道具 */)
    playClick()
    this.send({ nodeId: this._data.id, strengthenId }, reply => {
      this.finish(reply)
      this.toast(DBMgr.data.ExpeditionStrengthenDB[strengthenId]?.name ?? '')
      this.hide()
    })
  }

  override hide(): void {
    // The panel is reused for later nodes, so a choice must not outlast a hide.
    this.selectId = 0
    super.hide()
  }
}
