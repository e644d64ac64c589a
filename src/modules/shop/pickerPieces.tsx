/*
 * Builds the node tree of a dialog for choosing how many to buy: the item and its texts above a
 * dividing line, a stepper between two end buttons below it, and the buying button at the bottom.
 * It attaches no handlers; code that fills or wires the nodes must find them by these names.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, BtnWord, Close, Counter, Line, List, ON_BUTTON, Panel, PriceNum, Small, Text } from '#kit'
import { PICKER_STEPPER } from './QuantityPicker.ts'

/**
 * Shared by the panel and the close button, so both follow one change.
 */
const SIZE = [600, 420] as const
const END = { tone: 'blue', w: 92, h: 46, size: sizes.body, y: -66 } as const

/** The nodes of a `QuantityPicker`. */
export function quantityPickerNodes() {
  return [
    <Backdrop name="bg" />,
    <Panel title="提示" w={SIZE[0]} h={SIZE[1]} />,
    <node name="item" x={-212} y={45} />,
    <Text name="lb_3" size={sizes.large} bold ax={0} x={-148} y={112} />,
    <List w={412} h={78} x={58} y={50}>
      <Text name="lb_4" w={410} fit="wrap" align="left" />
    </List>,
    <Small name="lb_5" ax={0} x={-148} y={-6} />,
    <Small name="leftLbl" ax={1} x={260} y={-6} />,
    <Line w={520} y={-28} />,
    <Btn name="max1" text="最小" {...END} x={-186} />,
    Counter({ names: PICKER_STEPPER, y: END.y }),
    <Btn name="max2" text="最大" {...END} x={186} />,
    <Btn name="btnBuy" tone="red" w={250} y={-146} layout={ON_BUTTON}>
      <sprite name="icon" />
      <PriceNum name="num" />
      <BtnWord text="购买" tone="red" />
    </Btn>,
    <Close name="close" of={SIZE} />,
  ]
}
