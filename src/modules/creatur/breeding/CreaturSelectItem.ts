/*
 * Shows one creature to choose, with at most one of four buttons or marks visible. For an own
 * creature the state follows from the first slot of the breeding house; for a partner it comes
 * with the record. Selecting sends a request and then announces the choice, which closes the
 * window, while applying only marks the row.
 */
import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { showCreatureRow } from '../cards.ts'
import { BreedingHouse } from './BreedingHouse.ts'
import { type BreedingCandidateRecord, CandidateState, type OwnCreature } from './messages.ts'

type Choice = OwnCreature | BreedingCandidateRecord

/** By `CandidateState`. */
const BUTTONS = ['btnApply', 'btnSelect', 'imgApplied', 'imgSelected']

/**
 * Read anew at each call, so it follows the slot; undefined while the slot is empty.
 */
const ownId = () => BreedingHouse.HasSelectedArr[0]?.id
/** The open slot decides: the server may send any creature with the members of both kinds. */
const isPartner = (_row: Choice): _row is BreedingCandidateRecord => BreedingHouse.selectState === 'other'
const announce = () => MsgMgr.emit('CRECTURSELECTED')

/** One of the player's own creatures, or one that another player would lend. */
export class CreaturSelectItem extends Component implements ListCell<Choice> {
  #row: Choice | undefined

  override onLoad(): void {
    onRequestTap(this.need('btnSelect'), () => this.on_btnSelect_tap())
    onRequestTap(this.need('btnApply'), () => this.on_btnApply_tap())
  }

  showItem(row: Choice): void {
    this.#row = row
    this.updateView()
  }

  updateView(): void {
    const row = this.#row
    if (!row) return
    // The empty object leaves an own creature with the defaults of `showCreatureRow`: its kind's
    // name and its computed power.
    showCreatureRow(this.node, row, isPartner(row) ? { name: row.userName, power: row.currFightingValue } : {})
    this.updateBtnState()
  }

  updateBtnState(): void {
    const row = this.#row
    const ownState = row?.id === ownId() ? CandidateState.CHOSEN : CandidateState.SELECT
    // A partner with `autoState` 2 shows `imgApplied`, one without a state `btnApply`. An own
    // creature whose id is in the slot gets 3 and shows `imgSelected`.
    const state = row && isPartner(row) ? (row.autoState ?? CandidateState.APPLY) : ownState
    for (const [index, button] of BUTTONS.entries()) this.need(button).active = index === state
  }

  on_btnSelect_tap(): void {
    const row = this.#row
    if (!row) return
    // The creature to be replaced; the message leaves the member out when the slot is empty.
    const oldCreaturId = ownId()
    if (isPartner(row)) askForPartner(row, announce)
    else Http.send(13454, { creaturId: row.id, ...(oldCreaturId && { oldCreaturId }) }, announce)
  }

  on_btnApply_tap(): void {
    const row = this.#row
    if (!row || !isPartner(row)) return
    askForPartner(row, () => {
      // The record itself is changed, so a later redraw keeps the mark. The node may be gone when
      // the reply arrives, hence the check before drawing.
      row.autoState = CandidateState.APPLIED
      if (this.valid) this.updateBtnState()
    })
  }
}

function askForPartner({ id }: Choice, done: () => void): void {
  Http.send(13452, { creaturId: ownId() ?? 0, applyCreaturId: id }, done)
}
