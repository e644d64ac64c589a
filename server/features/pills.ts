/*
 * Lets a hero eat pills that add to him for good, singly or all at once, and gives them back for a
 * fee. The counts lie in info.pelletInfoMap by hero, star stage and pill. Both ways of eating take
 * their doses from reachedDoses and book them through eat, so the star requirement and the payment
 * are the same for both.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { HeroModel } from '#modules/hero/HeroModel.ts'
import { type Dose, dosesOf, eatableOf, eatenOf, resetFee } from '#modules/hero/pillRules.ts'
import { defineFeature, ensure, ensureUnlocked, grant, owned, type Player, pay, whole } from '#server/kit.ts'

export default defineFeature({
  messages: {
    13921(player, { heroId, pelletId, starlv }) {
      const hero = owned(player.info.heroMap, heroId)
      // Pill and star must match together, since the same pill can have a separate count at
      // another star stage.
      const dose = reachedDoses(player, hero).find(
        ({ pill, star }) => pill === whole(pelletId) && star === whole(starlv),
      )
      ensure(dose, '还不能服用这种灵丹')
      ensure(eatenOf(player.info, hero.roleId, dose) < dose.limit, '已达服用上限')
      eat(player, hero, dose, 1)
    },
    13922(player, { heroId }) {
      const hero = owned(player.info.heroMap, heroId)
      const eatable = (dose: Dose) => eatableOf(player.info, hero.roleId, dose)
      const doses = reachedDoses(player, hero)
      ensure(doses.some(eatable), '没有可服用的灵丹')
      // The amount is worked out anew for each dose, after the earlier ones have been paid for, so
      // two stages that use the same pill do not both count on the same stock.
      for (const dose of doses) eat(player, hero, dose, eatable(dose))
    },
    13923(player, { heroId }) {
      const { pelletInfoMap } = player.info
      const stages = owned(pelletInfoMap, heroId, '尚未服用灵丹')
      // Flattens the stages into item pairs. Two of pill 9 at one stage and one at another become
      // ['9', 2] and ['9', 1], and both are granted.
      const pills = Object.values(stages).flatMap(stage => Object.entries(stage).map(([pill, { num }]) => [pill, num]))
      pay(player, [resetFee()])
      // The counts are deleted after the fee is paid and before the pills are returned; pills was
      // built beforehand and does not depend on them.
      delete pelletInfoMap?.[whole(heroId)]
      const { rewardMap, shareResult } = grant(player, pills)
      return { itemNumMap: rewardMap, shareResult }
    },
  },
})

/** The pills of all stages that the hero has the stars for. */
function reachedDoses(player: Player, hero: HeroRecord): Dose[] {
  ensure(HeroModel.heroQualityCanEat(hero.roleId), '该英雄无法服用灵丹')
  ensureUnlocked(player, Feature.PILLS, hero)
  return (DBMgr.roleAttributePill(hero.roleId) ?? []).filter(({ star }) => star <= hero.starLv).flatMap(dosesOf)
}

function eat(player: Player, { roleId }: HeroRecord, dose: Dose, count: number): void {
  // A dose of which nothing can be eaten leaves no trace: no payment and no empty entry.
  if (!count) return
  const { info } = player
  const stages = info.pelletInfoMap?.[roleId]
  // Holds the new total and not the increase: 2 eaten and 1 more are stored as 3. The copies also
  // cover a hero or stage without any record.
  const stage = { ...stages?.[dose.star], [dose.pill]: { num: eatenOf(info, roleId, dose) + count } }
  pay(player, [[dose.pill, count]])
  info.pelletInfoMap = { ...info.pelletInfoMap, [roleId]: { ...stages, [dose.star]: stage } }
}
