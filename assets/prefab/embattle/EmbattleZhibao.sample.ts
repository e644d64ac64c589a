/*
 * Shows the treasure picker over two teams being edited.
 */
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { editTwoTeams } from '#src/dev/formations.ts'
import type { Sample } from '#src/dev/sample.ts'

function open() {
  // Must come before the window opens.
  editTwoTeams()
  UIMgr.show('prefab/embattle/EmbattleZhibao')
}

export default [{ name: 'teams', player: { grown: true }, open }] satisfies Sample[]
