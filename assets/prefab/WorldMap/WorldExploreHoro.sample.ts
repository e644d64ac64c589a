import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'team',
    player: { grown: true },
    async open(wait) {
      WorldMapScene.instance.requestWorldData()
      await wait()
      const team = WorldMapScene.instance.exploreTeamMap[1]
      if (team) UIMgr.dispatch(UIEnums.WORLDEXPLOREHERO, 'WORLDEXPLOREHERO', team)
    },
  },
] satisfies Sample[]
