/*
 * Previews the gathering record, once after robbing a neighbour so that there is an entry to list,
 * and once with nothing.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { robNeighbour } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'robbed somebody',
    player,
    async open(wait) {
      await robNeighbour(wait)
      UIMgr.show(UIEnums.CREATURGATHERRECORD)
    },
  },
  { name: 'empty' },
] satisfies Sample[]
