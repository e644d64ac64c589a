/*
 * Raises stars, levels and orders of owned heroes against payment. Level and order requests go
 * through growMainHero, which admits main heroes only, runs the step it was given, then calls
 * shareLevels and answers the heroes to update. levelUpTo repeats the single steps, so each of
 * them checks and pays for itself.
 */
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import * as rules from '#modules/hero/levelRules.ts'
import type { GrowthReply } from '#modules/hero/messages.ts'
import { starUpCost } from '#modules/hero/starRules.ts'
import {
  countOf,
  defineFeature,
  ensure,
  Goal,
  owned,
  type Player,
  pay,
  progress,
  shareLevels,
  whole,
} from '#server/kit.ts'

export default defineFeature({
  messages: {
    10202(player, { heroId }) {
      const hero = owned(player.info.heroMap, heroId)
      const cost = starUpCost(hero)
      ensure(cost, '已达最高星级')
      hero.starLv++
      progress(player, Goal.HERO_STAR_UP)
      return { ...pay(player, cost), hero }
    },
    10210: (player, { heroId }) => growMainHero(player, heroId, hero => levelUp(player, hero)),
    10211: (player, { heroId }) => growMainHero(player, heroId, hero => breakThrough(player, hero)),
    // The range starts at the present level, not one above it, since a run may consist of a
    // breakthrough alone.
    10220: (player, { heroId, targetLv }) =>
      growMainHero(player, heroId, hero => levelUpTo(player, hero, whole(targetLv, hero.lv, rules.starCap(hero)))),
    // achievements are patched with every request, so there is nothing to catch up on
    11901: () => ({}),
  },
  exhausted: {
    // An empty list needs its own check, as every() is true for it.
    [Goal.HERO_LEVEL_UP]: ({ info: { mainHeroList = [], heroMap } }) =>
      mainHeroList.length > 0 && mainHeroList.every(id => heroMap[id] && rules.isFullyLevelled(heroMap[id])),
  },
})

function growMainHero(player: Player, heroId: unknown, grow: (hero: HeroRecord) => void): GrowthReply {
  const { info, itemNumMap } = player
  const hero = owned(info.heroMap, heroId)
  ensure(info.mainHeroList?.includes(hero.roleId), '成为主力才能升级')
  grow(hero)
  return { itemNumMap, updateHeroList: [...shareLevels(info), hero] }
}

function levelUp(player: Player, hero: HeroRecord): void {
  ensure(hero.lv < rules.levelCap(hero) && !rules.isFullyLevelled(hero), '已达等级上限')
  // Paid before lv rises, because the cost is read from the hero as he stands.
  pay(player, rules.levelUpCost(hero))
  hero.lv++
  progress(player, Goal.HERO_LEVEL_UP)
}

function breakThrough(player: Player, hero: HeroRecord): void {
  ensure(rules.isBreakthroughDue(hero) && !rules.isFullyLevelled(hero), '现在无法升阶')
  // From order 3 he may go to 4 once no other main hero is below 3.
  ensure(haveAllReached(player, hero.realmLv), '其他主力的境界还不够')
  pay(player, rules.breakthroughCost(hero))
  hero.realmLv++
  progress(player, Goal.HERO_ORDER_UP)
}

function levelUpTo(player: Player, hero: HeroRecord, target: number): void {
  const plan = rules.planOneKey(hero, {
    getItemNum: item => countOf(player, item),
    checkMainHeroMeetUpRealmLv: order => haveAllReached(player, order),
  })
  // a run may end with the breakthrough at its last level
  const lastOrder = plan.lv === target ? plan.realmLv : hero.realmLv
  ensure(target > hero.lv || lastOrder > hero.realmLv, '目标等级有误')
  // Say orderCap is 20 and rises with the breakthrough: going from level 18 to 22 then takes two
  // levels, one breakthrough and two more levels. A step that isn't possible throws, which ends
  // the loop.
  while (hero.lv < target || hero.realmLv < lastOrder) {
    if (hero.lv < rules.orderCap(hero)) levelUp(player, hero)
    else breakThrough(player, hero)
  }
}

/**
 * A listed hero without a record counts as having reached the order, so he blocks nobody.
 */
function haveAllReached({ info }: Player, order: number): boolean {
  return (info.mainHeroList ?? []).every(id => (info.heroMap[id]?.realmLv ?? order) >= order)
}
