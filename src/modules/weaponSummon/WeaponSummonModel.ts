import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { offerForPatches, onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { heroOfItem, itemsOfDrop } from '#modules/summon/rules.ts'
import { type ForgeKind, forgePrice, isOrangeArtifact } from './rules.ts'

export interface ForgeInfo {
  /** By slot; one that is still locked has no entry, an empty one the item 0. */
  wishMap: ById<{ wishItem: number }>
  summonNum: number
  /** Draws toward the guarantee. */
  guaranteePro: number
  /** The artifacts that the player has had. */
  itemIdList: number[]
}

/** One entry for each card: its item and the count. */
export type DropList = ById<number>[]

type Forged = { dropList: DropList; shareResult?: GainResult }

declare module '#types' {
  interface Messages {
    14401: { ask: object; answer: ForgeInfo }
    /** One draw, and five. */
    14402: { ask: object; answer: Forged }
    14403: { ask: object; answer: Forged }
    /** The wishes by slot; 0 for none. */
    14404: { ask: { changeMap: ById<number> }; answer: object }
  }
  interface Events {
    WEAPONSUMMONRESULT: [draw: { callState: ForgeKind; dropList: DropList }]
    /** The result window has drawn again, and is closed now. */
    WEAPONSUMMONCALLOK: []
    WEAPONWISHITEMHANDLE: [artifact: number, cell: object]
    WEAPONWISHISAVEOK: []
  }
}

const ALL_RACES = 0

/** What the windows of the artifact summon share. */
export class WeaponSummonModel {
  /** As the server told it; patches keep it current. */
  static rspdData: ForgeInfo | undefined
  /** The orange artifacts that the latest draw brought for the first time. */
  static newWeaponList: number[] = []

  static checkNeedShowWishTip(): boolean {
    const slots = this.rspdData?.wishMap
    return !slots || (SceneModel.isShowTipWish && Object.values(slots).some(({ wishItem }) => wishItem === 0))
  }

  static openUnSelectedWishTip(confirmed: () => void): void {
    TipMgr.confirmTip(2186, confirmed)
  }

  /** Runs `draw` if the player can pay, and once he has agreed to leave wish slots empty. */
  static confirmDraw(kind: ForgeKind, draw: () => void): void {
    if (!TipMgr.checkItem(...forgePrice(kind))) return
    if (this.checkNeedShowWishTip()) this.openUnSelectedWishTip(draw)
    else draw()
  }

  static draw(kind: ForgeKind, done: (dropList: DropList) => void): void {
    Http.send(kind === 'one' ? 14402 : 14403, {}, ({ dropList, shareResult }) => {
      this.newWeaponList = this.getNewWeaponList(shareResult?.addFirstItemIdList)
      AttMgr.updateFight(false)
      done(dropList ?? [])
    })
  }

  static wishWeaponList(): number[] {
    return itemsOfDrop(DBMgr.setting('WEAPONSUMMON_WISHPOOL'))
  }

  /** By the race of their heroes; 0 holds all. */
  static wishWeaponListByRace(): Record<number, number[]> {
    const lists: Record<number, number[]> = { [ALL_RACES]: this.wishWeaponList() }
    for (const artifact of this.wishWeaponList()) {
      const race = heroOfItem(artifact)?.racialType
      if (race) lists[race] = [...(lists[race] ?? []), artifact]
    }
    return lists
  }

  static getUnlockCount(): number {
    return Object.keys(this.rspdData?.wishMap ?? {}).length
  }

  /** Those of some items that are orange artifacts. */
  static getNewWeaponList(items?: readonly number[] | null): number[] {
    return (items ?? []).filter(isOrangeArtifact)
  }

  static isHasOrangewWeapon(dropList: DropList): boolean {
    return dropList.flatMap(Object.keys).some(isOrangeArtifact)
  }
}

offerForPatches(14401, () => WeaponSummonModel.rspdData)
onOtherPlayer(() => {
  WeaponSummonModel.rspdData = undefined
})
