/*
 * Declares the tree for ItemTip, made of two slates: info describes one item, and info2 lists
 * several to choose from. The rows of that list use ItemTipItem, with a cell on the left and name
 * and number beside it.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Cells, Heading, Knob, Slate, Text } from '#kit'
import { ItemTip } from '#modules/tips/ItemTip.ts'
import { ItemTipItem } from '#modules/tips/ItemTipItem.ts'

/**
 * Less 122 on the left and 50 on the right, this leaves 168 for the words, the same as WIDTH - 172
 * in line. The two have to change together.
 */
const WIDTH = 340
/** Room for the cell on the left and for the button on the right. */
const beside = { left: 122, right: 50 } as const
/**
 * Spread into the single-line texts of both slates. In a list row, 268 wide, such a text runs from
 * -46 to 122 and ends 12 before the edge. The label name states its height of 62 after the spread,
 * so that it wins over the 28 given here.
 */
const line = { w: WIDTH - 172, h: 28, align: 'left', fit: 'shrink' } as const

export default (
  <node use={ItemTip}>
    <Backdrop name="blackBg" />
    <Slate name="info2" w={300} h={400} ay={1} x={177}>
      <Heading on="ink" text="可选其一" w={260} y={-28} />
      <Cells w={276} h={330} y={-216} gap={6}>
        <node name="row" w={268} h={76} use={ItemTipItem}>
          <sprite src="ui/public#dk_common_xiaoheidi" mode="sliced" w={268} h={76} />
          <node name="content" x={-92} scale={0.75} />
          <Text on="ink" name="lb_name" ax={0} x={-46} y={13} {...line} />
          <Text on="ink" name="lb_num" color={text.softOnInk} ax={0} x={-46} y={-15} {...line} />
        </node>
      </Cells>
    </Slate>
    <Slate name="info" w={WIDTH} h={240} ay={1}>
      <sprite name="quality" mode="sliced" h={130} y={-71} widget={{ left: 6, right: 6 }} />
      <node name="item" y={-71} widget={{ left: 64 }} />
      <label name="name" size={sizes.large} bold y={-40} {...line} h={62} widget={beside} />
      <Text on="ink" name="type" color={text.softOnInk} y={-86} {...line} widget={beside} />
      <Text on="ink" name="num" color={text.softOnInk} y={-112} {...line} widget={beside} />
      <Text on="ink" name="des" fit="wrap" align="left" ay={1} y={-152} widget={{ left: 20, right: 20 }} />
      <Knob src="btn_common_yulan" y={-30} scale={0.8} widget={{ right: 12 }} />
    </Slate>
  </node>
)
