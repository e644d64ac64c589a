/*
 * Observes running fights from outside and fails them when their state makes no sense. watchFights
 * wraps methods and subscribes to messages; from then on each kind that acts is struck off one
 * map, and hits and heals are added to a list of texts. checkStage looks at the objects and
 * fighters on the stage and throws at the first fault. It counts calls as frames, so it has to run
 * once per frame.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { handlers } from '#scene/effects/handlers.ts'
import { fightersIn } from '#scene/fighter/sides.ts'
import { EffectType as E } from '#scene/kinds.ts'
import { PassiveKind } from '#scene/passives/kinds.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import { ActionType, ObjectKind } from '#scene/skills/kinds.ts'
import { SkillBase } from '#scene/skills/SkillBase.ts'
import { RoleVo } from '#scene/vos/RoleVo.ts'

// What must hold in every frame of a fight, and what has yet to be seen at work.

const named = (family: string, kinds: Record<string, number>) =>
  Object.entries(kinds).map(([name, kind]) => [`${family} ${kind}`, `${family} ${name}`] as const)

/**
 * The key has the kind's number, as the fight reports it, and the value its name, for reading. The
 * first passive entry is cut off and so never asked for.
 */
const unseen = new Map<string, string>([
  ...named('effect', E),
  ...named('passive', PassiveKind).slice(1),
  ...named('object', ObjectKind),
  ...named('action', ActionType),
])

export const notYetSeen = (): string[] => [...unseen.values()]

/** Types that have acted once they are applied. Those with a handler must be executed, all others asked while held. */
const STATES: readonly number[] = [
  ...[E.Stun, E.Banish, E.Root, E.Silence, E.Disarm, E.NoEnergy, E.StopPiercing, E.Invulnerable, E.ReviveSelf],
  ...[E.Attribute, E.AttributeByLostHealth, E.ReplaceSkill, E.BossRage, E.Marker, E.Interrupts, E.JumpsQueue],
]

/** Every hit and heal of the running fight: two fights are the same if this is. */
export const chronicle: string[] = []

/** Once for each login. The methods are wrapped by hand, since spies would keep millions of calls. */
export function watchFights(): void {
  // The originals are taken before they are replaced and called with the same receiver, as each
  // fighter's record shares this prototype.
  const { exeBuff, effectsOfType } = RoleVo.prototype
  RoleVo.prototype.exeBuff = function (effect) {
    const type = effect.base.effectType2
    // Struck off before the effect runs. A type that is neither a state nor has a handler gets no
    // credit here, only when it is asked for below.
    if (type in handlers || STATES.includes(type)) unseen.delete(`effect ${type}`)
    exeBuff.call(this, effect)
  }
  RoleVo.prototype.effectsOfType = function (type) {
    const held = effectsOfType.call(this, type)
    // A question that finds nothing held proves nothing, so an empty answer doesn't count.
    if (held.length > 0 && !(type in handlers)) unseen.delete(`effect ${type}`)
    return held
  }
  const { exeSkill } = SkillModel
  SkillModel.exeSkill = (...values) => {
    const [skill, , , , , onlyLine] = values
    // The sixth argument is the effect list of one line. It is compared by identity, so two lines
    // with equal effects stay apart, and its index leads to the condition of that line.
    const condition = skill?.triggerConID.find((_, line) => skill.effectID[line] === onlyLine)
    unseen.delete(`passive ${DBMgr.data.SkillConditionsDB[condition ?? 0]?.triggerConType}`)
    return exeSkill(...values)
  }
  MsgMgr.on('EXESKILL', (skillId, caster, object) => {
    // A cast without an object counts as kind None.
    unseen.delete(`object ${object?.kind ?? ObjectKind.None}`)
    if (caster.isAtk)
      unseen.delete(`action ${DBMgr.data.SkillVFXDB[DBMgr.data.SkillDB[skillId ?? 0]?.action ?? 0]?.actionType}`)
  })
  // Harm arrives as a negative number: -120 is noted as 120. A positive one would make note throw.
  MsgMgr.on('HURTNUM', ([kind, , value, , target]) => note(target, kind, -value))
  MsgMgr.on('TREATMENT', ([amount, , target, kind]) => note(target, kind, amount))
}

function note({ vo, x }: RoleBase, kind: number, amount: number): void {
  // Written as a negation so that NaN, for which every comparison is false, is refused too.
  if (!(amount >= 0 && Number.isFinite(amount))) throw new Error(`A number of kind ${kind} shows ${amount}`)
  chronicle.push(`${vo.roleId} at ${Math.round(x)}: ${kind} ${amount}`)
}

/** No attack, flight, grab or skill object of these tables takes so many frames. */
const STUCK_FRAMES = 1800
/**
 * Weak keys let finished objects be collected, so nothing has to be cleared between fights.
 */
const framesAtIt = new WeakMap<object, number>()

/**
 * Counts busy frames in a row; one idle frame sets the count back to 0. The answer is first true
 * at frame 1801.
 */
function isStuck(who: object, busy: boolean): boolean {
  const frames = busy ? (framesAtIt.get(who) ?? 0) + 1 : 0
  framesAtIt.set(who, frames)
  return frames > STUCK_FRAMES
}

export function checkStage(): void {
  for (const layer of [SceneModel.scene?.bottom, SceneModel.scene?.hub]) {
    for (const node of layer?.children ?? []) {
      if (node instanceof SkillBase && isStuck(node, true)) throw new Error(`An object of kind ${node.kind} never ends`)
    }
  }
  for (const side of [SceneModel.scene?.left, SceneModel.scene?.right]) {
    for (const fighter of fightersIn(side)) {
      const fault = faultOf(fighter)
      if (fault) throw new Error(`${fighter.name} ${fault}`)
      const busy = fighter.isFly || fighter.vo.hurtfly1 || (fighter.isAtk && fighter.atkState.passtime > 1)
      // Pets and the dead count as idle, which also resets their count.
      if (isStuck(fighter, busy && !fighter.isPet && !fighter.isDie))
        throw new Error(`${fighter.name} is stuck: ${describeStage()}`)
    }
  }
}

function faultOf({ vo, x, y, scaleX, energy, isLive, isDie, isFly, state, dieState }: RoleBase): string | undefined {
  // One NaN or infinite summand spoils the whole sum, so a single test covers all five.
  if (!Number.isFinite(x + y + scaleX + energy + vo.atk))
    return `has ${[x, y, scaleX, energy, vo.atk]} as place, size, energy and attack`
  // A negative maximum is treated as 0: with -5 of hp, only a current health of 0 passes.
  if (isLive && !(vo.curHp >= 0 && vo.curHp <= Math.max(vo.hp, 0))) return `has ${vo.curHp} of ${vo.hp} health`
  if (isDie !== (state === dieState) && !isFly)
    return isDie ? 'is dead, but does not fall' : 'lives, but lies on the ground'
  // A held effect must know its holder and be the very record listed under its id.
  const stray = vo.heldEffects.find(
    effect => !effect.held || effect.target.vo !== vo || vo.buffs[effect.base.id] !== effect,
  )
  return stray && `holds a record of effect ${stray.base?.id} that is not his`
}

/** For finding out why a fight is stuck. */
export function describeStage(): string {
  const { scene, running, starting, ending, round } = SceneModel
  const fighters = [scene?.left, scene?.right]
    .flatMap(fightersIn)
    .map(
      ({ name, x, y, state, vo }) =>
        `${name} at ${Math.round(x)}, ${Math.round(y)} with ${vo.curHp} in ${state?.constructor.name}`,
    )
  return JSON.stringify({ running, starting, ending, round, fighters })
}
