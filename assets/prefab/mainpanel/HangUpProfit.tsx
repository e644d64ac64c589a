/*
 * Lays out the idle income popup: time gathered and four rates on top, a grid of gathered items
 * below, and the claim button.
 */
import { text } from '#art/style.ts'
import { Backdrop, Btn, Close, Heading, List, Panel, RedDot, Row, Small, Text, Title } from '#kit'
import { HangUpProfit } from '#modules/mainpanel/HangUpProfit.ts'

const SIZE = [720, 520] as const

function rate(entry: number) {
  // Odd entries go left and even ones right, with 3 and 4 on the lower row; entry 4 lands at (110,
  // 72).
  const [x, y] = [entry % 2 ? -110 : 110, entry > 2 ? 72 : 112]
  return [
    <sprite name={`icon${entry}`} x={x} y={y} />,
    <Text name={`add${entry}`} color={text.good} ax={0} x={x + 24} y={y} />,
  ]
}

/**
 * nothing starts inactive and lies within the list's area, so it is meant for an empty list. The
 * red dot is given the button's width by hand; change both 200s together.
 */
export default (
  <node use={HangUpProfit}>
    <Backdrop name="blackBg" />
    <Panel title="挂机收益" w={SIZE[0]} h={SIZE[1]} />
    <Row w={660} h={150} y={118} />
    <spine src="effect/UI_linger" animation="4dang_1" loop x={-196} y={64} scale={0.95} />
    <Text text="挂机时间：" ax={0} x={-126} y={160} />
    <Title name="time" ax={0} x={-22} y={160} />
    {[1, 2, 3, 4].map(rate)}
    <Heading text="挂机收获" w={640} y={14} />
    <List
      name="scrollview"
      w={620}
      h={150}
      y={-88}
      flow={{ kind: 'grid', gap: 14, resize: true, paddingTop: 22, paddingLeft: 16 }}
    />
    <Small name="nothing" text="当前未获得收益" y={-80} active={false} />
    <Btn name="btn_lingqu_guaji" text="领取" w={200} y={-204}>
      <RedDot of={[200, 58]} />
    </Btn>
    <Close of={SIZE} />
  </node>
)
