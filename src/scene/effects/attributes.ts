import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { WHOLE } from '#utils/num.ts'
import { roundDown } from '../chance.ts'
import { EffectType } from '../kinds.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import type { SkillEffectVo } from '../vos/SkillEffectVo.ts'
import { paramsOf } from './params.ts'

/** Where a parameter row names the attribute that it changes. */
const CHANGED = 1

/** Every read of an attribute comes here, so the sums are kept until an attribute effect comes or goes. */
export function attributeAddition(vo: RoleVo, key: string): number {
  if (vo._buffattdirty) {
    vo._buffattdirty = false
    vo._buffatt = sumAdditions(vo)
  }
  return vo._buffatt[key] ?? 0
}

function sumAdditions(vo: RoleVo): ById<number> {
  const sums: ById<number> = {}
  for (const effect of vo.heldEffects) {
    if (!changesAttributes(effect.base)) continue
    for (const row of effect.base.effectType2Par) {
      const key = String(row[CHANGED])
      const amount =
        effect.base.effectType2 === EffectType.Attribute ? byStacks(effect, row) : byLostHealth(vo, row, sums)
      sums[key] = (sums[key] ?? 0) + amount
    }
  }
  return sums
}

/** The row is [who, attribute changed, attribute read, percent, flat]. */
function byStacks(effect: SkillEffectVo, row: readonly Num[]): number {
  const [who, , , percent, flat] = paramsOf(row)
  const read = effect.fighter(who).vo.prewarAtt(String(row[2]))
  return (flat + (read * percent) / WHOLE) * effect.superpositionNum
}

/** The row is [step of lost health, attribute, percent for each step, flat]. */
function byLostHealth(vo: RoleVo, row: readonly Num[], sums: ById<number>): number {
  const [step, , percent, flat] = paramsOf(row)
  const maximum = roundDown(vo.prewarAtt('hp') + (sums.hp ?? 0))
  if (step <= 0 || maximum <= 0) return flat
  const lost = Math.floor((WHOLE * (maximum - vo.curHp)) / maximum)
  return flat + (vo.prewarAtt(String(row[CHANGED])) * Math.floor(lost / step) * percent) / WHOLE
}

function changesAttributes({ effectType2 }: Row<'SkillEffectDB'>): boolean {
  return effectType2 === EffectType.Attribute || effectType2 === EffectType.AttributeByLostHealth
}

/** The bearer's share of health, if this effect's coming or going changes the maximum. */
export function healthShareToKeep({ base, target: { vo } }: SkillEffectVo): number | undefined {
  const changesHealth =
    base.effectType2 === EffectType.Attribute && base.effectType2Par.some(row => row[CHANGED] === 'hp')
  return changesHealth && !vo.isAll && vo.hp > 0 ? vo.curHp / vo.hp : undefined
}

/** An effect has come, grown or gone. */
export function attributesChanged(vo: RoleVo, row: Row<'SkillEffectDB'>, healthShare?: number): void {
  if (!changesAttributes(row)) return
  vo._buffattdirty = true
  if (vo.isAll || vo.isHangUp) return
  // Rounding must not kill who was alive.
  if (healthShare !== undefined) vo.curHp = Math.max(roundDown(vo.hp * healthShare), 1)
  else if (vo.curHp > vo.hp) vo.curHp = vo.hp
  else return
  vo.view.updateHp()
}
