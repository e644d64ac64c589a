import { SpriteNumber } from '#common/SpriteNumber.ts'
import { Node, Skeleton } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Game } from '#src/Game.ts'

// Skeletons and digits are painted when they first hang in the scene, which takes as long as several frames of a fight.
// So one of each hangs there unseen from the set-up on, and keeps its pictures until the fight is over.

const HOLDER = 'paintedAhead'
/** What nearly every fight shows: cleared cards, runs of three and heals. */
const COMMON_EFFECTS = ['xiaochu', 'sanlian', 'jiaxue']
/** The digits of hits and heals, of the countdown and of the live statistics. */
const COMMON_DIGITS = [
  'wz_zhandou_hong',
  'wz_zhandou_lan',
  'wz_zhandou_lv',
  'wz_zhandou_djshuang',
  'wz_zdsj_red',
  'wz_zdsj_yellow',
  'wz_zdsj_green',
]
/** Critical numbers and their flash swell, and are painted for that size. */
const SWELLING_DIGITS = ['wlbj', 'fsbj', 'icon_zhandou_bai']
const DIGITS = '0123456789'

function makeHolder(game: Game): Node {
  const holder = game.node.add(new Node(HOLDER))
  holder.opacity = 0
  for (const sheet of [...COMMON_DIGITS, ...SWELLING_DIGITS]) {
    const number = holder.add(new SpriteNumber())
    number.sheet2('ui/game', sheet, DIGITS, 0)
    number.value = DIGITS
    if (SWELLING_DIGITS.includes(sheet)) number.scale = 2
  }
  return holder
}

export function paintAhead(game: Game, paths: readonly string[]): void {
  const holder = game.node.find(HOLDER) ?? makeHolder(game)
  for (const path of paths) {
    if (holder.children.some(child => child.name === path)) continue
    ResMgr.loadSpine(path, holder.add(new Node(path)).use(Skeleton))
  }
}

/** The shots and hits of these skills, and the common effects. The start doesn't wait for them. */
export function paintEffectsAhead(game: Game, skills: readonly number[]): void {
  const names = skills.flatMap(id => {
    const skill = DBMgr.data.SkillDB[id]
    const look = skill && DBMgr.data.SkillVFXDB[skill.action]
    return [look?.vfxAttack, look?.vfxHit?.[0]]
  })
  // Tables write "0" for none.
  const paths = [...COMMON_EFFECTS, ...names].flatMap(name => (name && name.length > 1 ? `effect/${name}` : []))
  paintAhead(game, paths)
}

export function dropPaintedAhead(game: Game): void {
  game.node.find(HOLDER)?.destroy()
}
