import { GameEnum } from '#enums/GameEnum.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'

declare module '#types' {
  interface Messages {
    /** The player meets the monsters of these pictures. */
    12101: { ask: { idList: number[] }; answer: object }
  }
}

/** The picture scrolls. */
export class HuiJuanModel {
  /** Reveals the pictures of these monsters, by their `actorID`. */
  static sendUnlockMonster(actors: readonly Num[]): void {
    const user = UserModel.instance
    const idList = (DBMgr.PaintingMap[GameEnum.huiJuanEnum.monsterMagazine] ?? [])
      .filter(picture => actors.some(actor => sameId(actor, picture.paintCondition)))
      .map(picture => picture.paintId)
      .filter(id => !user.paintingActivaList.includes(id))
    if (idList.length === 0) return
    Http.send(12101, { idList }, () => {
      user.paintingActivaList = [...new Set([...user.paintingActivaList, ...idList])]
    })
  }
}
