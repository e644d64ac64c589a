/*
 * Lays out the window that raises one hero's atlas level: portrait and name on top, the present
 * and next stars below, then two lines of bonuses and the button. HeroAtlasUpgrade fills it and
 * hides what does not apply.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, Panel, Row, Small, Stars, Text } from '#kit'
import { HeroAtlasUpgrade } from '#modules/HeroAtlas/HeroAtlasUpgrade.ts'

/**
 * Makes three texts numbered from first: the caption, the present value and, in green, the next
 * one. So line(1) holds lb_1 to lb_3 and line(4) holds lb_4 to lb_6.
 */
const line = (first: number, y: number) => [
  <Row w={540} h={44} y={y} />,
  <Text name={`lb_${first}`} size={sizes.large} y={y} />,
  <Text name={`lb_${first + 1}`} size={sizes.large} y={y} />,
  <Text name={`lb_${first + 2}`} size={sizes.large} bold color={text.good} x={143} y={y} />,
]

/**
 * The kong text stands where stars1 does, for a hero not yet activated.
 */
export default (
  <node use={HeroAtlasUpgrade}>
    <Backdrop />
    <Panel title="图鉴升级" w={620} h={560} />
    <sprite name="kuan" w={108} h={108} x={-80} y={156} />
    <sprite name="img" w={94} h={94} x={-80} y={156} />
    <sprite name="job" x={10} y={176} />
    <Text name="name" size={sizes.title} bold color={text.titleOnPaper} ax={0} x={34} y={176} />
    <Small text="加成对所有英雄生效" ax={0} x={-6} y={132} />
    <Stars name="stars1" frame="img_common_starda" gap={-10} x={-89} y={56} />
    <Small name="kong" text="未激活" size={sizes.large} x={-89} y={56} />
    <sprite name="jian" src="ui/public#icon_common_jiantou" w={32} h={32} x={27} y={56} />
    <Stars name="stars2" frame="img_common_starda" gap={-10} y={56} />
    {line(1, -6)}
    {line(4, -58)}
    <Text name="lb_12" y={-134} />
    <Btn name="btn" text="" w={200} y={-204} />
    <sprite name="manxin" src="ui/hero#bq_yxxq_manxing" y={-176} />
    <Close of={[620, 560]} />
  </node>
)
