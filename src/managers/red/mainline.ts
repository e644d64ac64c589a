import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { RedDotKeys as Key } from '../RedDotKeys.ts'
import { RedMgr } from '../RedMgr.ts'
import { anyRed, count, flag, isNew } from './terms.ts'

// The main line, and what goes on by itself: idle income, dispatches and daily tasks.

const user = () => UserModel.instance
const seconds = () => Math.floor(user().servertime / 1000)

/** A chapter's box waits at a checkpoint that is cleared. */
export function chapterReward(): boolean {
  const { maxCheckpointId, boxAwardIdList } = user()
  return DBMgr.checkpointrewards.some(({ id }) => id <= maxCheckpointId && !boxAwardIdList.includes(id))
}

/** A scroll of pictures can be unrolled. */
export function huijuanRed(): boolean {
  const { maxCheckpointId, paintingActivaList } = user()
  const rows = Object.values(DBMgr.data.PaintingDB)
  const closed = rows.findIndex(({ conditions }) => conditions > maxCheckpointId)
  return rows.slice(0, closed < 0 ? undefined : closed).some(({ id }) => !paintingActivaList.includes(id))
}

/** Heroes are back from a dispatch. */
export function pqone(): boolean {
  return Object.values(user().info.tDInfoResult.taskDispatchMap).some(({ configId, startTime }) => {
    const mission = DBMgr.data.TaskDispatchDB[configId]
    return mission !== undefined && startTime > 0 && seconds() - startTime >= mission.time
  })
}

/** There are many clues for dispatches. */
export function pqlitmit(): boolean {
  RedMgr.needItems.set(String(ItemEnums.CLUE), Key.PQ)
  return count(ItemEnums.CLUE) > int(DBMgr.setting('TASK_DISPATCH_REDTIME'))
}

export function pqRed(): boolean {
  return isNew(UIEnums.PAIQIAN) || pqone() || pqlitmit()
}

export function fastRed(): boolean {
  return isNew(UIEnums.FASTPANEL) || flag(Key.FASTFREE)
}

/** The idle income grows no more. */
export function guajiRed(): boolean {
  const idle = SceneModel.hangupdata
  const limit = int(DBMgr.setting('HANG_UP_TIME_LIMIT')) + (idle?.extTimeLimit ?? 0)
  return idle !== undefined && seconds() - idle.startTime > limit
}

/** For the button that leads from the idle strip to the city: something waits there. */
export function mainRed(): boolean {
  return anyRed(Key.SUMMON, Key.SHOP, Key.COMPETITION, Key.XUNXIAN, Key.DAOYUN)
}

/** For the way back. */
export function hangupRed(): boolean {
  return anyRed(Key.FAST, Key.PQ, Key.CHAPTERREWARD) || guajiRed()
}

/** Reads the flags of the guild's tasks itself: their own badge would ask for this one again, without end. */
export function missionRed(): boolean {
  return isNew(UIEnums.DAILY) || flag(Key.MISSIONGET) || guildTaskFlags()
}

export function guildTaskRed(): boolean {
  RedMgr.updateRed(Key.MISSION)
  return guildTaskFlags()
}

function guildTaskFlags(): boolean {
  return flag(Key.GUILDTASKREWARD) || flag(Key.GUILDTASKHUOYUE)
}
