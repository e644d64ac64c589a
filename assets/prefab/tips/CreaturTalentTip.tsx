/*
 * Declares the node tree for CreaturTalentTip, a narrow skill card whose level number stands in
 * its head.
 */
import { Backdrop, Num, Rich, SkillCard } from '#kit'
import { CreaturTalentTip } from '#modules/tips/CreaturTalentTip.ts'

/**
 * The text gets 360 - 48 = 312 of this width.
 */
const WIDTH = 360

export default (
  <node use={CreaturTalentTip}>
    <Backdrop />
    <SkillCard w={WIDTH} facts={[['类型：天赋']]} head={<Num name="lv" x={-96} y={-28} />}>
      <Rich on="ink" name="text" w={WIDTH - 48} />
    </SkillCard>
  </node>
)
