import type { Links, Pair, Rows } from '#model/db.ts'

/** A treasure. */
export interface GubaoRow {
  id: number
  name: string
  /** 1 supreme, 2 ancient, 3 special: no levels and stars. */
  type: number
  quality: number
  icon: string
  img: string
  /** Rows of `GubaoAttritubeDB`; the level is added to them. */
  attribute: number[]
  /** First level: `SkillDB` for type 1, else `GubaoSkillDB`. */
  skill: number
  debrisId: number
  debrisReturnNum: number
  synthesisNum: number
  /** Seconds that it is held for; 0 for ever. */
  time: number
  typeIcon: Pair[]
}

export const links: Links<GubaoRow> = { typeIcon: 'pairs' }

export const rows: Rows<GubaoRow> = {
  101: {
    id: 101, name: '神农鼎', type: 2, quality: 4, icon: 'Gubao_shennongding', img: 'shennongding', attribute: [101000], skill: 1011, debrisId: 32101,
    debrisReturnNum: 20, synthesisNum: 40, time: 0, typeIcon: [],
  },
  102: {
    id: 102, name: '伏羲琴', type: 2, quality: 3, icon: 'Gubao_fuxiqin', img: 'fuxiqin', attribute: [102000], skill: 1021, debrisId: 32102,
    debrisReturnNum: 15, synthesisNum: 30, time: 0, typeIcon: [],
  },
  103: {
    id: 103, name: '轩辕剑', type: 2, quality: 5, icon: 'Gubao_xuanyuanjian', img: 'xuanyuanjian', attribute: [103000], skill: 1031, debrisId: 32103,
    debrisReturnNum: 25, synthesisNum: 50, time: 0, typeIcon: [],
  },
  104: {
    id: 104, name: '崆峒印', type: 2, quality: 2, icon: 'Gubao_kongtongyin', img: 'kongtongyin', attribute: [104000], skill: 1041, debrisId: 32104,
    debrisReturnNum: 10, synthesisNum: 20, time: 0, typeIcon: [],
  },
  201: {
    id: 201, name: '八卦炉', type: 1, quality: 5, icon: 'Gubao_bagualu', img: 'bagualu', attribute: [201000], skill: 62011, debrisId: 32201,
    debrisReturnNum: 25, synthesisNum: 50, time: 0, typeIcon: [],
  },
  301: {
    id: 301, name: '息壤', type: 3, quality: 3, icon: 'Gubao_xirang', img: 'xirang', attribute: [301000], skill: 3011, debrisId: 32301, debrisReturnNum: 15,
    synthesisNum: 30, time: 0, typeIcon: [],
  },
}
