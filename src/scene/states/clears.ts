import { SkillModel } from '#model/SkillModel.ts'
import type { ClearRecord } from '../fighter/orders.ts'
import type { RoleBase } from '../RoleBase.ts'

// What a cast that was ordered by cards sets off.

const FULL_RUN = 3

/** Tells the effects and passive skills of both sides that a hero's cards were cleared. */
export function announceClear(hero: RoleBase, { num = 0, id = 0, pnum = 0, pid = 0 }: ClearRecord): void {
  if (!hero.isPlayer || num <= 0) return
  if (hero.isOwn) Object.assign(SkillModel, { curid: id, curnum: num, previd: pid, prevnum: pnum })
  else Object.assign(SkillModel, { ecurid: id, ecurnum: num, eprevid: pid, eprevnum: pnum })
  hero.vo.exeSkillRound(num, id, pnum, pid)
  SkillModel.teamClear(hero, num, id, pnum, pid)
  SkillModel.enemyClear(hero, num)
}

/** In a duel of the Kunlun a hero fights alone and casts by the cards of others: three of one count as a teammate's clear. */
export class BorrowedCards {
  readonly #byHero = new Map<number, number>()

  count(hero: RoleBase, { num = 0, id, pnum = 0, pid = 0 }: ClearRecord): void {
    if (id === undefined || id === hero.vo.resBase.id) return
    const cards = (this.#byHero.get(id) ?? 0) + num
    this.#byHero.set(id, cards < FULL_RUN ? cards : 0)
    if (cards >= FULL_RUN) hero.vo.teamClear(FULL_RUN, id, pnum, pid)
  }
}
