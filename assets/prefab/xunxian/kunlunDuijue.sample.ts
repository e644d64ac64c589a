import { type Node, Skeleton, stopTweens } from '#engine'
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

/** It comes by a timer, which frames outrun. Once both are there all stands still, or they would leave before the picture. */
async function after(root: Node, wait: Wait): Promise<void> {
  const light = root.need('spine', Skeleton)
  while (root.opacity === 0) await wait(0.1)
  light.setAnimation(0, 'animation')
  await wait(1)
  light.timeScale = 0
  stopTweens(root)
}

export default [
  { name: 'hero', open: duel(103), after },
  { name: 'boss', open: duel(110), after },
] satisfies Sample[]
