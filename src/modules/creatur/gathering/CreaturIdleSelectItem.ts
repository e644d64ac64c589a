/*
 * Draws one creature of the camp's choice and stations it on a tap. showItem keeps the row, from
 * which station builds request 13703; the answer is announced as an event, on which the popup
 * closes and the map reloads.
 */
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { OwnCreature } from '../breeding/messages.ts'
import { elementIcon, showAptitudes, showCard } from '../cards.ts'
import { aptitudeSum, WorkState } from '../rules.ts'
import type { CampPlace } from './messages.ts'

type Choice = OwnCreature & CampPlace

export class CreaturIdleSelectItem extends Component implements ListCell<Choice> {
  #row: Choice | undefined

  override onLoad(): void {
    onRequestTap(this.need('btnSelect'), () => this.station())
  }

  showItem(row: Choice): void {
    this.#row = row
    showCard(this.need('card'), row, AttMgr.creaturFight(row))
    this.need('traitImg', Sprite).src = elementIcon(row)
    this.need('nameLbl', Label).text = DBMgr.creaturRaceMap[row.creaturGroup]?.[0]?.name ?? ''
    this.need('zzLbl', Label).text = aptitudeSum(row)
    showAptitudes(this.need('aptitudes'), row)
    // Covers both STATIONED (1) and GATHERING (2), so a gathering creature can't be chosen either.
    const isStationed = row.workState > WorkState.FREE
    const isInTeam = row.upStage === 1
    this.need('tags/stationed').active = isStationed
    this.need('tags/fighting').active = isInTeam
    this.need('imgSelected').active = isStationed || isInTeam
    this.need('btnSelect').active = !isStationed && !isInTeam
  }

  private station(): void {
    if (!this.#row) return
    const { id, uId, upPos, oldCreaturId } = this.#row
    // The old creature's key is left out when the slot is empty: with 7 it adds oldCreaturId: 7,
    // with undefined it adds nothing.
    const order = { creaturId: id, point: upPos, ...(oldCreaturId && { oldCreaturId }) }
    // Emitted in the answer's callback, so the map doesn't reload before the server has replied.
    Http.send(13703, order, () => MsgMgr.emit('CREATURIDLESELECTITEMHANDLE', uId))
  }
}
