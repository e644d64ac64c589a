/*
 * Scores the heroes of a fight and shows the best one with portrait, name plate and name. `show`
 * puts everything in its folded state and notes whether a hero was found; `unroll` later opens the
 * names and needs both, so `show` must run first. The scores come from the lists in `SceneModel`,
 * the looks from the hero's row in `RoleDB`.
 */
import { Label, type Node, Skeleton, Sprite, tween } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { FighterInfo } from '#model/scene/records.ts'

/**
 * The shares add up to 1: damage 1000, taken 500 and healing 200 score 400 + 150 + 60 = 610.
 */
const WEIGHTS = { damage: 0.4, taken: 0.3, healing: 0.3 }
const PORTRAIT_X = -260
/** The qualities that have a name plate. */
const PLATES = { lowest: 3, highest: 5 }
const NAMES_HEIGHT = 300
const BAR_X = 42

/** The hero who did most; of equals, and in a team that did nothing, the first. */
export function pickMvp(heroes: readonly FighterInfo[]): FighterInfo | undefined {
  const { hurtlist, injuredlist, treatmentlist, penglaixianjing } = SceneModel
  const score = ({ roleId, heroAttmap }: FighterInfo) => {
    // The lists are keyed by `player` plus an id; with `penglaixianjing` set, the id in
    // `heroAttmap` goes before `roleId`. A hero missing from a list counts 0 there.
    const name = `player${(penglaixianjing && heroAttmap?.id) || roleId}`
    const [damage = 0, taken = 0, healing = 0] = [hurtlist[name], injuredlist[name], treatmentlist[name]]
    return WEIGHTS.damage * damage + WEIGHTS.taken * taken + WEIGHTS.healing * healing
  }
  // For an empty team this is -Infinity, and `find` then answers undefined.
  const best = Math.max(...heroes.map(score))
  return heroes.find(hero => score(hero) === best)
}

/** The left side of the result: the hero of the match with his name. */
export class Mvp {
  readonly #role: Node
  readonly #names: Node
  readonly #bar: Node
  readonly #mark: Skeleton
  #found = false

  constructor(role: Node) {
    this.#role = role
    this.#names = role.need('names')
    this.#bar = role.need('names/di')
    this.#mark = role.need('mvp_eff', Skeleton)
  }

  show(): void {
    this.#mark.node.active = false
    this.#names.height = 0
    this.#bar.x = 0
    this.#bar.active = false
    const hero = DBMgr.data.RoleDB[pickMvp(SceneModel.plist)?.roleId ?? 0]
    this.#found = hero !== undefined
    this.#names.active = this.#found
    if (!hero) return
    const portrait = this.#role.need('roleImg', Skeleton)
    const [dx = 0, dy = 0] = hero.deviation
    ResMgr.loadSpine(`roleBig/${hero.actorIDBig}`, portrait, () => portrait.setAnimation(0, 'animation', true))
    portrait.node.place(PORTRAIT_X + dx, dy)
    portrait.node.scale = hero.proportion / 10_000
    // Qualities outside the range borrow the nearest plate: 2 gets plate 3, and 7 gets plate 5.
    const plate = Math.min(Math.max(hero.quality, PLATES.lowest), PLATES.highest)
    this.#names.need('quality', Sprite).src = `ui/public#dk_common_heroname${plate}`
    this.#names.need('heroname', Sprite).src = `heroname/${hero.actorID}`
    this.#bar.need('name', Label).text = hero.name
  }

  /** The name unrolls; a winner gets the mark. */
  unroll(won: boolean): void {
    tween(this.#names)
      .to(0.2, { height: NAMES_HEIGHT })
      .call(() => {
        this.#bar.active = true
        tween(this.#bar).to(0.1, { x: BAR_X }).start()
      })
      .start()
    this.#mark.node.active = won && this.#found
    if (won) this.#mark.setAnimation(0, 'animation')
  }
}
