/*
 * Runs a board game in which a paid call opens tiles, moves the player inward through the rings
 * and ends a layer at the innermost one. The board in the player's notes is the shared state:
 * `call` changes it, `finishLayer` resets it for the next layer, and a new run replaces it. Two
 * sets of tasks go with it, one renewed daily and one with each run, and they count only while the
 * event is running.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { HuntBoard, HuntTasks } from '#modules/ActivityTreasureHunting/messages.ts'
import {
  callCost,
  HUNT_TEMPLATE,
  INNERMOST_RING,
  layerPlace,
  layersOf,
  openedFrom,
  SPECIAL_TILE,
  type Tile,
  tilesOfRing,
} from '#modules/ActivityTreasureHunting/rules.ts'
import { tasksOfKind } from '#modules/Daily/standing.ts'
import { PackType } from '#modules/pay/packRules.ts'
import {
  claimTask,
  countOf,
  defineFeature,
  ensure,
  Goal,
  grant,
  isClaimable,
  legendsAmong,
  newTasks,
  type Player,
  pay,
  pick,
  progress,
  rollDrop,
  row,
  runningActivity,
  tellWorld,
} from '#server/kit.ts'
import { hasFreePack } from './packs.ts'

declare module '#server/types.ts' {
  interface Notes {
    treasureHunt: { board: HuntBoard; daily: HuntTasks; main: HuntTasks }
  }
}

/** A special tile opens up to so many others of its ring. */
const OPENED_BY_SPECIAL_TILE = 4
const Badge = { TASK: 90, MAIN_TASK: 91, CALL: 92, GIFT: 93 } as const

/**
 * A function rather than a constant, so that each board gets its own `openIdList`, which calls
 * push to.
 */
const newBoard = (): HuntBoard => ({ layerId: 1, circleId: 1, openIdList: [], totalRunNum: 0 })

function currentHunt(player: Player) {
  const activity = runningActivity(player, HUNT_TEMPLATE)
  ensure(activity, '活动已结束')
  return activity
}

/** The tiles that a call opens: the one on which the piece lands, and with a special one some plain ones behind it. */
function openTiles({ circleId, openIdList }: HuntBoard): Tile[] {
  const isCovered = ({ id }: Tile) => !openIdList.includes(id)
  const landing = pick(tilesOfRing(circleId).filter(isCovered))
  if (landing.type !== SPECIAL_TILE) return [landing]
  // Tiles with a direction are left out because only the landing tile moves the player inward;
  // opened as extras, they would be used up without effect. Leaving out special tiles keeps one
  // from setting off another.
  const others = openedFrom(landing, tile => isCovered(tile) && tile.type !== SPECIAL_TILE && !tile.direction)
  return [landing, ...others.slice(0, OPENED_BY_SPECIAL_TILE)]
}

function call(player: Player) {
  const activity = currentHunt(player)
  const { board } = player.notes.treasureHunt
  // The cost is taken before anything is rolled or opened, so a call that can't be paid must fail
  // here.
  pay(player, [callCost()])
  const pools = DBMgr.treasureHuntingProbabilityMap[activity.activityType]?.[0]?.randomReward ?? []
  const tiles = openTiles(board)
  const cellToRewardMap: ById<ById<number>> = {}
  for (const { id, circle } of tiles) {
    // Rings count from 1 and the pools from 0, so a tile of ring 2 draws from `pools[1]`.
    const found = Object.fromEntries(rollDrop(pools[circle - 1] ?? 0))
    cellToRewardMap[id] = found
    grant(player, found)
    for (const legend of legendsAmong(Object.keys(found))) {
      tellWorld(player, ChatNews.TREASURE_HUNT, { name2: row('itemsDB', legend).name })
    }
    // `finishLayer` reads this list, so the opened tiles must be in it before that call.
    board.openIdList.push(id)
  }
  board.totalRunNum++
  progress(player, Goal.HUNT_CALL)
  const [landing] = tiles
  // Only the landing tile counts. The move comes before `finishLayer`, which puts the ring back to
  // 1 when the layer is done.
  if (landing?.direction) board.circleId++
  return { cellId: landing?.id ?? 0, cellToRewardMap, ...finishLayer(player, activity.id) }
}

/** A layer is done once the innermost ring is open. Beyond the last one its reward comes again. */
function finishLayer(player: Player, activityId: number) {
  const { board } = player.notes.treasureHunt
  // Tiles left covered in the outer rings don't matter here.
  const isDone = tilesOfRing(INNERMOST_RING).every(({ id }) => board.openIdList.includes(id))
  if (!isDone) return {}
  const layers = layersOf(activityId)
  // `layerId` keeps growing, and `layerPlace` turns it into a place in the list of layers.
  const reward = layers[layerPlace(layers, board.layerId)]?.reward ?? []
  grant(player, reward)
  // `totalRunNum` is not reset, so it goes on counting calls across the layers of a run.
  Object.assign(board, { layerId: board.layerId + 1, circleId: 1, openIdList: [] })
  return {
    layerToRewardMap: Object.fromEntries(reward.map(([item, count], place) => [place, { [item]: Number(count) }])),
  }
}

function claim(player: Player, kind: 'daily' | 'main', id: unknown) {
  // Called for its check alone: tasks can't be claimed once the event is over.
  currentHunt(player)
  const task = row('TaskDB', id)
  const record = claimTask(task, player.notes.treasureHunt[kind][task.id])
  grant(player, task.rewardItemsId)
  return { updateTaskList: [record], shareResult: player.shareResult }
}

const hasClaim = (records: HuntTasks) =>
  Object.entries(records).some(([id, record]) => isClaimable(DBMgr.data.TaskDB[id], record))

/** An event with a board of three rings: each call digs up a tile, and each layer ends in its middle. */
export default defineFeature({
  notes: { treasureHunt: { board: newBoard(), daily: {}, main: {} } },
  messages: {
    13208(player) {
      currentHunt(player)
      return player.notes.treasureHunt.board
    },
    13209(player) {
      const found = call(player)
      // Has to be read after the call, which may have finished the layer; the reply then shows the
      // next layer, ring 1 and no open tiles.
      const { layerId, circleId, openIdList } = player.notes.treasureHunt.board
      return { ...found, layerId, circleId, openIdList, shareResult: player.shareResult }
    },
    10813: player => ({ taskMap: player.notes.treasureHunt.daily }),
    10814: (player, ask) => claim(player, 'daily', ask.id),
    10815: player => ({ taskMap: player.notes.treasureHunt.main }),
    10816: (player, ask) => claim(player, 'main', ask.id),
  },
  newDay({ notes }) {
    // Happens each new day whether or not the event is running; `tasks` decides whether the
    // records count.
    notes.treasureHunt.daily = newTasks(tasksOfKind(TaskKind.HUNT))
  },
  newRun({ notes }, { activityId }) {
    if (activityId !== HUNT_TEMPLATE) return
    // The template check above keeps other activities' runs from wiping the board and the main
    // tasks.
    notes.treasureHunt.board = newBoard()
    notes.treasureHunt.main = newTasks(tasksOfKind(TaskKind.HUNT_MAIN))
  },
  tasks(player) {
    const { daily, main } = player.notes.treasureHunt
    const rows = DBMgr.data.TaskDB
    return runningActivity(player, HUNT_TEMPLATE)
      ? [
          { records: daily, rows },
          { records: main, rows },
        ]
      : []
  },
  badges(player) {
    const activity = runningActivity(player, HUNT_TEMPLATE)
    const { daily, main } = player.notes.treasureHunt
    const [shovel, needed] = callCost()
    const flags = {
      [Badge.TASK]: !!activity && hasClaim(daily),
      [Badge.MAIN_TASK]: !!activity && hasClaim(main),
      [Badge.CALL]: !!activity && countOf(player, shovel) >= needed,
      [Badge.GIFT]: !!activity && hasFreePack(player, DBMgr.payGiftPackTypeMap[PackType.TREASURE_HUNT]),
    }
    // The entrance lights up if any of the four flags does. It goes under the activity's
    // `redTipId`, or under its id where that is 0 or not set, and is left out when no hunt is
    // running.
    const entrance = activity ? { [activity.redTipId || activity.id]: Object.values(flags).some(Boolean) } : {}
    return { ...flags, ...entrance }
  },
  grow(player) {
    const [shovel] = callCost()
    grant(player, { [shovel]: 60, [ItemEnums.HUANGJING]: 500, [ItemEnums.JINJUE]: 60 })
  },
})
