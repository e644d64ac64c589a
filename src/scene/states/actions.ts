/*
 * Decides, by the `actionType` of a visual row, what an attack does at its first strike and
 * whenever an animation completes. `AtkState` finds the entry through `actionOf` and passes itself
 * in, so the entries keep no state: how far the attack has come is read from the fighter's
 * animation name and from the motion handed to `attack.travel`. An arrival or a completion leads
 * to the next animation, until `finish` or `idle` ends the attack.
 */
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { int, num } from '#utils/num.ts'
import type { RoleBase } from '../RoleBase.ts'
import { ActionType } from '../skills/kinds.ts'
import type { AtkState } from './AtkState.ts'
import { dash, glide, jump, run } from './motions.ts'

/** How an attack of one action type unfolds. */
export interface Action {
  /** At the attack's first strike. */
  firstStrike?(attack: AtkState, fighter: RoleBase, visual: SkillVFXRow): void
  /** Whenever an animation has played to its end. */
  completed(attack: AtkState, fighter: RoleBase, visual: SkillVFXRow): void
}

const NO_STRIKES = Number.POSITIVE_INFINITY

/**
 * `finish` also makes the attack forget its look; entries that call `idle` directly leave it
 * behind, which lets a following DashLoop skip its opening.
 */
const plain: Action = { completed: attack => attack.finish() }

const ACTIONS: Record<ActionType, Action> = {
  [ActionType.Plain]: plain,

  [ActionType.Dash]: {
    ...plain,
    firstStrike(attack, fighter, { actionParam: [pixels, ms, gap] }) {
      attack.travel(dash(fighter, int(pixels), num(ms), num(gap) / 1000, () => attack.strike(attack.skill?.skillID)))
    },
  },

  [ActionType.Jump]: {
    // Called once for each animation: with two parameters he goes from `action` to the air, then
    // to the landing, then to idle; with one, the animation in the air is the last.
    completed(attack, fighter, { action, actionParam }) {
      const inAir = String(actionParam[0])
      const lands = actionParam.length > 1
      if (fighter.animationName === action && actionParam.length) {
        fighter.doAction(inAir, false, true)
        fighter.y = fighter.realy
        attack.travel(jump(fighter, lands ? fighter.skt.findAnimation(inAir).duration : 0))
      } else if (fighter.animationName === inAir && lands) fighter.doAction(String(actionParam.at(-1)), false, true)
      else fighter.idle()
    },
  },

  [ActionType.Rush]: {
    firstStrike(attack, fighter, { actionParam: [pixels, ms, , closing] }) {
      const way = dash(fighter, int(pixels), num(ms), NO_STRIKES, () => {})
      attack.travel(way, () => fighter.doAction(String(closing), false, true))
    },
    completed(attack, fighter, { action, actionParam: [, , loop, closing] }) {
      goOnWithDash(attack, fighter, action, String(loop), String(closing))
    },
  },

  [ActionType.Charge]: {
    completed(attack, fighter, { actionParam: [pixels, ms, glideSpeed, kept, running, gliding] }) {
      // A looped animation completes after every round, and with the listener still set each round
      // would start the run afresh. From here the two motions alone carry the attack to its end.
      fighter.skt.setCompleteListener(undefined)
      fighter.doAction(String(running), true, true)
      attack.travel(run(fighter, num(pixels), num(ms)), () => {
        fighter.doAction(String(gliding), true, true)
        attack.travel(glide(fighter, num(glideSpeed), num(kept)), () => fighter.idle())
      })
    },
  },

  [ActionType.DashLoop]: {
    firstStrike(attack, fighter, { actionParam: [pixels, ms, gap, , closing] }) {
      const way = dash(fighter, int(pixels), num(ms), num(gap) / 1000, () => attack.strike(attack.skill?.skillID))
      attack.travel(way, () => fighter.doAction(String(closing), false, true))
    },
    completed(attack, fighter, { action, actionParam: [, , , loop, closing] }) {
      if (fighter.animationName === action) attack.canNext = true
      goOnWithDash(attack, fighter, action, String(loop), String(closing))
    },
  },
}

/** The opening animation gives way to a loop, which the end of the dash breaks with the closing one. */
function goOnWithDash(attack: AtkState, fighter: RoleBase, opening: string, loop: string, closing: string): void {
  // The name tells which stage has just ended; a round of the loop changes nothing while the dash
  // is under way, and the closing animation falls through to idle.
  const played = fighter.animationName
  if (played === opening) fighter.doAction(loop, true, true)
  else if (played !== loop) fighter.idle()
  // A whole round of the loop without a strike: no dash will ever end it.
  else if (!attack.travelling) fighter.doAction(closing, false, true)
}

/** A type that is not known counts as plain. */
export function actionOf(visual: SkillVFXRow): Action {
  const known: Record<number, Action | undefined> = ACTIONS
  return known[visual.actionType] ?? plain
}
