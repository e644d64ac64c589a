/*
 * Opens the buff choice through its event, with one buff already chosen; the day in the payload
 * agrees with the player's.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'chosen',
    event: 'ACTIVITYWORLDBOSSBUFF',
    payload: { buffId: 53712, day: 1, stage: 1 },
    player: { grown: true, day: 1 },
    reads: {
      time: '11小时59分钟',
      'options/option1/desc': '英雄攻击力提高20%',
      'options/option2/desc': '英雄受到的伤害减少15%',
      'options/option3/desc': '英雄暴击率提高15%',
    },
  },
] satisfies Sample[]
