import type { Element } from '#assets/art/skills.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { ActionType, BEHIND_FIGHTERS, ObjectKind } from '#scene/skills/kinds.ts'
import type { Target, Visual } from './skill.ts'

// How skills look. Figures that fight hand to hand strike by themselves in "atk", "skill1" and "skill2", so those can
// send nothing out; their "skill3", and every animation of a ranged figure, sends out the visual's effect object.

export type Animation = 'atk' | 'skill1' | 'skill2' | 'skill3' | ''

const sounds: Readonly<Record<Element, number>> = {
  blade: 4011,
  arrow: 4021,
  earth: 4013,
  fire: 4023,
  ice: 4031,
  water: 4032,
  wind: 4012,
  thunder: 4033,
  shadow: 4003,
  wood: 4041,
  light: 4043,
  charm: 4031,
}

const BODY = 2
/** What comes down on a fighter or rises around him goes with him when he walks. */
const FOLLOWS = '1'
/** Delay and duration in milliseconds, and strength. */
const SHAKE = [450, 300, 6]
/** Objects that were made together strike in the same frame or the next. */
const TOGETHER = 300

const still = { actionType: ActionType.Plain, actionParam: [], vfxAttackType: ObjectKind.None, vfxparam: [] }

/** For passive skills. */
export const unseen: Visual = { row: { action: '', ...still } }

function visual(action: Animation, element: Element, columns: Partial<SkillVFXRow> = {}): Visual {
  const great = action === 'skill3'
  const hit = { vfxHit: [`${element}_hit`], vfxHitScale: action === 'atk' ? 0.8 : 1.2, vfxHitPos: BODY }
  return {
    row: {
      action,
      ...still,
      ...hit,
      actionSoundID: [sounds[element]],
      ...(great && { screenShake1: SHAKE }),
      ...columns,
    },
  }
}

/** Nothing flies: the lines act when the blow lands, and whoever is hurt shows the element. */
export const blow = (action: Animation, element: Element) => visual(action, element)

/** A short run into the enemies, striking on the way. */
export const dash = (action: Animation, element: Element): Visual => ({
  ...visual(action, element, { actionType: ActionType.Dash, actionParam: ['110', '300', '150'] }),
  strikesFor: 600,
})

/** A projectile that ends at the first enemy. `ahead` is how far the caster is drawn ahead of his place. */
export const shot = (action: Animation, element: Element, ahead = 0, columns: Partial<SkillVFXRow> = {}) =>
  visual(action, element, {
    vfxAttackType: ObjectKind.Missile,
    vfxparam: [element === 'arrow' ? '1200' : '850', ''],
    vfxAttack: `${element}_shot`,
    vfxAttackScale: action === 'atk' ? 0.8 : 1.2,
    pos: [60 + ahead, 80],
    bulletSize: [80, 80],
    ...columns,
  })

/** One that flies through all of them. After the first enemy only the skill's first line acts. */
export const pierce = (action: Animation, element: Element) =>
  shot(action, element, 0, { isPierce: 1, vfxAttackScale: 1.7 })

/** The ground breaks open before the caster. */
export const eruption = (action: Animation, element: Element) =>
  visual(action, element, {
    vfxAttackType: ObjectKind.Burst,
    vfxparam: [''],
    vfxAttack: `${element}_quake`,
    tier1: BEHIND_FIGHTERS,
    pos: [170, 0],
  })

function onEach(form: string, action: Animation, element: Element, { row }: Target): Visual {
  const objects = {
    vfxAttackType: ObjectKind.OnEachTarget,
    vfxparam: [`${row.id}`, '', FOLLOWS],
    vfxAttack: `${element}_${form}`,
  }
  return { ...visual(action, element, objects), strikesFor: TOGETHER }
}

/** Something comes down on each of the targets. They can't be picked at random or by their attack. */
export const fall = (action: Animation, element: Element, target: Target) => onEach('fall', action, element, target)
/** A pillar of light rises around each of them. */
export const pillar = (action: Animation, element: Element, target: Target) => onEach('pillar', action, element, target)

/** A treasure's great seal over the field. */
export const seal = (element: Element) =>
  visual('', element, {
    vfxAttackType: ObjectKind.Burst,
    vfxparam: [''],
    vfxAttack: `${element}_seal`,
    vfxAttack2: 'glow',
    screenShake: [400, 8],
    vfxAttackSoundID: [4061],
  })
