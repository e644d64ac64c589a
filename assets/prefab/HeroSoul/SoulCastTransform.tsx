/*
 * Lays out the window that merges soul remnants into a better kind. Two edge tabs pick the kind,
 * the material spent stands left of an arrow and the one gained right of it. Below the line, the
 * fill controls and the text for a shortage share the same space.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, Counter, EdgeTab, Line, Panel, Rich, Text } from '#kit'
import { CounterEnds } from '#modules/HeroSoul/pieces.tsx'
import { SoulCastTransform } from '#modules/HeroSoul/SoulCastTransform.ts'

/**
 * Panel and close button both read this size, so they stay matched.
 */
const SIZE = [760, 500] as const
const TAB = { w: 150, h: 54 } as const
/** The middle of the page, beside the tabs. */
const X = 84

/**
 * Builds one side of the exchange, an empty holder for the item and beneath it the held amount
 * with its change. The number goes into the node names, giving item1 and num1; the colour applies
 * to the change alone. The sides lie 130 from X, at -46 and 214.
 */
const material = (number: number, x: number, color: string) => [
  <node name={`item${number}`} x={x} y={116} />,
  <node name={`num${number}`} x={x} y={46} h={30} layout={{ kind: 'row', gap: 6, across: 'center', resize: true }}>
    <Text name="held" size={sizes.large} />
    <Text name="change" size={sizes.large} bold color={color} />
  </node>,
]

export default (
  <node use={SoulCastTransform}>
    <Backdrop />
    <Panel title="残魂合成" w={SIZE[0]} h={SIZE[1]} />
    <EdgeTab name="lan1" text="传说残魂" x={-280} y={150} {...TAB} />
    <EdgeTab name="lan2" text="神话残魂" x={-280} y={86} {...TAB} />
    {material(1, X - 130, text.warning)}
    <sprite src="ui/public#icon_common_jiantou" x={X} y={116} />
    {material(2, X + 130, text.good)}
    <Line w={520} x={X} y={8} />
    <node name="fill" x={X}>
      <Rich name="ratio" y={-28} />
      {Counter({ y: -88 })}
      {CounterEnds({ y: -88 })}
      <Btn name="btnConfirm" text="合成" w={200} y={-180} />
    </node>
    <Rich name="short" size={sizes.large} color={text.warning} x={X} y={-100} />
    <Close of={SIZE} />
  </node>
)
