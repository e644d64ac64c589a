/*
 * Lays out the gift shop as a scrolling list built from a single row template. The popup binds to
 * one class and the row to another, and both reach the parts by node name, so the names must stay
 * in step with the paths used in code and samples.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, Popup, PriceTag, RedDot, Rewards, Row, Small, Text } from '#kit'
import { StoreActivityGift } from '#modules/StoreActivity/StoreActivityGift.ts'
import { StoreActivityGiftItem } from '#modules/StoreActivity/StoreActivityGiftItem.ts'

/**
 * Shared by the buy button and its red dot, so the dot keeps to the button's corner when the size
 * changes.
 */
const BUTTON = [160, 56] as const

export default (
  <Popup title="盛会礼包" w={960} h={620} close="btn_close" use={StoreActivityGift}>
    <Cells name="ScrollView" w={920} h={530} y={-30} gap={8}>
      <Row w={900} h={124} use={StoreActivityGiftItem}>
        <sprite name="icon" x={-384} w={100} h={100} />
        <Text name="name" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-316} y={40} />
        <Rewards name="content" ax={0} x={-316} y={-18} scale={0.82} />
        <node name="limit" x={346} y={40}>
          <Small name="lb_1" />
        </node>
        <Btn name="pulic_btn_yellow" tone="red" x={346} y={-14} w={BUTTON[0]} h={BUTTON[1]}>
          <PriceTag name="layout" names={['icon', 'label']} />
          <RedDot of={BUTTON} />
        </Btn>
        <Text name="mask" text="已售罄" color={text.softOnPaper} x={346} y={-14} />
      </Row>
    </Cells>
  </Popup>
)
