/*
 * Manages the player's treasures in `gubaoMap`: they come from synthesis or cards, gain levels and
 * stars, and count together for the star of a suite. Whatever adds a treasure here goes through
 * `giveTreasure`, and both ways of raising one first pass `cultivated`. The handlers leave the
 * skill counts and bonuses alone, since the `afterRequest` hook works them out anew from the
 * current state. On a new day the gifts of all held perks go out in a single mail.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { TreasureKind, TreasureSkillType } from '#enums/TreasureKind.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, GubaoRecord } from '#model/LoginSnapshot.ts'
import {
  donorFragments,
  levelPrice,
  MAX_CONVERTED,
  SKYFIRE,
  skyfireRatio,
  starPrice,
  sumOf,
} from '#modules/gubao/rules.ts'
import {
  count,
  defineFeature,
  ensure,
  ensureUnlocked,
  entries,
  Goal,
  grant,
  grantFragments,
  owned,
  type Player,
  pay,
  progress,
  reached,
  row,
  sendMail,
  share,
  whole,
} from '#server/kit.ts'
import { heldPerks, rewardBonuses } from '#server/treasures.ts'
import { int } from '#utils/num.ts'

/** A grown player's treasures have all numbers of stars, and he has yet to activate these. */
const STILL_MISSING = [106, 107, 119, 202, 302, 304, 305, 306, 307, 308, 309, 311, 312, 313, 314, 315]

export default defineFeature({
  info: { gubaoSuiteMap: {}, oAMap: {} },
  messages: {
    11602(player, ask) {
      ensureUnlocked(player, Feature.TREASURES)
      const treasure = row('GubaoDB', ask.id)
      ensure(!player.info.gubaoMap[treasure.id], '已拥有该古宝')
      ensure(!treasure.time, '限时古宝无法合成')
      return { ...pay(player, [[treasure.debrisId, treasure.synthesisNum]]), addGubao: giveTreasure(player, treasure) }
    },

    11603(player, ask) {
      const { gubao } = cultivated(player, ask.id)
      ensure(gubao.lv < DBMgr.getGubaoMaxLv(gubao.id), '已达最高等级')
      // The price is that of the level being left, so it must be read and paid before the level
      // goes up.
      const paid = pay(player, levelPrice(gubao.lv))
      gubao.lv++
      progress(player, Goal.TREASURE_UPGRADE)
      return { ...paid, gubao }
    },

    11604(player, ask) {
      const { gubao, treasure } = cultivated(player, ask.id)
      // No price means that there is no further star.
      const price = starPrice(treasure, gubao.starLv)
      ensure(price, '已达最高星级')
      const [ownItem, ownCount] = price.own
      // The chosen fragments by item id, the player's own fragments of this treasure among them.
      const offered: ById<number> = Object.fromEntries(entries(ask.qualityConsume, count))
      ensure((offered[ownItem] ?? 0) >= ownCount, '古宝碎片不足')
      // The total must match exactly, so surplus fragments are refused and not swallowed. With 10
      // of its own and 5 extra asked, the offer must hold 15.
      ensure(sumOf(offered) === ownCount + (price.extra?.count ?? 0), '所选碎片数量不符')
      const donors = price.extra ? donorFragments(price.extra.quality, player.info.gubaoMap) : []
      for (const [item, given] of Object.entries(offered)) {
        // Its own fragments cannot stand in for the extra ones unless they are donors themselves.
        // With 10 own and 5 extra asked, 11 own and 4 donors pass both checks above and fail here.
        ensure(donors.includes(int(item)) || (int(item) === ownItem && given === ownCount), '所选碎片不能作为材料')
      }
      const paid = pay(player, [...price.items, ...Object.entries(offered)])
      gubao.starLv++
      progress(player, Goal.TREASURE_UPGRADE)
      return { ...paid, gubao }
    },

    11605(player, ask) {
      ensureUnlocked(player, Feature.TREASURES)
      const quality = whole(ask.quality)
      const times = count(ask.num, MAX_CONVERTED)
      const grade = SKYFIRE.findIndex(item => DBMgr.data.itemsDB[item]?.quality === quality)
      // One grade is made from the grade below. The lowest grade has no source, and an unknown
      // quality gives index -1, which finds neither item, so both cases end at the check that
      // follows.
      const [source, made] = [SKYFIRE[grade - 1], SKYFIRE[grade]]
      ensure(source && made, '无法合成该品质的天火')
      pay(player, [[source, skyfireRatio(grade)]], times)
      grant(player, [[made, times]])
    },

    11606(player, ask) {
      ensureUnlocked(player, Feature.TREASURES)
      const { id: suiteId, number: members, suiteLevel } = row('GubaoSuiteDB', ask.suiteId)
      const { gubaoMap, gubaoSuiteMap } = player.info
      // A member that the player lacks counts as 0 stars and so holds back the whole suite.
      const lowestStar = Math.min(...members.map(id => gubaoMap[id]?.starLv ?? 0))
      // The highest threshold that every member has reached. Members with 5, 3 and 4 stars and
      // thresholds 1, 3 and 5 give 3. If none is reached the 0 remains, and the check below
      // refuses it.
      const star = Math.max(0, ...suiteLevel.filter(threshold => threshold <= lowestStar))
      // Only a rise is accepted, so the same star cannot be activated twice.
      ensure(star > (gubaoSuiteMap?.[suiteId]?.star ?? 0), '尚未满足激活条件')
      const gubaoSuite = { suiteId, star }
      player.info.gubaoSuiteMap = { ...gubaoSuiteMap, [suiteId]: gubaoSuite }
      return { gubaoSuite }
    },
  },
  items: {
    [ItemTypeEnums.GUBAO](player, card) {
      const treasure = row('GubaoDB', card.param[0])
      // A treasure with a time is never a duplicate: another card goes to `giveTreasure`, which
      // extends it. A permanent one that is already held turns into fragments, and the shared
      // result then has no `addGubao`.
      const isDuplicate = player.info.gubaoMap[treasure.id] && !treasure.time
      const addGubao = isDuplicate ? undefined : giveTreasure(player, treasure)
      if (isDuplicate) grantFragments(player, card.id)
      share(player, 'addGubaoResultList', { id: treasure.id, addGubao })
    },
  },
  afterRequest(player) {
    countSkills(player)
    player.info.oAMap = rewardBonuses(player)
  },
  newDay(player) {
    const gifts = heldPerks(player, TreasureSkillType.DAILY_GIFT)
    const [first] = gifts
    // Without a gift perk there is no mail. With a single one, its treasure gives the mail its
    // title.
    if (!first) return
    sendMail(player, {
      title: gifts.length > 1 ? '古宝的馈赠' : `${first.treasure.name}的馈赠`,
      text: gifts.map(({ treasure, skill }) => `${treasure.name}${skill.describe}`).join('\n'),
      reward: gifts.map(({ skill }) => skill.skillParameter),
    })
  },
  grow(player) {
    for (const treasure of Object.values(DBMgr.data.GubaoDB)) {
      if (STILL_MISSING.includes(treasure.id) || player.info.gubaoMap[treasure.id]) continue
      const record = giveTreasure(player, treasure)
      // Spreads the stars over the range from 1 to the treasure's maximum. Id 101 with a maximum
      // of 5 gives 1 + 103 % 5 = 4.
      record.starLv = 1 + ((treasure.id + 2) % DBMgr.gubaoMaxStarLv(treasure.id))
    }
    countSkills(player)
  },
})

/** A second card of a treasure that is held for a time adds its time to what is left. */
function giveTreasure({ info, now }: Player, { id, time }: Row<'GubaoDB'>): GubaoRecord {
  // A record that exists is used again, so its level and stars outlast a renewal.
  const record: GubaoRecord = info.gubaoMap[id] ?? { id, lv: 0, starLv: 1 }
  // With 100 seconds left, a card of 3600 seconds ends 3700 seconds from now. If the time has
  // already run out, it counts from now and not from the old end.
  if (time) record.expireTime = Math.max(now, record.expireTime ?? 0) + time * SECOND_MS
  info.gubaoMap[id] = record
  return record
}

/** One of the player's treasures that can gain levels and stars. */
function cultivated(player: Player, id: unknown) {
  ensureUnlocked(player, Feature.TREASURE_CULTIVATION)
  const treasure = row('GubaoDB', id)
  ensure(treasure.type !== TreasureKind.SPECIAL, '特殊古宝无法培养')
  return { treasure, gubao: owned(player.info.gubaoMap, id, '尚未拥有该古宝') }
}

/**
 * How often the condition of each ancient treasure's skill is met; what was done before it was found counts too. The
 * skills of its earlier stars are kept up to date as well, since item tips show a treasure at its first star.
 */
function countSkills(player: Player): void {
  const { gubaoMap, gubaoSkillMap } = player.info
  for (const { id, starLv } of Object.values(gubaoMap)) {
    const treasure = DBMgr.data.GubaoDB[id]
    if (treasure?.type !== TreasureKind.ANCIENT) continue
    for (let star = 1; star <= starLv; star++) {
      // The skills of one treasure lie in consecutive rows, one for each star: with 500 as its
      // first skill, star 3 reads row 502.
      const skill = DBMgr.data.GubaoSkillDB[treasure.skill + star - 1]
      if (!skill?.conditionType) continue
      // Only complete fulfilments count. With 10 asked and 37 reached this is 3, and an
      // `effectFrequency` of 2 then caps it at 2.
      const met = Math.floor(reached(player, skill.conditionType) / int(skill.conditionParameter[0], 1))
      const effectNum = Math.min(met, skill.effectFrequency)
      // The entry is replaced only when its count differs, so unchanged skills keep their objects
      // although this runs after requests.
      if (gubaoSkillMap[skill.id]?.effectNum !== effectNum) gubaoSkillMap[skill.id] = { effectNum }
    }
  }
}
