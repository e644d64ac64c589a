/*
 * Checks the game's tables against each other and against the list of built features. The stocks
 * of the known places are gathered once as the module loads; the tests then compare them with the
 * sources that items name, look for prices without a source, and look for tasks that lead nowhere.
 * Each test collects its faults into a list and expects it empty, so a failure names all of them
 * together.
 */
import { expect, test } from 'vitest'
import { TaskKind } from '#enums/TaskKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import { useTables } from '#test/tables.ts'
import { isBuilt } from './builtFeatures.ts'

// What one playthrough can't show: that every way which the tables name leads somewhere.

useTables()
/**
 * Read while the module loads, as are the lists below, so `useTables()` has to stand above this
 * line.
 */
const { data } = DBMgr
/** Kinds of items that are sold in a chest, or as a card: treasure fragments, souls, and active treasures. */
const IN_PACKAGES = [11, 26, 30, 31]
const checkpoints = Object.values(data.ThreadCheckpointsDB)
/**
 * A way without a row or without a feature is looked up as feature 0.
 */
const isOpenWay = (way: number) => isBuilt(data.ItemsGetWayDB[way]?.functionId ?? 0)
const idleIncome = checkpoints.flatMap(row => [...row.timeReward, ...row.dayReward])
const rewardsOf = (...kinds: number[]) =>
  Object.values(data.TaskDB).flatMap(task => (kinds.includes(task.typeTask) ? task.rewardItemsId : []))
const shopPage = (page: number) =>
  Object.values(data.ShopDB).flatMap(goods => (goods.shopId === page ? goods.commodity : []))

/** What is to be had at the places that tables fill, by their rows of `ItemsGetWayDB`. */
const stocks: Record<number, readonly Pair[]> = {
  1: [
    ...checkpoints.flatMap(row => [...row.firstReward, ...row.boxReward]),
    ...rewardsOf(TaskKind.MAIN, TaskKind.GUIDED),
    ...idleIncome,
  ],
  2: rewardsOf(TaskKind.DAILY, TaskKind.DAILY_BOX),
  7: Object.values(data.TaskDispatchDB).flatMap(mission => mission.rewardClearId),
  12: Object.values(data.ShopRandomDB).flatMap(ware => ware.commodity),
  13: idleIncome,
  16: checkpoints.flatMap(row => row.boxReward),
  21: shopPage(1),
  27: shopPage(7),
  28: shopPage(8),
}

test('an item is to be had at every place that it names as its source, and one of them is built', () => {
  // A way that has no entry in `stocks` is not checked for its goods. One that has an entry with
  // nothing in it is reported, because `every` is true for an empty list. An item that names no
  // way at all passes here.
  const faults = Object.values(data.itemsDB)
    .filter(({ type }) => !IN_PACKAGES.includes(type))
    .flatMap(({ id, name, ItemGetWay: ways }) => [
      ...ways.flatMap(way =>
        stocks[way]?.every(([item]) => Number(item) !== id) ? `${id} ${name} is not at ${way}` : [],
      ),
      ...(ways.length && !ways.some(isOpenWay) ? [`${id} ${name} has no open source`] : []),
    ])
  expect(faults).toEqual([])
})

test('whoever is short of what a shop takes learns where to get it', () => {
  const prices = [...Object.values(data.ShopDB), ...Object.values(data.activityShopDB)].flatMap(
    goods => goods.price ?? [],
  )
  // A price in an item that has no row leaves an undefined in the list, which fails the test as
  // well.
  const missing = prices.flatMap(([item]) => (data.itemsDB[item]?.ItemGetWay.length ? [] : data.itemsDB[item]?.name))
  expect([...new Set(missing)]).toEqual([])
})

test('no task leads to a feature that is not built', () => {
  const tasks = Object.values(data.TaskDB).filter(({ getWayID }) => !isOpenWay(getWayID))
  expect(tasks.map(({ name }) => name)).toEqual([])
})
