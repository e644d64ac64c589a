/*
 * Lays out the merge window: three tabs for the kind to make, source and result side by side with
 * their counts, then the ratio, a counter and the confirm button. The left count changes in the
 * warning colour and the right one in the good colour, since one is spent and the other gained.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, Counter, Line, Panel, Rich, Small, Tab, Text } from '#kit'
import { GubaoUpgradeITemCast } from '#modules/gubao/GubaoUpgradeITemCast.ts'

const SIZE = [680, 540] as const
/**
 * Order matters: the index gives the names, so the first entry becomes item1 and num1, the source.
 */
const SIDES = [
  { x: -140, color: text.warning },
  { x: 140, color: text.good },
]

/**
 * Two nodes are called rt1, one inside fill and one at the root, so a lookup needs the full path.
 * The root one lies across the counter area and suits the case where fill is hidden.
 */
export default (
  <node use={GubaoUpgradeITemCast}>
    <Backdrop />
    <Panel title="天火合成" w={SIZE[0]} h={SIZE[1]} />
    <Close of={SIZE} />
    <node name="choosed" y={178}>
      {['火种', '灵焰', '真焰'].map((caption, index) => (
        <Tab name={`btn${index + 1}`} text={`合成${caption}`} w={160} x={172 * (index - 1)} />
      ))}
    </node>
    <sprite src="ui/public#icon_common_jiantou" y={86} />
    {SIDES.map(({ x, color }, index) => [
      <node name={`item${index + 1}`} x={x} y={86} />,
      <node
        name={`num${index + 1}`}
        x={x}
        y={-6}
        h={28}
        layout={{ kind: 'row', gap: 6, across: 'center', resize: true }}
      >
        <Small text="拥有" />
        <Text name="lb_num1" bold />
        <Text name="lb_num2" bold color={color} />
      </node>,
    ])}
    <Line w={600} y={-40} />
    <node name="fill">
      <Rich name="rt1" y={-70} />
      {Counter({ y: -124 })}
      <Btn name="min" text="最小" tone="blue" size={sizes.body} w={90} h={44} x={-170} y={-124} />
      <Btn name="max" text="最大" tone="blue" size={sizes.body} w={90} h={44} x={170} y={-124} />
      <Btn name="btnConfirm" text="合成" w={190} y={-206} />
    </node>
    <Rich name="rt1" size={sizes.large} color={text.softOnPaper} y={-146} />
  </node>
)
