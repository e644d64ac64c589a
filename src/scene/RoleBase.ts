import type { HurtLabel } from '#common/HurtLabel.ts'
import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillEffectRow } from '#db/SkillEffectDB.ts'
import { Node, type Rect } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { CtSkeleton } from '#koru/common/CtSkeleton.ts'
import type { Grids } from '#koru/common/Grids.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Lifetime } from '#koru/ticker/Lifetime.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { Banners } from './fighter/Banners.ts'
import { Body } from './fighter/Body.ts'
import { BuffVisuals } from './fighter/BuffVisuals.ts'
import { showDebugRect } from './fighter/debugRect.ts'
import { HealthDisplay } from './fighter/HealthDisplay.ts'
import { getVyValue, Knockback } from './fighter/Knockback.ts'
import * as life from './fighter/life.ts'
import type { ClearRecord, HeldCast } from './fighter/orders.ts'
import { Reach } from './fighter/Reach.ts'
import * as transitions from './fighter/transitions.ts'
import { SkillType } from './kinds.ts'
import { AtkState } from './states/AtkState.ts'
import { DieState } from './states/DieState.ts'
import { FlyState } from './states/FlyState.ts'
import { IdleState } from './states/IdleState.ts'
import { MoveState } from './states/MoveState.ts'
import type { AnyState, State } from './states/State.ts'
import type { FighterData } from './vos/FighterData.ts'
import type { DamagePacket, HealPacket } from './vos/packets.ts'
import { RoleVo } from './vos/RoleVo.ts'

export const FULL_ENERGY = 100
const PET_HEIGHT = 100
const MELEE_OCCUPATIONS = [1, 2]
const ATTACK_SPEED = { min: 5000, max: 25_000 }

/**
 * One fighter on the stage: what he does and how he looks. His numbers are in `vo`; each of his concerns is a small
 * object or a file of functions in the folder "fighter".
 */
export class RoleBase extends Node {
  readonly vo: RoleVo = new RoleVo(this)
  readonly skt = this.add(new Node('body')).use(CtSkeleton)
  readonly timers = this.use(Lifetime)
  readonly body: Body = new Body(this)
  readonly reach: Reach = new Reach(this)
  readonly health: HealthDisplay = new HealthDisplay(this)
  readonly knockback: Knockback = new Knockback(this)
  readonly visuals: BuffVisuals = new BuffVisuals(this)
  readonly banners: Banners = new Banners(this)

  readonly idleState: IdleState = new IdleState(this)
  readonly moveState: MoveState = new MoveState(this)
  readonly atkState: AtkState = new AtkState(this)
  readonly flyState: FlyState = new FlyState(this)
  readonly dieState: DieState = new DieState(this)
  /** Only `changeState` writes it. A pet has none before its first cast. */
  state: AnyState | undefined

  /** Casts that wait for their turn, oldest first. */
  list: ClearRecord[] = []
  vertigolist: HeldCast[] = []
  /** He decides nothing and may stand beyond the front line. */
  locked = false
  /** His ground line. */
  minY = 0
  /** Of the player's fighters: 1 faces right, -1 left. */
  dir = 1
  /** Into how many layers the boss bar divides his health. */
  barnum = 1
  hidehpbar = false
  /** He was summoned. */
  isCall = false
  captain = false
  /** His critical numbers that are still on show. */
  hurts: HurtLabel[] | undefined
  /** The id by which the expedition lists a hired hero; 0 for all others. */
  penglaiid = 0
  /** Length of the running pause between plain attacks, in ms; 0 while none runs. */
  AtkDormantDuration = 0
  /** Seconds gathered towards the record's next step. */
  _updatetime = 0
  private _energy = 0
  private _teamTag = 1
  private _target: RoleBase | undefined
  private _atkrange = 0

  /** Answers false when the tables have no such role: he can't take part then. */
  init(data: FighterData): boolean {
    return life.init(this, data)
  }

  /** One frame, in seconds of game time. */
  update(dt: number): void {
    life.update(this, dt)
  }

  // Who he is

  get camp(): number {
    return this.vo.data?.camp ?? CampEnums.NEUTRAL
  }
  /** He fights on the player's side. */
  get isOwn(): boolean {
    return this.camp === CampEnums.SELFCAMP
  }
  get objectType(): number {
    return this.vo.objectType
  }
  get isBoss(): boolean {
    return this.objectType === CampEnums.BOSS || this.objectType === CampEnums.SPBOSS
  }
  get isWorldBoss(): boolean {
    return SceneModel.mode.hugeEnemies === true && !this.isOwn
  }
  get isPlayer(): boolean {
    return false
  }
  get isPet(): boolean {
    return false
  }
  /** Pets and clones can't be hit. */
  get isLive(): boolean {
    return !this.isPet && !this.vo.isImage
  }
  get isMelee(): boolean {
    return MELEE_OCCUPATIONS.includes(this.vo.baseData.occupation)
  }
  get isAll(): boolean {
    return this.vo.isAll
  }
  set isAll(isAll: boolean) {
    this.vo.isAll = isAll
  }
  get isHangUp(): boolean {
    return this.vo.isHangUp
  }
  set isHangUp(isHangUp: boolean) {
    this.vo.isHangUp = isHangUp
  }
  get teamTag(): number {
    return this._teamTag
  }
  set teamTag(team: number) {
    this._teamTag = team
    life.joinTeam(this, team)
  }
  get url(): string {
    return `role/${this.vo.baseData.actorID}`
  }
  /** The grid that keeps health bars of his kind apart. */
  get grid(): Grids | undefined {
    return undefined
  }

  // How he is

  get isDie(): boolean {
    return this.vo.isDie
  }
  /** Stunned, shocked or being pulled. */
  get isVertigo(): boolean {
    return this.vo.isVertigo || this.vo.isVertigo1 || this.vo.hurtfly1
  }
  get isAtk(): boolean {
    return this.state === this.atkState
  }
  get isFly(): boolean {
    return this.state === this.flyState
  }
  get isNormalAtk(): boolean {
    return this.isAtk && this.atkState.skill?.skillType === SkillType.Normal
  }
  /** His attack is far enough along for the next one to begin. */
  get canNext(): boolean {
    return this.isAtk && this.atkState.canNext
  }
  get atkTimeScale(): number {
    return Math.min(Math.max(this.vo.attValue('atkSpeed'), ATTACK_SPEED.min), ATTACK_SPEED.max) / 10_000
  }
  get energy(): number {
    return this._energy
  }
  set energy(energy: number) {
    const wasFull = this._energy === FULL_ENERGY
    this._energy = Math.min(Math.max(energy, 0), FULL_ENERGY)
    if (!wasFull && this._energy === FULL_ENERGY) this.vo.checkPassive99()
  }
  get target(): RoleBase | undefined {
    return this.vo.isImage ? this.vo.imageHost?.target : this._target
  }
  set target(target: RoleBase | undefined) {
    this._target = target
  }
  get atkRange(): number {
    return this.vo.atkRange > 0 ? this.vo.atkRange : this._atkrange + this.vo.addRange
  }
  set atkRange(range: number) {
    this._atkrange = range
  }

  // Where he is (fighter/Reach.ts, Knockback.ts)

  /** Width and height. */
  get high(): readonly number[] {
    return this.vo.changeHigh ?? this.vo.baseData.high
  }
  get halfWidth(): number {
    return (this.high[0] ?? 0) / 2
  }
  get realHeight(): number {
    return this.isPet ? PET_HEIGHT : (this.high[1] ?? 0)
  }
  /** 1 while he looks to the right, -1 to the left. */
  get facing(): number {
    return this.scaleX > 0 ? 1 : -1
  }
  /** The x of his edge towards the enemy. */
  get front(): number {
    return this.isPet ? this.x : this.x + this.halfWidth * (this.isOwn ? this.dir : -1)
  }
  /** Where hits on him are drawn. */
  get hurtx(): number {
    return this.isPet ? this.x : this.x + (this.vo.baseData.hitPosOffset[0] ?? 0)
  }
  get hurty(): number {
    return this.isPet ? this.y : this.y + this.realHeight / 2 + (this.vo.baseData.hitPosOffset[1] ?? 0)
  }
  /** The height of his feet while the animation lifts him. */
  get realy(): number {
    return this.y + (this.skt.findBone('dy')?.worldY ?? 0) + this.skt.node.y
  }
  /** The rectangles are reused: read them, don't keep them. */
  get hitrect(): Rect {
    return this.reach.hitrect
  }
  get atkrect(): Rect {
    return this.reach.atkrect
  }
  showRect(x: number, y: number, width: number, height: number): void {
    showDebugRect(this, x, y, width, height)
  }
  /** Pushes him, in pixels a frame. */
  hurtFly(vx: number, vy: number): void {
    this.knockback.push(vx, vy)
  }
  /** Pulls him to a point and lets him drop `delay` ms later. */
  hurtFly1(x: number, y: number, delay: number): void {
    this.knockback.pull(x, y, delay)
  }

  getVyValue(height: number): number {
    return getVyValue(height)
  }

  // What he does (fighter/transitions.ts and the folder "states")

  changeState<Args extends unknown[]>(state: State<Args> | undefined, ...values: Args): void {
    if (state) transitions.changeState(this, state, values)
  }
  stateChanged(): void {}
  idle(): void {
    transitions.idle(this)
  }
  /** `ordered`: he walks on even without a living target. */
  move(ordered = false): void {
    transitions.move(this, ordered)
  }
  atk(skillId: number, order?: ClearRecord): void {
    transitions.atk(this, skillId, order)
  }
  /** Throws him into the air: speed backwards and upwards. */
  fly(speeds: readonly Num[]): void {
    transitions.fly(this, speeds)
  }
  die(): void {
    transitions.die(this)
  }
  set revive(hp: number) {
    transitions.revive(this, hp)
  }
  /** The skill that he uses when he attacks by himself; 0 for none. */
  canUseSkillid(): number {
    return transitions.plainAttack(this)
  }
  setAtkDormantDuration(skillType: number): void {
    transitions.pausePlainAttacks(this, skillType)
  }
  createImageSkill(skill: SkillRow, target?: RoleBase): void {
    transitions.repeatByClones(this, skill, target)
  }

  // What happens to him

  getHurt(packet: DamagePacket, skill?: SkillRow, effect?: SkillEffectRow): void {
    if (!this.vo.getHurt(packet, skill, effect)) return
    MsgMgr.emit('HURTNUM', packet, skill, effect)
    this.body.flash()
    this.updateHp()
  }
  treatment(packet: HealPacket, skill?: SkillRow): void {
    if (packet[0] <= 0 || !this.vo.treatment(packet)) return
    this.updateHp()
    MsgMgr.emit('TREATMENT', packet, skill)
  }
  addBuff(effectId: number, source: RoleBase, skill?: SkillRow, count = 1): void {
    this.vo.addBuff(effectId, source, this, skill, count)
  }

  // His figure (fighter/Body.ts)

  get animationName(): string {
    return this.body._act
  }
  /** Answers whether the animation was started. */
  doAction(name: string, loop = true, force = false): boolean {
    return this.body.play(name, loop, force)
  }
  changeSkin(): void {
    this.body.changeSkin()
  }
  turn(): void {
    this.body.turn()
  }
  restore(): void {
    this.body.restore()
  }
  changeTimeScale(): void {
    this.restoreTimeScale()
  }
  restoreTimeScale(): void {
    this.skt.timeScale = Global.rate * (1 + this.vo.actscale / 10_000)
  }

  // What is shown on him (fighter/HealthDisplay.ts, BuffVisuals.ts, Banners.ts)

  updateHp(animate = true): void {
    this.health.update(animate)
  }
  updateHpBar(): void {
    this.health.place()
  }
  updateShield(ratio: number): void {
    this.health.showShield(ratio)
  }
  destroyHpbar(): void {
    this.health.remove()
    this.body.endFlash()
  }
  /** Heroes report their energy; others have no display of their own. */
  updateEnergy(): void {}
  /** Monsters gain energy by time and by effects; others don't. */
  addEnergy(_amount: number): void {}
  buffEffect(effect: SkillEffectRow, shown: boolean, stacks = 1): void {
    if (this.isPet || !this.valid) return
    if (shown) this.visuals.show(effect, stacks)
    else this.visuals.hide(effect)
  }
  surroundEffect(effect: SkillEffectRow, key: string, count: number): void {
    this.visuals.orbits.lay(effect, key, count)
  }
  removeSurroundEffect(key: string): void {
    this.visuals.orbits.remove(key)
  }
  getEffect(_effect: SkillEffectRow, key: string): Node | undefined {
    return this.visuals.find(key)
  }
  clearAllEffect(): void {
    this.visuals.clear()
  }
  changeVertigo(): void {
    this.visuals.showShock(this.vo.isVertigo1)
  }
  set stun(shown: boolean) {
    this.visuals.showStun(shown)
  }
  updateBuffPos(): void {
    this.visuals.marks.place()
  }
  skillShow(skill: SkillRow, color?: string): void {
    this.banners.showSkill(skill, color)
  }
  get killNum(): number {
    return this.banners._killnum
  }
  set killNum(count: number) {
    this.banners.showKills(count)
  }
}
