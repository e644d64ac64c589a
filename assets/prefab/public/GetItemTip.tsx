/*
 * Lays out the reward view: title and effect on top, the reward grid between two lines, and a hint
 * below. The alchemy counts, the two-part pass view, the message line and the next-floor button
 * start inactive, so a plain reward shows none of them until they are switched on.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Band, Btn, Heading, Line, List, Text, Title } from '#kit'
import { GetItemTip } from '#modules/tips/GetItemTip.ts'

const grid = { kind: 'grid', gapX: 22, gapY: 14, paddingTop: 6, resize: true, align: 'center' } as const

/**
 * state2 covers much the same area as scrollview. Its lists are 104 high at 82 and -58, so the
 * first ends at 30 and the second begins at -6; the heading at 14 has to fit into that gap of 36.
 * Moving one of the three means checking the others.
 */
export default (
  <node use={GetItemTip}>
    <Backdrop name="heidi" />
    <Band w={1100} h={480} y={16} />
    <Line w={900} y={145} />
    <Line w={900} y={-145} />
    <spine name="uiEft_gongxihuode" src="effect/uiEft_gongxihuode" y={205} />
    <Title on="ink" text="恭喜获得" size={sizes.banner} y={205} />
    <node name="labs" y={70} active={false}>
      <node name="layout" layout={{ kind: 'row', across: 'center', resize: true }}>
        <Text on="ink" text="炼制成功：" />
        <Text on="ink" name="count1" color={text.goodOnInk} />
        <Text on="ink" name="count2" />
      </node>
    </node>
    <List name="scrollview" w={530} h={214} y={-26} flow={grid} />
    <node name="state2" active={false}>
      <List sideways name="scrollView1" w={462} h={104} y={82} gap={22} margin={6} />
      <Heading on="ink" text="购买豪华战令后可领取" w={560} y={14} />
      <List sideways name="scrollView2" w={462} h={104} y={-58} gap={22} margin={6} />
    </node>
    <node name="strTip" y={-112} active={false}>
      <Text on="ink" name="lab1" w={900} h={30} fit="shrink" />
    </node>
    <Text on="ink" text="点击任意处继续" y={-190} />
    <Btn name="pulic_btn_yellow" text="进入下一层" y={-260} active={false} />
  </node>
)
