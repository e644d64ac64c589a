/*
 * Shows seven ranked members whose points fall by 7 a place, and checks the rows and the sum that
 * the popup makes of them.
 */
import type { Devotion } from '#modules/guild/messages.ts'
import type { Sample } from '#src/dev/sample.ts'
import { AWKWARD_NAME, STRANGER_BOT } from '#src/dev/social.ts'

/**
 * Place 2 carries the awkward name. The remainder keeps tianDaoId within 0 to 5, so place 6 gets 0
 * and place 7 gets 1 again.
 */
const devotion = (place: number): Devotion => ({
  ...{ userId: STRANGER_BOT, userName: place === 2 ? AWKWARD_NAME : '云中君', userPic: 1, userLv: 30 },
  ...{ userHeadsFrame: 1, tianDaoId: place % 6, devotePoints: 100 - 7 * place },
})
const userDevoteMap = Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map(place => [place, devotion(place)]))

/**
 * 93 + 86 + 79 + 72 + 65 + 58 + 51 gives the 504. Rows count from 0, so content/3 is place 4, with
 * 100 - 28 = 72 points.
 */
export default [
  {
    name: 'members',
    event: 'GUILDYESTERDAYCONTRIBUTE',
    payload: { userDevoteMap },
    reads: {
      total: '504',
      'scrollView/view/content/0/num': '93',
      'scrollView/view/content/3/lab_rank': '4',
      'scrollView/view/content/3/num': '72',
    },
  },
] satisfies Sample[]
