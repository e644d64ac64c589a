/*
 * Asks, through the shared cost question, whether to refine a soul.
 */
import { SoulRefineConfirmTip } from '#modules/HeroSoul/SoulRefineConfirmTip.ts'
import { CostQuestion } from '#modules/HeroSoul/windowPieces.tsx'

export default <CostQuestion use={SoulRefineConfirmTip} deed="洗练神魂？" about="（洗练神魂副属性的类型和强化次数）" />
