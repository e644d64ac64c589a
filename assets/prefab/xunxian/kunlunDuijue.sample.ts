import { type Node, stopTweens } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

const duel = (tollgate: number) => () => {
  const gate = DBMgr.row('KunLunDengXianRewardDB', tollgate)
  if (gate) SceneModel.kunlun = { ...gate, battleList: ['1004'] }
  UIMgr.show(UIEnums.KUNLUNDUIJUE)
}

/** It comes by a timer. Once both are there it stands still, or they would leave before the picture is taken. */
async function after(root: Node, wait: Wait): Promise<void> {
  while (root.opacity === 0) await wait()
  await wait(0.5)
  stopTweens(root)
}

export default [
  { name: 'hero', open: duel(103), after },
  { name: 'boss', open: duel(110), after },
] satisfies Sample[]
