/*
 * Builds the shop: purses on top, a column of tabs on the left, a grid of goods in the middle, and
 * a foot with tip, refresh and two further buttons. Tabs come from SHOP_TABS, while goods follow
 * one inactive Ware template.
 */
import { sizes } from '#art/style.ts'
import { Btn, Cost, Knob, List, Num, PageTitle, Plate, RedDot, Small, Text } from '#kit'
import { Ware } from '#modules/shop/pieces.tsx'
import { Shop } from '#modules/shop/Shop.ts'
import { SHOP_TABS } from '#modules/shop/tabs.ts'

/**
 * Four cells and three gaps of 12 make 4 * 222 + 36 = 924, the list's width; a wider cell keeps
 * four columns because the list is computed from it.
 */
const CELL = { w: 222, h: 226 }
const GOODS_X = 112
const FOOT_Y = -322

/**
 * Each tab node is named after its tab value and not its position. Its label is spread over two
 * text nodes, and the assertions rely on two entries being present. In the goods template, price
 * and time share y -82, so the unlock words take the place of the price. The conversion and
 * dismantling buttons also share one place, x 514 at the foot, and would cover each other if both
 * were shown.
 */
export default (
  <node use={Shop}>
    <sprite src="imgs/shop_market" blocks />
    <sprite src="ui/Shop#dk_shangdian_huojia" mode="sliced" w={980} h={566} x={GOODS_X} y={4} />
    <PageTitle text="坊市" />
    <node name="huobi" y={328}>
      {[1, 2].map(place => [
        <sprite src="ui/public#dk_purse" mode="sliced" w={180} h={36} x={120 + 200 * place} />,
        <sprite name={`icon${place}`} src={place === 2 ? 'icon/Item_4_xiao' : ''} x={48 + 200 * place} />,
        <Text name={`label${place}`} on="ink" x={118 + 200 * place} />,
        <Knob name={`add${place}`} src="btn_common_huobijia" scale={0.8} x={192 + 200 * place} />,
      ])}
    </node>
    <List name="btns" w={170} h={620} x={-520} y={-24} gap={6}>
      {SHOP_TABS.map(({ tab, label: [first, second] }) => (
        <node name={`btn${tab}`} w={150} h={56} button={{ zoom: 0.97 }}>
          <sprite name="bg" src="ui/Shop#btn_shangdian_fenye" mode="sliced" w={150} h={56} />
          <sprite name="selected" src="ui/Shop#btn_shangdian_fenye2" mode="sliced" w={150} h={56} />
          <label name="lb1" text={first!} size={sizes.large} bold x={-18} y={2} />
          <label name="lb2" text={second!} size={sizes.large} bold x={18} y={2} />
          <RedDot of={[150, 56]} />
        </node>
      ))}
    </List>
    <List w={4 * CELL.w + 36} h={530} x={GOODS_X} y={4} flow={{ kind: 'grid', gap: 12, resize: true }}>
      <Ware {...CELL} button={{ zoom: 0.97 }} active={false}>
        <Small name="lb_2" y={-42} />
        <sprite src="ui/Shop#dk_shangdian_jiage" mode="sliced" w={190} h={38} y={-82} />
        <Cost name="price" on="button" y={-82} />
        <sprite name="lock" src="ui/Shop#dk_shangdian_zhezhao" mode="sliced" {...CELL} />
        <sprite name="lockImg" src="ui/public#img_common_suo" y={20} />
        <sprite name="out" src="ui/Shop#img_shangdian_shouqing" y={20} angle={12} />
        <Small name="time" on="ink" y={-82} w={180} h={28} fit="shrink" />
      </Ware>
    </List>
    <Plate name="tip" w={560} h={36} x={GOODS_X - 210} y={FOOT_Y}>
      <Small name="lb" on="ink" w={500} h={30} fit="shrink" />
    </Plate>
    <Btn name="refresh" tone="blue" w={190} h={54} x={318} y={FOOT_Y}>
      <Num text="刷新" size={sizes.large} x={-36} y={2} />
      <node name="count" x={38} y={2} layout={{ kind: 'row', resize: true }}>
        <Num name="left" size={sizes.body} />
        <Num name="most" size={sizes.body} />
      </node>
    </Btn>
    <Btn name="btnZhuanHuan" text="碎片转换" tone="blue" h={54} x={514} y={FOOT_Y} />
    <Btn name="btnFenJie" text="神兵分解" tone="blue" h={54} x={514} y={FOOT_Y} />
  </node>
)
