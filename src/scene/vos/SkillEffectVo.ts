import { Node } from '#engine'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import { int, WHOLE } from '#utils/num.ts'
import { shareOf } from '../chance.ts'
import { type Params, paramsOf } from '../effects/params.ts'
import { fightersIn, layerOf } from '../fighter/sides.ts'
import { EffectType } from '../kinds.ts'
import type { RoleBase } from '../RoleBase.ts'

const POOL = 'SkillEffectVo'
/** A "who" parameter of this value means the source, any other the bearer. */
const SOURCE = 1
const NO_VALUES: readonly Num[] = []
const NOBODY = { base: undefined, source: undefined, target: undefined, skill: undefined }

/** One effect that a fighter holds, or that acts on it once. Never part of the scene. */
export class SkillEffectVo extends Node {
  /** Removed records that a walk or a handler further up the call stack may still be looking at. */
  private static readonly removed: SkillEffectVo[] = []

  // These three are set for as long as the record is out of the pool.
  base!: Row<'SkillEffectDB'>
  /** Who applied it. */
  source!: RoleBase
  /** The bearer. */
  target!: RoleBase
  skill: Row<'SkillDB'> | undefined

  /** How many hostile hits the skill use made; split damage divides by it. */
  num = 1
  /** Stacks. */
  superpositionNum = 1
  /** Seconds since the running interval began, and its length. */
  passtime = 0
  interval = 0
  /** Executions since it was applied or refreshed, and how many a timed effect makes. */
  count = 0
  totalcount = 1
  /** Events or uses left. */
  round = 0
  /** Shield points left. */
  shield = 0
  /** In its bearer's store, and its removal has not begun. */
  held = false
  /** Its handler is running. */
  acting = false

  constructor() {
    super(POOL)
  }

  static create(): SkillEffectVo {
    return ObjectPool.shift<SkillEffectVo>(POOL) ?? new SkillEffectVo()
  }

  /** Pools the records that were removed since the last call. Only for moments at which no effect is at work. */
  static recoverRemoved(): void {
    for (let record = this.removed.pop(); record; record = this.removed.pop()) record.recovery()
  }

  /** Goes back to the pool with the next `recoverRemoved`. */
  recoverLater(): void {
    SkillEffectVo.removed.push(this)
  }

  recovery(): void {
    Object.assign(this, NOBODY)
    this.num = this.superpositionNum = this.totalcount = 1
    this.passtime = this.interval = this.count = this.round = this.shield = 0
    this.held = this.acting = false
    ObjectPool.push(this, POOL)
  }

  /** The first parameter row as it is written. */
  get values(): readonly Num[] {
    return this.base.effectType2Par[0] ?? NO_VALUES
  }

  /** The same as whole numbers. */
  get params(): Params {
    return paramsOf(this.values)
  }

  /** The same where it is a list of ids. */
  get ids(): number[] {
    return this.values.map(value => int(value))
  }

  /** A value of the first row that is a name. */
  text(index: number): string {
    return String(this.values[index] ?? '')
  }

  /** The fighter that a "who" parameter names. */
  fighter(who: number): RoleBase {
    return who === SOURCE ? this.source : this.target
  }

  /** Milliseconds between the ticks of damage or healing over time; 0 for all else. */
  get realInterval(): number {
    if (this.base.effectType2 === EffectType.Damage) return this.params[4]
    return this.base.effectType2 === EffectType.Heal ? this.params[3] : 0
  }

  /** Full size of a shield. */
  get shieldNum(): number {
    const [who, , percent, flat] = this.params
    const size = shareOf(this.fighter(who).vo.attValue(this.text(1)), percent)
    return this.base.effectType2 === EffectType.ReturningShield ? size + flat : size
  }

  /** Damage before defence, rolls and bonuses. */
  get skilldamage(): number {
    const [who, , , percent, , flat, cap] = this.params
    const { vo } = this.fighter(who)
    const attribute = this.text(2)
    const base = attribute === 'Def' ? (vo.physicsDef + vo.magicDef) / 2 : vo.attValue(attribute)
    const amount = flat + (base * percent * this.superpositionNum) / WHOLE
    return cap > 0 ? Math.min(amount, (highestAttack(this.source.camp) * cap) / WHOLE) : amount
  }
}

function highestAttack(camp: number): number {
  return fightersIn(layerOf(camp)).reduce((most, one) => (one.isDie ? most : Math.max(most, one.vo.atk)), 0)
}
