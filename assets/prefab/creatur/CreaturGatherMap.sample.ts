/*
 * Previews the gathering map in two situations: the player's own garden with one creature at work,
 * and a neighbour's garden.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { gatherAtHome, robNeighbour } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'own',
    player,
    async open(wait) {
      await gatherAtHome(wait)
      UIMgr.show(UIEnums.CREATURGATHERMAP)
    },
    // The later reading of 1/2 means that one of two stationed creatures is still idle.
    after: (_root, wait) => wait(3),
    reads: { 'own/countLbl': '空闲灵兽：1/2' },
  },
  {
    name: 'robbing',
    player,
    async open(wait) {
      const home = await robNeighbour(wait)
      // The map must be open before the event is sent, since the event hands the neighbour's
      // garden to a screen that is already showing. The pause gives it time to come up.
      UIMgr.show(UIEnums.CREATURGATHERMAP)
      await wait(0.5)
      MsgMgr.emit('CREATURGATHERSBMAP', home)
    },
  },
] satisfies Sample[]
