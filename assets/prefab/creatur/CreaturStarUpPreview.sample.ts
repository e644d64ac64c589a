/*
 * Previews the list of star effects, opened with the table row for a second star.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { starRow } from '#modules/creatur/rules.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'second star',
    player,
    open() {
      UIMgr.dispatch(UIEnums.CREATURSTARUPPREVIEW, 'CREATURSTARUPPREVIEW', starRow(5, 2))
    },
  },
] satisfies Sample[]
