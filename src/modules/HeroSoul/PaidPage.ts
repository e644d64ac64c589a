import { showCosts } from '#common/costs.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { PaidDeed } from './paidDeeds.ts'
import { SoulPage, showAttributes } from './SoulPage.ts'

/** A page whose one button does something to the soul at a fixed cost, after a question. */
export abstract class PaidPage extends SoulPage {
  protected abstract readonly deed: PaidDeed
  protected readonly button = this.infos.need('consume/btn')

  protected get currencies(): number[] {
    return [this.deed.cost()[0], ItemEnums.COIN]
  }

  protected begin(): void {
    this.showSoul()
  }

  override flushData(): void {
    this.showSoul()
  }

  protected showSoul(): void {
    const isAllowed = this.deed.allows(this.soul)
    showAttributes(this.infos, this.soul)
    this.infos.need('consume').active = isAllowed
    this.infos.need('refusal').active = !isAllowed
    this.showCounts()
  }

  protected override showCounts(): void {
    super.showCounts()
    showCosts(this.infos.need('consume/layoutNd'), [this.deed.cost()])
  }

  /** Sends if the soul qualifies, the cost is there and the player agrees. The button is locked until the reply. */
  protected askThen(send: () => void): void {
    const { allows, cost, question, flag } = this.deed
    if (!allows(this.soul) || !TipMgr.checkItem(...cost())) return
    const cb = () => this.lockDuring(this.button, send)
    if (SceneModel[flag]) UIMgr.dispatch(UIEnums[question], question, { cb })
    else cb()
  }
}
