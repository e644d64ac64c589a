import { CampEnums } from '#enums/CampEnums.ts'
import type { Row } from '#model/db.ts'
import type { AtlasRecord, ById, EquipSlotRecord, LoginAdditionInfo, WeaponRecord } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { int, WHOLE } from '#utils/num.ts'
import { RolePassives } from '../passives/RolePassives.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { FighterData } from './FighterData.ts'
import { attValue, propertyByAll } from './fighter/attributes.ts'
import { stepClock } from './fighter/clock.ts'
import { countShield, hangUpHurt, setHealth, treatment } from './fighter/health.ts'
import { getHurt } from './fighter/hurt.ts'
import { checkImmune, immuneEffect } from './fighter/immunity.ts'
import { NO_ROLE } from './fighter/roleRow.ts'
import { setUp, zeroAttributes } from './fighter/setUp.ts'
import type { DamagePacket, HealPacket } from './packets.ts'

type Own<K extends keyof LoginAdditionInfo> = LoginAdditionInfo[K] | undefined
type OfHero<K extends 'weaponRefitMap' | 'heroSoulMap' | 'pelletInfoMap'> =
  NonNullable<LoginAdditionInfo[K]>[string] | undefined

/**
 * The data half of a fighter: role, attributes, health and a clock. Its base classes add one topic each: the
 * attributes by name, the held effects, the questions put to them, and the passive skills.
 */
export class RoleVo extends RolePassives {
  /** `tempid` of the next record. */
  static id = 0

  readonly view: RoleBase
  /** Unique in the whole run; part of node names and cooldown keys. */
  readonly tempid = RoleVo.id++
  data: FighterData | undefined
  /** Its own row; for a pet the creature's, with neutral values for what only roles have. */
  _baseData = NO_ROLE
  _lv = 1
  _star = 1
  realmLv = 0
  /** The hero may use its occupation skill in this fight. */
  talent = false
  /** Attributes as they were summed before the fight. */
  _prewarAtt = zeroAttributes()
  /** The same before the test inspector changed any. */
  cloneprewar: ById<number> | undefined
  _curhp = 15_000
  /** Seconds that a summoned fighter has left; -1 for no limit. */
  lifetime = -1
  addmovespeed = 0
  /** Seconds towards the next check of the passives that watch positions. */
  _fightcheck = 0

  /** It stands for a whole team, and has the sum of its heroes' attributes. */
  isAll = false
  /** It belongs to the idle strip, where an enemy dies after so many hits. */
  isHangUp = false
  hanguplife = 0

  /** A clone has `imagePer` ten-thousandths of its host's attributes, for `imageTime` more seconds. */
  isImage = false
  imageHost: RoleBase | undefined
  imageTime = 0
  imagePer = 0
  /** Its own clones. */
  images: RoleBase[] = []

  // What a hero brings along. Whoever builds the fighter sets these before `init`.
  weapon: WeaponRecord | undefined
  weaponRefit: OfHero<'weaponRefitMap'>
  epicExploitLv: number | undefined
  maxEpicExploitId: number | undefined
  gubaoMap: Own<'gubaoMap'>
  gubaoSkillMap: Own<'gubaoSkillMap'>
  gubaoSuiteMap: Own<'gubaoSuiteMap'>
  activeGubaoMap: Own<'activeGubaoMap'>
  heroEquip: ById<Pick<EquipSlotRecord, 'itemId'>> | undefined
  ornamentMap: ById<{ skillList: string }> | undefined
  pilldata: OfHero<'pelletInfoMap'>
  soulMap: Own<'soulMap'>
  heroSoulMap: OfHero<'heroSoulMap'>
  creaturMap: Own<'creaturMap'>
  tianDaoId: number | undefined
  formationsMap: Own<'heroFormationMap'>
  raceTotenLv: number | undefined
  sagePoint: number | undefined
  atlas: ById<AtlasRecord> | undefined
  /** The occupation skill's row in `SkillDB`. */
  talentskill: Num | undefined
  /** Combat power. */
  fight: number | undefined
  /** Auras of the line-up, by clear symbols and by races. */
  xiaochuadd: Row<'aureoleDB'> | undefined
  zhongzuadd: Row<'aureoleDB'> | undefined

  constructor(view: RoleBase) {
    super()
    this.view = view
  }

  /** Builds the record for a fight. False, and one warning, when its role has no row: leave that fighter out. */
  init(data: FighterData): boolean {
    return setUp(this, data)
  }

  /** One step of its clock: always 0.1 seconds of game time. */
  update(dt: number): void {
    stepClock(this, dt)
  }

  // --- Who it is

  /** The row of the form that it has now. */
  get baseData(): Row<'RoleDB'> {
    return (this.turned && this.turnedrole) || this._baseData
  }
  /** Its own row, for heads and icons. */
  get resBase(): Row<'RoleDB'> {
    return this._baseData
  }
  get objectType(): number {
    return this.baseData.objectType
  }
  /** Id of the hero or monster; 0 for a pet. */
  get roleId(): number {
    return int(this.data?.roleId)
  }
  get lv(): number {
    return this._lv
  }
  set lv(lv: number) {
    this._lv = lv
  }
  get star(): number {
    return this._star
  }
  set star(star: number) {
    this._star = star
  }

  // --- Attributes

  attValue(key: string): number {
    return attValue(this, key)
  }
  get moveSpeed(): number {
    return this.attValue('moveSpeed') + this.addmovespeed
  }
  get hit(): number {
    return this.view.isPet ? WHOLE : this.attValue('hit')
  }
  prewarAtt(key: string): number {
    return this._prewarAtt[key] ?? 0
  }
  getPrewarAtt(): Readonly<ById<number>> {
    return this._prewarAtt
  }
  propertyByAll(key: string): number {
    return propertyByAll(this, key)
  }

  // --- Health

  get curHp(): number {
    return this._curhp
  }
  /** Kept within its bounds; 0 kills, and the dead stay dead. */
  set curHp(value: number) {
    setHealth(this, value)
  }
  /** Gives it this health, whether it is dead or not. */
  set revive(health: number) {
    this._curhp = health
    this.view.updateHp()
  }
  die(): void {
    this._curhp = 0
    // The clock stops here, and would never take the bar away.
    this.xuliEnd()
  }
  get isDie(): boolean {
    if (this.isHangUp) return this.view.camp === CampEnums.ENEMYCAMP && this.hanguplife <= 0
    return this.lifetime === 0 || this._curhp <= 0
  }

  /** Whether the hit was applied. */
  getHurt(packet: DamagePacket, skill?: Row<'SkillDB'>, effect?: Row<'SkillEffectDB'>): boolean {
    return getHurt(this, packet, skill, effect)
  }
  /** Whether the heal was applied. */
  treatment(packet: HealPacket): boolean {
    return treatment(this, packet)
  }
  hangUpHurt(skill?: Row<'SkillDB'>): void {
    hangUpHurt(this, skill)
  }
  countShield(): void {
    countShield(this)
  }
  /** How much of the hit its immunities cancel; the caller adds that to the packet's value. */
  checkImmune(packet: DamagePacket): number {
    return checkImmune(this, packet)
  }
  immuneEffect(effect: Row<'SkillEffectDB'>): boolean {
    return immuneEffect(this, effect)
  }
}
