/*
 * Writes a player's state as if the current day had been used to the full. useUpDay sets a few
 * fields itself and then hands the same player to three helpers, for counters, tasks and goods,
 * which change him in place. They read the config tables through DBMgr.data, so those must be
 * loaded first. Counters and pack purchases are stamped with the start of the period that runs at
 * the call.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import { PackQuota } from '#modules/pay/packRules.ts'
import { isLimited, Limit } from '#modules/shop/rules.ts'
import { periodStart } from '#server/clock.ts'
import type { Player } from '#server/Player.ts'

/** More than any limit. */
const OFTEN = 99
const DAILY_COUNTERS = [
  ...[
    'arena.attempts',
    'competition.attempts',
    'escort.voyages',
    'escort.robberies',
    'secretArea.free',
    'worldBoss.attempts',
  ],
  ...['treasureDraw.all', 'treasureDraw.free', 'quickBattle.free', 'quickBattle.paid', 'shop.weaponRefreshes'],
  ...['breeding.begun', 'breeding.rewards', 'gathering.begun', 'friends.collected', 'friends.deleted', 'sage.rewards'],
]
/** Each dungeon and each boss of the guild has its own. */
const DAILY_COUNTERS_BY_ID = ['dungeon.free', 'dungeon.paid', 'guildBoss.attempts']
/** When packs can be bought anew, by their `quotaType`. */
const PACK_PERIODS: Partial<Record<number, 'day' | 'week'>> = {
  [PackQuota.DAILY]: 'day',
  [PackQuota.WEEKLY]: 'week',
}

/** Uses up what the next game day gives back: attempts, refreshes, rewards, tasks and goods. */
export function useUpDay(player: Player): void {
  const { notes, replies, info } = player
  Object.assign(notes.kunlun, { resetsLeft: 0 })
  Object.assign(notes.trader, { freeNum: 0, payNum: 1 })
  Object.assign(notes.realm, { fights: 1, achieve: OFTEN })
  Object.assign(replies[12307], { dualNum: 0 })
  Object.assign(replies[13501], { residueNum: 0, residueBuyNum: 0 })
  info.freeRecallNum = 0
  useUpCounters(player)
  claimTasks(player)
  buyGoods(player)
}

function useUpCounters(player: Player): void {
  const ids = [...Object.keys(DBMgr.data.CopyEverydayDB), ...Object.keys(DBMgr.data.GuildCopyDB)]
  // Each id of both tables is joined to each name, whichever table it comes from: ids 1 and 2
  // alone would give six keys, from dungeon.free:1 to guildBoss.attempts:2.
  const names = [...DAILY_COUNTERS, ...DAILY_COUNTERS_BY_ID.flatMap(name => ids.map(id => `${name}:${id}`))]
  const since = periodStart(player, 'day')
  player.notes.counters ??= {}
  for (const name of names) player.notes.counters[name] = { since, used: OFTEN }
}

function claimTasks(player: Player): void {
  const lists = player.turn.features.flatMap(feature => feature.tasks?.(player) ?? [])
  for (const { records, rows, lifetime } of lists) {
    if (lifetime) continue
    for (const [id, record] of Object.entries(records)) {
      // A record whose id has no row stays as it is, since the progress to fill in is worked out
      // from the row.
      const row = rows[id]
      if (row) Object.assign(record, { progress: DBMgr.getTaskProNeed(row), state: true })
    }
  }
}

function buyGoods(player: Player): void {
  const { notes, replies, info } = player
  info.activityShopBuyMap ??= {}
  for (const [rows, purchases] of [
    [DBMgr.data.ShopDB, replies[11301].shopBuyNumMap],
    [DBMgr.data.activityShopDB, info.activityShopBuyMap],
  ] as const) {
    for (const offer of Object.values(rows)) {
      if (isLimited(offer) && offer.limitType !== Limit.LIFETIME)
        purchases[offer.id] = { id: offer.id, buyNum: offer.limitQuantity }
    }
  }
  for (const { id, quotaType, number } of Object.values(DBMgr.data.packageDB)) {
    // A quotaType without an entry in PACK_PERIODS gives undefined, and the pack is left alone, as
    // is one whose number is 0. A weekly pack is stamped with the start of the week, not of the
    // day.
    const period = PACK_PERIODS[quotaType]
    if (period && number > 0) notes.packPurchases[id] = { since: periodStart(player, period), buyNum: number }
  }
}
