/*
 * Declares the node tree that CreaturSkillTip is attached to, a backdrop and a skill card around
 * one rich text.
 */
import { Backdrop, Rich, SkillCard } from '#kit'
import { CreaturSkillTip } from '#modules/tips/CreaturSkillTip.ts'

export default (
  <node use={CreaturSkillTip}>
    <Backdrop />
    <SkillCard facts={[['类型：技能'], ['', 'lv']]} tag={<sprite name="tag" x={182} y={28} />}>
      <Rich on="ink" name="text" w={432} />
    </SkillCard>
  </node>
)
