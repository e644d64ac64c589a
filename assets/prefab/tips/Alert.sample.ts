/*
 * Feeds the alert texts of growing length, from a single line to a story repeated 24 times, plus
 * one with colour tags.
 */
import type { Sample } from '#src/dev/sample.ts'

const story = '山海之间有异兽，其状如牛，苍身而无角，一足，出入水则必风雨，其光如日月，其声如雷，其名曰夔。'

const cases = {
  short: '登录信息已过期，请重新登录',
  marked:
    '是否花费<color=#c03a2b>1500仙玉</color>补足<color=#b87333>十枚求仙令</color>？不足的部分将从下一次祈愿中扣除，已经获得的奖励不会收回。',
  long: story.repeat(6),
  endless: story.repeat(24),
}

export default Object.entries(cases).map(([name, str]): Sample => ({ name, event: 'TIPALERT', payload: { str } }))
