import type { Links, Pair, Rows } from '#model/db.ts'

/** A treasure that a team can fire as its ultimate. */
export interface ActiveGubaoRow {
  id: number
  name: string
  quality: number
  icon: string
  img: string
  /** Skill at the first star. */
  skill: number
  sort: number
  debrisId: number
  debrisReturnNum: number
  synthesisNum: number
  typeIcon: Pair[]
}

export const links: Links<ActiveGubaoRow> = { typeIcon: 'pairs' }

export const rows: Rows<ActiveGubaoRow> = {
  1: {
    id: 1, name: '番天印', quality: 4, icon: 'Gubao_fantianyin', img: 'fantianyin', skill: 61011, sort: 3, debrisId: 33001, debrisReturnNum: 20,
    synthesisNum: 40, typeIcon: [],
  },
  2: {
    id: 2, name: '定海珠', quality: 4, icon: 'Gubao_dinghaizhu', img: 'dinghaizhu', skill: 61021, sort: 2, debrisId: 33002, debrisReturnNum: 20,
    synthesisNum: 40, typeIcon: [],
  },
  3: {
    id: 3, name: '昆仑镜', quality: 5, icon: 'Gubao_kunlunjing', img: 'kunlunjing', skill: 61031, sort: 1, debrisId: 33003, debrisReturnNum: 25,
    synthesisNum: 50, typeIcon: [],
  },
}
