import { Backdrop, Btn, Close, Costs, Line, Panel, Title } from '#kit'
import { HeroOneup } from '#modules/hero/HeroOneup.ts'
import { LevelStep } from '#modules/hero/pieces.tsx'

/** The hero's card stands a little to the right of the middle, and so does all else. */
const X = 7

export default (
  <node use={HeroOneup}>
    <Backdrop name="bg" />
    <Panel title="一键升级" w={580} h={430} x={X} y={-30} />
    <Title name="name" x={X} y={98} />
    {LevelStep({ x: X, y: -54 })}
    <Line w={500} x={X} y={-92} />
    <Costs x={X} y={-122} />
    <Btn name="btncan" tone="zi" text="取消" x={X - 115} y={-190} />
    <Btn name="btnup" text="确定" x={X + 115} y={-190} />
    <Close of={[580, 430]} x={X} y={-30} />
  </node>
)
