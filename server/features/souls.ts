/*
 * Handles the requests on a player's souls: wearing, locking, enhancing, refining, setting back,
 * dissolving and casting them. Handlers first turn an id into a record of `player.info.soulMap`
 * through `soulOf` or `settledSoulOf`, then check the rules, pay, and change that record in place.
 * A refine leaves a pending result on the soul, which has to be accepted or dropped before the
 * handlers that go through `settledSoulOf` take the soul again. Single and bulk enhancement both
 * run through `attempt`, so they share price, odds and progress.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, SoulRecord } from '#model/LoginSnapshot.ts'
import type { Spent } from '#modules/HeroSoul/events.ts'
import { CAST_MATERIALS, MAX_AT_ONCE, SOUL_SLOTS } from '#modules/HeroSoul/kinds.ts'
import * as rules from '#modules/HeroSoul/rules.ts'
import {
  canPay,
  chance,
  count,
  defineFeature,
  ensure,
  ensureUnlocked,
  flag,
  Goal,
  grant,
  ids,
  optional,
  owned,
  type Player,
  pay,
  progress,
  share,
  sumItems,
  whole,
} from '#server/kit.ts'
import { addSoul, ensureSoulsFit, raiseSoul, rollRefine, takeOffSoul, unenhanced, wearSoul } from '#server/souls.ts'
import { embedInVessel, raiseVessel } from '#server/vessels.ts'

export default defineFeature({
  items: {
    [ItemTypeEnums.SOUL]: (player, item) => share(player, 'addSoulResultList', { soul: addSoul(player, item.id) }),
  },

  messages: {
    // these two serve the soul vessels too, whose requests have other members
    10501(player, ask) {
      if (ask.equipIdList === undefined) return raiseVessel(player, ask)
      const { heroId } = owned(player.info.heroMap, ask.heroId)
      const souls = ids(ask.equipIdList, SOUL_SLOTS.length).map(id => soulOf(player, id))
      // Checked before the first soul is worn. Two souls for one slot make the set smaller than
      // the list, and the request is refused with nothing changed.
      ensure(new Set(souls.map(rules.slotOf)).size === souls.length, '同一部位只能装配一个神魂')
      for (const soul of souls) wearSoul(player, heroId, soul)
      return {}
    },

    10502(player, ask) {
      if (ask.equipId !== undefined) return embedInVessel(player, ask)
      const { heroId } = owned(player.info.heroMap, ask.heroId)
      // A request without a type empties all slots, one with a type just that slot.
      for (const slot of optional(ask.type, type => [whole(type)]) ?? SOUL_SLOTS) takeOffSoul(player, heroId, slot)
      return {}
    },

    10514: (player, { id }) => setLock(player, id, true),
    10515: (player, { id }) => setLock(player, id, false),

    10516: (player, { id }) => ({ success: attempt(player, settledSoulOf(player, id)) }),

    10517(player, ask) {
      const souls = ids(ask.idList, SOUL_SLOTS.length).map(id => settledSoulOf(player, id))
      // Without a level in the request, `enhanceTo` has no upper bound and goes on until the souls
      // are full or the materials run out.
      return { expendMap: enhanceTo(player, souls, optional(ask.lv, whole)) }
    },

    10510(player, { id }) {
      const soul = settledSoulOf(player, id)
      ensure(rules.canRefine(soul), '不足4条副属性，无法洗练')
      pay(player, [rules.soulRefineConsume()])
      rollRefine(soul)
      return {}
    },

    10511(player, { id, replace }) {
      const soul = soulOf(player, id)
      ensure(rules.hasPendingRefine(soul), '没有待选择的洗练结果')
      // Accepting moves the pending list and map over to the soul itself. The next line clears the
      // pending ones in either case, and does so with new containers, because emptying the old
      // ones in place would also empty what was just accepted.
      if (flag(replace)) Object.assign(soul, { subAttrList: soul.resetSubAttrList, subAttrMap: soul.resetSubAttrMap })
      Object.assign(soul, { resetSubAttrList: [], resetSubAttrMap: {} })
      return {}
    },

    10512(player, { id }) {
      const soul = settledSoulOf(player, id)
      ensure(rules.canBacktrace(soul), '该神魂无法回溯')
      pay(player, [rules.soulBacktrackConsume()])
      // it hands back what its levels would have added to a transmutation
      const before = rules.yieldOf([soul])
      // The yield has to be taken once before and once after this reset. The difference is
      // granted: an item worth 30 before and 10 after gives back 20, and one that is missing
      // afterwards gives back its full amount.
      Object.assign(soul, { lv: 0, upFailNum: 0, subAttrMap: unenhanced(soul.subAttrList) })
      const after = new Map(rules.yieldOf([soul]))
      grant(
        player,
        before.map(([item, held]) => [item, held - (after.get(item) ?? 0)]),
      )
      return {}
    },

    10513(player, ask) {
      const souls = ids(ask.idList).map(id => settledSoulOf(player, id))
      ensure(souls.length, '请选择要分解的神魂')
      for (const { id, useHeroId, lock } of souls) {
        ensure(!useHeroId && !lock, '装配中或已锁定的神魂不能分解')
        delete player.info.soulMap[id]
      }
      // The records are gone from the map by now, but `souls` still holds them, so their yield can
      // be worked out here.
      const { rewardMap, shareResult } = grant(player, rules.yieldOf(souls))
      return { addItemNumMap: rewardMap, shareResult }
    },

    10518(player, ask) {
      ensureUnlocked(player, Feature.SOULS)
      const [suite, quality, times] = [whole(ask.suitId), whole(ask.quality), count(ask.num, MAX_AT_ONCE)]
      // Highest `maxHarder` reached in a copy, or 0 for a copy without a record; `castGate` uses
      // it to tell whether a recipe is open.
      const passed = (copy: number) => player.replies[12307].copyMap[copy]?.maxHarder ?? 0
      const offers = DBMgr.SoulCastQualityMap[quality] ?? []
      // Takes the first recipe of this quality that covers the suite and has no gate left in its
      // way. An unknown quality has no offers and ends in the refusal below.
      const recipe = offers.find(offer => offer.suit.includes(suite) && !rules.castGate(offer, passed))
      const item = findSoulItem(suite, quality, whole(ask.type))
      ensure(recipe && item, '还不能铸造这个神魂')
      pay(player, [rules.castCost(recipe)], times)
      const { shareResult } = grant(player, [[item, times]])
      // Runs after the grant, so that the new souls are part of what is checked.
      ensureSoulsFit(player)
      return { shareResult }
    },

    10519(player, ask) {
      ensureUnlocked(player, Feature.SOULS)
      const [quality, times] = [whole(ask.quality), count(ask.num, MAX_AT_ONCE)]
      // The request names the quality of the result, so the conversion is found through its target
      // item.
      const conversion = rules.conversions().find(({ target }) => DBMgr.data.itemsDB[target]?.quality === quality)
      ensure(conversion, '无法合成这种残魂')
      pay(player, [[conversion.source, conversion.ratio]], times)
      grant(player, [[conversion.target, times]])
      return {}
    },
  },

  grow(player) {
    // Adds one soul and raises it without cost or chance. The loop ends only because `raiseSoul`
    // increases `lv`.
    const give = (suite: number, quality: number, slot: number, bornWith: number, level = 0) => {
      const soul = addSoul(player, findSoulItem(suite, quality, slot) ?? 0, bornWith)
      while (soul.lv < level) raiseSoul(soul)
      return soul
    }
    const [leader] = player.info.mainHeroList ?? []
    for (const slot of SOUL_SLOTS) {
      // Slot 3, for example, gets suite 3, quality 5, a `bornWith` of 4 and level 7, while slot 6
      // gets suite 2, a `bornWith` of 2 and level 4.
      const soul = give(slot <= 4 ? 3 : 2, 5, slot, slot % 2 ? 4 : 2, 10 - slot)
      if (leader) wearSoul(player, leader, soul)
    }
    for (const { id, number: slots } of Object.values(DBMgr.data.SoulSuiteDB)) {
      // Spreads qualities 1 to 6 and `bornWith` values 0 to 4 over the suites: suite 2 in slot 5
      // gives quality 1 + 7 % 6 = 2 and 7 % 5 = 2.
      for (const slot of slots) give(id, 1 + ((id + slot) % 6), slot, (id + slot) % 5)
    }
    grant(player, [[ItemEnums.SOULSPAR, 20_000], ...CAST_MATERIALS.map(item => [item, 300])])
  },
})

function soulOf(player: Player, id: unknown): SoulRecord {
  ensureUnlocked(player, Feature.SOULS)
  return owned(player.info.soulMap, id, '没有这个神魂')
}

/** A soul without a pending refine. */
function settledSoulOf(player: Player, id: unknown): SoulRecord {
  const soul = soulOf(player, id)
  ensure(!rules.hasPendingRefine(soul), '请先选择洗练结果')
  return soul
}

/**
 * Slot and suite are derived from the item id, so the item table is searched for the one that
 * matches all three. Answers undefined if there is none: casting then refuses, and `grow` falls
 * back to item 0.
 */
function findSoulItem(suite: number, quality: number, slot: number): number | undefined {
  const souls = Object.values(DBMgr.data.itemsDB).filter(
    item => item.type === ItemTypeEnums.SOUL && item.quality === quality,
  )
  return souls.find(({ id: itemId }) => rules.slotOf({ itemId }) === slot && rules.suiteOf({ itemId }) === suite)?.id
}

/** The bag shows souls, and their locks, before the feature opens. */
function setLock({ info }: Player, id: unknown, lock: boolean): object {
  owned(info.soulMap, id, '没有这个神魂').lock = lock
  return {}
}

/** Pays for one attempt at the next level, and answers whether it succeeded. */
function attempt(player: Player, soul: SoulRecord): boolean {
  const step = rules.nextStep(soul)
  ensure(step, '神魂已满级')
  // Materials and progress are booked before the roll, so a failed attempt costs the same and
  // counts toward the goal as well.
  pay(player, step.consume)
  progress(player, Goal.SOUL_ENHANCE)
  const success = chance(rules.successChance(soul))
  if (success) raiseSoul(soul)
  else soul.upFailNum++
  return success
}

/** The lowest soul always goes first, so that short materials are shared evenly. Answers what each one took. */
function enhanceTo(player: Player, souls: readonly SoulRecord[], level = Number.POSITIVE_INFINITY): ById<Spent> {
  const costOf = (soul: SoulRecord) => rules.nextStep(soul)?.consume ?? []
  // Evaluated anew before each attempt, since the last one used up materials. A soul that has
  // become too dear drops out while cheaper ones may go on.
  const canRise = (soul: SoulRecord) => soul.lv < level && !rules.isSoulLvFull(soul) && canPay(player, costOf(soul))
  const lowest = () => souls.filter(canRise).sort((one, other) => one.lv - other.lv)[0]
  const spent: ById<Spent> = {}
  for (let soul = lowest(); soul; soul = lowest()) {
    // The cost must be added up before the attempt, because a success moves the soul to a step
    // with another price.
    spent[soul.id] = sumItems([...Object.entries(spent[soul.id] ?? {}), ...costOf(soul)])
    attempt(player, soul)
  }
  return spent
}
