import { SktBase } from '#common/SktBase.ts'
import type { Node, Point } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'

/** Rows of `SoundDB` that the hero windows play. */
export const HeroSound = {
  TAB: 3002,
  EQUIP: 3012,
  LEVEL_UP: 3013,
  BREAKTHROUGH: 3014,
  NEW_VALUE: 3015,
  STAR_UP: 3016,
  SKILL_GAINED: 3018,
  NEW_HERO: 3024,
} as const

export const HeroEffect = {
  BUTTON: 'effect/shengjitexiao-anniu',
  BREAKTHROUGH: 'effect/shengjitexiao-juese',
  NEW_VALUE: 'effect/shuaxinshuzhi',
  NEW_MAIN_HERO: 'effect/uiEft_gongmingyingxiong',
  SHARED_LEVEL: 'effect/uiEft_gongmingka',
} as const

/** The attributes that the sheets of a hero show. */
export const BASIC_ATTRIBUTES = ['hp', 'atk', 'physicsDef', 'magicDef'] as const

/** Adds an effect to a node, at a place or in its middle. It plays once and removes itself. */
export function playEffect(path: string, holder: Node, { x, y }: Point = { x: 0, y: 0 }, animation = ''): SktBase {
  const effect = holder.add(SktBase.create(path, false, animation))
  effect.place(x, y)
  return effect
}

/** One chime for each value that has risen. */
export function chime(values: number): void {
  for (let value = 0; value < values; value++) MsgMgr.emit('SOUND', HeroSound.NEW_VALUE)
}
