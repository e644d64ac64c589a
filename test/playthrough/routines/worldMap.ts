/*
 * Sends heroes exploring and fights for a stronghold, both by way of the world map. The map's own
 * state comes from WorldMapScene and the current stronghold from UserModel, so the second routine
 * waits for that state before it builds a path from it.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MINUTE } from '#koru/utils/time.ts'
import { UserModel } from '#model/UserModel.ts'
import { levelsOf } from '#modules/WorldMap/rules.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import { game } from '#test/game.ts'
import { fightFromEditor } from '../mainLine.ts'
import { goTo, tap, waitFor } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { cellsOf, main, seen } from '../screen.ts'

const { WORLDMAP: MAP, WORLDSTRONGHOLDUI: STRONGHOLD, WORLDEXPLORE: EXPLORE, WORLDEXPLOREHERO: HEROES } = UIEnums

/** The slot of the first level that still stands. */
function nextLevel(): string {
  const { idToHpMap } = WorldMapScene.instance
  // Levels whose entry is missing or 0 are passed over. The slots count from 1: with the first two
  // levels beaten the index is 2, and the result ends in `item3`.
  const index = levelsOf(UserModel.instance.maxShId).findIndex(({ id }) => idToHpMap[id])
  return `${STRONGHOLD}:scrollView/view/content/levels/item${index + 1}`
}

/**
 * Gives a look instead of a node, so the list is read when the tap needs it and not before the
 * window is open. The index counts in reading order, from 0.
 */
const hero = (index: number) => () => cellsOf(`${HEROES}:scrollview`)[index]

export default {
  exploration: {
    needs: [Feature.WORLD_MAP],
    sends: [13513, 13512],
    player: { checkpoint: 208, level: 16, heroLevel: 18 },
    async play() {
      await goTo('strip')
      await tap(main('bottom/right/btn_main_zandor'), `${MAP}:btn_dashijie_tansuodui`)
      await tap(() => seen(`${EXPLORE}:ScrollView/view/content`)?.children[0])
      await tap(hero(0), hero(1), hero(2), `${HEROES}:pulic_btn_yellow`)
      // income comes by full minutes
      await game.pass(MINUTE + 1)
      await tap(`${EXPLORE}:btn1`)
    },
  },
  strongholds: {
    needs: [Feature.WORLD_MAP, Feature.STRONGHOLDS],
    sends: [13501, 13503],
    player: { checkpoint: 208, level: 16, heroLevel: 18 },
    async play() {
      await goTo('strip')
      await tap(main('bottom/right/btn_main_zandor'))
      await waitFor(() => WorldMapScene.instance.shIdEnable(UserModel.instance.maxShId))
      await tap(`${MAP}:mapContainer/map/strongholds/stronghold${UserModel.instance.maxShId}`)
      // `nextLevel()` runs at once and returns a finished path, so the health of the levels must
      // be known before it is called.
      await waitFor(() => WorldMapScene.instance.mapData)
      await tap(nextLevel())
      await fightFromEditor(13503)
    },
  },
} satisfies Routines
