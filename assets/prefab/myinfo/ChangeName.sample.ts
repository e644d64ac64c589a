/*
 * Two samples of the rename popup: with the free rename left, and with the price of 200.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'free' },
  {
    name: 'paid',
    async open(wait) {
      // Uses up the free rename; the wait must come before the popup opens.
      Http.send(11402, { name: '改过名的人' })
      await wait()
      UIMgr.show(UIEnums.CHANGENAME)
    },
    reads: { 'btnConfirm/num': '200' },
  },
] satisfies Sample[]
