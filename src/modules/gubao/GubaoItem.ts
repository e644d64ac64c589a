/*
 * Draws one treasure cell and decides what a tap on it opens. The tag of the entry separates the
 * compendium, which previews treasures at their best, from the other lists, which show the
 * player's own state. A cell may be given a new entry at any time, so showItem sets each badge,
 * colour and timer both ways and leaves nothing over from the entry before.
 */
import { Label, marks, Sprite } from '#engine'
import { TreasureKind } from '#enums/TreasureKind.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { expiryOf } from './holdings.ts'
import { showName } from './parts.ts'
import { TreasureTile } from './TreasureTile.ts'

/**
 * Merges a typed field into the engine's interface, so that the cell can tag its node; this has no
 * effect at run time.
 */
declare module '#src/engine/marks.ts' {
  interface Marks {
    /** The treasure that a cell shows. */
    gubaoId?: number
  }
}

export const ListTab = { OWNED: 1, COMPENDIUM: 2, CAN_STAR_UP: 3 } as const
export type ListTab = (typeof ListTab)[keyof typeof ListTab]

export interface TreasureEntry {
  id: number
  tag: ListTab
  /** A treasure that the player lacks shows no stars. */
  isNotGetVisb?: boolean
}

const TINTED = ['bq_gubao_te', 'bq_gubao_zhu', 'icon', 'dk_gubao_taizi']

/** A treasure in the collection or in a suite. */
export class GubaoItem extends TreasureTile implements ListCell<TreasureEntry> {
  private _data: TreasureEntry | undefined

  protected override get invites(): boolean {
    return this._data?.tag !== ListTab.COMPENDIUM
  }

  showItem(entry: TreasureEntry): void {
    const treasure = DBMgr.row('GubaoDB', entry.id)
    if (!treasure) return
    // Stored before anything is drawn, because invites reads it and the choice of stars and timer
    // below depends on invites.
    this._data = entry
    marks(this.node).gubaoId = entry.id
    this.showTreasure(treasure)
    showName(this.need('name'), treasure, SceneModel.qualityColorHeidi)
    this.need('bq_gubao_zhu', Sprite).src = treasure.type === TreasureKind.SUPREME ? 'ui/GuBao#bq_gubao_zhu' : ''
    this.need('bq_gubao_te').active = treasure.type === TreasureKind.SPECIAL
    const user = UserModel.instance
    for (const path of TINTED) this.need(path).color = user.isHadGubao(entry.id) ? '#FFFFFF' : '#666666'

    const record = user.gubaoMap[entry.id]
    const showsPreview = !this.invites && !entry.isNotGetVisb
    // Stars show for an owned treasure, or for a missing one in the compendium unless the entry
    // forbids it. Special treasures have none.
    this.need('stars').active = treasure.type !== TreasureKind.SPECIAL && (record !== undefined || showsPreview)
    // An owned treasure shows its own star, even in the compendium; a missing one is drawn with
    // the highest.
    GameTool.gubaoStar(this.need('stars'), record?.starLv ?? DBMgr.gubaoMaxStarLv(entry.id))

    // With no expiry the comparisons below are both false, so neither the timer nor the expired
    // mark appears.
    const expiry = this.invites ? expiryOf(treasure) : undefined
    this.need('timer').active = expiry?.hasExpired === false
    this.need('timer/layout/lab_day', Label).text = `${expiry?.daysLeft ?? ''}`
    this.need('dk_gubao_yiguoqi').active = expiry?.hasExpired === true
  }

  /**
   * The compendium shows the player's own level and star, or the highest of both for a treasure
   * not owned. Elsewhere an owned treasure opens its tip, a missing one with a time limit opens a
   * bare tip, and only the remaining ones go on to activation.
   */
  protected open(treasure: Row<'GubaoDB'>): void {
    const { id, time } = treasure
    const record = UserModel.instance.gubaoMap[id]
    if (!this.invites) {
      const { lv, starLv } = record ?? { lv: DBMgr.getGubaoMaxLv(id), starLv: DBMgr.gubaoMaxStarLv(id) }
      TipMgr.gubaoTip(id, lv, starLv, false, true)
    } else if (record) TipMgr.gubaoTip(id, record.lv, record.starLv, true)
    else if (time) TipMgr.gubaoTip(id)
    else this.activate(treasure)
  }
}
