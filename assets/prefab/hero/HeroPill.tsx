/*
 * Builds the pill tab inside the shared growth window. A list holds a stage node, made of a title
 * bar and a column of pills, and the pill card sits in that column. Both are nested columns that
 * resize with their children, so a change in one stage shifts what lies below it.
 */
import { sizes, text } from '#art/style.ts'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { Btn, Line, List, Small, Text } from '#kit'
import { GrowthWindow, SideButton } from '#modules/hero/frame/pieces.tsx'
import { HeroPill } from '#modules/hero/HeroPill.ts'

const WIDTH = 464
/**
 * Used for the stage and for its pills. With resize the inner column's height feeds the outer one.
 * The const assertion keeps 'column' and 'center' as literal types.
 */
const column = { kind: 'column', gap: 6, across: 'center', resize: true } as const
/**
 * One place for both buttons of a card. The limit mark takes its x from here too, so the three
 * overlap and stand for different states of a pill.
 */
const button = { w: 112, h: 48, x: 162, size: sizes.body }

/**
 * Name and count share a row that starts at x -128, so the count follows however wide the name is.
 * The sprite has no src, so its picture is not fixed here.
 */
const pill = (
  <sprite name="pill" mode="sliced" w={WIDTH} h={96}>
    <node name="item" x={-180} y={3} scale={0.86} />
    <node name="labLay" h={30} ax={0} x={-128} y={20} layout={{ kind: 'row', gap: 8, across: 'center', resize: true }}>
      <Text name="lab_name" size={sizes.large} bold />
      <Small name="lab_pro" size={sizes.body} />
    </node>
    <Text name="lab_att" ax={0} x={-128} y={-20} />
    <sprite name="dk_common_bqk" src="ui/hero#bq_lingdan_shangxian" x={button.x} />
    <Btn text="服用" {...button} />
    <Btn name="pulic_btn_zi" text="获取" tone="blue" {...button} />
  </sprite>
)

/**
 * The list is 6 wider than a stage and spans y 283 to -211, which ends it above the line at -222.
 */
export default (
  <GrowthWindow
    use={HeroPill}
    tab={GrowthTab.PILLS}
    title="英雄灵丹"
    scene="imgs/bg_yxld"
    currencies={4}
    buttons={<SideButton name="btnReset" src="ui/hero#btn_lingdan_chongzhi" text="重置" />}
  >
    <List w={WIDTH + 6} h={494} y={36}>
      <node name="stage" w={WIDTH} layout={column}>
        <sprite name="title" src="ui/hero#dk_lingdan_biaoti" mode="sliced" w={WIDTH} h={44}>
          <Text on="ink" name="lab_title" size={sizes.large} bold ax={0} x={-204} />
          <Text name="lab_2" text="（已达上限）" color={text.titleOnInk} ax={0} x={-120} />
          <sprite name="lock" src="ui/public#dk_common_suo1" w={26} h={26} x={164} />
          <sprite name="btn" src="ui/hero#btn_lingdan_jiantou" x={204} />
        </sprite>
        <node name="content_pill" w={WIDTH} layout={column}>
          {pill}
        </node>
      </node>
    </List>
    <Line w={460} y={-222} />
    <Btn name="btn_lingdan_jiacheng" text="加成详情" tone="blue" w={190} x={-112} y={-266} />
    <Btn text="一键服用" w={190} x={112} y={-266} />
  </GrowthWindow>
)
