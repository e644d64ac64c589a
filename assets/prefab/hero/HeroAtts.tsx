/*
 * Window with all attributes of a hero in a two-column list: two items of 380 and a gap of 40 fill
 * its 800 exactly. In each item, the value and its bonus form a row anchored on the right, so
 * longer numbers grow towards the name.
 */
import { text } from '#art/style.ts'
import { Backdrop, Line, List, Slate, Text, Title } from '#kit'
import { HeroAtts } from '#modules/hero/HeroAtts.ts'

export default (
  <node use={HeroAtts}>
    <Backdrop name="bg" />
    <Slate w={860} h={570} />
    <Title on="ink" text="全部属性" y={246} />
    <Line w={780} y={216} />
    <List name="scrollview" w={800} h={466} y={-32} flow={{ kind: 'grid', gapX: 40, gapY: 4, resize: true }}>
      <node name="item" w={380} h={38}>
        <sprite name="icon" x={-170} />
        <Text name="attname" color={text.softOnInk} ax={0} x={-146} />
        <node name="values" ax={1} x={184} h={38} layout={{ kind: 'row', gap: 6, across: 'center', resize: true }}>
          <Text on="ink" name="value" />
          <Text name="add" color={text.goodOnInk} />
        </node>
      </node>
    </List>
  </node>
)
