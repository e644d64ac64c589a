/*
 * Opens the combat guide after some lessons are won, to check the count on the first course and to
 * show its lessons.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { reading, type Sample } from '#src/dev/sample.ts'

const havingWon = (name: string, lessons: number[], after?: Sample['after']): Sample => ({
  name,
  after,
  player: { checkpoint: 110 },
  // Wins are sent one at a time before the window opens: lesson 1001 alone gives '1/3', and 1001
  // to 1003 give '3/3'.
  async open(wait) {
    for (const tollgateId of lessons) {
      Http.send(13302, { tollgateId })
      await wait()
    }
    UIMgr.show(UIEnums.FIGHTGUIDE)
  },
})

export default [
  reading({ 'pro1/lb_1': '3/3' }, havingWon('first course finished', [1001, 1002, 1003])),
  reading({ 'pro1/lb_1': '1/3' }, havingWon('one lesson won', [1001])),
  havingWon('lessons', [1001], root => sendTouch(root.need('book1'))),
] satisfies Sample[]
