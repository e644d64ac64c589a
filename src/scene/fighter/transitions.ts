import type { SkillRow } from '#db/SkillDB.ts'
import { ActEnums } from '#enums/ActEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import { SkillType } from '../kinds.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { State } from '../states/State.ts'
import type { ClearRecord } from './orders.ts'
import { opposingFront } from './sides.ts'

// The ways from one state of a fighter into another.

/** Milliseconds by which clones follow their host's attack. */
const CLONE_DELAY = 300
/** How often the first of two plain attacks is chosen. */
const FIRST_ATTACK_SHARE = 0.75

/** A state of a lower level never replaces the current one. */
export function changeState<Args extends unknown[]>(fighter: RoleBase, state: State<Args>, values: Args): void {
  if (outranked(fighter, state)) return
  if (state.endsPrevious(...values)) fighter.state?.exit()
  // Leaving an attack ends effects, and that can be the fighter's death.
  if (outranked(fighter, state)) return
  fighter.state = state
  state.enter(...values)
  fighter.stateChanged()
}

function outranked(fighter: RoleBase, state: { level: number }): boolean {
  return !fighter.valid || state.level < (fighter.state?.level ?? 0)
}

export function idle(fighter: RoleBase): void {
  if (!fighter.valid) return
  if (fighter.isPet) {
    fighter.doAction(ActEnums.IDLE)
    return
  }
  fighter.changeVertigo()
  // While he is in the air or stunned, the queue keeps its casts.
  const free = !outranked(fighter, fighter.atkState) && !fighter.isVertigo
  if (free && fighter.list.length) {
    castNextInQueue(fighter)
    return
  }
  fighter.changeState(fighter.idleState)
  for (const clone of fighter.vo.images) clone.idle()
}

/** Begins the oldest waiting cast; a caster who is too far from the enemy walks up first. */
export function castNextInQueue(fighter: RoleBase): void {
  const far = Math.abs(fighter.front - opposingFront(fighter)) > fighter.vo.baseData.distance
  if (far && fighter.target?.valid) {
    fighter.move(true)
    return
  }
  const order = fighter.list.shift()
  if (order) fighter.atk(order.skillid, order)
}

export function move(fighter: RoleBase, ordered: boolean): void {
  if (fighter.isPet) return
  fighter.changeState(fighter.moveState, ordered)
  for (const clone of fighter.vo.images) clone.move(ordered)
}

export function atk(fighter: RoleBase, skillId: number, order: ClearRecord | undefined): void {
  if (fighter.AtkDormantDuration > 0 && DBMgr.data.SkillDB[skillId]?.skillType === SkillType.Normal) {
    fighter.move()
    return
  }
  fighter.vo.startfight = true
  fighter.changeState(fighter.atkState, skillId, order)
  orderClones(fighter, clone => clone.atk(skillId, order))
}

export function repeatByClones(fighter: RoleBase, skill: SkillRow, target: RoleBase | undefined): void {
  orderClones(fighter, clone => MsgMgr.emit('CREATESKILL', skill, clone, target))
}

function orderClones(host: RoleBase, order: (clone: RoleBase) => void): void {
  if (!host.vo.images.length) return
  host.timers.after(CLONE_DELAY, () => {
    host.vo.images = host.vo.images.filter(clone => clone.valid)
    for (const clone of [...host.vo.images]) if (clone.valid) order(clone)
  })
}

export function fly(fighter: RoleBase, speeds: readonly Num[]): void {
  if (!fighter.isPet && fighter.state !== fighter.dieState) fighter.changeState(fighter.flyState, speeds)
}

/** In the air the dying state is refused; the flight asks for it again when it lands. */
export function die(fighter: RoleBase): void {
  fighter.vo.die()
  fighter.visuals.marks.clear()
  fighter.changeState(fighter.dieState)
  for (const clone of fighter.vo.images.splice(0)) clone.destroy()
}

export function revive(fighter: RoleBase, hp: number): void {
  fighter.vo.revive = hp
  fighter.dieState.rise()
}

export function plainAttack(fighter: RoleBase): number {
  if (fighter.isPet) return 0
  const forced = fighter.vo.atkChange() ?? 0
  if (forced > 0) return forced
  const [first = 0, second] = fighter.vo.baseData.baseSkillLvGroupId
  return second !== undefined && Math.random() >= FIRST_ATTACK_SHARE ? second : first
}

export function pausePlainAttacks(fighter: RoleBase, skillType: number): void {
  if (skillType !== SkillType.Normal) return
  fighter.AtkDormantDuration = fighter.vo.baseData.AtkDormantDuration
  fighter.timers.after(fighter.AtkDormantDuration, () => {
    fighter.AtkDormantDuration = 0
  })
}
