import { numberOf } from '../heroes/hero.ts'
import { ofHeroes } from '../heroes/rows.ts'
import { table } from '../table.ts'

/** A portrait of the player; row 15 stands in for unknown ones. */
export interface HeadsRow {
  id: number
  icon: string
  des: string
  /** Days; 0 for ever. */
  time: number
  show: number
  /** First entry: the hero that brings it. */
  condition1: number[]
}

const FIRST_HEAD = 15

export const rows = table<HeadsRow>('HeadsDB', {
  [FIRST_HEAD]: { id: FIRST_HEAD, icon: 'Head_traveller', des: '初始头像', time: 0, show: 0, condition1: [] },
}, ofHeroes(hero => {
    const id = numberOf(hero) < FIRST_HEAD ? numberOf(hero) : numberOf(hero) + 1
    return { id, icon: `Hero_${hero.key}`, des: `获得${hero.name}后解锁`, time: 0, show: 0, condition1: [hero.id] }
  }))
