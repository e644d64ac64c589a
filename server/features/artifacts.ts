/*
 * Raises the artifacts of heroes: levels, realm breaks, stars and the recast lines that stars
 * open. Each handler first fetches the weapon through openArtifact, which checks the feature's
 * unlock, or through mainArtifact, which also asks for a main hero. Costs come from the rules
 * module and go through pay, while the weapon records are changed in place. A recast takes two
 * requests: 10205 stores a rolled line beside the current one, and 10212 takes or drops it.
 */
import { Feature } from '#enums/Feature.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, LoginAdditionInfo, WeaponRecord, WeaponRefitRecord } from '#model/LoginSnapshot.ts'
import { breakCost, isAtCap, levelCost, openedAt, recastCost, starRowOf } from '#modules/yibao/rules.ts'
import {
  between,
  canPay,
  defineFeature,
  ensure,
  ensureUnlocked,
  flag,
  Goal,
  owned,
  type Player,
  pay,
  pick,
  progress,
  shareWeaponLevels,
  tellWorld,
} from '#server/kit.ts'

/** His line is not left to chance, so that all grown players are equally strong. */
const GROWN = { lv: 8, realmLv: 1, stars: 2, affix: { refitId: 14, value: 8000 } }

/** Red: everybody hears of such a line. */
const FAMOUS_QUALITY = 6

export default defineFeature({
  messages: {
    10203: (player, { heroId }) => enhance(player, heroId, 1),
    // With no limit of its own, the loop in enhance ends only at the level cap or when the next
    // level can't be paid.
    10219: (player, { heroId }) => enhance(player, heroId, Number.POSITIVE_INFINITY),
    10218(player, { heroId }) {
      const weapon = mainArtifact(player, heroId)
      const cost = breakCost(weapon)
      ensure(cost, '神兵已无法再突破')
      ensure(isAtCap(weapon), '神兵尚未达到等级上限')
      pay(player, cost)
      // Raised only after breakCost and isAtCap have read the old realm, as both judge the weapon
      // by its present state.
      weapon.realmLv++
      return enhanced(player, weapon)
    },
    10204(player, { heroId }) {
      const weapon = openArtifact(player, heroId)
      const star = starRowOf(weapon.heroId, weapon.starLv)
      // Two rows are needed: the current one holds the price and the hero's star limit, and the
      // next one proves that there is a higher star.
      ensure(star && starRowOf(weapon.heroId, weapon.starLv + 1), '神兵已满星')
      ensure(owned(player.info.heroMap, heroId).starLv >= star.limitRoleStar, '英雄星级不足')
      // The fields are evaluated in order, so pay runs before addStar raises the star.
      return { ...pay(player, star.requireStarItemsID), weapon, addWeaponRefitMap: addStar(player.info, weapon) }
    },
    10205(player, { heroId, location }) {
      const weaponRefit = lineOf(player, heroId, location)
      const { refitId, value } = rollAffix()
      // The current line stays in force while the result waits in these two fields. Another recast
      // overwrites a waiting result.
      Object.assign(weaponRefit, { newRefitId: refitId, newValue: value })
      if (DBMgr.data.WeaponRefitDB[refitId]?.quality === FAMOUS_QUALITY) {
        tellWorld(player, ChatNews.ARTIFACT_LINE, { refitId })
      }
      return { ...pay(player, recastCost()), weaponRefit }
    },
    10212(player, { heroId, location, isNew }) {
      const weaponRefit = lineOf(player, heroId, location)
      const { newRefitId, newValue } = weaponRefit
      // A newRefitId of 0 means that nothing is waiting.
      ensure(newRefitId, '没有待选择的重铸结果')
      // With refitId 3 and newRefitId 14, accepting leaves 14 and declining leaves 3. Either way
      // the waiting fields go back to 0 below.
      if (flag(isNew)) Object.assign(weaponRefit, { refitId: newRefitId, value: newValue })
      return { weaponRefit: Object.assign(weaponRefit, { newRefitId: 0, newValue: 0 }) }
    },
  },
  grow({ info }) {
    for (const weapon of Object.values(info.weaponMap)) {
      Object.assign(weapon, { lv: GROWN.lv, realmLv: GROWN.realmLv })
      // Stars are added one by one so that each line opened on the way is recorded. A weapon with
      // 2 or more stars is left alone.
      while (weapon.starLv < GROWN.stars) addStar(info, weapon, () => GROWN.affix)
    }
  },
})

function openArtifact(player: Player, heroId: unknown): WeaponRecord {
  // one hero with enough stars opens the artifacts of all
  ensureUnlocked(player, Feature.ARTIFACTS)
  return owned(player.info.weaponMap, heroId, '这位英雄没有神兵')
}

function mainArtifact(player: Player, heroId: unknown): WeaponRecord {
  const weapon = openArtifact(player, heroId)
  // Compares the record's own heroId, because the one asked for is untyped and includes matches
  // strictly.
  ensure(player.info.mainHeroList?.includes(weapon.heroId), '只有主力英雄能强化神兵')
  return weapon
}

function lineOf(player: Player, heroId: unknown, location: unknown): WeaponRefitRecord {
  return owned(player.info.weaponRefitMap[openArtifact(player, heroId).heroId], location, '重铸属性尚未解锁')
}

/** Gains at least one level, and up to so many while the order and the materials allow it. */
function enhance(player: Player, heroId: unknown, most: number) {
  const weapon = mainArtifact(player, heroId)
  const nextCost = () => (isAtCap(weapon) ? undefined : levelCost(weapon))
  const from = weapon.lv
  let cost = nextCost()
  ensure(cost, '神兵已达到等级上限')
  // The first level goes straight to pay. Later ones are tested with canPay, so running short just
  // ends the loop. With most at 1, the test 1 < 1 stops it after one level.
  do {
    pay(player, cost)
    weapon.lv++
    cost = nextCost()
  } while (cost && weapon.lv - from < most && canPay(player, cost))
  progress(player, Goal.ARTIFACT_LEVEL_UP, weapon.lv - from)
  return enhanced(player, weapon)
}

function enhanced({ info, itemNumMap }: Player, weapon: WeaponRecord) {
  return { itemNumMap, updateWeaponList: [weapon, ...shareWeaponLevels(info)] }
}

/** Answers the recast line that the star opens, if it opens one. */
function addStar(
  { weaponRefitMap }: LoginAdditionInfo,
  weapon: WeaponRecord,
  roll = rollAffix,
): ById<WeaponRefitRecord> {
  weapon.starLv++
  // Reads the star just reached, so the increment has to come first.
  const { line } = openedAt(weapon.heroId, weapon.starLv)
  if (!line) return {}
  const opened = { [line]: { location: line, ...roll(), newRefitId: 0, newValue: 0 } }
  // Keeps the lines opened earlier. For a hero without any, spreading undefined adds nothing.
  weaponRefitMap[weapon.heroId] = { ...weaponRefitMap[weapon.heroId], ...opened }
  return opened
}

function rollAffix(): Pick<WeaponRefitRecord, 'refitId' | 'value'> {
  const { id, valueRange } = pick(Object.values(DBMgr.data.WeaponRefitDB), ({ weight }) => weight)
  // A range with a single number gives that number every time.
  const [lowest = 0, highest = lowest] = valueRange
  return { refitId: id, value: between(lowest, highest) }
}
