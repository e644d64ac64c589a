/*
 * Turns the heroes into selectable figures, each under its hero's own number; number 1 is
 * described as the starting figure, the others as unlocked by obtaining the hero.
 */
import type { Rows } from '#model/db.ts'
import { numberOf } from '../heroes/hero.ts'
import { ofHeroes } from '../heroes/rows.ts'

/** A figure that stands for the player. */
export interface HeadsModelRow {
  id: number
  roleId: number
  desc: string
  time: number
  show: number
}

export const rows: Rows<HeadsModelRow> = ofHeroes(hero => {
  const id = numberOf(hero)
  return { id, roleId: hero.id, desc: id === 1 ? '初始形象' : `获得${hero.name}后解锁`, time: 0, show: 0 }
})
