/*
 * Lays out the feature preview in three columns: a list of feature tabs, a picture with
 * description, and guide tasks with their shared reward. Nodes for alternative states are stacked
 * in the same place, so the components have to choose which of them is visible. Some of these
 * start inactive and others do not, which matters when a new state is added.
 */
import { jade, sizes } from '#art/style.ts'
import { Backdrop, Btn, Cells, Close, Heading, List, Num, Panel, RedDot, Small, Text } from '#kit'
import { Bar, REWARD_CELLS } from '#modules/Daily/pieces.tsx'
import { FunPreview, TASK_BAR_WIDTH } from '#modules/funPreview/FunPreview.ts'
import { FunPreviewTabItem } from '#modules/funPreview/FunPreviewTabItem.ts'

/**
 * Half the width is 570: the tabs span -553 to -347, the description -326 to 14 and the tasks 45
 * to 535, so widening one column means moving the others.
 */
const SIZE = [1140, 620] as const
/**
 * Used for the tab node and both of its backgrounds, so that the tap area and the picture stay
 * equal.
 */
const TAB = { w: 196, h: 74 }
/** Middles of the two columns beside the tabs. */
const ABOUT_X = -156
/**
 * Middle of the task column; the reward row starts 240 to the left of it, at x 50.
 */
const TASKS_X = 290
/**
 * One spot for the claim button, its grey twin and the claimed mark. All three start inactive, as
 * they would cover each other.
 */
const CLAIM = { x: 452, y: -226 }
/**
 * Common to the grey and the go button of a task row; the finished caption takes just the x.
 */
const ROW_BUTTON = { x: 172, w: 116, h: 48, size: sizes.body }

/**
 * The task panel hangs from its top edge at y 200 and grows downwards. Rows of 96 with gaps of 10
 * make three rows 308 tall, ending at -108; a fourth would reach -214 and run over the heading at
 * -150.
 */
export default (
  <node use={FunPreview}>
    <Backdrop />
    <Panel title="功能预告" w={SIZE[0]} h={SIZE[1]} />
    <Cells name="tabScrollView" w={TAB.w + 10} h={530} x={-450} y={-24}>
      <node {...TAB} button={{ zoom: 0.97 }} use={FunPreviewTabItem}>
        <sprite name="imgGray" src="ui/public#btn_common_neiqiehuan1" mode="sliced" {...TAB} />
        <sprite name="selected" src="ui/public#btn_common_neiqiehuan2" mode="sliced" {...TAB} />
        <Text name="funNameLbl" size={sizes.large} bold />
        <sprite name="imgGou" src="ui/public#img_common_gou" x={74} />
        <node name="notOpenFun">
          <Text name="nameLbl" bold y={13} />
          <Small name="descLbl" y={-14} />
        </node>
        <node name="lockedTab">
          <node name="layout" layout={{ kind: 'row', gap: 6, across: 'center', resize: true }}>
            <sprite src="ui/public#img_common_suo" w={26} h={26} />
            <Text name="unlockLbl" />
          </node>
        </node>
        <RedDot of={[TAB.w, TAB.h - 8]} />
      </node>
    </Cells>
    <sprite name="funImg" x={ABOUT_X} y={100} />
    <Num name="funNameLbl" size={sizes.title} x={ABOUT_X} y={-6} />
    <node name="boxReward" w={80} h={80} x={ABOUT_X + 122} y={190} button active={false}>
      <sprite name="boxImg1" src="ui/funPreview#img_yugao_baoxiang" />
      <sprite name="boxImg2" src="ui/funPreview#img_yugao_baoxiang2" />
      <RedDot of={[70, 70]} />
    </node>
    <Heading text="基础信息" w={340} x={ABOUT_X} y={-70} />
    <List name="descScrollView" w={340} h={180} x={ABOUT_X} y={-186}>
      <Text name="lb" w={336} fit="wrap" align="left" />
    </List>
    <Heading text="指引任务" w={490} x={TASKS_X} y={226} />
    <node name="taskPanel" x={TASKS_X} y={200} ay={1} layout={{ kind: 'column', gap: 10, resize: true }}>
      <node w={490} h={96} active={false}>
        <sprite name="itemBg" mode="sliced" w={490} h={96} />
        <Text name="nameLbl" bold ax={0} x={-222} y={18} />
        {Bar({ w: TASK_BAR_WIDTH, x: -220, y: -20 })}
        <Num name="progressLbl" x={TASK_BAR_WIDTH / 2 - 220} y={-20} />
        <Btn name="btnGray" text="未开启" tone="grey" {...ROW_BUTTON} />
        <Btn name="btnGo" text="前往" tone="blue" {...ROW_BUTTON} />
        <Text name="achieved" text="已完成" bold color={jade.base} x={ROW_BUTTON.x} />
      </node>
    </node>
    <Heading text="完成所有指引任务领取" w={490} x={TASKS_X} y={-150} />
    <node name="rewardContent" ax={0} x={TASKS_X - 240} y={CLAIM.y} layout={REWARD_CELLS} />
    <Btn name="btnGet" text="领取" {...CLAIM} active={false} />
    <Btn name="btnGray" text="未完成" tone="grey" {...CLAIM} active={false} />
    <sprite name="btnGeted" src="ui/public#bq_common_yilingqu" {...CLAIM} active={false} />
    <Close of={SIZE} />
  </node>
)
