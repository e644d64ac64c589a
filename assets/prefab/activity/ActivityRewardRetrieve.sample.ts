/*
 * Two sample players, one early and one grown, open the same window through one shared jump, and
 * neither checks any text.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

/** As its tab does. */
const open = () => UIMgr.jumpPage(UIEnums.ACTIVITYREWARDRETRIEVE, 30_001)

export default [
  { name: 'early', player: { checkpoint: 110, level: 10 }, open },
  { name: 'grown', player: { grown: true }, open },
] satisfies Sample[]
