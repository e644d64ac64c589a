/*
 * Shows the ranking of a stronghold with eight places, with nobody in it, and with its rewards tab
 * open. The empty case sends null for the list rather than an empty array, so the window has to
 * cope with that.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The damage falls by 765,432 a place: the first has 9,111,111 and the fourth 6,814,815. The third
 * has a long name, to try the width of the tag, and 7,580,247 damage, the figure sent as the
 * player's own in the first sample. The top three get a tianDaoId from 3 down to 1, the rest 0.
 */
const places = [1, 2, 3, 4, 5, 6, 7, 8].map(rank => ({
  rank,
  id: 9000 + rank,
  name: rank === 3 ? '名字很长很长的一位道友' : `道友${rank}`,
  pic: 0,
  lv: 60 - rank,
  userHeadsFrame: 0,
  tianDaoId: rank < 4 ? 4 - rank : 0,
  value1: 9_876_543 - rank * 765_432,
}))

export default [
  {
    name: 'ranked',
    event: 'WORLDSTRONGGHLDRANK',
    payload: { shId: 1, rankList: places, userRank: 3, userValue1: 7_580_247 },
    reads: {
      'rank/scrollView/view/content/0/lb_damage': '9111111',
      'rank/scrollView/view/content/3/lb_rank': '4',
      'rank/scrollView/view/content/3/lb_damage': '6814815',
      'rank/myRank/lb_damage': '7580247',
    },
  },
  { name: 'empty', event: 'WORLDSTRONGGHLDRANK', payload: { shId: 1, rankList: null, userRank: 0, userValue1: 0 } },
  {
    name: 'rewards',
    event: 'WORLDSTRONGGHLDRANK',
    payload: { shId: 3, rankList: places, userRank: 12, userValue1: 5000 },
    // The second tab is the one for rewards. Changing the order of the tabs breaks this.
    after: root => sendTouch(root.need('btns').children[1]!),
    reads: {
      'reward/scrollView/view/content/0/content': '350 100',
      'reward/scrollView/view/content/1/content': '280 80',
      'reward/scrollView/view/content/3/lab_rank': '4-10',
      'reward/scrollView/view/content/3/content': '140 40',
      'reward/scrollView/view/content/4/lab_rank': '11+',
    },
  },
] satisfies Sample[]
