import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inDuel } from '#src/dev/duels.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { level: 30, checkpoint: 601 }
const show = () => UIMgr.dispatch(UIEnums.GUILDDUEL, 'GUILDDUEL')

export default [
  { name: 'matching', player, open: inDuel('matching', show) },
  { name: 'preparing', player, open: inDuel('preparing', show) },
  { name: 'fighting', player, open: inDuel('fighting', show) },
  { name: 'settling', player, open: inDuel('settling', show) },
] satisfies Sample[]
