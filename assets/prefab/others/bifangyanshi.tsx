/*
 * Stages two skill casts in one place through the shared `SkillStage`.
 */
import { SkillStage } from '#modules/item/skillStage.tsx'

export default (
  <SkillStage
    place="nanshan"
    casts={[
      ['change', 'ice_pillar'],
      ['xuanwu', 'water_pillar'],
    ]}
  />
)
