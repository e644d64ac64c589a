/*
 * Shows the skill page for a new and for a grown player.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', player: { heroLevel: 20 }, reads: { 'skill/view/content/0/lv': '等级1' } },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
