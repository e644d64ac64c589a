import { assets, Node, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { orderFight } from '#src/dev/fights.ts'
import { makePrefab, showBareScreen } from '#src/dev/screens.ts'
import { picturesAreComing } from '#src/render/pictures.ts'
import { nextTurn, stepFrame, withFrameClock } from './wallClock.ts'

// Fights for the benches. They are lessons that were passed before, which need no server.

/** Seconds in which the last effects of a fight end. */
const REST = 6
const FIRST_WAVE_ID = 900_001
const MONSTERS = [2001, 2002, 2003, 2004, 2005]

export async function showBattle(): Promise<void> {
  showBareScreen()
  const holder = stage.canvas.need('MainUI').add(new Node('game'))
  holder.resize(stage.width, stage.height)
  holder.add(await makePrefab('prefab/Game'))
  stage.step()
}

/** Plays so many waves of so many monsters on auto until the fight is decided. `frame` is to call `stepFrame`. */
export async function playFight(waves: number, monsters: number, frame: () => void): Promise<void> {
  const monsterID = Array.from({ length: monsters }, (_, k) => MONSTERS[k % MONSTERS.length] ?? 0)
  const ones = monsterID.map(() => 1)
  const monsterwaveid = Array.from({ length: waves }, (_, k) => {
    const id = FIRST_WAVE_ID + k
    const plain = { type: 1, debut: 0, appearType: [0], camera: [0], appearChance: 10_000 }
    DBMgr.data.MonsterWaveDB[id] = { id, monsterID, monsterLevel: ones, monsterLifebar: ones, ...plain }
    return id
  })
  const lesson = {
    id: 1,
    group: 1,
    pointname: '',
    pointdesc: '',
    pointlockdesc: '',
    grouplock: [],
    wintype: [0],
    ranksforce: [],
    firstreward: [],
    review: true,
  }
  const guide = { ...lesson, monsterwaveid, time: 120, sceneImage: 'nanshan', scenesoundid: 0 }
  await withFrameClock(async () => {
    orderFight({ auto: true, scene: { guide } })
    do {
      if (SceneModel.running) frame()
      else {
        // what the start waits for may come without an asset, as the drawings of figures do
        stepFrame()
        await nextTurn()
      }
      while (assets.loading > 0 || picturesAreComing()) await nextTurn()
    } while (!SceneModel.running || !SceneModel.readyResult)
    MsgMgr.emit('ENDGAME')
    for (let left = REST * stage.rate; left > 0; left--) stepFrame()
  })
}
