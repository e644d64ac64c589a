/*
 * Lays out the list of pieces to change into. Cells holds one row as the pattern, driven by
 * HeroEquipListItem, while HeroEquipList drives the window around it.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Cells, Close, Empty, Panel, Row, Small, Text } from '#kit'
import { HeroEquipList } from '#modules/hero/HeroEquipList.ts'
import { HeroEquipListItem } from '#modules/hero/HeroEquipListItem.ts'

/**
 * Inside a row, att runs from -210 to 140, the same right edge as the score, and so stays clear of
 * the button that begins at 174.
 */
export default (
  <node use={HeroEquipList}>
    <Backdrop />
    <Panel title="装备更换" w={720} h={580} />
    <Cells w={670} h={490} y={-24}>
      <Row w={660} h={112} use={HeroEquipListItem}>
        <Text name="name" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-210} y={24} />
        <Small name="score" size={sizes.body} ax={1} x={140} y={24} />
        <Text name="att" w={350} h={30} align="left" fit="shrink" ax={0} x={-210} y={-22} />
        <Btn text="穿戴" w={140} h={52} x={244} />
      </Row>
    </Cells>
    <Empty text="暂时还没有装备哦~" />
    <Close of={[720, 580]} />
  </node>
)
