/*
 * Asks, through the shared cost question, whether to backtrace a soul.
 */
import { SoulBacktraceConfirmTip } from '#modules/HeroSoul/SoulBacktraceConfirmTip.ts'
import { CostQuestion } from '#modules/HeroSoul/windowPieces.tsx'

export default (
  <CostQuestion use={SoulBacktraceConfirmTip} deed="回溯神魂？" about="（回溯神魂副属性的类型和强化次数）" />
)
