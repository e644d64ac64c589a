/*
 * Draws the chosen suite on a circle made for its number of slots, and describes either the whole
 * suite or one slot. `showSuite` sees to the badge, circle and slots, and `showSlot` to the marks
 * and texts; neither calls the other, so a new suite needs both. While the circle changes its
 * shape the slots are hidden, and they return when its animation ends.
 */
import { Component, Label, RichText, Skeleton } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { playOnce } from '#utils/playOnce.ts'
import { SOUL_SLOTS } from './kinds.ts'
import { showSuiteBadge, soulFrame, suiteEffectText, writeColored } from './looks.ts'

type Suite = Row<'SoulSuiteDB'>

/** The left of the casting window: the chosen suite among its slots, and what is to be said about them. */
export class CastForge extends Component {
  private readonly circle = this.need('zhuhun_changzhu', Skeleton)
  /** How many slots the circle is drawn for, or is changing to; 0 before the first suite. */
  #pieces = 0
  #isChanging = false
  #slots: readonly number[] = []

  showSuite({ id, number: slots }: Suite, quality: number): void {
    const isOther = slots.length !== this.#pieces
    const isFirst = !this.#pieces
    this.#pieces = slots.length
    this.#slots = slots
    showSuiteBadge(this.need('badge'), id, soulFrame(SceneModel.heroSoulFrameName[quality]))
    // The first suite has no earlier shape to change from, so the circle goes straight to rest. A
    // suite with as many slots as the last leaves the circle alone.
    if (isFirst) this.#rest()
    else if (isOther) this.#change()
    // Needed in each case: it hides the slots when a change has just begun, and swaps them when
    // the circle stays.
    this.#showSlots()
  }

  #change(): void {
    this.#isChanging = true
    playOnce(this.circle, this.#pieces === 2 ? 'zhuhun_qiehuan' : 'zhuhun_qiehuan1', () => this.#rest())
  }

  #rest(): void {
    this.#isChanging = false
    // Uses the number of slots as it stands when the change ends, so a suite chosen meanwhile is
    // the one that is drawn.
    this.circle.setAnimation(0, `zhuhun_changzhu${this.#pieces}`, true)
    this.#showSlots()
  }

  #showSlots(): void {
    for (const slot of SOUL_SLOTS) this.need(`soulType${slot}`).active = !this.#isChanging && this.#slots.includes(slot)
  }

  /** Slot 0 is none. */
  showSlot({ id, suitename }: Suite, quality: number, slot: number): void {
    const part = DBMgr.data.SoulmainAttributelibraryDB[slot]
    for (const one of SOUL_SLOTS) {
      this.need(`soulType${one}/choosed`).active = one === slot
      // Without a chosen slot the hint is lit on all of them.
      this.need(`soulType${one}/hint`).active = !part
    }
    this.need('wz_shenhun_xuanzebuwei').active = !part
    const title = part ? DBMgr.getLang(1997 /* …·… */, suitename, part.partsname) : suitename
    writeColored(this.need('about/name', Label), title, SceneModel.qualityColorHeidi[quality])
    // A slot shows its own description; without a slot, the effect of the suite at this quality
    // stands here.
    this.need('about/desc', RichText).text =
      part?.dec ?? `${DBMgr.getLang(1996 /* 套装效果 */)}：${suiteEffectText(id, quality)}`
  }
}
