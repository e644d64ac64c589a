/*
 * Opens the bonus window for three heroes and checks the lines they earn, both by elimination tag
 * and by race.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'earned',
    event: 'TEAMREPRESSION',
    payload: { teamheroList: [1005, 1004, 1001] },
    reads: {
      'xiaochu/line1/desc': '三种消除标签各一名，攻击力+9%',
      'xiaochu/line3/desc': '三名三消英雄，暴击率+8%',
      'zhongzu/line1/desc': '两名同族英雄，生命上限+8%',
      'zhongzu/line2/desc': '三名同族英雄，生命上限+12%',
      lb8: '神魔相克：攻击对方时，伤害提高10%',
    },
  },
] satisfies Sample[]
