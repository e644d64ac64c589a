/*
 * Draws artifacts one or five at a time, with a guarantee counter and wishes that take a share of
 * the draws. The state is the reply of 14401 itself, so whatever the handlers change there is what
 * the client receives. `bringUpToDate` derives the open wish slots and the list of owned
 * artifacts, and has to run after the number of draws has changed, as `draw` and `grow` do.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { itemsOfDrop } from '#modules/summon/rules.ts'
import {
  type ForgeKind,
  forgeGuarantee,
  forgePrice,
  forgeTiers,
  isOrangeArtifact,
  wishLocks,
} from '#modules/weaponSummon/rules.ts'
import type { ForgeInfo } from '#modules/weaponSummon/WeaponSummonModel.ts'
import {
  chance,
  defineFeature,
  ensure,
  ensureUnlocked,
  entries,
  Goal,
  grant,
  owned,
  type Player,
  pay,
  pick,
  progress,
  row,
  whole,
} from '#server/kit.ts'
import { int } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Replies {
    14401: ForgeInfo
  }
}

const DRAWS = { one: 1, five: 5 }
/** Ten-thousandths of the artifacts that are one of the wishes. Text 2188 names it. */
const WISH_SHARE = 5000
const EMPTY_WISH_BADGE = 141

const forge = ({ replies }: Player) => replies[14401]
const wishable = () => itemsOfDrop(DBMgr.setting('WEAPONSUMMON_WISHPOOL'))
/**
 * An empty slot holds 0 and is left out, so several empty slots do not count as a repeated wish.
 */
const wishesOf = (player: Player) => Object.values(forge(player).wishMap).flatMap(({ wishItem }) => wishItem || [])

export default defineFeature({
  replies: { 14401: { wishMap: {}, summonNum: 0, guaranteePro: 0, itemIdList: [] } },
  messages: {
    14401: bringUpToDate,
    14402: player => draw(player, 'one'),
    14403: player => draw(player, 'five'),

    14404(player, { changeMap }) {
      for (const [slot, artifact] of entries(changeMap, whole)) {
        // A 0 is let through because it clears the slot.
        ensure(!artifact || wishable().includes(artifact), '不能许愿这件神兵')
        owned(forge(player).wishMap, slot, '心愿位尚未解锁').wishItem = artifact
      }
      // Compared only after all slots are set. A check within the loop would refuse two wishes
      // that change places, since one of them is there twice for a moment.
      ensure(new Set(wishesOf(player)).size === wishesOf(player).length, '心愿不能重复')
    },
  },

  badges: player => ({ [EMPTY_WISH_BADGE]: Object.values(forge(player).wishMap).some(({ wishItem }) => !wishItem) }),

  /** One wish is made, one slot is empty, the last still locked. */
  grow(player) {
    // Just enough draws for the second slot, which `bringUpToDate` then opens. It leaves the wish
    // of slot 1 alone.
    forge(player).summonNum = wishLocks()[1] ?? 0
    forge(player).wishMap[1] = { wishItem: wishable()[0] ?? 0 }
    bringUpToDate(player)
  },
})

function bringUpToDate(player: Player): ForgeInfo {
  const info = forge(player)
  for (const [index, draws] of wishLocks().entries()) {
    // Slots count from 1. With locks at 0, 10 and 30, 12 draws open slots 1 and 2. A slot that is
    // open already keeps its wish.
    if (info.summonNum >= draws) info.wishMap[index + 1] ??= { wishItem: 0 }
  }
  // an item that is used up keeps its count of 0
  info.itemIdList = wishable().filter(artifact => artifact in player.info.itemNumMap)
  return info
}

function draw(player: Player, kind: ForgeKind) {
  ensureUnlocked(player, Feature.ARTIFACT_SUMMON)
  pay(player, [forgePrice(kind)])
  // Every roll is made and granted before the next, so the guarantee can fall due in the middle of
  // five.
  const dropList = Array.from({ length: DRAWS[kind] }, () => grant(player, [rollOne(player)]).rewardMap)
  forge(player).summonNum += DRAWS[kind]
  progress(player, Goal.ARTIFACT_SUMMON, DRAWS[kind])
  bringUpToDate(player)
  return { dropList, shareResult: player.shareResult }
}

function rollOne(player: Player): [item: number, count: number] {
  const info = forge(player)
  const tiers = forgeTiers()
  info.guaranteePro++
  // The counter includes this roll: with a guarantee of 50, the 50th roll in a row without an
  // orange artifact is limited to the first tier. Otherwise the rates decide among all tiers.
  const [drop] = pick(info.guaranteePro >= forgeGuarantee() ? tiers.slice(0, 1) : tiers, ([, rate]) => rate)
  const goods = row('dropDB', drop).itemid.map(entry => entry.map(value => int(value)))
  const wished = goods.filter(([item = 0]) => wishesOf(player).includes(item))
  const others = goods.filter(entry => !wished.includes(entry))
  // Wishes get half of the rolls, but only in a drop that contains one. If it contains nothing
  // else, the wish is certain, since there would be nothing else to pick from.
  const isWish = wished.length > 0 && (!others.length || chance(WISH_SHARE))
  const [item = 0, count = 0] = pick(isWish ? wished : others, ([, , weight = 0]) => weight)
  // Any orange artifact starts the count again, also one that came before the guarantee.
  if (isOrangeArtifact(item)) info.guaranteePro = 0
  return [item, count]
}
