import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UserModel } from '#model/UserModel.ts'
import { levelsOf } from '#modules/WorldMap/rules.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import { fightFromEditor } from '../mainLine.ts'
import { goTo, tap, waitFor } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { main } from '../screen.ts'

const { WORLDMAP: MAP, WORLDSTRONGHOLDUI: STRONGHOLD } = UIEnums

/** The slot of the first level that still stands. */
function nextLevel(): string {
  const { idToHpMap } = WorldMapScene.instance
  const index = levelsOf(UserModel.instance.maxShId).findIndex(({ id }) => idToHpMap[id])
  return `${STRONGHOLD}:scrollView/view/content/levels/item${index + 1}`
}

export default {
  strongholds: {
    needs: [Feature.WORLD_MAP, Feature.STRONGHOLDS],
    sends: [13501, 13503],
    player: { checkpoint: 208, level: 16, heroLevel: 18 },
    async play() {
      await goTo('strip')
      await tap(main('bottom/right/btn_main_zandor'))
      await waitFor(() => WorldMapScene.instance.shIdEnable(UserModel.instance.maxShId))
      await tap(`${MAP}:mapContainer/map/strongholds/stronghold${UserModel.instance.maxShId}`)
      await waitFor(() => WorldMapScene.instance.mapData)
      await tap(nextLevel())
      await fightFromEditor(13503)
    },
  },
} satisfies Routines
