/*
 * Lays out the travelling trader: the merchant at his stall on the left, two currencies above a
 * grid of wares on the right, and the refresh controls along the foot. Wares, the refresh price
 * and the refresh question all start hidden and wait for the bound class to show them.
 */
import { Backdrop, Btn, Close, Cost, Currency, Panel, Plate, RedDot, Small, Text } from '#kit'
import { RefreshQuestion, Ware } from '#modules/shop/pieces.tsx'
import { TRADER_SLOTS } from '#modules/Trader/rules.ts'
import { Trader } from '#modules/Trader/Trader.ts'

const SIZE = [1120, 660] as const
const CELL = { w: 226, h: 212 }
/**
 * Middle of the grid; its columns sit at -238, 0 and 238 from here.
 */
const WARES_X = 176
/**
 * Shared by everything in the refresh line. The price and the free-refresh text occupy the same
 * stretch of it, so they should not show together.
 */
const FOOT_Y = -274

/**
 * Slot 4 lands at x 0, y -112: middle column, lower row. The formula knows two rows of three, so a
 * seventh slot would fall on top of slot 3.
 */
export default (
  <node use={Trader}>
    <Backdrop />
    <Panel title="云游商人" w={SIZE[0]} h={SIZE[1]} />
    <sprite src="imgs/trader_stall" x={-370} y={-22} />
    <spine src="role/baiyuan" animation="wait" loop x={-370} y={-230} scale={1.5} />
    <Plate w={300} h={44} x={-370} y={-278}>
      <Small on="ink" text="走过路过，莫要错过！" />
    </Plate>
    <Currency name="coin" icon="Item_3" x={254} y={250} />
    <Currency name="gold" icon="Item_4" x={444} y={250} />
    <node name="slots" x={WARES_X} y={-4}>
      {Array.from({ length: TRADER_SLOTS }, (_, index) => (
        <Ware name={`slot${index}`} {...CELL} x={238 * ((index % 3) - 1)} y={index < 3 ? 112 : -112} active={false}>
          <Btn name="btn_common_red" tone="red" w={176} h={50} y={-68} />
          <Cost name="price" on="button" y={-66} />
          <sprite name="lock" src="ui/Shop#dk_shangdian_zhezhao" mode="sliced" {...CELL}>
            <sprite src="ui/Shop#img_shangdian_shouqing" y={14} angle={12} />
          </sprite>
        </Ware>
      ))}
    </node>
    <node name="cd" x={-174} y={FOOT_Y}>
      <Small text="今日付费刷新次数：" ax={0} />
      <Text name="time" bold ax={0} x={166} />
    </node>
    <node name="cost" x={270} y={FOOT_Y} active={false}>
      <sprite name="icon" w={40} h={40} />
      <Text name="num" ax={0} x={24} />
    </node>
    <Text name="free" ax={1} x={340} y={FOOT_Y} />
    <Btn name="btn_yysr_shuaxin" text="刷新" tone="blue" x={444} y={FOOT_Y}>
      <RedDot of={[168, 58]} />
    </Btn>
    <Close of={SIZE} />
    <RefreshQuestion name="ts" okText="确定" active={false}>
      <Text name="lb" />
    </RefreshQuestion>
  </node>
)
