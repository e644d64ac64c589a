/*
 * Answers a fight's questions for the main line, from the row of the current checkpoint. Unlike
 * the modes that are built around a record, this is one constant object, so its functions look up
 * `SceneModel` and `UserModel` whenever they are called. The result's reply moves the player's
 * highest checkpoint on; after that `back` announces the win, sets the guides and plots going and
 * closes the result.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { EnterData } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import { FcPopMgr } from '#modules/firstCharge/FcPopMgr.ts'
import { UnlockReason } from '#modules/mainui/UnlockReason.ts'
import type { Dungeon, ModeRules, ModeTraits } from './BattleMode.ts'
import { DungeonType, reportFight } from './reports.ts'
import { conclude, enterRequest, type Gains, type ItemMap, keepGains, sendResult } from './requests.ts'
import { type Outcome, outcome } from './summary.ts'
import { Suppression } from './suppression.ts'

declare module '#types' {
  interface Messages {
    /** The fight for the next checkpoint begins, and ends. */
    10102: { ask: object; answer: EnterData }
    10103: { ask: Outcome; answer: Gains & { win: boolean; rewardItemMap: ItemMap | null; maxCheckpointId: number } }
  }
}

/** The guides wait until the fight has ended and the main screen is back. */
const WON_GUIDE_MS = 1
/**
 * Longer than `WON_GUIDE_MS`, so that the guide for the won fight is triggered before anything
 * that belongs to the checkpoint ahead.
 */
const BACK_GUIDE_MS = 100

function checkpoint() {
  const row = SceneModel.checkpointdata
  // Plan, entrance and music all need the row, so a missing one stops the fight here by name
  // instead of failing later on an undefined field.
  if (!row) throw new Error(`There is no checkpoint ${SceneModel.checkpoint}`)
  return row
}

/**
 * Undefined if the player's current checkpoint has no row.
 */
const nextChapter = () => DBMgr.data.ThreadCheckpointsDB[UserModel.instance.curCheckpointId]?.chapterId
const dungeon = (): Dungeon => ({ type: DungeonType.mainLine, id: SceneModel.checkpoint })

/** A checkpoint of the main line: the fight for which no mode field is set. */
export const mainLine: ModeRules = {
  team: () => TeamEnums.PVE,
  plan() {
    const { monsterWaveID, time, BattlePower, BattlePowerSuppress } = checkpoint()
    const supress = SceneModel.powerSuppress(Suppression.mainLine, BattlePower, BattlePowerSuppress)
    return { waves: monsterWaveID, time, supress, backHangUp: true }
  },
  entrance: () => ({ scene: checkpoint().sceneImage, request: enterRequest(10102, {}), waits: true }),
  music: () => checkpoint().sceneSoundID,
  dungeon,
  // Names the PVE team outright, where `reportFight` would otherwise take the fight's own team
  // type.
  report: (game, win) => reportFight(game, dungeon(), win, { teams: [TeamEnums.PVE] }),

  result(game, win) {
    // Has to be read before the request goes out, because `keep` changes the progress it is
    // compared with.
    const chapter = nextChapter()
    sendResult(game, 10103, outcome(game, win), {
      // The new maximum is stored first and the chapter looked up again after it. If it was 3
      // before and is 4 now, `newChapter` becomes true; within a chapter it becomes false. This
      // runs even if the player has already left the fight.
      keep(reply, before) {
        keepGains(reply, before)
        UserModel.instance.maxCheckpointId = reply.maxCheckpointId
        SceneModel.newChapter = nextChapter() !== chapter
      },
      show: reply =>
        conclude(game, reply.win, {
          dropItem: reply.rewardItemMap,
          gubaoMarkupType: SceneModel.gubaoMarkupType.MAIN_LEVLE,
        }),
    })
  },

  back(win, close) {
    // Copied now, since a timer below uses `played` after this function has returned, when
    // `SceneModel.checkpoint` may already be another.
    const { checkpoint: played, sphero } = SceneModel
    if (win) {
      SceneModel.winCheckpoint = true
      MsgMgr.emit('CHECKFUNOPEN', UnlockReason.CHECKPOINT)
      // The hero who was lent is on offer.
      if (sphero) {
        SceneModel.chargeEvt('1', '1')
        UIMgr.show(UIEnums.FIRSTCHARGE)
      }
    }
    FcPopMgr.pass(win, played)
    // Plain timers: closing ends the fight, and with it those of `TimeMgr`.
    if (win && played > 0) setTimeout(() => GuideMgr.trigger(GuideTrigger.LEFT_WON_FIGHT, played), WON_GUIDE_MS)
    // Runs after a loss too, and reads the current checkpoint only when the timer fires.
    setTimeout(() => {
      const { curCheckpointId } = UserModel.instance
      PlotMgr.check(PlotTrigger.AT_CHECKPOINT, curCheckpointId)
      GuideMgr.trigger(GuideTrigger.AT_CHECKPOINT, curCheckpointId)
    }, BACK_GUIDE_MS)
    close()
  },

  leave() {
    // Checkpoint 0 has no information to open, so nothing is shown for it.
    if (SceneModel.checkpoint !== 0) SceneModel.openCheckPointinfo()
  },
}

/** One checkpoint's boss enters as the world boss does. */
export const mainLineTraits = (): ModeTraits =>
  SceneModel.worldbossMap ? { bossEntrance: { pan: 580, opensSky: true } } : {}
