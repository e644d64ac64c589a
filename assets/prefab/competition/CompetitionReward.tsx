/*
 * Lays out the reward popup with two side tabs and two bodies that occupy the same area, tasks and
 * rank rewards. The list rows are templates with their own bindings, and the player's own rank
 * sits below the rank list.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, claimButtons, EdgeTab, lengthBar, Paper, Popup, RedDot, Rewards, Row, Small, Text } from '#kit'
import { CompetitionReward } from '#modules/competition/CompetitionReward.ts'
import { CompetitionTaskItem, TASK_BUTTONS } from '#modules/competition/CompetitionTaskItem.ts'
import { RankRewardRow } from '#src/prefab/contests/pieces.tsx'

const TAB = { w: 170, h: 62 } as const
/**
 * Centre of both bodies. At 780 wide they reach from -294 to 486, clear of the tabs, which end at
 * -315.
 */
const BODY_X = 96
/**
 * Starting from the left edge at -364, this length reaches 200, short of the claim buttons centred
 * at 300.
 */
const BAR = 564

const tab = (name: string, caption: string, y: number) => (
  <EdgeTab name={name} {...TAB} y={y}>
    <label name="lb" text={caption} size={sizes.large} bold w={140} h={40} fit="shrink" />
    <RedDot of={[TAB.w, TAB.h]} />
  </EdgeTab>
)

const task = (
  <Row w={766} h={116} use={CompetitionTaskItem}>
    <Text name="name" size={sizes.large} bold ax={0} x={-364} y={34} />
    <Rewards ax={1} x={210} y={14} scale={0.8} />
    {lengthBar({ w: BAR, x: -364, y: -36 })}
    <Small name="progress" ax={0} x={-364} y={-8} />
    {claimButtons({ names: TASK_BUTTONS, x: 300 })}
  </Row>
)

/**
 * The task list is named scrollVIew and the rank list is found as scrollView; lookups by path
 * depend on that spelling.
 */
export default (
  <Popup use={CompetitionReward} title="奖励" w={1010} h={620}>
    <node name="cebian" x={-400}>
      {tab('btn1', '任务', 200)}
      {tab('btn2', '排行奖励', 128)}
    </node>
    <node name="tasks" x={BODY_X}>
      <Small text="完成每日任务目标可领取奖励" y={234} />
      <Cells name="scrollVIew" w={780} h={494} y={-32} gap={8}>
        {task}
      </Cells>
    </node>
    <node name="ranks" x={BODY_X}>
      <Small text="每周日21:00结算排行榜奖励" y={234} />
      <Cells w={780} h={374} y={28} gap={6}>
        <RankRewardRow w={766} />
      </Cells>
      <node name="my" y={-226}>
        <Paper w={780} h={116} />
        <Text text="我的排名：" color={text.softOnPaper} x={-316} y={20} />
        <Text name="rank" size={sizes.large} bold color={text.titleOnPaper} x={-316} y={-14} />
        <Rewards ax={0} x={-222} />
      </node>
    </node>
  </Popup>
)
