/*
 * Opens the stronghold screen for a fresh stronghold, for one seen by a grown player, and for
 * number 11.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import type { Sample } from '#src/dev/sample.ts'

const at = (stronghold: number) => () => {
  // Has to be set before the screen is shown: show passes no number, so the screen learns from the
  // scene which stronghold it is for.
  WorldMapScene.instance.fightShid = stronghold
  UIMgr.show(UIEnums.WORLDSTRONGHOLDUI)
}

export default [
  {
    name: 'first',
    player: { checkpoint: 208, level: 15 },
    open: at(1),
    reads: { r1: '扶桑朝晖  归墟·岱舆1至20层内，全队攻击力提高8%', 'free/lab': '今日剩余挑战：6次' },
  },
  {
    name: 'taken',
    player: { grown: true },
    open: at(2),
    reads: { r1: '青丘灵佑  归墟·员峤1至10层内，全队闪避率提高8%' },
  },
  { name: 'longest', player: { grown: true }, open: at(11) },
] satisfies Sample[]
