/*
 * Feeds the debug window 40 lines joined by line breaks, enough to need scrolling.
 */
import type { Sample } from '#src/dev/sample.ts'

const lines = Array.from(
  { length: 40 },
  (_, k) => `第${k + 1}次攻击：player1001 对 enemy${k} 造成 ${120 + 7 * k} 点物理伤害`,
)

export default [{ name: 'long', event: 'debuginfo', payload: lines.join('\n') }] satisfies Sample[]
