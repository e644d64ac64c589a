import type { Attr, Rows } from '#model/db.ts'

/** A star of the creatures of a group. */
export interface CreaturStarupRow {
  id: number
  /** Group. */
  type: number
  star: number
  skill: number
  attribute: Attr[]
  /** Shared level that the star needs. */
  limit: number
  /** Creatures that the next star takes. */
  starItem: number
  activeSkills: number
  activeExplan: string
  passiveSkills: number
  passiveExplan: string
  skillExplan: string
}

export const rows: Rows<CreaturStarupRow> = {
  101: {
    id: 101, type: 1, star: 1, skill: 71011, attribute: [['hpPer', '0'], ['atkPer', '0']], limit: 0, starItem: 1, activeSkills: 1,
    activeExplan: '全体同伴受到的伤害减少15%，并恢复攻击力30%的生命。', passiveSkills: 0, passiveExplan: '与英雄并肩越久，越懂得何时出手。',
    skillExplan: '',
  },
  102: {
    id: 102, type: 1, star: 2, skill: 71012, attribute: [['hpPer', '500'], ['atkPer', '500']], limit: 4, starItem: 2, activeSkills: 2,
    activeExplan: '全体同伴受到的伤害减少15%，并恢复攻击力60%的生命。', passiveSkills: 1, passiveExplan: '与英雄并肩越久，越懂得何时出手。',
    skillExplan: '',
  },
  103: {
    id: 103, type: 1, star: 3, skill: 71013, attribute: [['hpPer', '1000'], ['atkPer', '1000']], limit: 8, starItem: 3, activeSkills: 3,
    activeExplan: '全体同伴受到的伤害减少15%，并恢复攻击力90%的生命。', passiveSkills: 1, passiveExplan: '与英雄并肩越久，越懂得何时出手。',
    skillExplan: '',
  },
  104: {
    id: 104, type: 1, star: 4, skill: 71014, attribute: [['hpPer', '1500'], ['atkPer', '1500']], limit: 12, starItem: 4, activeSkills: 4,
    activeExplan: '全体同伴受到的伤害减少15%，并恢复攻击力120%的生命。', passiveSkills: 2, passiveExplan: '与英雄并肩越久，越懂得何时出手。',
    skillExplan: '',
  },
  105: {
    id: 105, type: 1, star: 5, skill: 71015, attribute: [['hpPer', '2000'], ['atkPer', '2000']], limit: 16, starItem: 0, activeSkills: 5,
    activeExplan: '全体同伴受到的伤害减少15%，并恢复攻击力150%的生命。', passiveSkills: 2, passiveExplan: '与英雄并肩越久，越懂得何时出手。',
    skillExplan: '',
  },
  201: {
    id: 201, type: 2, star: 1, skill: 71021, attribute: [['hpPer', '0'], ['atkPer', '0']], limit: 0, starItem: 1, activeSkills: 1,
    activeExplan: '对全体敌人造成攻击力80%的法术伤害并灼烧5秒。', passiveSkills: 0, passiveExplan: '与英雄并肩越久，越懂得何时出手。', skillExplan: '',
  },
  202: {
    id: 202, type: 2, star: 2, skill: 71022, attribute: [['hpPer', '500'], ['atkPer', '500']], limit: 4, starItem: 2, activeSkills: 2,
    activeExplan: '对全体敌人造成攻击力100%的法术伤害并灼烧5秒。', passiveSkills: 1, passiveExplan: '与英雄并肩越久，越懂得何时出手。', skillExplan: '',
  },
  203: {
    id: 203, type: 2, star: 3, skill: 71023, attribute: [['hpPer', '1000'], ['atkPer', '1000']], limit: 8, starItem: 3, activeSkills: 3,
    activeExplan: '对全体敌人造成攻击力120%的法术伤害并灼烧5秒。', passiveSkills: 1, passiveExplan: '与英雄并肩越久，越懂得何时出手。', skillExplan: '',
  },
  204: {
    id: 204, type: 2, star: 4, skill: 71024, attribute: [['hpPer', '1500'], ['atkPer', '1500']], limit: 12, starItem: 4, activeSkills: 4,
    activeExplan: '对全体敌人造成攻击力140%的法术伤害并灼烧5秒。', passiveSkills: 2, passiveExplan: '与英雄并肩越久，越懂得何时出手。', skillExplan: '',
  },
  205: {
    id: 205, type: 2, star: 5, skill: 71025, attribute: [['hpPer', '2000'], ['atkPer', '2000']], limit: 16, starItem: 0, activeSkills: 5,
    activeExplan: '对全体敌人造成攻击力160%的法术伤害并灼烧5秒。', passiveSkills: 2, passiveExplan: '与英雄并肩越久，越懂得何时出手。', skillExplan: '',
  },
}
