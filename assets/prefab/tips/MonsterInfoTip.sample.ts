/*
 * Three cases for MONSTERINFOTIP: a plain monster, a boss and one with overlong words. After
 * opening, the last two tap the button that stands for the skills.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const story = '其状如牛，苍身而无角，一足，出入水则必风雨，其光如日月，其声如雷。'

export default [
  { name: 'monster', event: 'MONSTERINFOTIP', payload: { id: 2001, lv: 7 }, reads: { 'left/lab1': '等级：7' } },
  {
    name: 'boss with skills',
    event: 'MONSTERINFOTIP',
    payload: { id: 3001, lv: 120 },
    after: tapping('left/btn_common_xiao'),
  },
  {
    name: 'long',
    event: 'MONSTERINFOTIP',
    get payload() {
      const { RoleDB, SkillDB } = DBMgr.data
      // Both rows are only sources for copies under the id 1, so monster 3002 and skill 1001031
      // keep their own words.
      const [role, skill] = [RoleDB[3002], SkillDB[1001031]]
      if (skill) SkillDB[1] = { ...skill, skillDes: story.repeat(2) }
      if (role) {
        const words = { name: '东海流波山七千里外之夔牛', monsterCharacteristic: Array(3).fill(story).join('|') }
        // Each list names group 1 three times, which fills both kinds of skill with three long
        // entries.
        RoleDB[1] = { ...role, ...words, id: 1, activeSkillLvGroupId: [1, 1, 1], passiveSkillLvGroupId: [1, 1, 1] }
      }
      return { id: 1, lv: 9999 }
    },
    after: tapping('left/btn_common_xiao'),
  },
] satisfies Sample[]
