/*
 * Runs a wishing draw: the player fixes a wish for each slot, then pays for one roll or ten, and
 * the rolls share one count toward a guaranteed main wish. State lives in notes.heavenlyGate,
 * where 14453 stores the wishes, 14451 refuses to draw without them, and rollOne moves
 * guaranteeNum. The badge points out an unlocked gate without wishes.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { HeavenlyGateInfo } from '#modules/heavenlyGateSummon/HeavenlyGateSummonModel.ts'
import {
  artifactDay,
  CALL_TYPES,
  GATE_SLOTS,
  gateGuarantee,
  gateOdds,
  gatePool,
  gatePrice,
  giftId,
} from '#modules/heavenlyGateSummon/rules.ts'
import { itemsOfDrop, lineUps, toPrice } from '#modules/summon/rules.ts'
import { tellLegends } from '#server/heroPools.ts'
import {
  between,
  defineFeature,
  ensure,
  ensureUnlocked,
  entries,
  grant,
  isUnlocked,
  type Player,
  pay,
  pick,
  serverDay,
  whole,
} from '#server/kit.ts'
import { int } from '#utils/num.ts'
import { isPackOnSale } from './packs.ts'

declare module '#server/types.ts' {
  interface Notes {
    /**
     * giftID is left out because 14450 works it out on each request.
     */
    heavenlyGate: Omit<HeavenlyGateInfo, 'giftID'> & { wishHeroMap: object }
  }
}

const MAIN_SLOT = 1
/** Percent of the wishes that go to each slot. Text 2339 names them. */
const WISH_SHARES = { 1: 50, 2: 25, 3: 25 }
const NO_WISHES_BADGE = 140

const gate = ({ notes }: Player) => notes.heavenlyGate
/**
 * Looking at the main slot is enough, as 14453 and grow write all slots at once.
 */
const hasWishes = (player: Player) => MAIN_SLOT in gate(player).wishHeroMap

export default defineFeature({
  notes: { heavenlyGate: { wishHeroMap: {}, tenNum: 0, guaranteeNum: 0 } },
  messages: {
    14450: player => ({ ...gate(player), giftID: isPackOnSale(player, giftId()) ? giftId() : 0 }),

    14451(player, { callType }) {
      const isTen = whole(callType, CALL_TYPES.one, CALL_TYPES.ten) === CALL_TYPES.ten
      ensureUnlocked(player, Feature.HEAVENLY_GATE)
      ensure(hasWishes(player), '请先许下心愿')
      pay(player, [gatePrice(isTen ? 'ten' : 'one')])
      // the first ten-draw holds the main wish, at any of its places
      const promised = isTen && !gate(player).tenNum ? between(0, 9) : undefined
      // Rolls run in order and share guaranteeNum. If promised is 3 and no later roll gives the
      // main wish, the count is 0 after index 3 and 6 at the end of the ten. For a single roll
      // promised is undefined, which no index equals.
      const recallDropList = Array.from({ length: isTen ? 10 : 1 }, (_, n) => [...rollOne(player, n === promised)])
      if (isTen) gate(player).tenNum++
      const { shareResult } = grant(player, recallDropList)
      tellLegends(player)
      return { guaranteeNum: gate(player).guaranteeNum, recallDropList, shareResult }
    },

    14453(player, ask) {
      ensureUnlocked(player, Feature.HEAVENLY_GATE)
      const wishHeroMap = Object.fromEntries(entries(ask.wishHeroMap, whole, GATE_SLOTS.length))
      const wishes = GATE_SLOTS.map(slot => wishHeroMap[slot])
      const allowed = wishable(player)
      // A missing slot shows up as undefined, and a repeated wish makes the set smaller than the
      // list.
      ensure(!wishes.includes(undefined) && new Set(wishes).size === wishes.length, '请选择三个不同的心愿')
      ensure(
        wishes.every(wish => allowed.includes(wish)),
        '不能许下这个心愿',
      )
      gate(player).wishHeroMap = wishHeroMap
    },
  },

  badges: player => ({ [NO_WISHES_BADGE]: !hasWishes(player) && isUnlocked(player, Feature.HEAVENLY_GATE) }),

  grow(player) {
    const wishes = wishable(player)
    // Slot 1 takes index 2 of the offer, and so on. A slot past its end holds 0, which hasWishes
    // still accepts.
    gate(player).wishHeroMap = Object.fromEntries(GATE_SLOTS.map(slot => [slot, wishes[slot + 1] ?? 0]))
  },
})

/** All that the wish window offers. */
function wishable(player: Player): (number | undefined)[] {
  return [
    ...itemsOfDrop(DBMgr.setting('HEAVENLYGATESUMMON_ORANGE')),
    ...lineUps().flatMap(({ hero }) => hero.map(id => DBMgr.idToItemId(id))),
    ...(serverDay(player) >= artifactDay() ? itemsOfDrop(DBMgr.setting('HEAVENLYGATESUMMON_WEAPONS')) : []),
  ]
}

/** Only the main wish starts the count toward the guarantee anew. */
function rollOne(player: Player, isPromised: boolean): readonly [item: number, count: number] {
  const state = gate(player)
  const odds = gateOdds()
  const [prize, ...rest] = gatePool()
  // Counts this roll before the comparison: with a guarantee of 50, the roll that finds 49 is due.
  state.guaranteeNum++
  const isDue = isPromised || state.guaranteeNum >= gateGuarantee()
  const group = isDue ? 'wish' : pick(['wish', 'prize', 'rest'] as const, name => odds[name])
  if (group === 'prize') return toPrice(prize)
  if (group === 'rest') return toPrice(pick(rest, ([, , weight]) => int(weight)))
  const slot = isDue ? MAIN_SLOT : pick(GATE_SLOTS, one => WISH_SHARES[one])
  // Covers every way to the main wish: promised, guaranteed or by luck.
  if (slot === MAIN_SLOT) state.guaranteeNum = 0
  return [state.wishHeroMap[slot] ?? 0, 1]
}
