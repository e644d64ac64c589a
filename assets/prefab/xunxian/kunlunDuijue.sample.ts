import { type Node, stopTweens } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const duel = (tollgate: number) => () => {
  const gate = DBMgr.row('KunLunDengXianRewardDB', tollgate)
  if (gate) SceneModel.kunlun = { ...gate, battleList: ['1004'] }
  UIMgr.show(UIEnums.KUNLUNDUIJUE)
}

/** Before the two leave again. */
const after = (root: Node) => stopTweens(root)

export default [
  { name: 'hero', open: duel(103), after },
  { name: 'boss', open: duel(110), after },
] satisfies Sample[]
