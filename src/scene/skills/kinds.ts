/** `actionType` of a visual row: how the caster moves in his attack. The meaning of `actionParam` stands beside it. */
export const ActionType = {
  Plain: 0,
  /** Pixels, ms, ms between strikes. */
  Dash: 1,
  /** Animation in the air, animation of the landing. */
  Jump: 2,
  /** Pixels, ms, looped animation, closing animation. */
  Rush: 3,
  /** Pixels and ms of the run, speed and friction of the glide, their two looped animations. */
  Charge: 4,
  /** Pixels, ms, ms between strikes, looped animation, closing animation. */
  DashLoop: 5,
} as const
export type ActionType = (typeof ActionType)[keyof typeof ActionType]

/** `vfxAttackType` of a visual row: the skill object that a cast makes. The meaning of `vfxparam` stands beside it. */
export const ObjectKind = {
  None: 0,
  /** Plays once at the caster. Animation. */
  Burst: 1,
  /** Flies straight. Speed, animation. */
  Missile: 2,
  /** Stays for a time. Ms, opening animation, looped animation. */
  Lasting: 3,
  /** Flies in from behind the screen's edge. Speed, animation. */
  Sweep: 4,
  /** Plays once near the target. Animation, least and greatest offset. */
  NearTarget: 5,
  /** Stays with the caster. Ms, animation. */
  Escort: 6,
  /** Flies in an arc to the nearest enemy. Speed, animation, height, 1 for a trail. */
  Lob: 7,
  /** An arc that bounces off what it hits. Speed, animation, height, pixels of the bounce. */
  BouncingLob: 8,
  /** Runs along the ground to the target. Speed, animation. */
  Runner: 9,
  /** Plays once on the target and moves with it. Animation. */
  OnTarget: 10,
  /** Plays once on a random fighter of a rule. Target rule, animation, 1 to follow him. */
  OnRandomTarget: 11,
  /** Flies straight until it has passed the last enemy. Speed, animation. */
  Wave: 12,
  /** One runner to every enemy. Speed, animation. */
  Runners: 13,
  /** A burst without backdrop, banner or ground effect. Animation. */
  QuietBurst: 14,
  /** Flies to an enemy who holds a certain effect. Speed, animation, target rule that lists the effects. */
  Homing: 15,
  /** Stays, and acts again at each cast. Ms, 1 to follow, opening, loop, action, target rule, closing animation. */
  Stance: 16,
  /** Flies, slows at its first hit and grinds on. Opening, speed, ms of grinding, loop, braking, closing, ms between hits. */
  Whirl: 17,
  /** Fixed to the screen where the caster stands. Animation. */
  ScreenAtCaster: 18,
  /** Fixed to the screen's middle. Animation. */
  ScreenCentre: 19,
  /** The world boss's standing attack. 1 to follow, seconds, opening, loop, attack, closing animation. */
  WorldBoss: 20,
  /** Lays a field. Target rule, width, height, ms, opening, loop, closing animation. */
  Field: 21,
  /** Plays once on every fighter of a rule. Target rule, animation, 1 to follow him. */
  OnEachTarget: 22,
} as const
export type ObjectKind = (typeof ObjectKind)[keyof typeof ObjectKind]

/** Events in the animations of fighters and skill objects. */
export const Cue = {
  Strike: 'chufa',
  SecondStrike: 'chufa_1',
  ThirdStrike: 'chufa_2',
  CreateObject: 'chuangjian',
  GroundEffect: 'chuangjian_2',
  FollowUp: 'huitiao',
} as const

/** In `tier`, `tier1` and `tier2`: drawn behind the fighters. */
export const BEHIND_FIGHTERS = 1
