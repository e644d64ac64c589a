/*
 * Builds the star-up screen: the artifact to the left with arrows to its neighbours, a strip of
 * star levels below it, and a paper with bonuses, skill and cost to the right. ActiveGuBaoStarUp
 * drives the screen, StarStrip the strip. The lower part of the paper has three versions in one
 * place: the upgrade, the way to get the artifact, and the mark for full stars. The effects start
 * hidden until they are played.
 */
import { sizes, text } from '#art/style.ts'
import {
  Btn,
  Heading,
  Knob,
  Line,
  List,
  Num,
  PageTitle,
  Paper,
  Plate,
  RedDot,
  Rich,
  Row,
  Small,
  Stars,
  Text,
  Title,
} from '#kit'
import { ActiveGuBaoStarUp, SKILL_AREA } from '#modules/activeGuBao/ActiveGuBaoStarUp.ts'
import { StarStrip } from '#modules/activeGuBao/StarStrip.ts'
import { QualityGlow, Tags } from '#modules/gubao/pieces.tsx'

/**
 * The centre of the left half: midway between the screen's edge at -640 and the paper's at 146,
 * rounded.
 */
const MIDDLE = -250

/**
 * An effect whose node name is also its file name, so a new one needs just one word. It starts
 * inactive and doesn't play by itself.
 */
const light = (name: string, x = 0, y = 0) => <spine name={name} src={`effect/${name}`} x={x} y={y} active={false} />

/**
 * Everything here is placed from MIDDLE, so the arrows at -290 and 290 stand evenly to both sides
 * of the artifact.
 */
const left = (
  <node name="left" x={MIDDLE}>
    <sprite src="ui/hero#img_yxxq_taizi" y={-50} />
    <QualityGlow name="qualityEffect" y={40} scale={2} />
    <sprite name="img" w={270} h={270} y={40} />
    <Plate w={340} h={50} y={262} />
    <Title on="ink" name="nameLbl" y={262} />
    <Stars frame="img_common_starda" y={214} />
    <Tags y={-204} scale={1.2} />
    <Knob name="btnLeft" src="btn_left" w={64} h={64} x={-290} y={20} />
    <Knob name="btnRight" src="btn_right" w={64} h={64} x={290} y={20} />
  </node>
)

/**
 * One cell of the strip. The bars are as wide as the cell but shifted by half of it, so each runs
 * from the middle of its cell to the middle of the next. With no gap between the cells they join
 * into one line; a gap would tear it. The last cell has no neighbour for its bar to lead to.
 */
const strip = (
  <List name="bottomScrv" w={720} h={112} x={MIDDLE} y={-290} sideways gap={0} use={StarStrip}>
    <node w={104} h={104}>
      <sprite name="barBg" src="ui/public#btn_common_jdtx1" mode="sliced" w={104} h={12} x={52} y={-36} />
      <sprite name="barImg" src="ui/public#dk_common_jsxthuang" mode="sliced" w={104} h={8} x={52} y={-36} />
      <sprite src="ui/public#dk_slot" w={68} h={68} y={16} />
      <sprite name="icon" w={56} h={56} y={16} />
      <sprite name="mask" src="ui/public#dk_common_iconmh" w={68} h={68} y={16} />
      <sprite name="selected" src="ui/public#dk_common_xuanzhong" w={78} h={78} y={16} />
      <sprite src="ui/public#dk_common_dengji" w={30} h={30} y={-36} />
      <sprite name="barSelected" src="ui/public#img_common_starda" w={44} h={44} y={-33} />
      <Num name="lv" size={16} y={-36} />
    </node>
  </List>
)

/**
 * The bonus rows hang from 204 and grow downwards: two rows take 36 + 4 + 36 = 76 and end at 128,
 * just above the next heading. A third would run into it. The height of the skill list comes from
 * SKILL_AREA, which lives with the class, so change it there. stars1 and stars2 stand on either
 * side of the arrow, as before and after, and the first effect lies exactly on the cost slot.
 */
const right = (
  <Paper name="right" w={480} h={644} x={386} y={-26} blocks>
    <Title name="nameLbl2" y={286} />
    <Line w={420} y={252} />
    <Heading text="升星加成" w={430} y={222} />
    <node name="attrContent" w={430} y={204} ay={1} layout={{ kind: 'column', gap: 4, resize: true }}>
      <Row w={430} h={36}>
        <Text name="attrNameLbl" ax={0} x={-198} />
        <Text name="attrValue1" ax={1} x={50} />
        <sprite name="jiantou" src="ui/public#icon_common_jiantou" w={24} h={24} x={90} />
        <Text name="attrValue2" bold color={text.good} ax={1} x={198} />
      </Row>
    </node>
    <Heading text="主动技能" w={430} y={108} />
    <List w={430} h={SKILL_AREA.owned} gap={6}>
      <Rich w={424} size={sizes.small} lineHeight={25} />
    </List>
    <node name="upStarGroup">
      <Line w={430} y={-132} />
      <Stars name="stars1" frame="img_common_starda" gap={-4} x={-122} y={-166} />
      <sprite src="ui/public#icon_common_jiantou" w={28} h={28} y={-166} />
      <Stars name="stars2" frame="img_common_starda" gap={-4} x={122} y={-166} />
      <node name="cost" w={76} h={100} x={-122} y={-236} button>
        <sprite name="quality" w={72} h={72} />
        <sprite name="icon" w={58} h={58} />
        <Text name="valueLbl" bold y={-52} />
      </node>
      <Btn name="btnLianhua" text="炼化" w={200} x={90} y={-244}>
        <RedDot of={[200, 58]} />
      </Btn>
      {light('uiEft_gubao_lhzl3', -122, -236)}
      {light('uiEft_gubao_lhzl4')}
      {light('uiEft_gubao_lhzl5')}
    </node>
    <node name="wayGroup">
      <Small text="类型：神器" ax={1} x={-16} y={252} />
      <Small text="评分：" ax={0} x={16} y={252} />
      <Small name="scoreLbl" bold ax={0} x={68} y={252} />
      <Btn name="btnWay" text="获取途径" tone="blue" w={200} y={-266} />
    </node>
    <sprite name="full" src="ui/hero#bq_yxxq_manxing" y={-220} />
    {light('uiEft_gubao_lhzl2', 0, 166)}
  </Paper>
)

/**
 * The large effect comes after the left side, the strip and the paper, so that it is drawn over
 * them, and it is centred on the artifact's image at height 40.
 */
export default (
  <node use={ActiveGuBaoStarUp}>
    <sprite name="bg" src="imgs/bg_shenqi_lianhua" blocks />
    {left}
    <sprite src="ui/HeroList#dk_yxlb_liebiao" mode="sliced" w={744} h={120} x={MIDDLE} y={-288} />
    {strip}
    {right}
    {light('uiEft_gubao_lhzl', MIDDLE, 40)}
    <PageTitle text="神器炼化" />
    <Knob src="pulic_btn_close" x={600} y={328} />
  </node>
)
