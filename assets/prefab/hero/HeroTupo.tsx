/*
 * Lays out the rank-up window with its level step, unlocks and costs.
 */
import { Backdrop, Btn, Close, Costs, Line, Panel } from '#kit'
import { HeroTupo } from '#modules/hero/HeroTupo.ts'
import { LevelStep, UnlockRows } from '#modules/hero/pieces.tsx'

/**
 * The level step exists twice, and both start hidden. The samples read the upper one at 124 for a
 * step with unlocks, which leaves room for the rows at 16, and the lower one at 50 for a plain
 * step.
 */
export default (
  <node use={HeroTupo}>
    <Backdrop name="blackBg" />
    <Panel title="升阶" w={620} h={440} />
    <node name="lvNode" y={124} active={false}>
      {LevelStep({})}
    </node>
    <node name="lvNode2" y={50} active={false}>
      {LevelStep({})}
    </node>
    {UnlockRows({ on: 'paper', y: 16 })}
    <Line w={540} y={-68} />
    <Costs y={-100} />
    <Btn text="升阶" y={-164} />
    <Close of={[620, 440]} />
  </node>
)
