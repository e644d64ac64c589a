/*
 * Lays out a picker: a titled panel with a scrolling grid of candidates, a line for an empty list
 * and a close button. WorldHeroOrGubaoChoose drives the whole, and each row carries its own
 * WorldHeroOrGubaoChooseItem. The node names are the contract with those classes, so a rename has
 * to be made on both sides.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Cells, Close, Empty, Num, Panel, Row, Small, Text } from '#kit'
import { WorldHeroOrGubaoChoose } from '#modules/WorldMap/WorldHeroOrGubaoChoose.ts'
import { WorldHeroOrGubaoChooseItem } from '#modules/WorldMap/WorldHeroOrGubaoChooseItem.ts'

/**
 * Width and height. The title hangs from it at 600 / 2 - 25 = 275, and the close button takes its
 * corner from it.
 */
const SIZE = [900, 600] as const
/**
 * Two rows side by side take 836 of the grid's 850, so a wider row would break the pair.
 */
const ROW = { w: 418, h: 108 }

export default (
  <node use={WorldHeroOrGubaoChoose}>
    <Backdrop />
    <Panel title="" w={SIZE[0]} h={SIZE[1]} />
    <Text name="lb_title" size={sizes.title} bold color={text.titleOnInk} y={SIZE[1] / 2 - 25} />
    <Cells name="scrollview" grid w={850} h={526} y={-26}>
      <Row {...ROW} use={WorldHeroOrGubaoChooseItem}>
        <sprite name="frame" src="ui/public#quality01" x={-156} />
        <sprite name="icon" x={-156} w={78} h={78} />
        <Text name="lb_name" bold ax={0} x={-102} y={18} w={176} h={30} fit="shrink" align="left" />
        <Small name="lb_pro" ax={0} x={-102} y={-16} />
        <Btn text="选择" w={112} h={50} x={140} />
        <sprite name="cur" src="ui/public#dk_common_bqlv" x={-176} y={36} w={62} h={26}>
          <Num text="当前" size={sizes.tiny + 1} />
        </sprite>
      </Row>
    </Cells>
    <Empty text="没有符合条件的人选" />
    <Close of={SIZE} />
  </node>
)
