/*
 * Shows the application list with one application received beforehand, and without any.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { receiveApplication } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'one application',
    player,
    async open(wait) {
      await receiveApplication(wait)
      UIMgr.show(UIEnums.CREATURAPPLYRECORD)
    },
  },
  { name: 'empty' },
] satisfies Sample[]
