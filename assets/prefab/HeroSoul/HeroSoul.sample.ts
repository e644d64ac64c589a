/*
 * Shows the soul page for a new and for a grown player, then with the list opened from a slot and
 * with a listed soul tapped.
 */
import type { Sample } from '#src/dev/sample.ts'
import { showLeader } from '#src/dev/souls.ts'
import { tapping } from '#src/dev/tapping.ts'

/**
 * Spread into a case, this gives a grown player and opens on the leader.
 */
const grown = { player: { grown: true }, open: showLeader }
const SHEET = 'rightpanel/infos'

export default [
  { name: 'new' },
  { name: 'empty-list', after: tapping(`${SHEET}/pos2`) },
  { name: 'worn', ...grown },
  { name: 'list', ...grown, after: tapping(`${SHEET}/pos1`, 'bg') },
  { name: 'compare', ...grown, after: tapping(`${SHEET}/pos5`, 'soulList/scrollView/view/content/item') },
] satisfies Sample[]
