import { Feature } from '#enums/Feature.ts'
import type { Links, Rows } from '#model/db.ts'

/** What the privileges are advertised with: row 1 on the hero summon, row 2 on the treasure draw. */
export interface PrivilegeExhibitionRow {
  id: number
  /** The feature with which it shows. */
  unlockId: number
  /** The treasure that grants the privilege. */
  gubaoId: number
  /** Rich text. */
  describe: string
  /** Frame of "ui/public2"; with "2" appended while the player lacks the treasure. */
  icon: string
  getWayID: number
}

export const links: Links<PrivilegeExhibitionRow> = { gubaoId: 'GubaoDB', getWayID: 'ItemsGetWayDB' }

export const rows: Rows<PrivilegeExhibitionRow> = {
  1: { id: 1, unlockId: Feature.TREASURES, gubaoId: 304, describe: '<color=#c49bff>招仙幡</color>：每日送1枚求仙令', icon: 'btn_soushen_tequan', getWayID: 58300 },
  2: { id: 2, unlockId: Feature.SHOP, gubaoId: 302, describe: '<color=#c49bff>琅嬛钥</color>：每日多免费2次', icon: 'btn_soushen_tequan', getWayID: 58300 },
}
