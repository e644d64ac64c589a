/*
 * Fills the shared skill notice with the old level, an arrow and the new level.
 */
import { sizes, text } from '#art/style.ts'
import { Text } from '#kit'
import { HeroSkillUpTip } from '#modules/herolist/HeroSkillUpTip.ts'
import { SkillGain } from '#modules/herolist/pieces.tsx'

/**
 * The two levels are anchored on the sides facing the arrow, at -32 and 32, so longer text grows
 * outwards and never runs into it.
 */
export default (
  <SkillGain use={HeroSkillUpTip} title="wz_yxmj_mjsj">
    <Text on="ink" name="curLv" size={sizes.large} ax={1} x={-32} y={-62} />
    <sprite name="arrow" src="ui/public#icon_common_jiantou" w={30} h={30} y={-62} />
    <Text name="nextLv" size={sizes.large} bold color={text.goodOnInk} ax={0} x={32} y={-62} />
  </SkillGain>
)
