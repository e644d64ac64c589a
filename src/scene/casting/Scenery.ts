/*
 * Adds the animations that accompany a skill, apart from its objects, to layers of the game's
 * scene or HUD, as the skill's visual row asks. Ground effect, backdrop and name appear only while
 * the fight runs and the row names an effect for them. Backdrop and name get `SktBase.NEVER` as
 * their timeout and are held in a field until their completion callback clears it.
 */
import { SktBase } from '#common/SktBase.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { type Node, stage } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { BOSS_THEME, playOneOf, playSound } from '../fighter/sounds.ts'
import type { RoleBase } from '../RoleBase.ts'
import { BEHIND_FIGHTERS, ObjectKind } from '../skills/kinds.ts'

/** `vfxBackdroptier`. With any other value a backdrop lies behind the fighters. */
const BackdropTier = { OverFighters: 1, OverStage: 2 } as const
const BEHIND_Z = -99
const HALO_Y = -190

/** What a skill shows besides its objects: the ground it scorches, its backdrop, its name, the halo of an ultimate. */
export class Scenery {
  readonly #game: Game
  _skillbg: SktBase | undefined
  _skillFloat: SktBase | undefined

  constructor(game: Game) {
    this.#game = game
  }

  /** `factor` is the caster's horizontal scale, `ground` he or his object, whoever stands there. */
  floorEffect(x: number, visual: SkillVFXRow, factor = 1, ground?: Node): void {
    if (!SceneModel.running || !visual.vfxAttack2 || visual.vfxAttackType === ObjectKind.QuietBurst) return
    playOneOf(visual.vfxAttack2SoundID)
    const { bottom, hub } = this.#game._scene
    const effect = play(visual.vfxAttack2, visual.tier2 === BEHIND_FIGHTERS ? bottom : hub)
    const [ahead = 0, y = 0] = visual.pos2 ?? []
    // The size takes the factor without its sign and only the width takes the sign, so a negative
    // factor mirrors the effect without turning it upside down. With factor -1.5 and a row scale
    // of 2, `scale` is 3 and `scaleX` -3; an `ahead` of 40 moves it by -60.
    effect.scale = (visual.vfxAttackScale2 ?? 1) * Math.abs(factor)
    effect.scaleX *= Math.sign(factor)
    effect.place(x + ahead * factor, y)
    if (ground) effect.showLike(ground)
  }

  skillBgChange(visual: SkillVFXRow): void {
    if (!SceneModel.running || !visual.vfxBackdrop) return
    const { node, content, shenqibg } = this.#game._scene
    const tier = visual.vfxBackdroptier
    const front = tier === BackdropTier.OverFighters ? content : tier === BackdropTier.OverStage ? node : undefined
    const backdrop = play(visual.vfxBackdrop, front ?? shenqibg ?? content)
    backdrop.timeout = SktBase.NEVER
    backdrop.z = front ? 1 : BEHIND_Z
    // Divided by the scene's scale to cancel the zoom: a row scale of 1.2 at a node scale of 0.8
    // gives 1.5.
    backdrop.scale = (visual.vfxBackdropScale ?? 1) / node.scale
    backdrop.place(visual.pos3?.[0] ?? 0, visual.pos3?.[1] ?? 0)
    backdrop.completedCallBack = () => this.skillBgEnd()
    this._skillbg = backdrop
    playOneOf(visual.vfxBackdropSoundID)
  }

  /** The fight's music comes back. */
  skillBgEnd(): void {
    this._skillbg = undefined
    const { hud, mode } = this.#game
    playSound(hud.boss.isShown && !mode.keepsMusic ? BOSS_THEME : SceneModel.bgm)
  }

  /** Only the player's first team has its skills announced. */
  skillFloatEffect(visual: SkillVFXRow, caster?: RoleBase): void {
    if (!SceneModel.running || !visual.vfxPiaozi || !caster?.isOwn || caster.teamTag === 2) return
    const name = play(visual.vfxPiaozi, this.#game._scene.content)
    const [x = 0, y = 0] = visual.PiaoziDeviate ?? []
    name.timeout = SktBase.NEVER
    name.scale = visual.vfxPiaoziScale ?? 1
    // The row's x is moved by half the stage's width: on a stage 750 wide, 100 becomes -275.
    name.place(x - stage.width / 2, y)
    name.completedCallBack = () => this.skillFloatEnd()
    this._skillFloat = name
  }

  skillFloatEnd(): void {
    this._skillFloat = undefined
  }

  gubaoYun(effect: string | undefined): void {
    if (!effect) return
    const halo = play(effect, this.#game.hud._ui)
    halo.y = HALO_Y
    halo.z = -1
  }
}

function play(effect: string, parent: Node): SktBase {
  return parent.add(SktBase.create(`effect/${effect}`))
}
