/*
 * Opens the skill tip for three skill states, and once with an overlong explanation, all for the
 * same creature.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import type { Sample } from '#src/dev/sample.ts'

const creaturData: CreaturRecord = {
  id: 1,
  creaturNo: 101,
  creaturGroup: 1,
  quality: 4,
  qualityHp: 900,
  qualityAtk: 75,
  qualityPhysicsDef: 30,
  qualityMagicDef: 30,
  qualityPhysicsDefPen: 11,
  qualityMagicDefPen: 11,
  talentSkillList: [],
  specificId: 0,
  sex: 1,
  workState: 0,
}

const skill = (name: string, star: number, state: number, more = {}): Sample => ({
  name,
  event: 'CREATURSKILLTIP',
  // Being a getter, it reads the table when the payload is asked for, not while this module loads.
  get payload() {
    // Spreads into a new object, so an override such as the long activeExplan never alters the
    // shared row.
    const curCreaturStarupTb = { ...DBMgr.data.CreaturStarupDB[star]!, ...more }
    return { curCreaturStarupTb, state, creaturData }
  },
})

const story = '其状如牛，苍身而无角，一足，出入水则必风雨，其光如日月，其声如雷，听见的人会眩晕三秒。'

export default [
  skill('active', 103, 1),
  skill('halo', 103, 2),
  skill('passive', 201, 3),
  skill('long', 104, 1, { activeExplan: story.repeat(20) }),
]
