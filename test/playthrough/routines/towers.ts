/*
 * Routines that start in the city: a climb in the guixu tower, its shop, the race towers, the
 * search for immortals and the rankings. The climb is shared, as the shop routine repeats it to
 * earn its money.
 */
import { Label } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import { held } from '../belongings.ts'
import { drag, touch } from '../finger.ts'
import { fightFromEditor } from '../mainLine.ts'
import { goTo, returnTo, tap, tapIn, waitFor } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn, main, seen } from '../screen.ts'

const {
  GUIXU,
  NEWEMBATTLE,
  SHOP,
  BUYITEM,
  RANK,
  RANKREWARD,
  RACETOWERSELECTET,
  RACETOWER,
  XUNXIANENTRANCE,
  PENGLAIXIANJING,
} = UIEnums
const FIRST_GOODS = 300

/** The towers' screen tells by the place of a tap which one was meant. */
async function enterTower(index: number): Promise<void> {
  // Looked up anew at each poll, since the node may not be there yet. A label with an empty text
  // counts as not ready too.
  const storey = () => seen(`${RACETOWERSELECTET}:btn${index}/layer/lb`)
  await waitFor(() => storey()?.need('', Label).text)
  await touch(seen(`${RACETOWERSELECTET}:btn${index}`)!.toWorld())
}

async function climb(): Promise<void> {
  await goTo('city')
  await tap(main('bg/yuan/btn_guixu'))
  // With the race towers open, the city's button leads to a choice of towers first, where button 0
  // goes on to GUIXU. Before that, GUIXU comes directly.
  if (SceneModel.funOpen(Feature.RACE_TOWERS)) await enterTower(0)
  await tapIn(GUIXU, 'info/btn_tiaozhani_pata')
  // A team that is strong enough has skipped the storey by now.
  if (seen(`${NEWEMBATTLE}:right`)) await fightFromEditor(10703)
  // The climb ends on GUIXU with or without a fight, and the shop routine makes its next tap
  // there.
  await returnTo(GUIXU)
}

export default {
  guixu: {
    needs: [Feature.GUIXU],
    sends: [10701, 10709],
    player: { checkpoint: 201, level: 8, heroLevel: 8 },
    play: climb,
  },
  'guixu shop': {
    needs: [Feature.GUIXU_SHOP, Feature.TREASURES],
    sends: [11302],
    async play() {
      // Climbs once before it looks at the purse, even if that is full already, then goes on until
      // 300 are held: with 299 there is one more climb.
      do await climb()
      while (held(ItemEnums.GUIXUBI) < FIRST_GOODS)
      await tapIn(GUIXU, 'left/btn_jjc_shop')
      await tap(firstIn(`${SHOP}:scrollView`), `${BUYITEM}:btnBuy`)
    },
  },
  'race towers': {
    needs: [Feature.RACE_TOWERS],
    sends: [14201, 14203],
    async play() {
      await goTo('city')
      await tap(main('bg/yuan/btn_guixu'))
      const isOpen = ({ pagodaId }: { pagodaId: number }) => RaceTowerModel.isUnlockRaceTower(pagodaId)
      // Picks the last unlocked tower in the table's order. If the first three of five rows are
      // unlocked, the index is 2 and `btn2` is tapped.
      await enterTower(DBMgr.racePagodaArr.findLastIndex(isOpen))
      await tapIn(RACETOWER, 'top/btnMore')
    },
  },
  'search for immortals': {
    needs: [Feature.XUNXIAN, Feature.PENGLAI],
    sends: [12001],
    async play() {
      await goTo('city')
      // the western edge of the city lies below the main screen's buttons
      await drag({ x: 600, y: 200 }, { x: 860, y: 200 })
      await tap(main('bg/yuan/btn_penglai'), `${XUNXIANENTRANCE}:layout/${Feature.PENGLAI}`)
      // Nothing is tapped in this last window, so the routine waits for its title as proof that
      // the way led there.
      await waitFor(() => seen(`${PENGLAIXIANJING}:title`))
    },
  },
  leaderboards: {
    needs: [Feature.RANKINGS, Feature.POWER_RANKING, Feature.TREASURE_RANKING, Feature.GUIXU_RANKING],
    sends: [12801, 12803, 10706, 12805, 12804],
    async play() {
      await goTo('city')
      await tap(main('bg/yuan/btn_rank'))
      await tapIn(RANK, 'tabs/tab1', 'tabs/tab2', 'btnReward')
      await tap(firstIn(`${RANKREWARD}:scrollView`, 'btnReward'))
    },
  },
} satisfies Routines
