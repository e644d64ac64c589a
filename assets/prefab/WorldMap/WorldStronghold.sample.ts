import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import type { Sample } from '#src/dev/sample.ts'

const at = (stronghold: number) => () => {
  WorldMapScene.instance.fightShid = stronghold
  UIMgr.show(UIEnums.WORLDSTRONGHOLDUI)
}

export default [
  { name: 'first', player: { checkpoint: 208, level: 15 }, open: at(1) },
  { name: 'taken', player: { grown: true }, open: at(2) },
  { name: 'longest', player: { grown: true }, open: at(11) },
] satisfies Sample[]
