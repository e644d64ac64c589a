/*
 * Lays out the report of raised atlas bonuses: two lines, attack and health, with the former
 * totals on the left and the new ones with their rise on the right. HeroAtlasAttChange fills both
 * panels by the numbered names.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Band, Line, Small, Text } from '#kit'
import { HeroAtlasAttChange } from '#modules/HeroAtlas/HeroAtlasAttChange.ts'

/**
 * Both panels map over these heights, so att1 and layout1 stay on one line. Adding 20 puts them at
 * y 44 and -24.
 */
const HEIGHTS = [24, -44]

/**
 * The new total, the green arrow and the rise are laid out as a row from x 58 and move along as
 * the numbers grow. The brackets belong to the texts on either side of the arrow, as in 45（ and
 * 33）.
 */
export default (
  <node use={HeroAtlasAttChange}>
    <Backdrop />
    <Band w={1100} h={370} y={-45} />
    <Line w={900} y={140} />
    <Line w={900} y={-120} />
    <spine name="uiEft_jiesuanty" src="effect/uiEft_jiesuanty" animation="tujianshengji" y={190} />
    <sprite src="ui/HeroAtlas#wz_tujian_shengji" y={194} />
    <node name="leftPanel">
      {HEIGHTS.map((y, index) => (
        <node name={`att${index + 1}`} y={y + 20}>
          <sprite name="icon" x={-250} />
          <Text on="ink" name="nameLbl" size={sizes.title} ax={0} x={-222} />
          <Text on="ink" name="valueLbl" size={sizes.title} ax={1} x={-30} />
        </node>
      ))}
    </node>
    <node name="rightPanel">
      {HEIGHTS.map((y, index) => [
        <sprite src="ui/public#icon_common_jiantou" w={32} h={32} x={14} y={y + 20} />,
        <node
          name={`layout${index + 1}`}
          h={36}
          ax={0}
          x={58}
          y={y + 20}
          layout={{ kind: 'row', across: 'center', resize: true }}
        >
          <Text name="att2" size={sizes.title} bold color={text.goodOnInk} />
          <sprite src="ui/public#icon_common_jtlv" />
          <Text name="att3" size={sizes.title} bold color={text.goodOnInk} />
        </node>,
      ])}
    </node>
    <Small on="ink" text="点击任意处继续" y={-200} />
  </node>
)
