/*
 * Four cases for OCCUPATIONSKILLTIP, built by one helper from skill, level, button flag and hero.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Returns event and payload without a name, so that a case can spread it in beside its own.
 */
const skill = (spSkillId: number, spSkillLv: number, isActiveBth = false, heroId = 1004) =>
  ({ event: 'OCCUPATIONSKILLTIP', payload: { heroId, spSkillId, spSkillLv, isActiveBth } }) as const

const story = '其状如牛，苍身而无角，一足，出入水则必{shield}，其光如日月，其声如雷，听见的人会{stun}三秒。'

export default [
  { name: 'own', ...skill(11, 2, true), reads: { 'info/head/lv': '等级：2' } },
  { name: 'not learned', ...skill(22, 0) },
  { name: 'made up', ...skill(50523, 3, false, -5) },
  {
    name: 'long',
    event: 'OCCUPATIONSKILLTIP',
    get payload() {
      const long = {
        skillName: '东海流波山七千里外之夔牛鼓',
        skillDes: story.repeat(3),
        skillDes2: Array(9).fill(story),
      }
      // Only the table row 50112 gets longer; the payload is the same as in the case own.
      Object.assign(DBMgr.data.SkillDB[50112] ?? {}, long)
      return skill(11, 2, true).payload
    },
  },
] satisfies Sample[]
