import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { type Bone, log, Node, type Rect, type SpineEvent, type SpineTrack } from '#engine'
import { CtSkeleton } from '#koru/common/CtSkeleton.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Lifetime } from '#koru/ticker/Lifetime.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { Global } from '#src/Global.ts'
import { num } from '#utils/num.ts'
import { showDebugRect } from '../fighter/debugRect.ts'
import { emptyRect, STRIKE_BONE, setRect } from '../fighter/Reach.ts'
import { cameraX, inFight, opposingLayer } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'
import { behaviourOf, castDirection, placeWithOffset } from './behaviours.ts'
import { BEHIND_FIGHTERS, Cue, ObjectKind } from './kinds.ts'

const Z = { behind: -1, inFront: 200 }
/** Width and height that a strike reaches at least. */
export const LEAST_REACH = 100

/**
 * Carries a skill across the stage: it plays an effect, moves as its kind says and strikes. It is placed and given
 * its `target` first, then set up by `init`.
 */
export class SkillBase extends Node {
  readonly skt = this.use(CtSkeleton)
  readonly timers = this.use(Lifetime)
  /** The caster, the skill and its visual row; there from `init` on. */
  source!: RoleBase
  data!: SkillRow
  base!: SkillVFXRow
  target: RoleBase | undefined
  /** Fighters that its strikes must not choose again. */
  exclude: RoleBase[] = []
  /** It plays its closing animation. */
  ending = false
  /** It moves with its target. */
  follows = false
  /** Seconds since `init`. */
  protected _passtime = 0
  protected readonly _atkrect = emptyRect()
  private _fieldrect: Rect | undefined

  constructor() {
    super('SkillBase')
    this.timers.onEnd(() => {
      if (SkillModel.collisionlist.includes(this)) {
        SkillModel.collisionlist = SkillModel.collisionlist.filter(object => object !== this)
      }
      this.removeField()
    })
  }

  init(skill: SkillRow, visual: SkillVFXRow, caster: RoleBase): void {
    this.source = caster
    this.data = skill
    this.base = visual
    this.exclude = []
    this.ending = false
    this._passtime = 0
    this.active = true
    this.z = visual.tier1 === BEHIND_FIGHTERS ? Z.behind : Z.inFront
    this.skt.timeScale = Global.rate
    this.skt.setEventListener(this.listenHandler.bind(this))
    this.skt.setCompleteListener(() => this.completeHandler())
    behaviourOf(visual).start(this)
    this.#takeScale()
    if (SceneModel.testModel) this.opacity = SceneModel.testEffect ? 255 : 0
  }

  #takeScale(): void {
    const { source, base } = this
    const size = Math.abs(source.scaleX)
    if (base.vfxAttackScale) {
      this.scale = base.vfxAttackScale * size
      this.scaleX *= castDirection(source)
    } else this.scaleX = source.isOwn ? source.scaleX : -size
    if (base.Mirror === 1) this.scaleX *= -1
  }

  changeTimeScale(fighter: RoleBase): void {
    if (fighter === this.source) this.skt.timeScale = Global.rate * (1 + fighter.vo.actscale / 10_000)
  }

  /** After a pause: at the battle's speed, and a stance at its caster's. */
  restoreTimeScale(): void {
    if (this.kind === ObjectKind.Stance) this.changeTimeScale(this.source)
    else this.skt.timeScale = Global.rate
  }

  /** A stance acts once more. */
  exeType16(): void {
    if (this.kind === ObjectKind.Stance) this.playParam(4, false)
  }

  get skillId(): number {
    return this.data.skillID
  }

  get kind(): number {
    return this.base.vfxAttackType
  }

  /** A value of the visual row's `vfxparam`; what each means is listed at `ObjectKind`. */
  param(index: number): string {
    return String(this.base.vfxparam[index] ?? '')
  }

  /** Whether the milliseconds that a parameter gives are over. */
  hasLasted(param: number): boolean {
    return this._passtime * 1000 >= num(this.param(param))
  }

  /** Plays the animation that a parameter names. */
  playParam(param: number, loop: boolean): void {
    this.playAnimation(this.base.vfxAttack ?? '', loop, this.param(param))
  }

  /** Without a name, the effect's first animation. Even an effect that can't be loaded takes its time and ends. */
  playAnimation(effect: string, loop: boolean, animation = ''): void {
    if (effect) ResMgr.loadSpine(`effect/${effect}`, this.skt)
    this.skt.setAnimation(0, animation, loop)
  }

  protected listenHandler(_track: SpineTrack, { data: { name } }: SpineEvent): void {
    if (name === Cue.Strike) this.checkAtk()
    else if (name === Cue.SecondStrike) MsgMgr.emit('EXESKILL', this.data.effectID2, this.source, this)
    else if (name === Cue.ThirdStrike) MsgMgr.emit('EXESKILL', this.data.effectID3, this.source, this)
    else if (name === Cue.GroundEffect) MsgMgr.emit('FLOOREFFECT', this.x, this.base, this.source.scaleX, this)
  }

  protected addField(): void {
    const type = this.data.fieldType
    if (!type || !inFight(this.source)) return
    const width = num(this.param(1))
    const height = num(this.param(2))
    const rect = { x: this.x - width / 2, y: this.y - height / 2, width, height }
    this._fieldrect = SkillModel.addField(type, rect, this.source)
  }

  protected removeField(): void {
    // The end of a fight drops all fields at once.
    if (this._fieldrect && SceneModel.running) SkillModel.removeField(this.data.fieldType ?? 0, this._fieldrect)
    this._fieldrect = undefined
  }

  /** Strikes. From its first strike on, its collision bones hit too. */
  checkAtk(): void {
    if (this.needCollision && !SkillModel.collisionlist.includes(this)) SkillModel.collisionlist.push(this)
    MsgMgr.emit('EXESKILL', this.data.skillID, this.source, this)
  }

  get needCollision(): boolean {
    return Boolean(this.data.collision?.[0])
  }

  /** The box of a collision bone. The rectangle is reused: read it, don't keep it. */
  collsionRect(name: string): Rect {
    const bone = this.skt.findBone(name)
    if (bone) return this.#boneRect(bone)
    log.warn(`技能碰撞区域无法找到 ${name}`)
    return setRect(this._atkrect, this.x, this.y, 0, 0)
  }

  #boneRect({ worldX, worldY, a, d }: Bone): Rect {
    const middle = this.scaleX > 0 ? this.x + worldX : this.x - worldX
    const width = Math.abs(a)
    const height = Math.abs(d)
    return setRect(this._atkrect, middle - width / 2, this.y + worldY - height / 2, width, height)
  }

  protected get minW(): number {
    return LEAST_REACH
  }

  protected get minH(): number {
    return LEAST_REACH
  }

  /** What a strike reaches now. The rectangle is reused: read it, don't keep it. */
  get atkrect(): Rect {
    const bone = this.skt.findBone(STRIKE_BONE)
    const rect =
      bone?.a && bone.d
        ? this.#boneRect(bone)
        : setRect(this._atkrect, this.x - this.width / 2, this.y, this.width, this.height)
    rect.width = Math.max(rect.width, this.minW)
    rect.height = Math.max(rect.height, this.minH)
    if (bone && SceneModel.atkRect) this.showRect(bone.worldX, bone.worldY, bone.a, bone.d)
    const { source } = this
    if (source.isPet) rect.x = this.kind === ObjectKind.ScreenAtCaster ? rect.x + source.x : cameraX(source.parent)
    return rect
  }

  showRect(x: number, y: number, width: number, height: number): void {
    showDebugRect(this, x, y, width, height)
  }

  /** The layer on which it finds its enemies; on the idle strip that is its own. */
  protected get enemyLayer(): Node | undefined {
    return inFight(this.source) ? opposingLayer(this.source.camp) : this.parent
  }

  protected canHit(fighter: RoleBase): boolean {
    return fighter.camp !== this.source.camp && fighter.isLive && !fighter.isDie
  }

  protected completeHandler(): void {
    const { completed } = behaviourOf(this.base)
    if (completed) completed(this)
    else this.destroy()
  }

  /** Its strike has hit somebody, and that ends what flies. */
  hurtEnd(): void {}

  /** Goes to a point, with the offset of its visual row. */
  standAt(x: number, y: number): void {
    placeWithOffset(this, x, y, this.base, this.source)
  }

  /** One frame, in seconds of game time. */
  update(dt: number): void {
    if (this.ending || !this.base) return
    this._passtime += dt
    behaviourOf(this.base).update?.(this)
    if (!this.follows || !this.target?.valid) return
    this.standAt(this.target.x, this.target.y)
    this.showLike(this.target)
  }
}
