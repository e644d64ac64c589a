/*
 * Shows the matching game at its cover, in play and over. The rules are marked as read before the
 * window opens, and pairs are then found through the model and tapped on the board.
 */
import { type Node, platform, sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { LinkGameModel } from '#modules/linkGame/LinkGameModel.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** For somebody who has read the rules. */
function open(): void {
  platform.storage.set(`${UserModel.instance.uId}linkGame`, '1')
  UIMgr.show(UIEnums.LINKGAME)
}

/** Taps a pair that can go, so many times. */
async function joinPairs(root: Node, wait: Wait, pairs: number): Promise<void> {
  sendTouch(root.need('mask/btnBegin'))
  for (let joined = 0; joined < pairs; joined++) {
    const model = LinkGameModel.instance
    // Asked anew each round, because the last pair has changed the board. With an empty path both
    // ends are undefined and nothing is tapped.
    const path = model.findPath()
    for (const place of [path[0], path.at(-1)]) {
      // Children lie row by row: with 12 columns, place [2, 3] is child 2 * 12 + 3 = 27.
      if (place) sendTouch(root.need('content').children[place[0] * model.col + place[1]]!)
    }
    // The shorter wait after the last pair returns while its effects may still be running.
    await wait(joined < pairs - 1 ? 0.4 : 0.1)
  }
}

export default [
  { name: 'cover', open },
  { name: 'joining', open, after: (root, wait) => joinPairs(root, wait, 6) },
  {
    name: 'over',
    open,
    async after(root, wait) {
      await joinPairs(root, wait, 3)
      await wait(60)
    },
  },
] satisfies Sample[]
