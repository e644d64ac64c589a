/*
 * Binds the shared level choice to its script, with its own title and note.
 */
import { HeroSoulOneFirmUp } from '#modules/HeroSoul/HeroSoulOneFirmUp.ts'
import { LevelChoice } from '#modules/HeroSoul/windowPieces.tsx'

export default (
  <LevelChoice use={HeroSoulOneFirmUp} title="一键强化" note="装配中的神魂将一起强化，直到目标等级或材料不足" />
)
