/*
 * Fills the icon and the count by hand, since the prefab itself leaves both blank.
 */
import { Label, Sprite } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

const cases: readonly Sample[] = [
  {
    name: 'reward',
    after(root) {
      root.need('icon', Sprite).src = 'icon/tongbi'
      root.need('CTKaiTiSJ', Label).text = 'X20000'
    },
  },
]

export default cases
