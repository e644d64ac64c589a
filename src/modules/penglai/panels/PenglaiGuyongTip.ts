/*
 * Shows the heroes for hire at a node and sends the role of the one chosen. draw() turns the map
 * of heroes into the candidates array, and from then on a slot and its hero are matched by index
 * alone, for the choice as well as for the info button.
 */
import { playClick } from '#common/AudioBtn.ts'
import { Label, type Node } from '#engine'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { ExpeditionHero } from '#model/scene/modes.ts'
import { expeditionPower } from '../power.ts'
import { NodePanel } from './EventPanel.ts'
import { headIn } from './Panel.ts'

export interface HireOffer {
  eventId: number
  nodeId: number
  /** By role. */
  monsterMap: ById<ExpeditionHero>
}

/** Up to four heroes, of whom the player hires one. */
export class PenglaiGuyongTip extends NodePanel<HireOffer> {
  private _selectRoleId = 0
  private candidates: ExpeditionHero[] = []
  private readonly slots = this.need('info/hero').children

  constructor(node: Node) {
    super(node)
    for (const [index, slot] of this.slots.entries()) {
      this.tap(slot, () => this.choose(index))
      // The button lies inside the slot, whose own tap chooses the hero; stopping the touch lets
      // the player read about a hero without choosing him.
      slot.need('pulic_btn_green').on('touchend', touch => {
        touch.stop()
        playClick()
        TipMgr.heroInfoTip(this.candidates[index])
      })
    }
  }

  protected override draw({ monsterMap }: HireOffer): void {
    // The marks are cleared below, so the choice has to go with them.
    this._selectRoleId = 0
    this.candidates = Object.values(monsterMap)
    for (const [index, slot] of this.slots.entries()) {
      const hero = this.candidates[index]
      slot.active = hero !== undefined
      if (!hero) continue
      headIn(slot.need('wupin'), hero)
      slot.need('fight', Label).text = `${this.fight(hero)} `
      slot.need('dk_common_xuanzhong').active = false
    }
  }

  fight(hero: ExpeditionHero): number {
    return expeditionPower(hero)
  }

  private choose(index: number): void {
    if (!this._isActive) return
    playClick()
    // An index without a candidate gives 0, which answer() takes as no choice.
    this._selectRoleId = this.candidates[index]?.roleId ?? 0
    for (const [other, slot] of this.slots.entries()) slot.need('dk_common_xuanzhong').active = other === index
  }

  protected override answer(): void {
    const { _selectRoleId: roleId } = this
    if (!this._data) return
    playClick()
    if (!roleId) return void TipMgr.langTip(1331 /* 请选择一位英雄 */)
    // roleId is a local copy, so a choice made after sending does not alter the request.
    this.send({ nodeId: this._data.nodeId, roleId }, reply => {
      this.finish(reply)
      this.toast()
      this.hide()
    })
  }

  override hide(): void {
    this._selectRoleId = 0
    super.hide()
  }
}
