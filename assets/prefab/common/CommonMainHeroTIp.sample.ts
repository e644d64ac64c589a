/*
 * Opens the unlock notice with coloured text, once short and once repeated sixteen times.
 */
import type { Sample } from '#src/dev/sample.ts'

const txt = '英雄<color = #c24f4f>20</c>级解锁（1/3）'

export default [
  { name: 'short', event: 'COMMONMAINHEROTIP', payload: { txt } },
  { name: 'long', event: 'COMMONMAINHEROTIP', payload: { txt: `${txt}，`.repeat(16) } },
] satisfies Sample[]
