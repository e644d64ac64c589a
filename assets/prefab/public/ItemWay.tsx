/*
 * Lays out the item source view as a column: the panel with the item's head and its list of
 * sources, and below it a strip for an offer, which starts inactive. ItemWay drives the whole and
 * ItemOffer the strip, where giftBag and monthCard are two faces of the same space. The single Row
 * inside the list is the template for its entries.
 */
import { cinnabar } from '#art/style.ts'
import { Backdrop, Btn, Close, DiscountBtn, List, MoneyBtn, Num, Panel, Paper, Row, Small, Text } from '#kit'
import { ItemOffer } from '#modules/item/ItemOffer.ts'
import { ItemWay } from '#modules/item/ItemWay.ts'
import { BuyButton, ItemHead, ROW_BUTTON, SOURCES_SIZE, SourcesCurrency } from '#modules/item/pieces.tsx'

const [WIDTH, HEIGHT] = SOURCES_SIZE
const CELLS = { kind: 'row', gap: 8, resize: true } as const
/**
 * The button is centred on 206 and 152 wide, so it spans 130 to 282 and mirrors the left margin at
 * -282. The month card spreads this and then sets y to 0; that y must stay after the spread to win
 * over -8.
 */
const BUY = { name: 'btnBuy', x: 206, y: -8, w: 152 }
/** What a month card brings at once and each day: room for three kinds of items. */
const CARD_REWARDS = { w: 206, x: -282, scale: 0.68 }

/**
 * The controls of a source row share the place given by ROW_BUTTON, so a row is meant to show one
 * of them at a time. The text before them starts at -262 and is 370 wide, ending at 108.
 */
export default (
  <node use={ItemWay}>
    <Backdrop />
    <SourcesCurrency active={false} />
    <node name="group" layout={{ kind: 'column', gap: 4, across: 'center', resize: true }}>
      <Panel name="info" title="获取途径" w={WIDTH} h={HEIGHT}>
        {ItemHead({ name: 'lb_2', owned: 'lb_4' })}
        <List name="scrollview" w={576} h={356} y={-90}>
          <Row w={568} h={74}>
            <Text name="lb_1" ax={0} x={-262} w={370} h={60} align="left" fit="shrink" />
            <Btn name="btnGo" text="前往" tone="blue" {...ROW_BUTTON} />
            <Btn name="lock" label="lb_2" text="" tone="grey" {...ROW_BUTTON} />
            <BuyButton name="btnBuy1" />
            <Text name="btnBuy2" text="已售罄" bold color={cinnabar.base} x={ROW_BUTTON.x} />
          </Row>
        </List>
        <Small name="nothing" text="此物机缘未到，暂无获取途径" y={-80} />
        <Close of={SOURCES_SIZE} />
      </Panel>
      <Paper name="actys" w={WIDTH} h={132} blocks use={ItemOffer} active={false}>
        <node name="giftBag">
          <Text name="descLbl" bold ax={0} x={-282} y={42} />
          <node name="wupin" ax={0} x={-282} y={-16} scale={0.8} layout={CELLS} />
          <sprite name="tag" src="ui/Shop#bq_shangdian_biaoqian" x={BUY.x} y={42}>
            <node name="group">
              <Num name="numLbl" />
            </node>
          </sprite>
          <MoneyBtn {...BUY} />
        </node>
        <node name="monthCard">
          <Small name="descLbl" bold ax={0} x={-282} y={46} w={560} h={24} align="left" fit="shrink" />
          {['立即可得', '每日可得'].map((words, index) => {
            // The two groups start at -282 and -76; the second ends at 130, exactly where the buy
            // button begins, so a larger w would run under it.
            const left = { ax: 0, x: CARD_REWARDS.x + CARD_REWARDS.w * index }
            // At scale 0.68 a width of 206 holds about 303 unscaled units; less two gaps of 8,
            // that is some 95 for each of three cells.
            return [
              <Small text={words} {...left} y={22} />,
              <node name={`wupin${index + 1}`} {...left} y={-24} scale={CARD_REWARDS.scale} layout={CELLS} />,
            ]
          })}
          <DiscountBtn {...BUY} y={0} />
        </node>
      </Paper>
    </node>
  </node>
)
