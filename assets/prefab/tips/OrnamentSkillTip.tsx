/*
 * Declares the tree for OrnamentSkillTip, a skill card with level and cooling as facts above one
 * description.
 */
import { Backdrop, CardText, SkillCard } from '#kit'
import { OrnamentSkillTip } from '#modules/tips/OrnamentSkillTip.ts'

export default (
  <node use={OrnamentSkillTip}>
    <Backdrop name="blackBg" />
    <SkillCard
      facts={[
        ['', 'lv'],
        ['', 'cooling'],
      ]}
    >
      <CardText name="describe" w={432} />
    </SkillCard>
  </node>
)
