import type { DispatchInfoRecord } from '#modules/Paiqian/rules.ts'

/**
 * The player as the game server hands it over at login. The client keeps it, and patches change it in place. Maps are
 * keyed by the text of an id; what may be missing is optional.
 */
export interface LoginSnapshot {
  /** The player's role on this server. */
  uId: number
  gameSessionKey: string
  /** The server's clock, in milliseconds. */
  systemTime: number
  /** This login made the role. */
  newUser: boolean
  registerTime: number
  lastLogoutTime: number
  loginAdditionInfo: LoginAdditionInfo
}

export type ById<T> = Record<string, T>

/** Times are seconds unless a line says otherwise. */
export interface LoginAdditionInfo {
  baseInfo: BaseInfo
  gmLv?: number
  changeNameNum: number
  selfSetting?: ById<boolean | number>
  openServerTime: number
  tianDaoId: number

  heroMap: ById<HeroRecord>
  /** The three heroes whose level the others share. */
  mainHeroList?: number[]
  weaponMap: ById<WeaponRecord>
  /** Hero -> refit row -> refit, its value in ten-thousandths. */
  weaponRefitMap: ById<ById<WeaponRefitRecord>>
  /** Hero -> slot -> piece; slots 5 and 6 hold ornaments. */
  heroEquipMap: ById<ById<EquipSlotRecord>>
  /** Hero -> star level -> pill item -> how many it ate. */
  pelletInfoMap?: ById<ById<ById<{ num: number }>>>
  heroFormationMap: ById<{ stageId: number }>
  occupSkillMap: ById<{ id: number; lv: number }>
  soulMap: ById<SoulRecord>
  /** Hero -> slot -> soul and soul vessel. */
  heroSoulMap: ById<ById<{ heroId: number; type: number; itemId: number; lv: number; equipId: number }>>
  heroTotemsUpMap: ById<ById<{ totemsUpId: number }>>
  raceLvMap?: ById<number>
  /** Hero -> type -> soul vessel, once it was raised. */
  heroVesselMap?: ById<ById<SoulVesselRecord>>
  itemEquipMap: ById<SoulItemRecord>
  itemEquipAffixMap: ById<ById<{ affixId: number; rRange: number }>>
  ornamentsMap: ById<OrnamentRecord>
  epicExploitLv: number
  maxEpicExploitId: number

  itemNumMap: ById<number>

  gubaoMap: ById<GubaoRecord>
  gubaoSkillMap: ById<GubaoSkillRecord>
  gubaoSuiteMap?: ById<GubaoSuiteRecord>
  activeGubaoMap: ById<ActiveGubaoRecord>
  activeGubaoLv?: number
  /** Kind of play -> item -> bonus on the rewards. */
  oAMap?: ById<ById<number>>

  creaturMap?: ById<CreaturRecord>
  creaturStarMap: ById<CreaturStarRecord>
  /** By the player's `uId`. */
  creaturFeedMap: ById<CreaturFeedRecord>
  creaturSkillMap: ById<{ skillId: number; num: number }>

  teamMap: ById<TeamRecord>
  mainLineInfoResult: { maxCheckpointId: number; awardIdList: number[]; boxAwardIdList: number[] }
  globalMaxCheckpointId: number
  maxStorey: number
  maxShId?: number
  unLockFunctionList?: number[]
  tgId: number
  /** Main tasks and achievements. */
  tgMap: ById<TaskRecord>
  blList: number[]
  paintingActivaList: number[]
  tDInfoResult: DispatchInfoRecord
  daoYunRank?: number
  bossReceivedList?: number[]
  pointNum?: number

  callTotalNum: number
  callIntegral: number
  freeRecallNum: number
  guaranteeProMap: ById<number>

  slefMember?: GuildSelfRecord | null
  gLv: number

  payTotalNum: number
  payVipTime: number
  rechargeMap: ById<number>
  monthResidueDay: number
  signInList: number[]
  signCloseTime?: number
  activityInfoList: ActivityInfo[]
  activityShopBuyMap?: ById<{ id?: number; buyNum: number }>
  tlgMap: ById<GiftOffer>
  panaceaPrescriptMap: ById<{ state: number }>
  redTipList: number[]

  // Carried along; no screen reads them
  bagRunesMax?: number
  bagSevenSoulsMax?: number
  creaturFusionMap?: ById<unknown>
  loopActMap?: ById<unknown>
  loopNoticeMap?: ById<LoopNotice>
}

export interface BaseInfo {
  name: string
  sId: number
  userLv: number
  userExp: number
  userPic: number
  userHeadsFrame: number
  userHeadsFrameExt: string
  headTitle: number
  headModel: string
  guideNum: number
  guidePlotNum: number
  age?: number
}

export interface HeroRecord {
  /** Row of `RoleDB`, as `heroId` is. */
  roleId: number
  heroId: number
  lv: number
  realmLv: number
  starLv: number
  /** Occupation skill, 0 for none. */
  spSkillId: number
  /** Written by the client: health left in the expedition, and the last combat power. */
  expeditionHp?: number
  clientfight?: number
}

export interface WeaponRecord {
  heroId: number
  lv: number
  starLv: number
  realmLv: number
}

/** A recast line of an artifact. */
export interface WeaponRefitRecord {
  /** 1 or 2. */
  location: number
  refitId: number
  /** Share of the affix's amount, in ten-thousandths. */
  value: number
  /** The result of a recast that is neither taken nor refused yet; 0 for none. */
  newRefitId?: number
  newValue?: number
}

export interface ActiveGubaoRecord {
  id: number
  star: number
}

export interface EquipSlotRecord {
  heroId: number
  type: number
  /** 0 while the slot is empty. */
  itemId?: number
}

export interface AtlasRecord {
  aHeroId: number
  aLv: number
}

export interface SoulRecord {
  id: number
  itemId: number
  attr: string
  lv: number
  subAttrList: string[]
  subAttrMap: ById<number>
  initAttrNum: number
  /** A refinement that waits for the player's choice. */
  resetSubAttrList: string[] | null
  resetSubAttrMap: ById<number>
  /** Failed attempts at the next level. */
  upFailNum: number
  useHeroId: number
  lock: boolean
  addTime: number
}

export interface SoulVesselRecord {
  heroId: number
  type: number
  lv: number
  /** The piece in it; 0 or less for none. */
  equipId: number
}

/** A piece for a soul vessel. */
export interface SoulItemRecord {
  id: number
  itemId: number
  /** Its share of the table's main attribute, in ten-thousandths. */
  rRange: number
  useHeroId: number
}

export interface OrnamentRecord {
  id: number
  configId: number
  useHeroId: number
  /** Rows of `ornamentsSkillDB`, joined by ",". */
  skillList: string
  isLock: boolean
  /** The result of a recast that waits for the player's choice, in the same form. */
  recastingSkilList?: string
  /** Recasts towards the choice of a single skill. */
  recastingNum?: number
}

export interface GubaoSkillRecord {
  /** How often the condition of an ancient treasure's skill was met. */
  effectNum: number
}

export interface GubaoSuiteRecord {
  suiteId: number
  /** The highest of the suite's thresholds that was activated. */
  star: number
}

export interface GubaoRecord {
  id: number
  lv: number
  starLv: number
  /** In milliseconds. */
  expireTime?: number
}

/** The star that all creatures of a kind share. */
export interface CreaturStarRecord {
  star: number
}

/** The level that all of a player's creatures share. */
export interface CreaturFeedRecord {
  lv: number
  exp: number
}

export interface CreaturRecord {
  id: number
  creaturNo: number
  creaturGroup: number
  quality: number
  qualityHp: number
  qualityAtk: number
  qualityPhysicsDef: number
  qualityMagicDef: number
  qualityPhysicsDefPen: number
  qualityMagicDefPen: number
  talentSkillList: number[]
  specificId: number
  sex: number
  /** 0 free, 1 stationed in the camp, 2 gathering. */
  workState: number
  /** In an opponent's team: its row of `CreaturaptitudeDB`. */
  aptitudeId?: number
  /** Written by the client: what it needs for fights and for the order of its lists. */
  star?: number
  camp?: number
  totalAptitude?: number
  clientFight?: number
}

export interface TeamRecord {
  teamType: number
  /** Up to three heroes, joined by ",". */
  teamHeroIdList: string
  leaderHeroId: number
  gubaoId: number
  creaturId: number
  /** The monument whose skill it carries; only the older formation window chooses one. */
  epicExploitId?: number
}

export interface ActivityInfo {
  id: number
  openTime: number
  endTime: number
  closeTime: number
  clearTime: number
}

/** A task as the server counts it; `state` says whether its reward was claimed. */
export interface TaskRecord {
  taskId: number
  progress: number
  state: boolean | number
}

/** The player's own membership of a guild. */
export interface GuildSelfRecord {
  guild: number
  position: number
  contribute: number
  uId?: number
  lv?: number
}

/** A gift offer that runs out; `id` is a row of `TimeLimitedGiftSetDB`, `endTime` in milliseconds. */
export interface GiftOffer {
  id: number
  giftId: number
  buyNum: number
  endTime: number
}

/** A notice that rolls by again and again; its times are milliseconds, the pause between two showings seconds. */
export interface LoopNotice {
  id: number
  content: string
  startTime: number
  endTime: number
  intervalTime: number
}

/** What a reply says of a hero that it brings: the hero with his gear, or the fragments that a second one turned into. */
export interface HeroResult {
  addHero?: HeroRecord
  heroWeapon?: WeaponRecord
  heroEquipList?: EquipSlotRecord[]
  additemNumMap?: ById<number>
}

/** The same of a treasure. */
export interface GubaoResult {
  id: number
  addGubao?: GubaoRecord
}
