/*
 * Draws one cell of the picker's list and emits its piece when tapped, so it needs no link to the
 * window that embeds it.
 */
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { SoulItemRecord } from '#model/LoginSnapshot.ts'
import { CELL_AFFIX, showPiece } from './pieceLooks.ts'
import { pieceRowOf } from './vesselRules.ts'

declare module '#types' {
  interface Events {
    /** The player wants this piece in the selected vessel. */
    MINGHUNSET: [piece: SoulItemRecord]
  }
}

/** A piece that could go into a vessel. */
export class MinghunItem extends Component {
  #piece: SoulItemRecord | undefined

  override onLoad(): void {
    // Before data is set there is no piece, and a tap does nothing.
    this.need('btn').on('touchend', () => this.#piece && MsgMgr.emit('MINGHUNSET', this.#piece))
  }

  set data(piece: SoulItemRecord) {
    const holder = DBMgr.data.RoleDB[piece.useHeroId]
    this.#piece = piece
    this.need('star', Label).text = pieceRowOf(piece)?.star ?? ''
    // Stays empty when no role is found for the piece's useHeroId.
    this.need('geted', Label).text = holder ? `${holder.name}${DBMgr.getLang(1058 /* 已融合 */)}` : ''
    // One call draws the piece and tells whether any affix was shown.
    this.need('no').active = !showPiece(this.node, piece, CELL_AFFIX)
  }
}
