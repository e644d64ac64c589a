/*
 * Shows one or two soul cards with buttons to wear, take off or enhance. On opening it notes the
 * hero's slots and who wears each soul; the buttons find the hero to dress in those slots, and
 * flushData compares the noted wearers with the present ones. After a successful request it first
 * emits an event, on which the hero's window redraws, and then rearranges or closes itself.
 */
import type { Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import type { Events } from '#types'
import type { SoulSlots } from './events.ts'
import { ownedSoul } from './owned.ts'
import { requestTakeOff, requestWear } from './requests.ts'
import { slotOf } from './rules.ts'
import { showCardLock, showSoulCard } from './soulCard.ts'

const CARD_X = { FIRST: 114, SECOND: 463 }

/** The soul that a hero wears in a slot, a candidate for that slot, or both side by side. */
export class HeroSoulTip extends UIBase {
  private readonly worn = this.need('info1')
  private readonly candidate = this.need('info2')
  #slots: SoulSlots = {}
  /** The souls on show, and by whom they were worn at the opening. */
  #cards: { card: Node; id: number; wearer: number }[] = []

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROSOULTIP', this.fill)
  }

  /** What it offers may be done by now. */
  override flushData(): void {
    // One soul with another wearer than at the opening is enough to close the popup. Otherwise
    // just the locks are drawn again.
    if (this.#cards.some(({ id, wearer }) => ownedSoul(id).useHeroId !== wearer)) this.hide()
    else for (const { card, id } of this.#cards) showCardLock(card, ownedSoul(id))
  }

  private fill({ curSoul, otherSoul, heroSoul }: Events['HEROSOULTIP'][0]): void {
    const { worn, candidate } = this
    this.#slots = heroSoul
    worn.active = curSoul !== undefined
    candidate.active = otherSoul !== undefined
    if (curSoul) {
      this.#showCard(worn, curSoul, heroSoul)
      this.tapRequest('info1/btns/btn1', () => this.#takeOff(curSoul))
      this.tap('info1/btns/btn2', () => this.#enhance(curSoul))
    }
    if (otherSoul) {
      this.#showCard(candidate, otherSoul)
      this.tap('info2/btns/btn1', () => this.#enhance(otherSoul))
      for (const name of ['btn2', 'btn3']) this.tapRequest(`info2/btns/${name}`, () => this.#wear(otherSoul))
    }
    this.#arrange()
  }

  #showCard(card: Node, soul: SoulRecord, wornIn?: SoulSlots): void {
    // The wearer is noted as a number of its own, because a reference to the record would follow
    // later changes and flushData could not see them.
    this.#cards.push({ card, id: soul.id, wearer: soul.useHeroId })
    showSoulCard(card, soul, wornIn)
  }

  #arrange(): void {
    const { worn, candidate } = this
    // The candidate has the first place whenever it is shown, so the worn card stands at 114 alone
    // and at 463 beside it.
    worn.x = candidate.active ? CARD_X.SECOND : CARD_X.FIRST
    candidate.x = CARD_X.FIRST
    // A candidate alone has btn1 to enhance and btn2 to wear. Beside a worn soul it has only btn3,
    // which wears it too.
    for (const name of ['btn1', 'btn2']) candidate.need(`btns/${name}`).active = !worn.active
    candidate.need('btns/btn3').active = worn.active
  }

  #slotFor(soul: SoulRecord): { heroId: number; type: number } {
    const type = slotOf(soul)
    // The hero comes from the slots on show and not from the soul's own record, since a candidate
    // may be worn by someone else. A slot without an entry gives 0.
    return { heroId: this.#slots[type]?.heroId ?? 0, type }
  }

  #enhance({ id }: SoulRecord): void {
    UIMgr.dispatch(UIEnums.SOULUPGRADE, 'SOULUPGRADE', { id })
    this.hide()
  }

  #takeOff(soul: SoulRecord): void {
    const slot = this.#slotFor(soul)
    const redraw = this.whileOpen(() => {
      // With the worn card gone, a candidate is arranged as if it had been opened alone. Without
      // one nothing is left to show.
      this.worn.active = false
      if (this.candidate.active) this.#arrange()
      else this.hide()
    })
    requestTakeOff(slot, () => {
      MsgMgr.emit('HEROSOULDISBOARD', slot)
      redraw()
    })
  }

  #wear(soul: SoulRecord): void {
    const slot = this.#slotFor(soul)
    const close = this.whileOpen(this.hide)
    requestWear(slot.heroId, [soul.id], () => {
      MsgMgr.emit('HEROSOULWEAR', slot)
      close()
    })
  }
}
