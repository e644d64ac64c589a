/*
 * Shows the fight history twice, first empty and then after three fights made by sending the
 * requests in order.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty', player: { checkpoint: 203 } },
  {
    name: 'fights',
    player: { checkpoint: 203 },
    async open(wait) {
      Http.send(10901, {})
      await wait(1.2)
      // One loss and two wins; the waits let each request finish before the next is sent.
      for (const isWin of [false, true, true]) {
        Http.send(10906, { location: isWin ? 1 : 5 })
        await wait(1.2)
        Http.send(10907, { isWin })
        await wait(1.2)
      }
      UIMgr.show(UIEnums.ARENAHISTORY)
    },
  },
] satisfies Sample[]
