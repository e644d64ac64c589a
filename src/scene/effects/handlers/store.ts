/*
 * Finds effects held by the target, by id, category or type, and removes, restarts, rewinds or
 * restacks them, or puts new ones on the target. Removals go through vo.removeBuff and additions
 * through target.addBuff, so the collections themselves aren't edited here.
 */
import { SkillModel } from '#model/SkillModel.ts'
import { drawFrom } from '../../chance.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'
import { paramsOf } from '../params.ts'

// Effects that apply, change or remove other effects.

/** The bearer's effects that the first parameter row lists. */
function listed({ target, ids }: SkillEffectVo): SkillEffectVo[] {
  return ids.flatMap(id => target.vo.buffs[id] ?? [])
}

export function cleanse({ target: { vo }, params: [category, id] }: SkillEffectVo): void {
  for (const held of vo.heldEffects) {
    // A category above zero decides alone; the id counts only without one.
    if (category > 0 ? held.base.effectType1 === category : held.base.id === id) vo.removeBuff(held, true)
  }
}

export function cleanseAtRandom(effect: SkillEffectVo): void {
  const { vo } = effect.target
  const [category, most] = effect.params
  // The cleansing effect leaves itself out, and effects whose Expel is 0 can't be drawn.
  const candidates = vo.heldEffects.filter(
    held => held !== effect && held.held && held.base.effectType1 === category && held.base.Expel !== 0,
  )
  // Told before anything is removed, with the number that can go: 2 candidates and a limit of 3
  // give 2.
  vo.checkPassive100(effect, Math.min(candidates.length, most))
  for (let removed = 0; removed < most; removed++) {
    const drawn = drawFrom(candidates)
    if (!drawn) return
    vo.removeBuff(drawn, true)
  }
}

export function removeListed(effect: SkillEffectVo): void {
  for (const held of listed(effect)) effect.target.vo.removeBuff(held)
}

export function restartIntervals(effect: SkillEffectVo): void {
  for (const held of listed(effect)) held.passtime = 0
}

/** The column of a held effect that a rewind's row compares its value with, by the row's first value. */
const REWIND_COLUMNS: Partial<Record<number, 'effectType1' | 'effectType2' | 'id'>> = {
  1: 'effectType1',
  2: 'effectType2',
  3: 'id',
}

/** Gives held effects time back. */
export function rewind({ base, target }: SkillEffectVo): void {
  // A row is [mode, value, milliseconds]. With 2.5 seconds passed, 1000 leaves 1.5 and 4000 leaves
  // 0; an unknown mode matches nothing.
  for (const [mode, value, ms] of base.effectType2Par.map(paramsOf)) {
    const column = REWIND_COLUMNS[mode]
    for (const held of target.vo.heldEffects) {
      if (column && held.base[column] === value) held.passtime = Math.max(held.passtime - ms / 1000, 0)
    }
  }
}

export function changeStacks({ target, params: [id, by] }: SkillEffectVo): void {
  const held = target.vo.buffs[id]
  if (!held?.held) return
  // A missing or zero StackingLayers allows one stack. From 2 stacks with a limit of 4, adding 3
  // gives 4, and taking 2 removes the effect.
  const stacks = Math.min(held.superpositionNum + by, held.base.StackingLayers || 1)
  if (stacks <= 0) {
    target.vo.removeBuff(held)
    return
  }
  held.superpositionNum = stacks
  target.buffEffect(held.base, true, stacks)
}

export function applyBundle({ source, target, skill, num, ids }: SkillEffectVo): void {
  for (const id of ids) target.addBuff(id, source, skill, num)
}

export function applyToRearmost({ source, target, skill, ids }: SkillEffectVo): void {
  if (SkillModel.isBestFar(target)) for (const id of ids) target.addBuff(id, source, skill)
}

/** Every row is [effect, weight]. */
export function applyWeightedPick({ base, source, target, skill }: SkillEffectVo): void {
  const rows = base.effectType2Par.map(paramsOf)
  // With weights 1 and 3, a draw of 2.5 falls to 1.5 and then to -1.5, which picks the second row.
  // A row of weight 0 is never picked, and no rows add nothing.
  let left = Math.random() * rows.reduce((total, [, weight]) => total + weight, 0)
  for (const [id, weight] of rows) {
    left -= weight
    if (left >= 0) continue
    target.addBuff(id, source, skill)
    return
  }
}
