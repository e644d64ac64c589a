/*
 * Lays out the suite preview: a column of quality tabs on the left edge and a list of suites
 * beside it. One row serves as the template for the list and has its own script,
 * SoulSuitePreviewItem.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Cells, Close, EdgeTab, Panel, Rich, Row, Small, Text } from '#kit'
import { SceneLooks } from '#model/scene/SceneLooks.ts'
import { QUALITY_NAMES, SUITE_SLOTS } from '#modules/HeroSoul/kinds.ts'
import { Column, SuiteBadge } from '#modules/HeroSoul/pieces.tsx'
import { SoulSuitePreview } from '#modules/HeroSoul/SoulSuitePreview.ts'
import { SoulSuitePreviewItem } from '#modules/HeroSoul/SoulSuitePreviewItem.ts'

const SIZE = [1040, 620] as const
const TAB = { w: 150, h: 54 } as const

/**
 * Builds a strip of slot icons for one entry of SUITE_SLOTS, with frames turned by the slot's
 * angle as in the casting ring. The strips all lie at the same place in the row and differ by the
 * type in their name, so showing two at once would overlap them.
 */
const pieces = ([type, slots]: [string, readonly number[]]) => (
  <node name={`pieces${type}`} x={388} ax={1} h={56} layout={{ kind: 'row', gap: 12, across: 'center', resize: true }}>
    {slots.map(slot => (
      <sprite w={46} h={46}>
        <sprite name="kuang" w={56} h={56} angle={SceneLooks.soulAngle[slot]} />
      </sprite>
    ))}
  </node>
)

/**
 * Tab names follow the order of QUALITY_NAMES, btn1 being the first quality. The effect text hangs
 * from y 8 and is limited to 60, so it ends at -52, within the row's half height of 56.
 */
export default (
  <node use={SoulSuitePreview}>
    <Backdrop />
    <Panel title="神魂套装预览" w={SIZE[0]} h={SIZE[1]} />
    <Column name="menu" x={-422} y={242} gap={10}>
      {QUALITY_NAMES.map((text, k) => (
        <EdgeTab name={`btn${k + 1}`} text={text} {...TAB} />
      ))}
    </Column>
    <Cells w={830} h={528} x={84} y={-22}>
      <Row w={824} h={112} use={SoulSuitePreviewItem}>
        <SuiteBadge size={90} x={-354} />
        <Text name="name" size={sizes.large} bold w={112} h={34} fit="shrink" align="left" ax={0} x={-294} y={30} />
        <Small name="count" ax={0} x={-174} y={28} />
        <sprite name="tuijian" src="ui/HeroSoul#dk_shenhun_tuijian" x={-82} y={29} />
        <Rich name="effect" w={440} maxHeight={60} size={sizes.small} lineHeight={24} ay={1} x={-74} y={8} />
        {Object.entries(SUITE_SLOTS).map(pieces)}
      </Row>
    </Cells>
    <Close of={SIZE} />
  </node>
)
