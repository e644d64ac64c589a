/*
 * Lays out the variant of the item source view that can also use items straight from the list.
 * Buttons for using, buying and going there come in pairs, the second of each pair grey, and one
 * Row holds them all as the template. The list is given no name here; the sample reaches it as
 * scrollView.
 */
import { Backdrop, Btn, Close, List, Panel, Row, Text } from '#kit'
import { ItemWay2 } from '#modules/item/ItemWay2.ts'
import { BuyButton, ItemHead, ROW_BUTTON, SOURCES_SIZE, SourcesCurrency } from '#modules/item/pieces.tsx'

export default (
  <node use={ItemWay2}>
    <Backdrop />
    <SourcesCurrency />
    <Panel title="获取途径" w={SOURCES_SIZE[0]} h={SOURCES_SIZE[1]} />
    {ItemHead({ name: 'nameLbl', owned: 'hasLbl' })}
    <List w={576} h={356} y={-90}>
      <Row w={568} h={74}>
        <Text name="descLbl" ax={0} x={-262} w={370} h={60} align="left" fit="shrink" />
        <Btn name="btnUse" text="使用" {...ROW_BUTTON} />
        <Btn name="btnUse1" text="使用" tone="grey" {...ROW_BUTTON} />
        <BuyButton name="btnBuy" />
        <Btn name="btnBuy1" text="已售罄" tone="grey" {...ROW_BUTTON} />
        <Btn name="btnGo" text="前往" tone="blue" {...ROW_BUTTON} />
        <Btn name="btnGo1" text="未开放" tone="grey" {...ROW_BUTTON} />
      </Row>
    </List>
    <Close of={SOURCES_SIZE} />
  </node>
)
