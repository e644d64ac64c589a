/*
 * Lays out the refining page for one treasure: emblem and skill on paper at the left, attribute
 * rises and the star step with its price at the right. Growth pieces are shared with the other
 * treasure windows.
 */
import { Backdrop, Close, Heading, Panel, Paper, Rich, Title } from '#kit'
import { GubaoCultivate } from '#modules/gubao/GubaoCultivate.ts'
import {
  Emblem,
  GrowthButton,
  GrowthTabs,
  PriceRow,
  PurseBar,
  Rises,
  StarStep,
  TouchMask,
} from '#modules/gubao/growthPieces.tsx'

const SIZE = [900, 540] as const
/**
 * With these middles the paper ends at -60 and the 440-wide right column begins at -30.
 */
const [LEFT, RIGHT] = [-240, 190]

/**
 * TouchMask stays last so that it lies over the controls.
 */
export default (
  <node use={GubaoCultivate}>
    <Backdrop />
    <GrowthTabs x={488} y={160} />
    <Panel title="古宝炼化" w={SIZE[0]} h={SIZE[1]} />
    <Close of={SIZE} />
    <PurseBar x={360} y={300} />
    <Paper w={360} h={446} x={LEFT} y={-22} />
    <Emblem x={LEFT} y={112} />
    <node name="skill" x={LEFT} y={-46}>
      <Heading text="古宝技能" w={310} />
      <Rich name="des" w={304} maxHeight={150} ay={1} y={-26} />
    </node>
    <Rises w={440} x={RIGHT} y={90} />
    <node name="upStar" x={RIGHT}>
      {StarStep({ y: 172 })}
      <Heading text="炼化消耗" w={440} y={8} />
      <PriceRow count={3} y={-66} />
      <GrowthButton text="炼化" y={-200} />
      <Title name="maxTip" y={-110} />
    </node>
    <TouchMask />
  </node>
)
