import { Button, Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { WorldMapScene } from './WorldMapScene.ts'

/** Somebody or something that can go on a mission. */
export interface MissionCandidate {
  id: number
  /** The kind of mission: who is away on one of another kind can still go. */
  dispatch: number
  /** Who is chosen so far. */
  chooseId: number
}

/** A candidate in a list, with the button that chooses him. */
export abstract class MissionRow extends Component implements ListCell<MissionCandidate> {
  private readonly button = this.need('pulic_btn_yellow', Button)
  private candidate: MissionCandidate | undefined

  override onLoad(): void {
    this.button.node.on('touchend', () => {
      if (this.candidate && this.button.interactable) MsgMgr.emit('WORLDDISPATCHFINISH', this.candidate.id)
    })
  }

  showItem(candidate: MissionCandidate): void {
    const { id, dispatch, chooseId } = candidate
    this.candidate = candidate
    this.button.interactable = !WorldMapScene.instance.dispatchTypeToValueMap[dispatch]?.[id]
    this.need('cur').active = id === chooseId
    this.drawCandidate(candidate)
  }

  protected abstract drawCandidate(candidate: MissionCandidate): void
}
