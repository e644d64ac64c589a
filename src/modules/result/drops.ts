/*
 * Collects what a fight brought and turns it into item cells that pop up in a list. `showDrops`
 * asks `dropsOfFight` for the rows, which picks the source by the mode that `SceneModel` holds and
 * mostly sorts them with `ranked`. The labyrinth builds its own order and leaves `dualCount`
 * behind in its model, from which `createItem` works out the tags by position. So the rows must be
 * complete before the first cell is made.
 */
import { ItemView } from '#common/ItemView.ts'
import { log, type Node, tween } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { pairsOf, type RewardRow, type Rewards } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'

const POP = { gap: 0.1, seconds: 0.2 }

/** What the fight brought, in the order in which it is shown. */
function dropsOfFight(): RewardRow[] {
  // The first mode that is set decides, so the order of these tests matters; the plain `dropItem`
  // of the fight is left for when none of them is.
  const { pvp, guixu, copy, chaosLabyrinth, raceTower, daoyun, guildDuel, enterdata } = SceneModel
  if (pvp) return ranked(pvp.result?.rewardMap)
  if (guixu) return ranked(asMap(guixu.clearanceReward))
  if (copy) {
    const stage = DBMgr.data.CopyEverydayCheckpointsDB[copy.copyDaily?.maxCheckpointId ?? 0]
    return ranked(asMap(copy.isFirst ? stage?.firstClearanceReward : stage?.clearanceReward))
  }
  if (chaosLabyrinth) return labyrinthDrops()
  if (raceTower) return ranked(asMap(raceTower.clearanceReward))
  if (daoyun) return []
  if (guildDuel) return ranked(guildDuel.data?.rewardMap)
  const drops = enterdata?.dropItem
  // A list keeps the order in which it came and loses just the ids without an item row; a map is
  // ranked.
  return Array.isArray(drops) ? drops.filter(([id]) => itemOf(id)) : ranked(drops)
}

/**
 * Gives `ranked` the map it expects; a missing list becomes an empty map.
 */
const asMap = (pairs: readonly Pair[] = []) => Object.fromEntries(pairs)

function itemOf(id: Num | undefined): Row<'itemsDB'> | undefined {
  const item = DBMgr.data.itemsDB[id ?? 0]
  if (!item) log.warn(`找不到掉落的道具：${id}`)
  return item
}

/** Heroes, then currencies, then the rest by type, the dearest of each first. */
function ranked(drops: Rewards | null | undefined): RewardRow[] {
  const { ROLE, CURRENCY } = ItemTypeEnums
  const group = ({ type }: Row<'itemsDB'>) => (type === ROLE ? 0 : type)
  // Currencies tie in grade, so their ids alone order them.
  const grade = ({ type, quality }: Row<'itemsDB'>) => (type === CURRENCY ? 0 : quality)
  return pairsOf(drops ?? {})
    .flatMap(([id, count = 0]) => {
      const item = itemOf(id)
      return item ? [{ item, count }] : []
    })
    .sort(({ item: a }, { item: b }) => group(a) - group(b) || grade(b) - grade(a) || a.id - b.id)
    .map(({ item, count }) => [item.id, count])
}

/** The first victory's rewards, then those that came double, then the fight's own; each soul by itself. */
function labyrinthDrops(): RewardRow[] {
  const { dropItem, shareResult } = SceneModel.enterdata ?? {}
  const single = (drops: Rewards) => {
    const pairs = pairsOf(drops).map(([id = 0, count = 0]): Pair => [id, count])
    // Merging comes first, so equal items share a cell; souls are then split up again.
    return Tool.splitSameItems(Tool.mergeSameItems(pairs), ItemTypeEnums.SOUL)
  }
  const double = single(ChaosLabyrinthModel.dualItemMap)
  // `createItem` needs this count to tell where the doubled rows end.
  ChaosLabyrinthModel.dualCount = double.length
  const all = [
    ...pairsOf(ChaosLabyrinthModel.firstItemMap),
    ...double,
    ...single(Array.isArray(dropItem) ? dropItem.map(([id, count]) => [id, count]) : (dropItem ?? {})),
  ]
  return SceneModel.modifyRewardData(all, shareResult).rewardList
}

/** Fills a list with the drops, which pop in one after the other. */
export function showDrops(list: Node): void {
  const { pvp, enterdata } = SceneModel
  const raised = UserModel.instance.gubaoMarkup((pvp ? pvp.gubaoMarkupType : enterdata?.gubaoMarkupType) ?? 0)
  list.clear()
  // A failure is logged and goes no further, so the caller's remaining steps still run; cells
  // added before it stay.
  try {
    for (const [position, drop] of dropsOfFight().entries()) {
      const cell = list.add(createItem(drop, position))
      cell.isMarkup = drop[0] in raised
      cell.scale = 0
      // Each cell waits for its turn: the one at position 2 starts after 0.2 s and has its full
      // size at 0.4 s.
      tween(cell)
        .delay(POP.gap * position)
        .to(POP.seconds, { scale: 1 })
        .start()
    }
  } catch (cause) {
    log.error('The drops could not be shown', cause)
  }
}

export function createItem([id, count, , soul]: RewardRow, position: number): ItemView {
  // The same id can stand among the doubled rows and among the fight's own, so the position
  // decides. With 2 first rewards and 3 doubled rows, positions below 5 may carry the double tag;
  // an equal id at 5 doesn't. An id in `firstItemMap` gets the first-victory tag wherever it
  // stands.
  const { firstItemMap, dualItemMap, dualCount } = ChaosLabyrinthModel
  const cell = new ItemView()
  cell.id = id
  cell.num = int(count)
  if (soul) cell.realId = soul
  if (SceneModel.copy?.isFirst) cell.first = true
  if (!SceneModel.chaosLabyrinth) return cell
  if (id in firstItemMap) cell.showTag = 1379 /* 首通 */
  else if (id in dualItemMap && position < Object.keys(firstItemMap).length + dualCount) cell.showTag = 1988 /* 双倍 */
  return cell
}
