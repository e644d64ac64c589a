import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import type { Companion } from './EmbattleModel.ts'
import { CHANGE_EVENT } from './otherTeams.ts'

/** A popup of the editor whose cells change the teams themselves. Its list keeps the order that it opened with. */
export abstract class Picker<Entry> extends UIBase {
  protected abstract readonly companion: Companion
  protected readonly list = this.need('ScrollView', UIScrollView<Entry>)

  protected abstract entries(): readonly Entry[]

  override init(): void {
    this.tap('dk_common_menhei80', this.hide)
    this.hear(CHANGE_EVENT[this.companion], () => this.list.flush())
  }

  override start(): void {
    this.list.setDataList(this.entries())
  }
}
