import type { PaintingRow } from '#db/PaintingDB.ts'
import { platform } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'
import { UnlockRule } from './UnlockRule.ts'

declare module '#types' {
  interface Messages {
    /** The player meets the monsters of the entries in `idList`, or restores the part `id` of a painting. */
    12101: { ask: { idList?: number[]; id?: number }; answer: { itemNumMap?: ById<number> } }
  }
  interface Events {
    /** A page has closed, on which the player may have looked at new entries. */
    UPDATEHUIJUANRED: []
    /** Another cell of the page is selected. */
    HUIJUANSHENBINGHANDLE: []
    HUIJUANMONSTERHANDLE: []
  }
}

const viewedKey = () => `${UserModel.instance.uId}checkPainting`

/** A damaged list counts as none. */
function readViewed(): number[] {
  try {
    const ids: unknown = JSON.parse(platform.storage.get(viewedKey()) ?? '')
    return Array.isArray(ids) ? ids.map(Number) : []
  } catch {
    return []
  }
}

/** Rows of `WeaponDB`: each of the player's weapons in its forms up to its present stars. */
function weaponForms(): Num[] {
  return Object.values(UserModel.instance.weaponMap).flatMap(
    ({ heroId, starLv }) => DBMgr.data.RoleDB[heroId]?.weaponID.slice(0, starLv + 1) ?? [],
  )
}

const unlockTests: Partial<Record<number, (entry: PaintingRow) => boolean>> = {
  [UnlockRule.CHECKPOINT]: ({ paintCondition }) => UserModel.instance.maxCheckpointId >= int(paintCondition),
  [UnlockRule.RECORDED]: ({ paintId }) => UserModel.instance.unlockPaintingID.includes(paintId),
  [UnlockRule.WEAPON]: ({ paintCondition }) => weaponForms().some(form => sameId(form, paintCondition)),
  [UnlockRule.NEVER]: () => false,
}

/** The picture scrolls: which entries are unlocked, and which of them the player has looked at on this device. */
export class HuiJuanModel {
  static entriesOf(paintType: number): PaintingRow[] {
    return DBMgr.PaintingMap[paintType] ?? []
  }

  /** Reveals the pictures of these monsters, by their `actorID`. */
  static sendUnlockMonster(actors: readonly Num[]): void {
    const idList = this.entriesOf(GameEnum.huiJuanEnum.monsterMagazine)
      .filter(picture => actors.some(actor => sameId(actor, picture.paintCondition)))
      .map(picture => picture.paintId)
      .filter(id => !UserModel.instance.unlockPaintingID.includes(id))
    if (idList.length > 0) Http.send(12101, { idList }, () => this.addActivated(idList))
  }

  /** The server sends no patch for what it has recorded. */
  static addActivated(ids: readonly number[]): void {
    const user = UserModel.instance
    user.unlockPaintingID = [...new Set([...user.unlockPaintingID, ...ids])]
  }

  static isUnlockPainting(paintId: number): boolean {
    const entry = DBMgr.data.PaintingDB[paintId]
    return entry !== undefined && (unlockTests[entry.unlockType]?.(entry) ?? true)
  }

  static saveCheckPainting(paintId: number): void {
    platform.storage.set(viewedKey(), JSON.stringify([...new Set([...readViewed(), paintId])]))
  }

  static isCheckPainting(paintId: number): boolean {
    return readViewed().includes(paintId)
  }

  /** Unlocked, and not looked at yet. */
  static isNew(paintId: number): boolean {
    return this.isUnlockPainting(paintId) && !this.isCheckPainting(paintId)
  }

  static isShowRed(paintType: number): boolean {
    return this.entriesOf(paintType).some(({ paintId }) => this.isNew(paintId))
  }
}
