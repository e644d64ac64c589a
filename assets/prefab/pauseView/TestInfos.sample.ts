/*
 * Shows the fight inspector with nobody on the stage, then with its effect form open.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  { name: 'nobody on the stage', event: 'TESTINFOS' },
  { name: 'effects', event: 'TESTINFOS', after: tapping('btn_effect') },
] satisfies Sample[]
