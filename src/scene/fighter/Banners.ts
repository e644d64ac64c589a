import { KillNum } from '#common/KillNum.ts'
import { SkillShow } from '#common/SkillShow.ts'
import type { SkillRow } from '#db/SkillDB.ts'
import { Node } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import type { RoleBase } from '../RoleBase.ts'
import { WORLD_BOSS_X } from './buffPlaces.ts'

/** Pixels over the head. */
const SKILL_LIFT = 90
const KILLS_LIFT = 20
const SKILL_SCALE = 1.25
/** Over the neck of his figure: what the HUD shows of him covers the place over his head. */
const ON_WORLD_BOSS = { x: WORLD_BOSS_X, y: 300 }

/** What is written over a fighter: the name of a skill, the count of his kills. */
export class Banners {
  readonly #fighter: RoleBase
  _killnum = 0
  private _killContent: Node | undefined
  private _kill: KillNum | undefined
  /** By skill. */
  readonly #names = new Map<number, SkillShow>()

  constructor(fighter: RoleBase) {
    this.#fighter = fighter
  }

  /** A skill that reaches several fighters asks once for each, and is named once. */
  showSkill(skill: SkillRow, color: string | undefined): void {
    const fighter = this.#fighter
    if (!fighter.valid || this.#names.get(skill.skillID)?.valid) return
    const place = fighter.isWorldBoss ? ON_WORLD_BOSS : { x: 0, y: fighter.realHeight + SKILL_LIFT }
    const banner = fighter.add(SkillShow.create(skill, color, place.y, fighter.name))
    banner.x = place.x
    this.#names.set(skill.skillID, banner)
    banner.scale = SKILL_SCALE
    // Mirrored once more, so that the text reads from left to right.
    if (!fighter.isOwn || fighter.dir < 0) banner.scaleX = -SKILL_SCALE
    banner.clearNeighbours()
  }

  showKills(count: number): void {
    this._killnum = count
    if (!this._kill?.valid) {
      const top = SceneModel.scene?.top
      // The fighter who casts for a whole team has no place on the stage.
      if (!top?.valid || !this.#fighter.parent) return
      this._killContent = top.add(new Node('killContent'))
      this._kill = this._killContent.add(new KillNum())
    }
    this.follow()
    this._kill.show(count)
  }

  follow(): void {
    const fighter = this.#fighter
    if (!this._killContent) return
    this._killContent.place(fighter.x, fighter.y + fighter.realHeight + KILLS_LIFT)
    this._killContent.showLike(fighter)
  }
}
