/*
 * Walks through the friend page: its four tabs, the empty lists, a search with and without a
 * result, and a list with awkward values. Tabs are reached by touching them, as a player would.
 */
import { EditBox, type Node, sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'
import { AWKWARD_NAME, friend, STRANGER_BOT, STRONGEST_BOT } from '#src/dev/social.ts'

const player = { grown: true }
/**
 * Tabs count from 1; the returned hook can serve as after or be called directly, as search does.
 */
const openTab = (tab: number) => (root: Node) => sendTouch(root.need(`cebian/cebian${tab}`))

/**
 * Opens the second tab first and waits, so that the input is on view before text goes into it and
 * the search button is touched.
 */
const search = (text: string) => async (root: Node, wait: Wait) => {
  openTab(2)(root)
  await wait(0.5)
  root.need('tuijian/EditBox', EditBox).type(text)
  sendTouch(root.need('tuijian/btn_gonghui_shousuo'))
}

export default [
  { name: 'friends', player },
  { name: 'empty', reads: { lab1: '好友:0/50' } },
  {
    name: 'service button',
    after(root) {
      // The button starts inactive in the prefab, so it is switched on by hand.
      root.need('btnService').active = true
    },
  },
  {
    name: 'long',
    player,
    // Replaces the list's data with two extremes: a long name with a power of 1e15, and an empty
    // name.
    after: root =>
      root
        .need('haoyou/scrollView', UIScrollView)
        .setDataList([
          friend(1, AWKWARD_NAME, { tianDaoId: 6, fightValue: 1e15, send: 0, offlineTime: 0 }),
          friend(2, '', { send: 1, online: true }),
        ]),
  },
  { name: 'recommended', player, after: openTab(2) },
  { name: 'found', player, after: search(`${STRONGEST_BOT}`) },
  { name: 'nobody found', after: search('无名氏') },
  { name: 'applications', player, after: openTab(3) },
  { name: 'no applications', after: openTab(3) },
  {
    name: 'black list',
    async open(wait) {
      // The player is blocked before the page opens, so the black list already counts 1 of 50.
      Http.send(12412, { uId: STRANGER_BOT })
      await wait()
      UIMgr.show(UIEnums.FRIEND)
    },
    after: openTab(4),
    reads: { lab2: '黑名单：1/50' },
  },
] satisfies Sample[]
