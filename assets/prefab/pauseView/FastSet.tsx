import { Backdrop, Btn, Close, Panel, Row, Text } from '#kit'
import { FastSet } from '#modules/pauseView/FastSet.ts'

const SIZE = [620, 420] as const
/** A button tells the state of the first, and what a tap does to the others. */
const SWITCHES = ['敌人是否行动', '技能特效（点击切换）', '攻击范围框（点击切换）']

export default (
  <node use={FastSet}>
    <Backdrop />
    <Panel title="测试设置" w={SIZE[0]} h={SIZE[1]} />
    {SWITCHES.flatMap((title, k) => [
      <Row w={560} h={66} y={108 - 74 * k}>
        <Text text={title} ax={0} x={-256} />
      </Row>,
      <Btn name={`btn${k + 1}`} text="" label="label" tone="blue" x={210} y={108 - 74 * k} w={110} h={48} />,
    ])}
    <Btn name="btn4" text="贴身站位" tone="blue" x={-190} y={-140} />
    <Btn name="btn5" text="拉开站位" tone="blue" y={-140} />
    <Btn name="reset" text="恢复默认" x={190} y={-140} />
    <Close of={SIZE} />
  </node>
)
