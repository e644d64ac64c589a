/*
 * Previews the creature mountain with an incubation under way and then with no creatures at all.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { beginIncubation } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'incubating',
    player,
    async open(wait) {
      await beginIncubation(wait)
      UIMgr.show(UIEnums.CREATURMAINUI)
    },
    // Lets the screen run on for a while after opening, so it is seen in motion and not at its
    // first frame.
    after: (_root, wait) => wait(2),
  },
  { name: 'empty' },
] satisfies Sample[]
