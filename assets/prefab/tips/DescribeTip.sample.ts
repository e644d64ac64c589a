/*
 * Two cases for DESCRIBETIP, a short text and a twelvefold one, at two different values of wpos.
 */
import type { Sample } from '#src/dev/sample.ts'

const story = '山海之间有异兽，其状如牛，苍身而无角，一足，出入水则必风雨，其光如日月，其声如雷，其名曰夔。'

export default [
  { name: 'short', event: 'DESCRIBETIP', payload: { text: '仙盟活跃度每周一清零。', wpos: { x: 1000, y: 600 } } },
  { name: 'long', event: 'DESCRIBETIP', payload: { text: story.repeat(12), wpos: { x: 100, y: 100 } } },
] satisfies Sample[]
