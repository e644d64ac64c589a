import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { game } from '#test/game.ts'
import { builtFeatures } from './builtFeatures.ts'
import { routines, untried } from './features.ts'

/** Whoever fights and follows the tasks uses these, so they have no routine. */
const ON_THE_WAY: readonly number[] = [
  Feature.AUTO_BATTLE,
  Feature.BATTLE_SPEED,
  Feature.MAIN_TASKS,
  Feature.TITLES,
  Feature.PASSIVE_SKILLS,
  Feature.MARQUEE,
  Feature.TREASURE_CULTIVATION,
  ...[0, 1, 2, 3, 4, 5].map(slot => Feature.FIRST_EQUIPMENT_SLOT + slot),
]

/** The parts of the labyrinth, the secret areas and the single dungeons lie behind one entrance each, which has a routine. */
const partsOfModes = () => [
  ...Object.values(DBMgr.data.ChaosLabyrinthCopyDB).map(({ unlock }) => unlock),
  ...Object.values(DBMgr.data.SecretareaDB).map(({ unlockId }) => unlockId),
  ...Object.values(DBMgr.data.CopyEverydayDB).map(({ parameterUnlocking }) => parameterUnlocking),
]

/** The names of features that no routine plays, nor anything else on the way. */
export function featuresWithoutRoutine(): string[] {
  const played = [...ON_THE_WAY, ...partsOfModes(), ...Object.values(routines).flatMap(({ needs }) => needs)]
  return builtFeatures().flatMap(({ id, name }) => (played.includes(id) ? [] : name))
}

/** All that a player at the end of the main line should have behind him, and has not. */
export function leftUndone(): Record<string, unknown[]> {
  const { info, notes } = game.player
  const scenes = new Set(Object.values(DBMgr.data.DramaplotDB).map(step => step.Plot))
  return {
    'routines that were never due': [...untried.keys()],
    'scenes of the story': [...scenes].filter(scene => scene > info.baseInfo.guidePlotNum),
    'side stories': PlotMgr.unlockSubPlots().map(({ ID }) => ID),
    'side guides': GuideMgr.unforce.map(({ id, name }) => `${id} ${name}`),
    'task of the bar': info.tgId ? [info.tgId] : [],
    'stages of the main tasks': DBMgr.taskThreadList.flatMap(({ id }) => (id > notes.mainTasks.mainThreadId ? id : [])),
    titles: DBMgr.tiandaoTaskArr.flatMap(({ id, titleName }) => (id > info.tianDaoId ? titleName : [])),
  }
}
