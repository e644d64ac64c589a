/*
 * Stages a single skill cast through the shared `SkillStage`.
 */
import { SkillStage } from '#modules/item/skillStage.tsx'

export default <SkillStage place="penglai" casts={[['nezha', 'fire_quake']]} />
