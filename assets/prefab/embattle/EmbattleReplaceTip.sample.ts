/*
 * Shows the replace question with a short text and a long one.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Carries colour markup.
 */
const des = '该英雄已在<color=#c03a2b>第二队</color>上阵，是否替换到当前队伍？'

export default [
  { name: 'short', event: 'EMBATTLEREPLACETIP', payload: { des } },
  { name: 'long', event: 'EMBATTLEREPLACETIP', payload: { des: des.repeat(5) } },
] satisfies Sample[]
