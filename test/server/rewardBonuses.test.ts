/*
 * Tests four treasures that each raise the pay of one kind of play. Every case earns the same
 * reward twice, first without treasures and then with the one in question, and compares the
 * amounts of a single item. The functions that earn must therefore bring about the same conditions
 * on every call.
 */
import { expect, test } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { RewardBonus } from '#enums/RewardBonus.ts'
import { grant } from '#server/kit.ts'
import { newRole, type Role } from './play.ts'

const { ARENAMONEY, COIN, GONGHUIBI, GUIXUBI } = ItemEnums
const IDLE_SECONDS = 3600

/**
 * Puts the start of both idle times an hour back, in seconds, with nothing banked. Both earnings
 * then cover the same span.
 */
const waitIdle = (role: Role) =>
  role.change(({ notes, now }) => {
    const startTime = Math.floor(now / 1000) - IDLE_SECONDS
    notes.idleSince = startTime
    notes.guixu.idle = { startTime, countedUntil: startTime, banked: 0 }
  })

test.each<[string, number, number, number, number, (role: Role) => Record<string, number> | null | undefined]>([
  [
    '五色石',
    1_000_321,
    RewardBonus.MAIN_ON_HOOK,
    COIN,
    0.1,
    role => {
      waitIdle(role)
      return role.ask(10111).earningeItemMap
    },
  ],
  [
    '引魂蝉',
    1_000_322,
    RewardBonus.GUIXU_ON_HOOK,
    GUIXUBI,
    0.15,
    role => {
      waitIdle(role)
      return role.ask(10707).earningeItemMap
    },
  ],
  [
    '精卫羽',
    1_000_323,
    RewardBonus.ARENA,
    ARENAMONEY,
    0.2,
    role => {
      role.ask(10901)
      role.ask(10906, { location: 1 })
      return role.ask(10907, { isWin: true }).rewardMap
    },
  ],
  [
    '杜康壶',
    1_000_324,
    RewardBonus.GUILDBANQUEST,
    GONGHUIBI,
    0.25,
    role => {
      // Clearing the day lets the same player lay a table a second time.
      role.change(({ notes }) => Object.assign(notes, { banquetDay: 0 }))
      return role.ask(12531, { dish: 1 }).rewardItemMap
    },
  ],
])('%s raises what its kind of play pays, and the client is told what to mark', (_, card, play, item, share, earn) => {
  const role = newRole({ grown: true })
  // Empties the map before granting, so the card arrives as a first copy and no other treasure
  // adds to the result.
  const setTreasures = (cards: number[]) =>
    role.change(player => {
      player.info.gubaoMap = {}
      grant(
        player,
        cards.map(one => [one, 1]),
      )
    })
  setTreasures([])
  const usual = earn(role)?.[item] ?? 0
  setTreasures([card])
  expect(usual).toBeGreaterThan(0)
  // The client gets the share in ten-thousandths, so 0.15 is sent as 1500, under the kind of play
  // and the item.
  expect(role.info.oAMap).toEqual({ [play]: { [item]: 10_000 * share } })
  // The bonus is rounded down by itself: a usual 7 with a share of 0.2 would give 7 + 1 = 8.
  expect(earn(role)?.[item]).toBe(usual + Math.floor(usual * share))
})
