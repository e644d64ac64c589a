/*
 * Two cases for ORNAMENTSKILLTIP, whose payload is a whole table row instead of an id.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const story = '其状如牛，苍身而无角，一足，出入水则必风雨，其光如日月，其声如雷，听见的人会眩晕三秒。'

export default [
  {
    name: 'short',
    event: 'ORNAMENTSKILLTIP',
    get payload() {
      return DBMgr.data.ornamentsSkillDB[11]
    },
    reads: { 'info/describe': '暴击率提高4%。', 'info/head/lv': '等级：1' },
  },
  {
    name: 'long',
    event: 'ORNAMENTSKILLTIP',
    get payload() {
      const row = DBMgr.data.ornamentsSkillDB[23]
      // Spreads the row into a new object, so the table stays as it is. A missing row gives
      // undefined as payload.
      return row && { ...row, name: '东海流波山七千里外之灵犀', describe: story.repeat(8), coolingTime: 12 }
    },
  },
] satisfies Sample[]
