/*
 * Draws one creature row and turns taps on its two buttons into NEWEMBATTLECREATURSELECT events. A
 * creature that another team of the set holds shows neither button, just the deployed mark, so it
 * can't be taken from that team here.
 */
import { Component, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { showCreature } from './creatureRow.ts'
import { type CreatureChoice, newEmbattleCreatur } from './newEmbattleCreatur.ts'
import { showTeamTag } from './otherTeams.ts'
import { setTeamName } from './teamSets.ts'

export class newEmbattleCreaturItem extends Component implements ListCell<CreatureChoice> {
  #id = 0

  override onLoad(): void {
    // Bound once, yet reads `#id` at the tap, so it announces the creature that `showItem` drew
    // last.
    this.need('btnUp').on('touchend', () => MsgMgr.emit('NEWEMBATTLECREATURSELECT', { creaturId: this.#id, state: 1 }))
    this.need('btnDown').on('touchend', () => MsgMgr.emit('NEWEMBATTLECREATURSELECT', { creaturId: 0, state: 0 }))
  }

  showItem(creature: CreatureChoice): void {
    const { id, sortIdx, curCreaturId, specificId } = creature
    const { isMultiType } = newEmbattleCreatur
    const inTeam = sortIdx !== undefined
    // `multiindex` counts from 1 and `sortIdx` from 0: with team 2 being edited, the creature at
    // position 1 is its own.
    const inEditedTeam = isMultiType ? sortIdx === SceneModel.multiindex - 1 : id === curCreaturId
    this.#id = id
    showCreature(this.node, creature)
    this.need('characterImg', Sprite).src = `ui/public#${SceneModel.characterImg[specificId]}`
    this.need('btnUp').active = !inTeam
    this.need('btnDown').active = inEditedTeam
    this.need('imgDeployed').active = inTeam && !inEditedTeam
    showTeamTag(this.need('teamTag'), isMultiType ? setTeamName(sortIdx) : undefined)
  }
}
