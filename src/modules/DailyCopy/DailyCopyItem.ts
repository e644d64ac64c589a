/*
 * Draws one row in a dungeon's list of stages. The cell stores no stage: each call of showItem
 * works out from the records held by DailyCopy whether the stage is cleared, current or still to
 * come, sets the nodes to match, and leaves it to showLock to swap the power for a lock.
 */
import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { DailyCopy } from './DailyCopy.ts'
import { type DungeonStage, recordOf, storeyNeededText, storeysShort } from './rules.ts'

const [STRONG_ENOUGH_COLOR, TOO_WEAK_COLOR] = ['#629B19', '#C24F4F']

/** A stage in a dungeon's ladder. */
export class DailyCopyItem extends Component implements ListCell<DungeonStage> {
  private readonly power = this.need('power/num', Label)

  showItem(stage: DungeonStage, index: number): void {
    const highest = recordOf(DailyCopy.data, stage.copyEverydayId).maxCheckpointId
    const isCleared = highest >= stage.id
    // Relies on ids without gaps inside a dungeon: with 1004 cleared, 1005 is current. With
    // nothing cleared the first row is.
    const isCurrent = highest ? highest === stage.id - 1 : index === 0
    const rewards = isCleared ? stage.clearanceReward : stage.firstClearanceReward
    this.need('', Sprite).src = `ui/public#${isCurrent ? 'dk_lilian_dangqianguanqia' : 'dk_common_tiaomu'}`
    this.need('name', Label).text = stage.name
    this.power.text = stage.battlePower
    this.power.node.color = AttMgr.totalFight >= stage.battlePower ? STRONG_ENOUGH_COLOR : TOO_WEAK_COLOR
    GameTool.updateItems(this.need('rewards'), rewards, true, { first: !isCleared })
    this.need('cleared').active = isCleared
    // Storeys are counted for the current stage only; later rows get 0 and thus the plain text
    // about clearing the one before.
    const short = isCurrent ? storeysShort(stage, UserModel.instance.maxGuiXuStorey) : 0
    this.showLock(stage, short > 0 || !(isCleared || isCurrent), short)
  }

  private showLock(stage: DungeonStage, isLocked: boolean, storeysMissing: number): void {
    this.need('lock').active = isLocked
    this.need('power').active = !isLocked
    this.need('lock/lb', Label).text = storeysMissing
      ? storeyNeededText(stage)
      : DBMgr.getLang(2317 /* 通关上一层后解锁 */)
    this.need('lock/lb_2', Label).text = storeysMissing ? DBMgr.getLang(2318 /* 还差…层 */, storeysMissing) : ''
  }
}
