/*
 * Opens the group invitation with a number of 13 digits, to test how the label copes with a long
 * one.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'
import { Global } from '#src/Global.ts'

export default [
  {
    name: 'long number',
    player: { checkpoint: 110 },
    open() {
      Global.isAddGroup = true
      // There may be no platform object, and then the number is simply not set.
      if (Global.platform) Global.platform.groupnum = '1234567890123'
      UIMgr.show(UIEnums.ADDGROUPACTY)
    },
  },
] satisfies Sample[]
