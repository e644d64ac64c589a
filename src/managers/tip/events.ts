import type { Node, Point } from '#engine'
import type { Pair, Row, Rows } from '#model/db.ts'
import type { ById, CreaturRecord, EquipSlotRecord, SoulRecord, WeaponRecord } from '#model/LoginSnapshot.ts'
import type { GuildMemberRecord } from '#model/scene/records.ts'
import type { RewardRow, Rewards, RewardTipData } from '#model/scene/rewards.ts'
import type { Purchases } from '#modules/shop/ShopModel.ts'
import type { Answer, MessageId, Num } from '#types'
import type { ItemList } from '#utils/itemCells.ts'

/** What `TipMgr` sends to the windows that it opens, by their event. */
declare module '#types' {
  interface Events {
    // Dialogs

    /** `cb` hears true for OK and false for no, once. No later question takes the place of one that `isFinal`. */
    TIPALERT: [question?: { str: string; cb?: (ok: boolean) => void; isFinal?: boolean }]
    /** `setTip` offers not to ask again. */
    CONFIRMTIP: [question: { langId: number; cb?: () => void; setTip: boolean }]
    COMCONFIRMTIP: [cost: ItemCost]
    COMMONDETERMINETIP: [text: string]
    COMMONTXTDETERMINETIP: [question: { langId: number; cb?: () => void }]
    LIMITTIP: [question?: { id: Num; cb?: (ok: boolean) => void }]
    RANKLOCKTIP: [question: { from: RankLock; cb?: () => void }]

    // Items and rewards

    ITEMTIPSHOW: [item: Num]
    /** Where an item is to be had. */
    ITEMWAY: [item: Num]
    GETITEMS: [reward: Rewards | RewardTipData | GainedItems]
    /** A reward window that was opened with style 2 has closed. */
    GETITEMSTYLEBTN: []
    BOXREWARDTIP: [box: BoxReward]
    BATCHSELECTTI: [choice: { style: number; selectedIds: number[] }]
    REWARDPREVIEW: [preview: { reward: ItemList; lb: string }]
    /** The rewards float up from the node. */
    REWARDFLOATINGTEXT: [rewards: readonly Pair[], from: Node]
    BUYITEM: [ware: { itemid: Num; shopid: Num; max: Num; cb?: (purchases: Purchases) => void }]
    OPENSELECTBOX: [box: { id: Num; num: number; cb?: () => void }]
    ACTIVITYSHOPBUYTIP: [ware: { actid: Num; shopdata: ActivityWare; cb?: (reply: Answer<14316>) => void }]

    // Heroes and their gear

    HEROINFOTIP: [hero: HeroInfo]
    MONSTERINFOTIP: [monster: HeroInfo]
    HEROTIP: [hero: { id: Num; skillId?: Num; isShowBottom: boolean }]
    NEWHEROTIP: [hero: { id: Num; cb?: () => void }]
    HEROPIllATTTIP: [gains: ById<number>]
    HEROBIOGRAPHY: [hero: Num]
    EQUIPTIP: [piece: EquipPiece]
    ORNAMENTPREVIEWTIP: [ornament: number]
    SOULTIP: [soul: { soul: SoulRecord | undefined; bgEnable: boolean }]
    NEWWEAPONTIP: [weapon: { itemId: Num; cb?: () => void }]
    /** Stars that raise the skill differ from hero to hero, so whoever knows `hero` says it. */
    SKILLTIP: [skill: { skillid: Num; lv: Num; extra: Num; hero?: Num }]
    OCCUPATIONSKILLTIP: [skill: { heroId: Num; spSkillId: Num; spSkillLv: Num; isActiveBth: boolean }]
    OCCUPATIONSKILLFITOUTTIP: [hero: { heroId: Num }]
    EMBATTLEREPLACETIP: [question: { des: string; cb?: () => void }]

    // Treasures, creatures, herbs

    GUBAOTIP: [treasure: { id: Num; lv: Num; starLv: Num; isShowBth: boolean; isCompendium: boolean }]
    GUBAODEBRISTIP: [fragment: { itemId: Num; gubaoId: Num; lv: Num; starLv: Num }]
    GETGUBAOTIP: [treasure: NewTreasure]
    ACTIVEGUBAOGETIP: [treasure: NewTreasure]
    CREATURSKILLTIP: [skill: SkillCellData]
    CREATURTALENTTIP: [talent: { touchTarget: Node; talentId: Num }]
    MEADICINALMATERIALTIP: [herb: Num | { id: Num; showBtn: boolean }]

    // Players and guilds

    PLAYERINFO: [rival: RivalInfo]
    /** The player's id. */
    FRIENDINFO: [player: Num]
    COMPETITIONINFOS: [rival: Num]
    GUILDMENBER: [members: ById<GuildMemberRecord>]
    GUILDDETAILS: [guild: Num]

    // Rules, ranks, videos

    COMMONRANKREWARD: [ranks: RankReward]
    /** `target` is the button beside which the rules appear. */
    COMMONRULETIP: [rules: { desc: string; target: Node }]
    /** `wpos` is a place in the world. */
    DESCRIBETIP: [description: { text: string; wpos: Point }]
    PLAYVIDEO: [video: { path: string }]
  }
}

/** An item that an action costs. */
export interface ItemCost {
  id: Num
  consumeCount: Num
}

/** The flag of `SceneModel` that keeps the player's wish not to be asked again. */
export type RankLock = 'chaosRank'

/** Rewards with more to tell: what a paid pass would add, or how many refinings came off. */
export interface GainedItems {
  itemMap: Rewards
  itemMap2?: Rewards
  param?: { state?: number; from?: string; scuessCount?: number; sumConut?: number }
  str?: string
  cb?: () => void
}

export interface BoxReward {
  /** The chest that was touched. */
  tapTargetNode: Node
  rewardData: ItemList
}

export interface SweepReward {
  rewardList: RewardRow[]
  cb?: () => void
}

/** A ware of an event's shop; the shop's page notes how many the player bought. */
export type ActivityWare = Row<'activityShopDB'> & { buyNum?: number }

/** Whatever is known of a hero whom the player looks at: his own, another player's, or one that the game made up. */
export interface HeroInfo {
  roleId?: Num
  heroId?: Num
  id?: Num
  lv?: Num
  starLv?: Num
  realmLv?: Num
  /** The owner; below 0 for made-up players, absent for made-up heroes. */
  uId?: number
  /** Set on heroes of the expedition, whose attributes stand in the record itself. */
  nodeId?: Num
  /** So do those of the escort. */
  escort?: boolean
  initHp?: Num
  hp?: Num
  atk?: Num
  physicsDef?: Num
  magicDef?: Num
  /** Finished attributes from the server. */
  heroBaseAttr?: ById<Num>
  /** Attributes that come on top of those that the client works out. */
  atts?: ById<Num>
  weapon?: WeaponRecord
  weaponStarID?: Num
  weaponStarLv?: Num
  spSkillId?: Num
  spSkillLv?: Num
}

export interface EquipPiece {
  id: Num
  /** The slot in which a hero wears it. */
  data?: EquipSlotRecord
  /** 2 shows the buttons to change it and to take it off. */
  type: number
}

export interface NewTreasure {
  id: Num
  /** The rise of the combat power follows. */
  isShowFight: boolean
  cb?: () => void
}

export interface SkillCellData {
  curCreaturStarupTb: Row<'CreaturStarupDB'>
  /** 1 active, 2 halo, 3 passive. */
  state: number
  /** The star-up page has only the kind's star record. */
  creaturData?: Partial<CreaturRecord>
}

/** A rival of the arena. */
export interface RivalInfo {
  uId: number
  userPic: Num
  userLv: Num
  userPicFrame?: Num
  userHeadsFrameExt?: string
  /** Title. */
  tianDaoId: Num
  userName: string
  fightingValue: Num
  team: { teamHeroIdList: string | readonly Num[]; gubaoId?: number }
  heroMap: ById<{ roleId: number; lv: number; starLv: number }>
  teamCreatur?: CreaturRecord
  /** Free challenges that are left today. */
  freeNum: number
  currRank: number
  rank: number
  /** Key in the arena's list, handed back with the challenge. */
  location: Num
}

/** The rewards of a ranking, by rank. */
export interface RankReward {
  /** The request that tells the player's own rank, with what it takes. */
  protocolId: MessageId
  sendParam: object
  rewardTb: Rows<RankBand> | readonly RankBand[]
  /** End of the ranking, in seconds; without it, next Monday at 5. */
  endTime?: number
}

export interface RankBand {
  /** First and last rank; 99999 for all from the first on. */
  ranking: readonly Num[]
  dayReward?: readonly Pair[]
  Reward?: readonly Pair[]
  reward?: readonly Pair[]
}
