/*
 * Shows the battle report of a stronghold that has been fought over, and of one without entries.
 * The pattern accepts any name without spaces and asks for damage of at least 1000.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'grown',
    player: { grown: true },
    event: 'WORLDSTRONGHOLDLOG',
    payload: 2,
    reads: { 'scrollView/view/content/0': /^\S+攻打了大风，造成[1-9]\d{3,}点伤害$/ },
  },
  { name: 'empty', event: 'WORLDSTRONGHOLDLOG', payload: 9 },
] satisfies Sample[]
