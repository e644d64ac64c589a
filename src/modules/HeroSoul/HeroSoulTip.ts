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
import { showSoulCard } from './soulCard.ts'

const CARD_X = { FIRST: 114, SECOND: 463 }

/** The soul that a hero wears in a slot, a candidate for that slot, or both side by side. */
export class HeroSoulTip extends UIBase {
  private readonly worn = this.need('info1')
  private readonly candidate = this.need('info2')
  #slots: SoulSlots = {}
  #worn: SoulRecord | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROSOULTIP', this.fill)
  }

  /** The soul that it offers to take off may be off by now, or the candidate on. */
  override flushData(): void {
    if (this.#worn && !ownedSoul(this.#worn.id).useHeroId) this.hide()
  }

  private fill({ curSoul, otherSoul, heroSoul }: Events['HEROSOULTIP'][0]): void {
    this.#worn = curSoul
    const { worn, candidate } = this
    this.#slots = heroSoul
    worn.active = curSoul !== undefined
    candidate.active = otherSoul !== undefined
    if (curSoul) {
      showSoulCard(worn, curSoul, heroSoul)
      this.tapRequest('info1/btns/btn1', () => this.#takeOff(curSoul))
      this.tap('info1/btns/btn2', () => this.#enhance(curSoul))
    }
    if (otherSoul) {
      showSoulCard(candidate, otherSoul)
      this.tap('info2/btns/btn1', () => this.#enhance(otherSoul))
      for (const name of ['btn2', 'btn3']) this.tapRequest(`info2/btns/${name}`, () => this.#wear(otherSoul))
    }
    this.#arrange()
  }

  #arrange(): void {
    const { worn, candidate } = this
    worn.x = candidate.active ? CARD_X.SECOND : CARD_X.FIRST
    candidate.x = CARD_X.FIRST
    for (const name of ['btn1', 'btn2']) candidate.need(`btns/${name}`).active = !worn.active
    candidate.need('btns/btn3').active = worn.active
  }

  #slotFor(soul: SoulRecord): { heroId: number; type: number } {
    const type = slotOf(soul)
    return { heroId: this.#slots[type]?.heroId ?? 0, type }
  }

  #enhance({ id }: SoulRecord): void {
    UIMgr.dispatch(UIEnums.SOULUPGRADE, 'SOULUPGRADE', { id })
    this.hide()
  }

  #takeOff(soul: SoulRecord): void {
    const slot = this.#slotFor(soul)
    const redraw = this.whileOpen(() => {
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
