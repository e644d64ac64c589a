/*
 * Asks the player to confirm a backtrace, with its terms taken from BACKTRACE.
 */
import { CostConfirmTip } from './CostConfirmTip.ts'
import { BACKTRACE } from './paidDeeds.ts'

export class SoulBacktraceConfirmTip extends CostConfirmTip {
  protected readonly deed = BACKTRACE
}
