/** `skillType` of a skill's row. */
export const SkillType = { plain: 1, card: 2, passive: 3, instant: 4, treasure: 5 } as const

/** `actionType` of a visual row: how the caster moves in his attack. The meaning of `actionParam` stands beside it. */
export const ActionType = {
  plain: 0,
  /** Pixels, ms, ms between strikes. */
  dash: 1,
  /** Animation in the air, animation of the landing. */
  jump: 2,
  /** Pixels, ms, looped animation, closing animation. */
  rush: 3,
  /** Pixels and ms of the run, speed and friction of the glide, their two looped animations. */
  charge: 4,
  /** Pixels, ms, ms between strikes, looped animation, closing animation. */
  dashLoop: 5,
} as const
export type ActionType = (typeof ActionType)[keyof typeof ActionType]

/** `vfxAttackType` of a visual row: the skill object that a cast makes. The meaning of `vfxparam` stands beside it. */
export const ObjectKind = {
  none: 0,
  /** Plays once at the caster. Animation. */
  burst: 1,
  /** Flies straight. Speed, animation. */
  missile: 2,
  /** Stays for a time. Ms, opening animation, looped animation. */
  lasting: 3,
  /** Flies in from behind the screen's edge. Speed, animation. */
  sweep: 4,
  /** Plays once near the target. Animation, least and greatest offset. */
  nearTarget: 5,
  /** Stays with the caster. Ms, animation. */
  escort: 6,
  /** Flies in an arc to the nearest enemy. Speed, animation, height, 1 for a trail. */
  lob: 7,
  /** An arc that bounces off what it hits. Speed, animation, height, pixels of the bounce. */
  bouncingLob: 8,
  /** Runs along the ground to the target. Speed, animation. */
  runner: 9,
  /** Plays once on the target and moves with it. Animation. */
  onTarget: 10,
  /** Plays once on a random fighter of a rule. Target rule, animation, 1 to follow him. */
  onRandomTarget: 11,
  /** Flies straight until it has passed the last enemy. Speed, animation. */
  wave: 12,
  /** One runner to every enemy. Speed, animation. */
  runners: 13,
  /** A burst without backdrop, banner or ground effect. Animation. */
  quietBurst: 14,
  /** Flies to an enemy who holds a certain effect. Speed, animation, target rule that lists the effects. */
  homing: 15,
  /** Stays, and acts again at each cast. Ms, 1 to follow, opening, loop, action, target rule, closing animation. */
  stance: 16,
  /** Flies, slows at its first hit and grinds on. Opening, speed, ms of grinding, loop, braking, closing, ms between hits. */
  whirl: 17,
  /** Fixed to the screen where the caster stands. Animation. */
  screenAtCaster: 18,
  /** Fixed to the screen's middle. Animation. */
  screenCentre: 19,
  /** The world boss's standing attack. 1 to follow, seconds, opening, loop, attack, closing animation. */
  worldBoss: 20,
  /** Lays a field. Target rule, width, height, ms, opening, loop, closing animation. */
  field: 21,
  /** Plays once on every fighter of a rule. Target rule, animation, 1 to follow him. */
  onEachTarget: 22,
} as const
export type ObjectKind = (typeof ObjectKind)[keyof typeof ObjectKind]

/** Events in the animations of fighters and skill objects. */
export const Cue = {
  strike: 'chufa',
  secondStrike: 'chufa_1',
  thirdStrike: 'chufa_2',
  createObject: 'chuangjian',
  groundEffect: 'chuangjian_2',
  followUp: 'huitiao',
} as const

/** In `tier`, `tier1` and `tier2`: drawn behind the fighters. */
export const BEHIND_FIGHTERS = 1
