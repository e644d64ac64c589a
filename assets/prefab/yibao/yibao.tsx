/*
 * Lays out the artifact page inside the frame shared by the hero pages. The left side holds the
 * hero, the floating artifact and the action buttons; the right side shows level, attributes,
 * skills and recast lines. Parts that depend on stars carry a lock with its own label, which names
 * the star needed.
 */
import { sizes, text } from '#art/style.ts'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { Btn, Heading, Line, List, Plate, RedDot, Rich, Row, Small, Stars, Text } from '#kit'
import { HeroPageFrame } from '#modules/hero/frame/pieces.tsx'
import { RoundSkill } from '#modules/hero/pieces.tsx'
import { RecastLine } from '#modules/yibao/pieces.tsx'
import { Yibao } from '#modules/yibao/Yibao.ts'

/**
 * Circle and icon hang under float, so moving that one node carries both.
 */
const circle = (
  <node name="fazhen" x={-245} w={540} h={600} y={10}>
    <sprite src="ui/hero#img_yxxq_taizi" y={-130} scale={1.15} />
    <spine name="hero" x={-92} y={-72} scale={0.62} />
    <node name="float" x={130} y={48}>
      <sprite name="img" src="ui/yibao#img_yibao_fazhen" w={260} h={260}>
        <sprite name="icon" w={200} h={200} />
      </sprite>
    </node>
    <Plate w={340} h={48} y={256} />
    <label name="name" size={sizes.title} bold color={text.titleOnInk} w={260} h={40} y={256} fit="shrink" />
    <Stars frame="img_common_starda" y={208} />
  </node>
)

/**
 * At 156 wide and 170 apart, the buttons keep a gap of 14.
 */
const work = (name: string, caption: string, x: number, active = true) => (
  <Btn name={name} text={caption} w={156} x={x} active={active}>
    <RedDot of={[156, 58]} />
  </Btn>
)

const buttons = (
  <node name="btns" x={-245} y={-312}>
    {work('btnQh', '强化', -170)}
    {work('btnJc', '精粹', 0)}
    {work('btnCz', '重铸', 170)}
    {/* an artifact opens with its hero's stars, so this one is never offered */}
    {work('btnjs', '解锁', 0, false)}
  </node>
)

/**
 * The slot number becomes part of the node name, and the sample's paths go through skill1 to
 * skill3. The icon reaches down to -54, and the description hangs from -62, so longer text runs
 * downward without touching it. The lock is a separate node and can be hidden alone.
 */
const skill = (slot: number) => (
  <node name={`skill${slot}`} w={460} h={70} ay={1}>
    {RoundSkill({ size: 48, x: -196, y: -30 })}
    <Text name="name" bold color={text.titleOnPaper} ax={0} x={-156} y={-30} />
    <node name="lock" x={140} y={-30}>
      <sprite src="ui/public#img_common_suo" scale={0.9} />
      <Small name="lb" ax={0} x={20} />
    </node>
    <Rich name="des" w={444} size={sizes.small} lineHeight={25} ay={1} y={-62} />
    <Line w={450} />
  </node>
)

/**
 * The attribute row is drawn once, while the sample reads rows 0 and 1 under atts. The layout
 * centres and resizes, so the number of rows may change.
 */
export default (
  <HeroPageFrame use={Yibao} tab={GrowthTab.ARTIFACT} title="英雄神兵" scene="imgs/bg_yibao" left={[circle, buttons]}>
    <Text text="神兵等级" size={sizes.large} bold color={text.titleOnPaper} ax={1} x={22} y={278} />
    <Text name="lv" size={sizes.title} bold color={text.good} ax={0} x={34} y={278} />
    <node name="atts" y={230} h={42} layout={{ kind: 'row', gap: 10, across: 'center', resize: true }}>
      <Row w={225} h={42}>
        <sprite name="icon" x={-88} />
        <Text name="name" ax={0} x={-66} />
        <Text name="value" bold ax={1} x={98} />
      </Row>
    </node>
    <Heading text="神兵技能" w={460} y={186} />
    <List name="skills" w={470} h={310} y={16} flow={false}>
      {[1, 2, 3].map(skill)}
    </List>
    <Heading text="重铸属性" w={460} y={-160} />
    {RecastLine({ number: 1, w: 460, h: 54, y: -207 })}
    {RecastLine({ number: 2, w: 460, h: 54, y: -267 })}
  </HeroPageFrame>
)
