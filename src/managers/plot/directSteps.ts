/*
 * Runs the story steps that need no story player, through a table from step type to a function
 * that gets the step's row. Two of them act at once on the row's Name, as a direction or as a
 * window id. The two battle steps only open the formation window and hand it a callback. That
 * callback fills SceneModel before it emits STARTGAME, so listeners find the state ready.
 */
import type { DramaplotRow } from '#db/DramaplotDB.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { mainLineFormation } from '#model/scene/fights.ts'
import { UserModel } from '#model/UserModel.ts'
import { DBMgr } from '../DBMgr.ts'
import { PlotType } from './kinds.ts'

declare module '#types' {
  interface Events {
    /** The story shows the city and scrolls it: "left" or "right". */
    MAINUI: [direction: string]
  }
}

/** Story steps that do something in the game, without the story player, and are over at once. */
export const directSteps: Record<number, (step: DramaplotRow) => void> = {
  [PlotType.SCROLL_CITY]: ({ Name }) => MsgMgr.emit('MAINUI', Name),
  [PlotType.OPEN_WINDOW]({ Name }) {
    // Name is matched against the values of UIEnums, so an unknown one opens nothing and raises no
    // error.
    const window = Object.values(UIEnums).find(id => id === Name)
    if (window) UIMgr.show(window)
  },
  [PlotType.OPENING_BATTLE]: prepareOpeningBattle,
  [PlotType.MAIN_LINE_FIGHT]: prepareMainLineFight,
}

function prepareOpeningBattle(): void {
  const preface = { hero: DBMgr.setting('PREFACE_ROLE').split('|'), scene: DBMgr.setting('PREFACE_SCENE') }
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    preface,
    enemyInfo: { name: '', heroMap: Tool.splitArrs(DBMgr.setting('PREFACE_MONSTER')), battlePower: '1000' },
    cb() {
      const monsters = DBMgr.setting('PREFACE_MONSTER_WAVES').split('|')
      SceneModel.checkpoint = 0
      SceneModel.preface = { ...preface, sound: DBMgr.setting('PREFACE_SOUND'), monsters }
      MsgMgr.emit('STARTGAME')
    },
  })
}

function prepareMainLineFight(): void {
  const checkpoint = UserModel.instance.threadCheckpoints
  if (!checkpoint) return
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    ...mainLineFormation(checkpoint),
    cb() {
      // Read when the callback runs, not when the window opens, so a change in between counts.
      SceneModel.checkpoint = UserModel.instance.curCheckpointId
      MsgMgr.emit('STARTGAME')
    },
  })
}
