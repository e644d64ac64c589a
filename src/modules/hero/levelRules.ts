import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import type { ById, HeroRecord } from '#model/LoginSnapshot.ts'
import { int, num } from '#utils/num.ts'

// How heroes gain levels and orders. The windows and the local server both go by these.

type Hero = Pick<HeroRecord, 'roleId' | 'lv' | 'realmLv' | 'starLv'>

export const MAIN_HERO_COUNT = 3
/** One key never looks further ahead than so many levels. */
const MAX_ONE_KEY_STEPS = 10_000

export function orderCap({ roleId, realmLv }: Pick<Hero, 'roleId' | 'realmLv'>): number {
  return DBMgr.orderUp(roleId, realmLv)?.gradeUpperLimit ?? 0
}

export function starCap({ roleId, starLv }: Hero): number {
  return DBMgr.heroStarUp(roleId, starLv)?.AdvanceLevel ?? 0
}

export const levelCap = (hero: Hero) => Math.min(orderCap(hero), starCap(hero))

export const isFullyLevelled = ({ lv }: Hero) => lv >= num(DBMgr.setting('ROLE_LV_LIMIT'))

/** He stands at the end of his order, and there is another one. */
export function isBreakthroughDue(hero: Hero): boolean {
  return hero.lv === orderCap(hero) && DBMgr.orderUp(hero.roleId, hero.realmLv + 1) !== undefined
}

export function levelUpCost({ lv }: Pick<Hero, 'lv'>): readonly Pair[] {
  return DBMgr.data.RoleLvUpDB[lv]?.upgradeConsume ?? []
}

export function breakthroughCost({ roleId, realmLv }: Hero): readonly Pair[] {
  return DBMgr.orderUp(roleId, realmLv)?.levelCapItemsID ?? []
}

export interface OneKeyPlan {
  lv: number
  realmLv: number
  /** By item. */
  cost: ById<number>
}

/** What the plan has to know of the player. */
export interface Means {
  getItemNum(item: number): number
  /** Whether all main heroes have reached this order. */
  checkMainHeroMeetUpRealmLv(order: number): boolean
}

/** How far one key takes a hero: up to a stop level, his stars' cap, or the first step that can't be taken. */
export function planOneKey(hero: Hero, means: Means): OneKeyPlan {
  const covers = (price: readonly Pair[], total: ById<number>) =>
    price.every(([item]) => means.getItemNum(int(item)) >= (total[item] ?? 0))
  let plan: OneKeyPlan = { lv: hero.lv, realmLv: hero.realmLv, cost: {} }
  let { cost } = plan
  for (let lv = hero.lv; lv < hero.lv + MAX_ONE_KEY_STEPS; lv++) {
    const level = DBMgr.data.RoleLvUpDB[lv]
    if (!level || lv > starCap(hero)) break
    plan = { ...plan, lv, cost }
    const there = { ...hero, ...plan }
    cost = withPrice(cost, level.upgradeConsume)
    const isLevelPaid = covers(level.upgradeConsume, cost)
    if (lv === orderCap(there)) {
      const price = breakthroughCost(there)
      cost = withPrice(cost, price)
      if (!means.checkMainHeroMeetUpRealmLv(there.realmLv) || !isBreakthroughDue(there) || !covers(price, cost)) break
      plan = { lv, realmLv: there.realmLv + 1, cost: withPrice(plan.cost, price) }
    }
    if (!isLevelPaid || level.node === 1) break
  }
  return plan
}

function withPrice(total: ById<number>, price: readonly Pair[]): ById<number> {
  const sum = { ...total }
  for (const [item, count] of price) if (int(count)) sum[item] = (sum[item] ?? 0) + int(count)
  return sum
}
