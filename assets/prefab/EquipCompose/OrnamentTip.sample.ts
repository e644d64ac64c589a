/*
 * Opens the ornament tip without skills, with one, with two, and with texts long enough to strain
 * the layout.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * `skillList` holds skill ids joined by commas, so '13,22' stands for two skills.
 */
const ornament = (configId: number, skillList = '', isLock = false) => ({
  data: { id: 1, configId, useHeroId: 0, skillList, isLock },
  type: 2,
})

const story = '其状如牛，苍身而无角，一足，出入水则必风雨，其光如日月，其声如雷，听见的人会眩晕三秒。'

export default [
  { name: 'without skills', event: 'ORNAMENTTIP', payload: ornament(301) },
  {
    name: 'one skill, locked',
    event: 'ORNAMENTTIP',
    payload: ornament(401, '12', true),
    reads: {
      'info/quality/score': '460 ',
      'info/attribute1': '生命加成：+4%',
      'info/skills/skill1/texts/describe': '暴击率提高8%。',
    },
  },
  {
    name: 'two skills',
    event: 'ORNAMENTTIP',
    payload: ornament(501, '13,22'),
    reads: { 'info/quality/score': '650 ', 'info/skills/skill2/texts/describe': '受到的伤害减少6%。' },
  },
  {
    name: 'long',
    event: 'ORNAMENTTIP',
    // The rows are overwritten when this payload is read, not when the list is built. 'two skills'
    // uses ornament 501 and skill 13 as well, and would otherwise show the long texts.
    get payload() {
      const { ornamentsDB, ornamentsSkillDB } = DBMgr.data
      // With `?? {}` a missing row sends the change to a throwaway object, so nothing throws here.
      Object.assign(ornamentsDB[501] ?? {}, { name: '九天玄女亲赐的上古紫玉玦' })
      const [one, other] = [ornamentsSkillDB[13], ornamentsSkillDB[23]]
      Object.assign(one ?? {}, { name: '东海流波山七千里外之灵犀', describe: story.repeat(4) })
      Object.assign(other ?? {}, { describe: story.repeat(6) })
      return ornament(501, '13,23')
    },
  },
] satisfies Sample[]
