/*
 * Opens the feature-unlocked banner, handing it the unlock-table row of hero summoning as its
 * data.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'summons',
    main: true,
    moment: 1.4,
    open: () => UIMgr.dispatch(UIEnums.FUNOPEN, 'FUNOPEN', DBMgr.row('FunctionUnlockDB', Feature.HERO_SUMMON)),
  },
] satisfies Sample[]
