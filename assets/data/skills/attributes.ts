/*
 * Builds the effects that raise or lower a fighter's attributes. Both directions share one path:
 * the table gives the label and icon, and the sign of the percentage then decides category,
 * wording and picture. The result goes through `effect`, where later columns overwrite earlier
 * ones.
 */
import { EffectType } from '#scene/kinds.ts'
import { BEARER, Category, during, effect, flashing, lasting, share, WHOLE_FIGHT } from './effect.ts'
import type { Effect } from './skill.ts'

// Effects that change attributes.

interface Changed {
  name: string
  /**
   * Losses add `_down` and `lasting` puts `buff_` in front, so `def` needs both `buff_def` and
   * `buff_def_down`.
   */
  icon: string
  /** The attributes that change by a share of themselves; all others are shares already, and gain points. */
  scales?: readonly string[]
}

const attributes = {
  atk: { name: '攻击力', icon: 'atk', scales: ['atk'] },
  hp: { name: '生命上限', icon: 'guard', scales: ['hp'] },
  def: { name: '防御', icon: 'def', scales: ['physicsDef', 'magicDef'] },
  crit: { name: '暴击率', icon: 'crit' },
  critValuePer: { name: '暴击伤害', icon: 'crit' },
  hit: { name: '命中率', icon: 'dodge' },
  dodge: { name: '闪避率', icon: 'dodge' },
  block: { name: '格挡率', icon: 'def' },
  IgnoDef: { name: '忽视防御', icon: 'atk' },
  damagePer: { name: '伤害增强', icon: 'atk' },
  damagePer_Magic: { name: '法术伤害', icon: 'atk' },
  damagePer_Racial5: { name: '对鬼族的伤害', icon: 'atk' },
  redPer: { name: '伤害减免', icon: 'guard' },
  vampireValuePer: { name: '吸血', icon: 'regen' },
  reboundValuePer: { name: '伤害反弹', icon: 'guard' },
  salvageEffect: { name: '治疗效果', icon: 'regen' },
  recoveryEffect: { name: '受到的治疗', icon: 'regen' },
} satisfies Record<string, Changed>

type Key = keyof typeof attributes

function change(key: Key, percent: number, seconds: number, stacks: number): Effect {
  const { name, icon, scales }: Changed = attributes[key]
  const gain = percent > 0
  // The fourth column holds a share of the attribute, the fifth holds points. 20 percent of `def`
  // gives two rows with 2000 in the fourth, for `physicsDef` and `magicDef`; 10 percent of `crit`
  // gives one row with 1000 in the fifth.
  const rows = scales?.map(one => [BEARER, one, one, share(percent), 0]) ?? [[BEARER, key, key, 0, share(percent)]]
  const stacking = stacks > 1 ? `，最多叠加${stacks}层` : ''
  return effect(
    gain ? Category.Gain : Category.Loss,
    EffectType.Attribute,
    [],
    whom => `使${whom}${name}${gain ? '提高' : '降低'}${Math.abs(percent)}%${during(seconds)}${stacking}`,
    { effectType2Par: rows.map(row => row.map(String)), StackingLayers: stacks },
    lasting(seconds, gain ? icon : `${icon}_down`),
    seconds === WHOLE_FIGHT ? {} : flashing(gain ? 'buff_rise' : 'buff_fall'),
  )
}

/** Without seconds, for the whole fight. */
export const raise = (key: Key, percent: number, seconds = WHOLE_FIGHT, stacks = 1) =>
  change(key, percent, seconds, stacks)
/**
 * Takes a positive percentage and negates it here; a negative one would come out as a gain.
 */
export const lower = (key: Key, percent: number, seconds: number, stacks = 1) => change(key, -percent, seconds, stacks)
