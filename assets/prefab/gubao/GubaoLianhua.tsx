/*
 * Lays out the refining window for a single treasure: emblem, attribute rises and skill above a
 * rule, price and button below it.
 */
import { Backdrop, Btn, Close, Heading, Line, Panel, Rich, Small, Title } from '#kit'
import { GubaoLianhua } from '#modules/gubao/GubaoLianhua.ts'
import { Emblem, PriceRow, PurseBar, Rises } from '#modules/gubao/growthPieces.tsx'

const SIZE = [720, 570] as const
/**
 * Middle of the column beside the emblem.
 */
const RIGHT = 110

/**
 * The skill text may be 78 tall, three lines of 26, and so ends at -96, just above the small line
 * at -110. Raising the limit makes them collide.
 */
export default (
  <node use={GubaoLianhua}>
    <Backdrop />
    <Panel title="古宝炼化" w={SIZE[0]} h={SIZE[1]} />
    <Close of={SIZE} />
    <PurseBar flat count={1} x={270} y={314} />
    <Emblem x={-226} y={130} />
    <Rises w={420} x={RIGHT} y={170} />
    <node name="skill" x={RIGHT} y={102}>
      <Heading text="古宝技能" w={420} />
      <Rich name="des" w={410} maxHeight={78} size={18} lineHeight={26} ay={1} y={-18} />
      <Small name="pro" ax={0} x={-205} y={-110} />
    </node>
    <Line w={640} y={-34} />
    <PriceRow count={3} y={-96} />
    <Btn text="炼化" w={190} y={-222} />
    <Title name="maxTip" text="已满星" y={-150} />
  </node>
)
