/*
 * Gives a player object its readable members by forwarding them to the login record. Four tables
 * pair a name used by the client with the name in the record, and `define` turns each pair into an
 * accessor on the prototype of `Plain`; the type `Members` is built from the same tables, so both
 * stay in step. A read fetches the record from `info`, puts a default in place of what is missing,
 * and returns what the record then holds. Nothing is copied, so two names for one member show the
 * same value.
 */
import type { BaseInfo, LoginAdditionInfo } from '../LoginSnapshot.ts'
import { PlayerCache } from './PlayerCache.ts'

type Info = LoginAdditionInfo
/**
 * The members whose type allows undefined. The `-?` takes the optional mark off, as undefined
 * would otherwise slip into the union of names.
 */
type MayLack = { [K in keyof Info]-?: undefined extends Info[K] ? K : never }[keyof Info]
/** These read and write by rules of their own. */
type Special = 'creaturMap'

/** How the members read that the server may leave out. */
const absent: { [K in Exclude<MayLack, Special>]: () => Required<Info>[K] } = {
  // These are functions so that each record gets an object or list of its own; one shared `{}`
  // would carry what is written for one player over to the next.
  gmLv: () => 0,
  selfSetting: () => ({}),
  mainHeroList: () => [],
  pelletInfoMap: () => ({}),
  heroVesselMap: () => ({}),
  raceLvMap: () => ({}),
  gubaoSuiteMap: () => ({}),
  activeGubaoLv: () => 0,
  oAMap: () => ({}),
  maxShId: () => 1,
  unLockFunctionList: () => [],
  daoYunRank: () => 0,
  bossReceivedList: () => [],
  pointNum: () => 0,
  // Null also counts as left out, so this one is stored anew at each read; readers get null and
  // not undefined.
  slefMember: () => null,
  signCloseTime: () => 0,
  activityShopBuyMap: () => ({}),
  loopNoticeMap: () => ({}),
  bagRunesMax: () => 0,
  bagSevenSoulsMax: () => 0,
  creaturFusionMap: () => ({}),
  loopActMap: () => ({}),
}

/** Our name of a member -> the server's. These are read and written as they stand, those of `read` are only read. */
const written = {
  mainHeroList: 'mainHeroList',
  weaponMap: 'weaponMap',
  weaponRefitMap: 'weaponRefitMap',
  heroEquipMap: 'heroEquipMap',
  heroTotemsUpMap: 'heroTotemsUpMap',
  itemEquipMap: 'itemEquipMap',
  itemEquipAffixMap: 'itemEquipAffixMap',
  occupSkillMap: 'occupSkillMap',
  creaturSkillMap: 'creaturSkillMap',
  activeGubaoLv: 'activeGubaoLv',
  epicExploitLv: 'epicExploitLv',
  maxEpicExploitId: 'maxEpicExploitId',
  callIntegral: 'callIntegral',
  freeRecallNum: 'freeRecallNum',
  summonFreeNum: 'freeRecallNum',
  selfSetting: 'selfSetting',
  guildMember: 'slefMember',
  maxShId: 'maxShId',
  paintingActivaList: 'paintingActivaList',
  unlockPaintingID: 'paintingActivaList',
  signInList: 'signInList',
  activityInfoList: 'activityInfoList',
} as const satisfies Record<string, keyof Info>

/**
 * Assigning to one of these throws, as modules run in strict mode and the accessor has no setter.
 * The maps and lists behind them can still be changed in place.
 */
const read = {
  gmLv: 'gmLv',
  itemNumMap: 'itemNumMap',
  soulMap: 'soulMap',
  heroSoulMap: 'heroSoulMap',
  formationsMap: 'heroFormationMap',
  ornamentMap: 'ornamentsMap',
  pelletInfoMap: 'pelletInfoMap',
  raceLvMap: 'raceLvMap',
  gubaoMap: 'gubaoMap',
  gubaoSkillMap: 'gubaoSkillMap',
  gubaoSuiteMap: 'gubaoSuiteMap',
  activeGubaoMap: 'activeGubaoMap',
  oAMap: 'oAMap',
  creaturStarMap: 'creaturStarMap',
  panaceaPrescriptMap: 'panaceaPrescriptMap',
  tgId: 'tgId',
  tgMap: 'tgMap',
  subPlotRewardList: 'blList',
  maxGuiXuStorey: 'maxStorey',
  maxTianDaoId: 'tianDaoId',
  worldUnLockFunctionList: 'unLockFunctionList',
  daoYunRank: 'daoYunRank',
  bossReceivedList: 'bossReceivedList',
  sagePoint: 'pointNum',
  activityShopBuyMap: 'activityShopBuyMap',
  rechargeMap: 'rechargeMap',
  signCloseTime: 'signCloseTime',
  openServerTime: 'openServerTime',
  loopNoticeMap: 'loopNoticeMap',
  bagRunesMax: 'bagRunesMax',
  bagSevenSoulsMax: 'bagSevenSoulsMax',
  creaturFusionMap: 'creaturFusionMap',
  loopActMap: 'loopActMap',
} as const satisfies Record<string, keyof Info>

const writtenBase = {
  name: 'name',
  userName: 'name',
  userExp: 'userExp',
  userPicFrame: 'userHeadsFrame',
  userHeadsFrameExt: 'userHeadsFrameExt',
  headTitle: 'headTitle',
} as const satisfies Record<string, keyof BaseInfo>

const readBase = { userSeverId: 'sId', userPicId: 'userPic' } as const satisfies Record<string, keyof BaseInfo>

/**
 * Gives each of our names the type of the server's member. `Required` drops the undefined that the
 * defaults cover, and `-readonly` undoes what `as const` put on the table's keys.
 */
type Named<T, Names extends Record<string, keyof T>> = { -readonly [N in keyof Names]: Required<T>[Names[N]] }
type Members = Named<Info, typeof written> &
  Readonly<Named<Info, typeof read>> &
  Named<BaseInfo, typeof writtenBase> &
  Readonly<Named<BaseInfo, typeof readBase>>

/**
 * The accessors sit on this prototype, while the fields of `PlayerCache` belong to each instance.
 * A cache field with the same name as an accessor would hide it.
 */
abstract class Plain extends PlayerCache {
  /** What the accessors below read and write. */
  abstract readonly info: Info
}

/**
 * Keyed by the server's name: `guildMember` finds its default under `slefMember`.
 */
const lacking = new Map<string, () => unknown>(Object.entries(absent))

/**
 * Each default is made once here to learn which members are lists, such as `mainHeroList`. For
 * them null is not the only unusable value; an object is replaced too.
 */
const lists = new Set([...lacking].flatMap(([member, make]) => (Array.isArray(make()) ? member : [])))

/** A list that is something else counts as left out. */
const isUnusable = (value: unknown, member: string) => (lists.has(member) ? !Array.isArray(value) : value == null)

/**
 * Members without an entry in `absent`, such as `weaponMap`, have no `make` and come back as they
 * stand, even when undefined.
 */
function define(names: Record<string, string>, isWritten: boolean, from: (player: Plain) => object): void {
  for (const [name, member] of Object.entries(names)) {
    const make = lacking.get(member)
    Object.defineProperty(Plain.prototype, name, {
      get(this: Plain): unknown {
        // Fetched at each access, so a record that is replaced later is followed at once.
        const record = from(this)
        // Kept, so that what is written into it stays.
        if (make && isUnusable(Reflect.get(record, member), member)) Reflect.set(record, member, make())
        // Read again after the repair: a null `raceLvMap` becomes a stored `{}`, and the next read
        // returns that same object.
        return Reflect.get(record, member)
      },
      set: isWritten
        ? function (this: Plain, value: unknown): void {
            Reflect.set(from(this), member, value)
          }
        : undefined,
    })
  }
}

// A name may stand in one table only. Properties defined this way can't be defined a second time,
// so a repeated name would throw while the module loads.
define(written, true, player => player.info)
define(read, false, player => player.info)
define(writtenBase, true, player => player.info.baseInfo)
define(readBase, false, player => player.info.baseInfo)

/** The player's data by the names that the client gives them. */
export const PlayerData = Plain as abstract new () => Plain & Members
