import { DamageEnums } from '#enums/DamageEnums.ts'
import { EffectType } from '#scene/kinds.ts'
import { Category, effect, lasting, marked, SOURCE, share, wrappedIn } from './effect.ts'
import type { Effect } from './skill.ts'

// Damage, and what hinders a fighter.

const damageNames = { [DamageEnums.PHYSICS]: '物理', [DamageEnums.MAGIC]: '法术', [DamageEnums.REAL]: '真实' }
type DamageType = keyof typeof damageNames

const damage = (type: DamageType, percent: number, attribute: string, of: string) =>
  effect(
    Category.Damage,
    EffectType.Damage,
    [SOURCE, type, attribute, share(percent), 0, 0, 0],
    whom => `对${whom}造成${of}${percent}%的${damageNames[type]}伤害`,
  )

export const physical = (percent: number) => damage(DamageEnums.PHYSICS, percent, 'atk', '攻击力')
export const magic = (percent: number) => damage(DamageEnums.MAGIC, percent, 'atk', '攻击力')
export const real = (percent: number) => damage(DamageEnums.REAL, percent, 'atk', '攻击力')
/** Guards strike with their bulk. */
export const crush = (percent: number) => damage(DamageEnums.PHYSICS, percent, 'hp', '自身生命上限')
/** The attack of a treasure's caster is that of the whole team. */
export const smite = (percent: number) => damage(DamageEnums.REAL, percent, 'atk', '全队攻击力')

/** Damage over time. All skills share one of each, so that others can ask for it by its id. */
function ailment(
  id: number,
  key: string,
  type: DamageType,
  percent: number,
  times: number,
): Effect & { glossary: string } {
  const values = [SOURCE, type, 'atk', share(percent), 1000, 0, 0]
  return {
    ...effect(
      Category.Loss,
      EffectType.Damage,
      values,
      whom => `使${whom}{${key}}`,
      lasting(times, key),
      wrappedIn(key),
    ),
    id,
    glossary: `约每秒受到施放者攻击力${percent}%的${damageNames[type]}伤害，共${times}次。再次施加时重新计数。`,
  }
}

export const burn = ailment(50001, 'burn', DamageEnums.MAGIC, 20, 5)
export const poison = ailment(50002, 'poison', DamageEnums.PHYSICS, 15, 8)

const control = (type: EffectType, key: string) => (seconds: number) =>
  effect(Category.Control, type, [0], whom => `使${whom}{${key}}${seconds}秒`, lasting(seconds, key), {
    // The stunned have a mark of their own.
    ...(type === EffectType.Stun ? {} : marked(key)),
  })

export const stun = control(EffectType.Stun, 'stun')
export const silence = control(EffectType.Silence, 'silence')
export const root = control(EffectType.Root, 'root')
export const disarm = control(EffectType.Disarm, 'disarm')

export const slow = (percent: number, seconds: number) =>
  effect(
    Category.Loss,
    EffectType.ActionSpeed,
    [-share(percent)],
    whom => `使${whom}动作减慢${percent}%，持续${seconds}秒`,
    lasting(seconds, 'slow'),
    marked('slow'),
  )

/** Speeds are pixels per frame, away and up. */
export const knockBack = effect(Category.Control, EffectType.KnockBack, [12, 6], whom => `将${whom}击退`)
export const blowAway = effect(Category.Control, EffectType.KnockBack, [20, 10], whom => `将${whom}远远击退`)
export const launch = effect(Category.Control, EffectType.Launch, [5, 18], whom => `将${whom}击飞`)
export const pull = effect(Category.Control, EffectType.Pull, [250], whom => `将${whom}拉到身前`)

/** Takes energy from monsters, whose skills wait for it. */
export const sap = (points: number) =>
  effect(Category.Damage, EffectType.EnemyEnergy, [-points], whom => `使${whom}中的怪物损失${points}点能量`)

export const dispel = (count: number) =>
  effect(Category.Damage, EffectType.RandomCleanse, [Category.Gain, count], whom => `驱散${whom}身上${count}个增益`)

/** Stores the damage that its bearer takes, and deals a share of it again when it ends. */
export const doom = (percent: number, seconds: number) =>
  effect(
    Category.Loss,
    EffectType.StoreDamage,
    [DamageEnums.REAL, share(percent)],
    whom => `使${whom}被{doom}${seconds}秒（比例${percent}%）`,
    lasting(seconds, 'doom'),
    marked('doom'),
  )
