/*
 * Draws one hero of the choice list and reports a tap on him. The list hands over an entry through
 * showItem, and a tap sends the hero's id by an event to SummonHeroChoise, which marks the choice
 * in the entries and has the list redrawn.
 */
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { fragmentProgress } from '#modules/hero/fragments.ts'
import { GameTool } from '#utils/GameTool.ts'
import { showHeroFace } from './looks.ts'
import { showMarks } from './wish/controls.ts'

export interface ChoiceEntry {
  id: number
  /** The hero who is chosen; 0 for none. */
  choiseId: number
}

/**
 * Width of the bar at a share of 1; a share of 0.5 gives 74.
 */
const FULL_BAR = 148

/** A hero who can be chosen, with how far the player is toward his next star. */
export class SummonHeroChoiseItem extends Component implements ListCell<ChoiceEntry> {
  private hero = 0

  override onLoad(): void {
    // Reads the hero at the moment of the touch, so a cell that has been given another entry
    // reports the right one. The space at the end of the event name is part of it and must match
    // the listener.
    this.node.on('touchend', () => MsgMgr.emit('SUMMOMHEROCHOISEREFRESH ', this.hero))
  }

  showItem({ id, choiseId }: ChoiceEntry): void {
    const role = DBMgr.row('RoleDB', id)
    if (!role) return
    const owned = UserModel.instance.heroMap[id]
    const isFull = SceneModel.isRoleMaxStarLv(id)
    const { text, share } = fragmentProgress(role)
    this.hero = id
    showHeroFace(this.need('face'), role)
    showMarks(this.need('face'), { noHave: !owned, selected: id === choiseId })
    // A hero the player does not own shows 0 stars.
    GameTool.heroStar(this.need('face/stars'), owned?.starLv ?? 0)
    this.need('maxStar').active = isFull
    this.need('progress').active = !isFull
    this.need('progress/bar').width = FULL_BAR * share
    this.need('progress/lb', Label).text = text
  }
}
