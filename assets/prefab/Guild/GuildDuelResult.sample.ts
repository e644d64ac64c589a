/*
 * Opens the duel's result window while the duel is settling and checks the amounts on the first
 * two spoils.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inDuel } from '#src/dev/duels.ts'
import type { Sample } from '#src/dev/sample.ts'

const show = () => UIMgr.show(UIEnums.GUILDDUELRESULT)

export default [
  {
    name: 'settling',
    player: { level: 30, checkpoint: 601 },
    open: inDuel('settling', show),
    reads: { 'showNode/UIScrollView/view/content/0': '50', 'showNode/UIScrollView/view/content/1': '500' },
  },
] satisfies Sample[]
