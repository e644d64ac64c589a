/*
 * Binds the shared level choice to the automatic enhancement setting.
 */
import { SoulUpgradeSetting } from '#modules/HeroSoul/SoulUpgradeSetting.ts'
import { LevelChoice } from '#modules/HeroSoul/windowPieces.tsx'

export default <LevelChoice use={SoulUpgradeSetting} title="自动强化" note="不选择等级，则一直强化到满级或材料不足" />
