/*
 * Reuses the shared skill notice with its own title picture, adding an ornamental line below.
 */
import { Line } from '#kit'
import { HeroSkillGetTip } from '#modules/herolist/HeroSkillGetTip.ts'
import { SkillGain } from '#modules/herolist/pieces.tsx'

export default (
  <SkillGain use={HeroSkillGetTip} title="wz_yxmj_hdmj">
    <Line name="dk_common_huawen" w={420} y={-62} />
  </SkillGain>
)
