/*
 * Draws a formation as a list cell: its icon, the name of its stage, grey while `stage.stage` is
 * falsy, and a red mark when the heroes allow a rise. A tap reads the index that showItem stored
 * last, so a refilled cell opens its current formation.
 */
import { Component, Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { type Formation, HeroFormationModel } from './HeroFormationModel.ts'

export class HeroFormationItem extends Component implements ListCell<Formation> {
  private readonly picture = this.need('icon', Sprite)
  #index = 0

  override onLoad(): void {
    this.node.on('touchend', () => UIMgr.dispatch(UIEnums.FORMATIONDETAILS, 'FORMATIONDETAILS', this.#index))
  }

  showItem(formation: Formation, index: number): void {
    const stage = HeroFormationModel.stageOf(formation)
    this.#index = index
    this.picture.src = `ui/heroFormation#${formation.icon}`
    this.picture.grey = !stage?.stage
    this.need('nameLbl', Label).text = stage?.name ?? ''
    this.need('red').active = !!stage && HeroFormationModel.isCanUpStage(formation.id, stage)
  }
}
