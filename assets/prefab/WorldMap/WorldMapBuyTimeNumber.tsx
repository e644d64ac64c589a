/*
 * Lays out the window for buying more challenges: two lines of figures, a counter with its
 * buttons, and a purchase button that carries the price. WorldMapBuyTimeNumber finds the parts by
 * name.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Close, Knob, ON_BUTTON, Panel, PriceNum, Text } from '#kit'
import { WorldMapBuyTimeNumber } from '#modules/WorldMap/WorldMapBuyTimeNumber.ts'

const SHEET = [480, 340] as const
/**
 * Shared by the least and most buttons, which stand at -176 and 176 on the same line as the minus,
 * the count and the plus.
 */
const end = { tone: 'blue', w: 84, h: 44, size: sizes.body, y: 0 } as const

export default (
  <node use={WorldMapBuyTimeNumber}>
    <Backdrop name="bg" />
    <Panel title="购买挑战次数" w={SHEET[0]} h={SHEET[1]} />
    <Text name="lb_2" y={86} />
    <Text name="lb_4" y={52} />
    <Btn name="max1" text="最少" x={-176} {...end} />
    <Knob src="btn_common_jian" x={-92} />
    <sprite src="ui/public#dk_input" mode="sliced" w={120} h={44} />
    <Text name="lb_3" size={sizes.large} />
    <Knob src="btn_common_jia" x={92} />
    <Btn name="max2" text="最多" x={176} {...end} />
    <Btn name="btnBuy" tone="red" y={-104} w={200} layout={ON_BUTTON}>
      <sprite name="icon" />
      <PriceNum name="num" />
    </Btn>
    <Close name="close" of={SHEET} />
  </node>
)
