/*
 * Shows the hero choosing window with no pick, with a pick, and for a default player.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { PASS_HERO, passPlayer } from '#src/dev/heroPass.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'nobody picked', player: passPlayer(), reads: { 'scrollView/view/content/0/progressLbl': '0/30' } },
  {
    name: 'picked',
    player: { ...passPlayer(), grown: true },
    // Sends the refresh event with the hero as its payload, which stands in for touching a cell.
    async after(_, wait) {
      MsgMgr.emit('HEROWARORDERACTYCHOISREFRESH', PASS_HERO)
      await wait(0.5)
    },
  },
  { name: 'empty' },
] satisfies Sample[]
