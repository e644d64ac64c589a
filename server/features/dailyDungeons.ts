/*
 * Runs the daily dungeons, where stages are cleared in order by fighting or crushing, and the
 * highest cleared one can be swept again. Progress is a single stage id per dungeon in
 * `notes.dungeonStages`; sweeps are counted per dungeon and day. Fights and crushes both take
 * their stage from `nextStage` and book a victory through `clearStage`. Sweeps skip that and go
 * straight to `reward`, since they move no progress.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import {
  type Dungeon,
  type DungeonRecord,
  type DungeonStage,
  mayCrush,
  nextStageId,
  storeyNeededText,
  storeysShort,
} from '#modules/DailyCopy/rules.ts'
import {
  beginFight,
  Counter,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  flag,
  Goal,
  grant,
  isUnlocked,
  levelOf,
  type Player,
  pay,
  powerOf,
  progress,
  Ret,
  row,
  serverDay,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The highest cleared stage, by dungeon. */
    dungeonStages: ById<number>
  }
  interface Fights {
    dailyDungeon: { stageId: number }
  }
}

const BADGE = 10
/**
 * Counted from a dungeon's initial stage, that one included.
 */
const GROWN_STAGES = 3
const freeSweeps = new Counter('dungeon.free', 'day')
const paidSweeps = new Counter('dungeon.paid', 'day')

const dungeons = () => Object.values(DBMgr.data.CopyEverydayDB)
/**
 * 0 stands for a dungeon without a cleared stage; the list of entered dungeons and the badge rely
 * on its being falsy.
 */
const highestIn = ({ notes }: Player, dungeonId: number) => notes.dungeonStages[dungeonId] ?? 0
const hasFreeSweep = (player: Player, { id, freeFrequency }: Dungeon) =>
  freeSweeps.of(id).left(player, freeFrequency) > 0

function recordOf(player: Player, id: number): DungeonRecord {
  // These are the sweeps used today, not the ones left.
  const [freeFrequency, payFrequency] = [freeSweeps.of(id).used(player), paidSweeps.of(id).used(player)]
  return { id, maxCheckpointId: highestIn(player, id), freeFrequency, payFrequency }
}

function openDungeon(player: Player, id: unknown): Dungeon {
  const dungeon = row('CopyEverydayDB', id)
  ensureUnlocked(player, dungeon.parameterUnlocking)
  return dungeon
}

function nextStage(player: Player, dungeonId: unknown): DungeonStage {
  const dungeon = openDungeon(player, dungeonId)
  // The lookup finds no row once the last stage is cleared, and the check below turns that into a
  // refusal.
  const stage = DBMgr.data.CopyEverydayCheckpointsDB[nextStageId(dungeon, highestIn(player, dungeon.id))]
  ensure(stage, '已通关全部关卡')
  ensure(!storeysShort(stage, player.info.maxStorey), storeyNeededText(stage))
  return stage
}

/** Only victories and sweeps count for tasks and the pass: a defeat costs nothing and could be repeated at will. */
function reward(player: Player, { copyEverydayId }: DungeonStage, items: DungeonStage['clearanceReward']): void {
  grant(player, items)
  progress(player, Goal.DAILY_DUNGEON_FIGHT, 1, copyEverydayId)
}

function clearStage(player: Player, stage: DungeonStage): void {
  // The stored id is overwritten without comparing, so callers must pass a stage above the highest
  // one, or progress would fall back.
  player.notes.dungeonStages[stage.copyEverydayId] = stage.id
  reward(player, stage, stage.firstClearanceReward)
}

function outcome(player: Player, { copyEverydayId }: DungeonStage) {
  // Call this after rewards and counters are booked, since it reads items, level and dungeon
  // record as they stand now.
  return { itemNumMap: player.itemNumMap, ...levelOf(player), copyDaily: recordOf(player, copyEverydayId) }
}

export default defineFeature({
  notes: { dungeonStages: {} },
  messages: {
    10114(player) {
      const entered = dungeons().filter(({ id }) => highestIn(player, id))
      return { copyDailyMap: Object.fromEntries(entered.map(({ id }) => [id, recordOf(player, id)])) }
    },

    10115(player, { copyId }) {
      // The stage is fixed when the fight begins, and 10116 reads it back from there, so the
      // result message cannot choose another one.
      beginFight(player, 'dailyDungeon', { stageId: nextStage(player, copyId).id })
    },

    10116(player, ask) {
      const win = flag(ask.isWin)
      const stage = row('CopyEverydayCheckpointsDB', endFight(player, 'dailyDungeon').stageId)
      // It may have been cleared without a fight meanwhile.
      ensure(highestIn(player, stage.copyEverydayId) < stage.id, '关卡已通过')
      if (win) clearStage(player, stage)
      // `first` equals `win` because the check above has already refused stages that were cleared
      // before.
      return { win, first: win, ...outcome(player, stage) }
    },

    10117(player, { copyId }) {
      const dungeon = openDungeon(player, copyId)
      const stage = DBMgr.data.CopyEverydayCheckpointsDB[highestIn(player, dungeon.id)]
      ensure(stage, '通关后才能扫荡')
      if (hasFreeSweep(player, dungeon)) freeSweeps.of(dungeon.id).use(player)
      else {
        // Paid sweeps come only after the free ones are used up, and have their own daily limit
        // besides their price.
        paidSweeps.of(dungeon.id).use(player, dungeon.payFrequency)
        pay(player, dungeon.consume)
      }
      reward(player, stage, stage.clearanceReward)
      return outcome(player, stage)
    },

    10119(player, { copyId }) {
      const stage = nextStage(player, copyId)
      ensure(mayCrush(stage, powerOf(player.record), serverDay(player)), '战力不足，无法碾压', Ret.MUST_FIGHT)
      clearStage(player, stage)
      return outcome(player, stage)
    },
  },

  measures: { [Goal.DAILY_DUNGEON_STAGE]: highestIn },

  badges: player => ({
    [BADGE]: dungeons().some(
      dungeon =>
        isUnlocked(player, dungeon.parameterUnlocking) &&
        (!highestIn(player, dungeon.id) || hasFreeSweep(player, dungeon)),
    ),
  }),

  grow({ notes }) {
    for (const { id, initialCheckpoints } of dungeons()) {
      // An initial stage of 101 gives 101 + 3 - 1 = 103, which takes stage ids to be consecutive.
      // `Math.max` keeps a player who is further on from being set back.
      notes.dungeonStages[id] = Math.max(notes.dungeonStages[id] ?? 0, initialCheckpoints + GROWN_STAGES - 1)
    }
  },
})
