/*
 * Draws the player's defence teams in slots, where a slot's index picks its team type from
 * DEFENCE. Dragging one slot onto another swaps the two teams, while a tap or the add button opens
 * the formation editor for that place. The swap and the editor both get updateView as their
 * callback, so the slots are redrawn from the current teams.
 */
import type { Node } from '#engine'
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TeamDrag } from './TeamDrag.ts'
import { ownTeam, showTeam, swapTeams } from './teams.ts'

const { pvpMultiDef: DEFENCE } = TeamEnumMulti

/** The three teams that other players meet. */
export class CompetitionDef extends UIBase {
  private readonly slots = this.need('teams').children

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    for (const [place, slot] of this.slots.entries()) {
      slot.need('add').on('touchend', touch => {
        // The add button lies in a slot that TeamDrag handles too; stopping the touch keeps one
        // tap from being taken twice.
        touch.stop()
        this.edit(place)
      })
    }
    new TeamDrag(this.node, this.slots, {
      // An empty place can't be picked up, as it has no team to move.
      isDraggable: place => ownTeam(DEFENCE[place] ?? 0, false) !== undefined,
      draw: drawSlot,
      dropped: (from, to) => swapTeams(DEFENCE[from] ?? 0, DEFENCE[to] ?? 0, this.whileOpen(this.updateView)),
      tapped: place => this.edit(place),
    })
    this.updateView()
  }

  override flushData(): void {
    this.updateView()
  }

  updateView(): void {
    for (const [place, slot] of this.slots.entries()) drawSlot(slot, place)
  }

  private edit(place: number): void {
    UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
      type: DEFENCE[place],
      save: true,
      isMulti: true,
      teamList: DEFENCE,
      bg: DBMgr.setting('ARENA_SCENE'),
      cb: this.whileOpen(this.updateView),
    })
  }
}

function drawSlot(slot: Node, place: number): void {
  const team = ownTeam(DEFENCE[place] ?? 0, false)
  showTeam(slot, team)
  slot.need('add').active = !team
}
