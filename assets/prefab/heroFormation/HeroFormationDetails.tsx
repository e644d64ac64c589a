/*
 * Lays out the formation page that HeroFormationDetails drives: the formation's picture with its
 * heroes and two paging knobs on the left, and a paper with the bonuses, the requirement and the
 * action on the right. The sample reads labels by path, such as right/attLbl1, so node names and
 * nesting are part of the contract.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Heading, Knob, Num, PageTitle, Paper, Rich, Row, Small, Stars, Text, Title } from '#kit'
import { HeroFormationDetails } from '#modules/heroFormation/HeroFormationDetails.ts'

/**
 * The position decides the pairing: index 0 labels attLbl1 and sits at y 112, index 3 labels
 * attLbl4 at 112 - 48 * 3 = -32. Reordering puts a caption beside another bonus's value.
 */
const BONUSES = ['生命', '攻击', '物理防御', '法术防御']
/**
 * Shared by three buttons and the full-grade text, which therefore overlap unless no more than one
 * is visible.
 */
const BUTTON = { y: -246 }

/**
 * The template for one hero in heads. The icon is 88 wide inside an 84 wide round mask, so its rim
 * is clipped by 2 on either side. Both tags share one corner.
 */
const head = (
  <node name="head">
    <sprite name="quality" w={100} h={100} />
    <node name="mask" w={84} h={84} mask={{ shape: 'ellipse' }}>
      <sprite name="icon" w={88} h={88} />
    </node>
    <sprite name="lock" src="ui/public#dk_common_yuaniconmh" w={88} h={88}>
      <sprite src="ui/public#img_common_suo" />
    </sprite>
    <sprite name="frame" />
    <Stars y={-44} scale={0.75} />
    <Num name="nameLbl" size={sizes.body} y={-70} />
    <sprite name="tag1" src="ui/heroFormation#bq_zhenfa_weidacheng" x={46} y={42} />
    <sprite name="tag2" src="ui/heroFormation#bq_zhenfa_dacheng" x={46} y={42} />
  </node>
)

export default (
  <node use={HeroFormationDetails}>
    <sprite src="imgs/zhenfa" blocks />
    <node name="left" x={-246} y={-20}>
      <sprite name="icon" w={520} h={520} />
      <node name="heads">{head}</node>
      <spine name="upSkt" />
      <Knob name="btnLeft" src="btn_left" x={-330} scale={1.5} />
      <Knob name="btnRight" src="btn_right" x={330} scale={1.5} />
    </node>
    <Paper name="right" w={440} h={620} x={370} y={-16}>
      <Title name="nameLbl" size={34} y={262} />
      <Small name="desLbl" w={376} fit="wrap" align="left" ay={1} y={226} />
      {BONUSES.map((name, index) => [
        <Row w={380} h={42} y={112 - 48 * index}>
          <Text text={name} ax={0} x={-168} />
        </Row>,
        <Rich name={`attLbl${index + 1}`} ax={1} x={168} y={112 - 48 * index} color={text.good} />,
      ])}
      <Small text="阵法属性加成对所有英雄生效" y={-76} />
      <Heading text="阵法需求" w={380} y={-132} />
      <Text name="needLbl" y={-174} />
      <Btn name="btnActive" text="激活" {...BUTTON} />
      <Btn name="btnUpStage" text="升阶" {...BUTTON} />
      <Btn name="btnGray" text="" tone="grey" button={false} {...BUTTON} />
      <Text name="full" text="当前阵法已达到最高品阶" bold color={text.warning} {...BUTTON} />
    </Paper>
    <PageTitle text="阵法详情" />
  </node>
)
