/*
 * Lays out the breakthrough popup as rows of a current value, an arrow and the value after, with
 * the item and its price below.
 */
import { ink, text } from '#art/style.ts'
import { Btn, Line, Popup, Text } from '#kit'
import { CreaturBreak } from '#modules/creatur/altar/CreaturBreak.ts'
import { Arrow } from '#modules/creatur/altar/pieces.tsx'
import { AttributeRows } from '#modules/creatur/pieces.tsx'

/**
 * Passed uncalled to AttributeRows, and called directly for the cap row, so the columns match.
 * With rows starting at -220, the current value stands at x 0 and the new one at 168.
 */
const change = () => [
  <Text name="now" bold color={ink.deep} x={220} />,
  <Arrow name="arrow" x={304} />,
  <Text name="after" bold color={text.good} x={388} />,
]

export default (
  <Popup use={CreaturBreak} title="灵兽突破" w={560} h={620}>
    <node name="cap" x={-220} y={220}>
      <Text text="等级上限" bold color={text.titleOnPaper} ax={0} />
      {change()}
    </node>
    <Line w={480} y={190} />
    <AttributeRows x={-220} y={158} step={38} content={change} />
    <Line w={480} y={-66} />
    <node name="item" y={-126} />
    <node name="price" y={-188} h={26} layout={{ kind: 'row', across: 'center', resize: true }}>
      <Text name="curLbl" />
      <Text name="targetLbl" />
    </node>
    <Btn name="btnBreak" text="突破" y={-252} />
  </Popup>
)
