/*
 * Asks the player to confirm a refining, with its terms taken from REFINING.
 */
import { CostConfirmTip } from './CostConfirmTip.ts'
import { REFINING } from './paidDeeds.ts'

export class SoulRefineConfirmTip extends CostConfirmTip {
  protected readonly deed = REFINING
}
