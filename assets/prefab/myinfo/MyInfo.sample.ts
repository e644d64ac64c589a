/*
 * Two samples of the player's own info: a new player, and a grown one with a name, frame and title
 * set.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', reads: { 'wanwanjiaxinxi/jcxx/pro': '0/72' } },
  {
    name: 'grown',
    player: { grown: true },
    async open(wait) {
      // Twelve wide letters show how the layout copes with a long name.
      Http.send(11402, { name: 'WWWWWWWWWWWW' })
      Http.send(11408, { frameId: 3 })
      Http.send(11421, { titleId: 1 })
      // One wait covers the three requests, so the popup opens after them.
      await wait()
      UIMgr.show(UIEnums.MYINFO)
    },
    reads: { 'wanwanjiaxinxi/jcxx/lv': '45级', 'wanwanjiaxinxi/jcxx/pro': '0/27000' },
  },
] satisfies Sample[]
