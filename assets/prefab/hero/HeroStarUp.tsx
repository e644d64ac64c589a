/*
 * Builds the star tab inside the shared growth window: the stars before and after, two growth
 * factors, two skills, and the price with its button. Helpers make the repeated parts and number
 * their node names, and those names are the paths by which the parts are reached. The mark for a
 * full hero lies over the price area, so the two stand for different states.
 */
import { sizes, text } from '#art/style.ts'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { Btn, Cost, Heading, Line, List, RedDot, Rich, Row, Stars, Text } from '#kit'
import { GrowthWindow } from '#modules/hero/frame/pieces.tsx'
import { HeroStarUp } from '#modules/hero/HeroStarUp.ts'
import { RoundSkill } from '#modules/hero/pieces.tsx'

/**
 * Returns loose siblings, not a wrapped row, so att2, jian2 and natt2 sit directly beside the
 * other nodes of the window. The values are anchored at their right edge, 66 and 210, which keeps
 * digits lined up as they grow. Rows are numbered from 2 here.
 */
const factor = (row: number, words: string, icon: string, y: number) => [
  <Row w={460} h={40} y={y} />,
  <sprite src={`ui/public#${icon}`} x={-204} y={y} />,
  <Text text={words} ax={0} x={-180} y={y} />,
  <Text name={`att${row}`} ax={1} x={66} y={y} />,
  <sprite name={`jian${row}`} src="ui/public#icon_common_jiantou" w={26} h={26} x={106} y={y} />,
  <Text name={`natt${row}`} bold color={text.good} ax={1} x={210} y={y} />,
]

/**
 * The description sits in a list because at a line height of 25 its 78 units show about three
 * lines, and longer text has to scroll. That list adds view/content to the path of the text.
 */
const skill = (slot: number, y: number) => (
  <node name={`skill${slot}`} w={460} h={118} y={y}>
    {RoundSkill({ size: 72, x: -188, y: 6 })}
    <Text name="name" bold color={text.titleOnPaper} ax={0} x={-134} y={42} />
    <Text name="lv" size={sizes.small} ax={1} x={200} y={42} />
    <sprite name="up1" src="ui/public#icon_common_jtlv" x={216} y={42} />
    <List name="desc" w={364} h={78} x={48} y={-14}>
      <Rich name="text" w={364} size={sizes.small} lineHeight={25} color="#464348" />
    </List>
  </node>
)

/**
 * The skills stand at 42 and -84, 126 apart with a height of 118, which leaves a gap of 8. The
 * price row ends up at -196 and the button at -266, since both are measured from the items node at
 * -226.
 */
export default (
  <GrowthWindow use={HeroStarUp} tab={GrowthTab.STARS} title="英雄升星" scene="imgs/bg_yxsx">
    <Stars name="star1" frame="img_common_starda" y={268} scale={0.96} />
    <sprite name="jiantou" src="ui/public#icon_common_jiantou" w={28} h={28} x={2} y={268} />
    <Stars name="star2" frame="img_common_starda" gap={-10} x={94} y={268} scale={0.96} />
    {factor(2, '生命成长', 'icon_common_shengming', 212)}
    {factor(3, '攻击成长', 'icon_common_gongji', 166)}
    <Heading text="技能" w={460} y={120} />
    <node name="skills">
      {skill(1, 42)}
      {skill(2, -84)}
    </node>
    <Line w={460} y={-152} />
    <node name="items" y={-226}>
      <node name="price" h={64} y={30} layout={{ kind: 'row', gap: 40, across: 'center', resize: true }}>
        <node name="item1" h={64} layout={{ kind: 'row', across: 'center', resize: true }}>
          <node name="view" w={76} h={64} scale={0.74} />
          <Text name="have" size={sizes.large} />
          <Text name="need" size={sizes.large} />
        </node>
        <Cost name="item2" names={['icon', 'need']} size={sizes.large} />
      </node>
      <Btn text="升星" w={200} y={-40}>
        <RedDot of={[200, 58]} />
      </Btn>
    </node>
    <sprite name="full" src="ui/hero#bq_yxxq_manxing" y={-230} />
  </GrowthWindow>
)
