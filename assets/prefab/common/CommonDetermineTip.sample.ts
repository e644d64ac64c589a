/*
 * Opens the confirmation with one sentence and with the same sentence twelve times over.
 */
import type { Sample } from '#src/dev/sample.ts'

const text = '确定要退出吗？当前进度将不会保存'

export default [
  { name: 'short', event: 'COMMONDETERMINETIP', payload: text },
  { name: 'long', event: 'COMMONDETERMINETIP', payload: text.repeat(12) },
] satisfies Sample[]
