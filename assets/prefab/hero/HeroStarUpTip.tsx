/*
 * Lays out the star-up result over a full background: value rows and skills on the right, the
 * success title in the middle and the hero's name on the left. Apart from the background and the
 * figure, the parts start inactive, so the tree alone shows little and the order of appearance
 * lies with HeroStarUpTip. The value rows are built from a list of looks, the skills by a helper.
 */
import { sizes, text } from '#art/style.ts'
import { Line, List, Plate, Rich, Small, Stars, Text } from '#kit'
import { HeroStarUpTip } from '#modules/hero/HeroStarUpTip.ts'
import { basicAttributeLooks, LevelSeal, RiseRow, RoundSkill } from '#modules/hero/pieces.tsx'

/**
 * Power comes first, then two basic attributes. The order fixes the numbering: power is att1 and
 * natt1, as in the sample's 7848 and 8352.
 */
const values = [{ words: '战力', icon: 'ui/public#icon_common_zhanli' }, ...basicAttributeLooks.slice(0, 2)]

/**
 * The plate is 560 wide, like the one behind the values, though the node itself is 480. Its height
 * equals the node's, so plates stacked in the column meet without a gap.
 */
const skill = (slot: number) => (
  <node name={`skill${slot}`} w={480} h={136}>
    <Plate w={560} h={136} />
    {RoundSkill({ x: -190, y: 8 })}
    <LevelSeal x={-160} y={-20} />
    <Text name="name" size={sizes.large} bold color={text.titleOnInk} ax={0} x={-130} y={42} />
    <List name="desc" w={370} h={78} x={55} y={-18}>
      <Rich on="ink" name="text" w={370} size={sizes.small} lineHeight={25} />
    </List>
  </node>
)

/**
 * Rows lie 46 apart: n = 2 gives y -92 with the names att3, natt3 and jian3. Two nested nodes are
 * called atts, hence paths such as atts/atts/att1. The skills begin at -242 and take 2 * 136,
 * ending at -514, inside the mask's height of 550. closeHint and going share y -334, so showing
 * both would overlap them.
 */
export default (
  <node use={HeroStarUpTip}>
    <sprite name="bg" src="imgs/bg_yxsx_xingkong" blocks />
    <spine name="img" scale={1.4} />
    <node name="atts" w={560} h={550} ay={1} x={326} y={204} mask active={false}>
      <Plate w={560} h={242} ay={1} />
      <node name="atts" y={-112}>
        {values.map((look, n) =>
          RiseRow({ ...look, y: -46 * n, before: `att${n + 1}`, after: `natt${n + 1}`, arrow: `jian${n + 1}` }),
        )}
      </node>
      <Line w={480} y={-242} />
      <node name="skills" w={480} ay={1} y={-242} layout={{ kind: 'column', resize: true }}>
        {skill(1)}
        {skill(2)}
      </node>
    </node>
    <node name="title" active={false}>
      <spine name="JSSX_ChengGongZi" src="effect/JSSX_ChengGongZi" y={80} />
      <sprite src="ui/hero#wz_yxsx_sxcg" y={80} />
      <Plate name="starbg" w={368} h={58} y={-14} active={false} />
      <Stars frame="img_common_starda" y={-14} scale={1.35} active={false} />
      <spine name="JSSX_XingXing" src="effect/JSSX_XingXing" active={false} />
    </node>
    <node name="names" w={120} h={275} ay={1} x={-550} y={290} mask active={false}>
      <sprite name="quality" w={120} h={275} ay={1} />
      <sprite name="heroname" x={14} y={-112} />
      <node name="di" x={-27} y={-150}>
        <Text on="ink" name="name" size={sizes.small} lineHeight={21} w={22} fit="wrap" />
      </node>
    </node>
    <Small on="ink" name="closeHint" text="点击任意处继续" y={-334} active={false} />
    <Plate name="going" w={320} h={38} y={-334} active={false}>
      <Text on="ink" name="lb_1" />
    </Plate>
  </node>
)
