import type { SkillIcon } from '../SkillIcon.ts'
import { CARD_PITCH, MAX_RUN } from './cards.ts'

export const DEFAULT_ORIGIN = 488
/** A card starts fast and slows down to a steady step. */
const MOTION = { stepPerSpeed: 0.016, decay: 0.93, minStep: 80 }

/** The cards of a conveyor in their slots, and which of them belong together. Slot 0 is the right end. */
export class Strip {
  readonly cards: SkillIcon[] = []
  /** x of slot 0. */
  origin = DEFAULT_ORIGIN

  #slotX(index: number): number {
    return this.origin - CARD_PITCH * index
  }

  get nextSlotX(): number {
    return this.#slotX(this.cards.length)
  }

  /** Whether there is a card in this slot that has come to rest. */
  isSettled(index: number): boolean {
    return this.cards[index]?.x === this.#slotX(index)
  }

  isLinked(index: number): boolean {
    return this.cards[index]?.link ?? false
  }

  /** Moves a card one step towards its slot, and answers whether it has arrived. */
  slide(card: SkillIcon, index: number): boolean {
    const step = Math.max(MOTION.stepPerSpeed * card.speed, MOTION.minStep)
    card.speed *= MOTION.decay
    card.x = Math.min(card.x + step, this.#slotX(index))
    return this.isSettled(index)
  }

  /** Links a card that has just arrived, and answers the run of three that it completes. */
  link(index: number): SkillIcon[] | undefined {
    const { cards } = this
    const card = cards[index]
    if (!card) return undefined
    const before = cards[index - 1]
    const joins = before?.type === card.type
    const completes = joins && before.link && index >= 2 && !this.isLinked(index - 2)
    card.shandian = false
    card.link = joins && (completes || !before.link)
    if (joins) before.shandian = false
    const behind = cards[index + 1]
    if (completes && behind) behind.link = false
    this.#relink()
    return completes ? cards.slice(index - 2, index + 1) : undefined
  }

  /** Runs are cut into threes from the right end. Cards behind the first moving one keep their links until they rest. */
  #relink(): void {
    let links = 0
    for (let index = 1; index < this.cards.length; index++) {
      const card = this.cards[index]
      const before = this.cards[index - 1]
      if (!card || !before) return
      const settled = this.isSettled(index)
      card.link = settled && card.type === before.type && links < MAX_RUN - 1
      if (!settled) return
      links = card.link ? links + 1 : 0
      if (links === MAX_RUN - 1) before.shandian = true
    }
  }

  /** The run that holds a card; none while a card before it moves, or while its run is still filling. */
  runOf(tapped: SkillIcon): SkillIcon[] | undefined {
    let run: SkillIcon[] = []
    for (const [index, card] of this.cards.entries()) {
      const met = run.includes(tapped)
      const fits = card.type === run[0]?.type
      if (!this.isSettled(index)) return met && !fits ? run : undefined
      if (!fits && met) return run
      run = fits ? [...run, card] : [card]
      if (run.length < MAX_RUN) continue
      if (run.includes(tapped)) return run
      run = []
    }
    return run.includes(tapped) ? run : undefined
  }

  /** Takes cards off the strip and gives them back. */
  remove(cards: readonly SkillIcon[]): void {
    for (const card of [...cards]) {
      this.cards.splice(this.cards.indexOf(card), 1)
      card.destroy()
    }
  }
}
