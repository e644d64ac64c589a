/*
 * Builds passive skills whose one effect holds from the start of the fight. `trait` wraps that
 * effect in `always`, which leaves out the opening words of the trigger, so the description
 * doesn't begin with the start of the fight.
 */
import { SkillType } from '#scene/kinds.ts'
import { always, Do } from './kit.ts'
import type { ByLevel, Effect, Skill } from './skill.ts'

/**
 * The length of `power` sets the number of levels: `[0]` gives one, and an effect that ignores
 * `lv` suits it.
 */
function trait(id: number, name: string, icon: string, power: number[], effect: (lv: ByLevel) => Effect): Skill {
  // The effect is made anew for the level being built: 75011 raises crit by 4, then 8, then 12.
  return { id, type: SkillType.Passive, name, icon, power, does: lv => [always(effect(lv))] }
}

/** What line-ups and ornaments give to a hero for the whole fight. */
export const traits = [
  trait(73011, '三才合一', 'aura_symbol', [0], () => Do.raise('atk', 9)),
  trait(73041, '随心所欲', 'aura_symbol', [0], () => Do.raise('atk', 5)),
  trait(73051, '连珠贯日', 'aura_symbol', [0], () => Do.raise('crit', 8)),
  trait(73061, '前呼后应', 'aura_symbol', [0], () => Do.raise('damagePer', 7)),
  trait(73021, '同族同心', 'aura_race', [0], () => Do.raise('hp', 8)),
  trait(73031, '血脉相连', 'aura_race', [0], () => Do.raise('hp', 12)),

  trait(75011, '灵犀', 'ornament_1', [40, 60, 80], lv => Do.raise('crit', lv(4, 8, 12))),
  trait(75021, '避尘', 'ornament_2', [40, 60, 80], lv => Do.raise('redPer', lv(3, 6, 9))),
  trait(75031, '破军', 'ornament_3', [40, 60, 80], lv => Do.raise('atk', lv(3, 6, 9))),
  trait(75041, '长生', 'ornament_4', [40, 60, 80], lv => Do.raise('hp', lv(4, 8, 12))),
  trait(75051, '锋芒', 'ornament_5', [40, 60, 80], lv => Do.raise('damagePer', lv(3, 5, 8))),
]
