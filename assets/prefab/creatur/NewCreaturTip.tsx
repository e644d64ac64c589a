/*
 * Lays out the tip for a gained creature: a drawing over a looping effect on the left, and its
 * name, aptitude, skills and talents on the right. The drawing, the name, the two small images and
 * the total have no picture or text here, so code has to fill them.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Band, Line, Small, Text, Title } from '#kit'
import { SkillRow, TalentRow } from '#modules/creatur/cellPieces.tsx'
import { NewCreaturTip } from '#modules/creatur/NewCreaturTip.ts'
import { AptitudeBars } from '#modules/creatur/pieces.tsx'

/**
 * Left edge of the right-hand column. Labels with `ax` 0 begin at this x and others are offset
 * from it: the element image stands at 50 + 290 = 340, the sex image at 388.
 */
const LEFT = 50

export default (
  <node use={NewCreaturTip}>
    <Backdrop />
    <Band w={1500} h={620} y={-10} />
    <Line w={1000} y={216} />
    <Line w={1000} y={-244} />
    <Title on="ink" text="获得灵兽" size={sizes.banner} y={262} />
    <spine src="effect/uiEft_gongxihuode" animation="uiEft_gongxihuode_loop" loop x={-260} y={-30} scale={1.4} />
    <sprite name="drawing" x={-260} y={20} />
    <label name="nameLbl" size={sizes.banner} bold ax={0} x={LEFT} y={168} />
    <sprite name="elementImg" w={38} h={38} x={LEFT + 290} y={168} />
    <sprite name="sexImg" w={38} h={38} x={LEFT + 338} y={168} />
    <Text on="ink" text="总资质：" ax={0} x={LEFT} y={116} />
    <label name="zzLbl" size={sizes.large} bold ax={0} x={LEFT + 84} y={116} />
    <AptitudeBars on="ink" length={230} x={LEFT} y={70} step={34} />
    <SkillRow x={LEFT} y={-176} />
    <TalentRow y={-172} />
    <Small on="ink" text="点击空白处继续" y={-282} />
  </node>
)
