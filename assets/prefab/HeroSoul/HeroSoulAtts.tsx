/*
 * Lays out the attribute popup: one row template of icon, name and value in a two-column grid,
 * with the pair of headings repeated above both columns.
 */
import { text } from '#art/style.ts'
import { Backdrop, Panel, Row, Text } from '#kit'
import { HeroSoulAtts } from '#modules/HeroSoul/HeroSoulAtts.ts'

/**
 * Offsets -122 and 156 repeat those of the row's name and value. The centres passed in, -182 and
 * 182, are (344 + 20) / 2, half of row width plus gap, so changing the grid means changing them
 * too.
 */
const headings = (x: number) => [
  <Text text="属性名称" bold color={text.titleOnPaper} ax={0} x={x - 122} y={222} />,
  <Text text="数值" bold color={text.titleOnPaper} ax={1} x={x + 156} y={222} />,
]

export default (
  <node use={HeroSoulAtts}>
    <Backdrop />
    <Panel title="神魂属性" w={780} h={600}>
      {headings(-182)}
      {headings(182)}
      <node name="rows" w={708} y={198} ay={1} layout={{ kind: 'grid', gapX: 20, gapY: 4, resize: true }}>
        <Row w={344} h={38}>
          <sprite name="icon" x={-146} />
          <Text name="name" ax={0} x={-122} />
          <Text name="value" bold ax={1} x={156} />
        </Row>
      </node>
    </Panel>
    <Text on="ink" text="点击空白处关闭" y={-326} />
  </node>
)
