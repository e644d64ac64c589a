/*
 * Lays out the infusion window: emblem, level step and rises above a rule, with price and button
 * below.
 */
import { Backdrop, Btn, Close, Line, Panel, Title } from '#kit'
import { GubaoZhuling } from '#modules/gubao/GubaoZhuling.ts'
import { Emblem, LevelStep, PriceRow, PurseBar, Rises } from '#modules/gubao/growthPieces.tsx'

const SIZE = [720, 530] as const
/**
 * Shared by the emblem and the effect node, so the effect plays right on the emblem.
 */
const EMBLEM = { x: -226, y: 124 }
const RIGHT = 110

/**
 * The slot and numbered settings yield names like itemq1/pro1, which the samples read.
 */
export default (
  <node use={GubaoZhuling}>
    <Backdrop name="blackBg" />
    <Panel title="古宝注灵" w={SIZE[0]} h={SIZE[1]} />
    <Close of={SIZE} />
    <PurseBar flat x={270} y={294} />
    <Emblem {...EMBLEM} />
    {LevelStep({ names: ['lv1', 'jiantou1', 'lv2'], x: RIGHT, y: 160 })}
    <Rises w={420} x={RIGHT} y={70} />
    <Line w={640} y={-16} />
    <PriceRow count={2} slot="itemq" numbered y={-78} />
    <Btn text="注灵" w={190} y={-204} />
    <Title name="maxTip" text="已满级" y={-130} />
    <node name="effect" {...EMBLEM} />
  </node>
)
