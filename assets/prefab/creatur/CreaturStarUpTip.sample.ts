/*
 * Previews the star-up result for a passive and an active skill, each opened with a row from the
 * star table.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { starRow } from '#modules/creatur/rules.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'passive',
    player,
    open() {
      // The row for one star shows the step to two: health goes from 600 to 1200.
      UIMgr.dispatch(UIEnums.CREATURSTARUPTIP, 'CREATURSTARUPTIP', starRow(2, 1))
    },
    reads: { 'attributes/hp/hpLbl': '600', 'attributes/hp/hp1Lbl': '1200', 'attributes/physicsDef/wf1Lbl': '40' },
  },
  {
    name: 'active',
    player,
    open() {
      UIMgr.dispatch(UIEnums.CREATURSTARUPTIP, 'CREATURSTARUPTIP', starRow(3, 4))
    },
  },
] satisfies Sample[]
