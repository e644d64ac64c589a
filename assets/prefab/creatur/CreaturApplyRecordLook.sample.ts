/*
 * Opens the applications for one creature, with and without an applicant.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { creatureAt, receiveApplication } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'one',
    player,
    async open(wait) {
      // The awaited result is the payload itself; without await the window would get a promise.
      UIMgr.dispatch(UIEnums.CREATURAPPLYRECORDLOOK, 'CREATURAPPLYRECORDLOOK', await receiveApplication(wait))
    },
  },
  {
    name: 'empty',
    player,
    open() {
      // No application is made first, so the list stays empty.
      UIMgr.dispatch(UIEnums.CREATURAPPLYRECORDLOOK, 'CREATURAPPLYRECORDLOOK', creatureAt(0).id)
    },
  },
] satisfies Sample[]
