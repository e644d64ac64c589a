import { type Node, tween } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { GainResult, RewardTipData } from '#model/scene/rewards.ts'
import { heroOfItem, itemsOfDrop } from '#modules/summon/rules.ts'
import { int } from '#utils/num.ts'
import { artifactDay, CALL_TYPES, GATE_SLOTS, type GateKind, gatePool, giftId } from './rules.ts'

export interface HeavenlyGateInfo {
  /** A hero's card or an artifact for each slot; empty until the player has chosen. */
  wishHeroMap: ById<number> | null
  /** Ten-draws so far. */
  tenNum: number
  /** Draws toward the guarantee. */
  guaranteeNum: number
  /** Greater than 0 while the gift pack is on offer. */
  giftID: number
}

declare module '#types' {
  interface Messages {
    14450: { ask: object; answer: HeavenlyGateInfo }
    14451: {
      ask: { callType: number }
      answer: { guaranteeNum: number; feedbackTip?: number; recallDropList: number[][]; shareResult?: GainResult }
    }
    14453: { ask: { wishHeroMap: ById<number> }; answer: object }
  }
  interface Events {
    HEAVENLYGATEREFRESH: []
    HEAVENLYGATERESULT: [draw: { callState: GateKind; rewardData: RewardTipData }]
    /** The result window has drawn again, and is closed now. */
    HEAVENLYGATESUMMONCALLOK: []
    /** A cell has changed the edited wishes; they are saved; the gift pack is bought. */
    HEAVENLYGATESETWISH: []
    HEAVENLYGATESAVETEAMWISH: []
    HEAVENLYGATEREFRESHMAIN: []
  }
}

const { blue, purple, orange } = GameEnum.ItemQualityEnum
export type DropQuality = typeof blue | typeof purple | typeof orange

/** The pool's entries from this one on are the plain ones. */
const FIRST_BLUE_ENTRY = 8
const FLOAT = { seconds: 2.5, height: 10 }

export const isHeroCard = (item: number) => DBMgr.data.itemsDB[item]?.type === ItemTypeEnums.ROLE

function ofRace(items: number[], type: number, race: number): number[] {
  if (!race) return items
  return items.filter(item => DBMgr.data.itemsDB[item]?.type === type && heroOfItem(item)?.racialType === race)
}

/** What the windows of the heavenly gate share. */
export class HeavenlyGateSummonModel {
  static readonly posCount = GATE_SLOTS.length
  /** The animations of a result's cell, by quality. */
  static readonly baoEffectMap = { [blue]: 'bao_blue', [purple]: 'bao_purple', [orange]: 'bao_orange' } as const
  static readonly flyEffectMap = { [blue]: 'tmqy_blue', [purple]: 'tmqy_purple', [orange]: 'tmqy_orange' } as const

  /** The gate's state as the server last told it. */
  static rspdData: HeavenlyGateInfo | undefined
  /** The wishes that the wish window is editing. */
  static tempWishMap: ById<number> = {}

  static requestDetailData(): void {
    Http.send(14450, {}, reply => {
      this.rspdData = reply
      MsgMgr.emit('HEAVENLYGATEREFRESH')
    })
  }

  static draw(kind: GateKind, done: (rewards: RewardTipData) => void): void {
    Http.send(14451, { callType: CALL_TYPES[kind] }, reply => {
      SceneModel.isShowGoodCommentTip = (reply.feedbackTip ?? 0) > 0
      if (this.rspdData) this.rspdData.guaranteeNum = reply.guaranteeNum
      AttMgr.updateFight(false)
      done(SceneModel.modifyRewardData(reply.recallDropList, reply.shareResult))
    })
  }

  /** The saved ones, in the order of their slots. */
  static get wishes(): number[] {
    return Object.values(this.rspdData?.wishHeroMap ?? {})
  }

  static get heroWishList(): number[] {
    return itemsOfDrop(DBMgr.setting('HEAVENLYGATESUMMON_ORANGE'))
  }

  static get weaponWishList(): number[] {
    return itemsOfDrop(DBMgr.setting('HEAVENLYGATESUMMON_WEAPONS'))
  }

  /** The pool's items by the effects that they get. The great prize is gold. */
  static get dropQualityMap(): Record<DropQuality, number[]> {
    const items = gatePool().map(([item]) => int(item))
    return {
      [blue]: items.slice(FIRST_BLUE_ENTRY),
      [purple]: items.slice(1, FIRST_BLUE_ENTRY),
      [orange]: items.length ? [ItemEnums.GOLD] : [],
    }
  }

  static getHeavenlyGateGiftTb(): Row<'packageDB'> | undefined {
    return DBMgr.row('packageDB', giftId())
  }

  /** Race 0 stands for all. */
  static getHeroWishListByRace(race: number): number[] {
    return ofRace(this.heroWishList, ItemTypeEnums.ROLE, race)
  }

  static getWeaponWishListByRace(race: number): number[] {
    return ofRace(this.weaponWishList, ItemTypeEnums.WEAPON, race)
  }

  /** Whether the edited wishes are just these heroes. */
  static isTeamHeroWishList(heroes: readonly number[]): boolean {
    const wishes = Object.values(this.tempWishMap)
    const isOfTeam = (item: number) => isHeroCard(item) && heroes.includes(DBMgr.heroItemIdToRoleId(item))
    return wishes.length >= heroes.length && wishes.every(isOfTeam)
  }

  /** The slot of the edited wishes that holds the item, or -1. */
  static isWishListHero(item: number): number {
    return GATE_SLOTS.find(slot => this.tempWishMap[slot] === item) ?? -1
  }

  /** Greater than 0 while artifacts can't be wished for yet. */
  static remainingOpenWishWeaponDay(): number {
    return artifactDay() - SceneModel.getOpenSeverDay()
  }

  /** Lets a node float up and down. */
  static itemMoveEffect(node: Node): void {
    const { seconds, height } = FLOAT
    tween(node)
      .repeat(float => float.by(seconds, { y: height }, 'sineInOut').by(seconds, { y: -height }, 'sineInOut'))
      .start()
  }
}

onOtherPlayer(() => {
  HeavenlyGateSummonModel.rspdData = undefined
})
