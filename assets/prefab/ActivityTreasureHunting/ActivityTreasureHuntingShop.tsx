/*
 * Lays out the hunt shop: a popup with two tabs on its left edge, the currencies at the top and a
 * list of goods. The row below is the template of the list.
 */
import { sizes } from '#art/style.ts'
import { Btn, EdgeTab, List, Num, Popup, PriceTag, Row, Small, Text } from '#kit'
import { ActivityTreasureHuntingShop } from '#modules/ActivityTreasureHunting/ActivityTreasureHuntingShop.ts'
import { HuntCurrencies } from '#modules/ActivityTreasureHunting/pieces.tsx'

const ROW = { w: 860, h: 108 }
/**
 * At x -540 a tab reaches to -455, just over the popup's left edge at -460. Tabs are 74 apart,
 * which leaves a gap of 12.
 */
const TAB = { w: 170, h: 62 }

/**
 * Three labels are named `lb_1`: in the row, in `discount` and in `lock`. They can be told apart
 * only by their parent. The price and `free` share one button, so they are meant as alternatives.
 */
const row = (
  <Row {...ROW}>
    <node name="content" x={-370} />
    <Text name="lb_1" bold size={sizes.large} ax={0} x={-306} y={18} w={260} h={34} align="left" fit="shrink" />
    <Small name="lb_2" ax={0} x={-306} y={-20} />
    <sprite name="discount" src="ui/Shop#bq_shangdian_zhekou" x={-404} y={38}>
      <Num name="lb_1" size={sizes.small - 2} />
    </sprite>
    <Btn name="pulic_btn_yellow" tone="red" x={318} w={184}>
      <PriceTag names={['icon', 'lab_price']} />
      <Num name="free" text="免费" size={sizes.large} y={2} />
    </Btn>
    <sprite name="out" src="ui/Shop#img_shangdian_shouqing" x={110} scale={0.8} />
    <node name="lock" x={100}>
      <sprite src="ui/public#img_common_suo" x={-120} />
      <Small name="lb_1" ax={0} x={-98} />
    </node>
  </Row>
)

/**
 * The popup is shifted right by 60 to make room for the tabs.
 */
export default (
  <Popup use={ActivityTreasureHuntingShop} title="遗迹商店" w={920} h={620} x={60} backdrop="blackBg">
    <node name="cebian" x={-540} y={180}>
      {['荒晶商店', '金珏商店'].map((name, index) => (
        <EdgeTab name={`btn${index + 1}`} chosen="selected" {...TAB} y={-74 * index}>
          <label name="lb" text={name} size={sizes.large} bold w={TAB.w - 20} h={36} fit="shrink" />
        </EdgeTab>
      ))}
    </node>
    <HuntCurrencies x={0} y={232} />
    <List name="scrollview" w={ROW.w} h={470} y={-40}>
      {row}
    </List>
  </Popup>
)
