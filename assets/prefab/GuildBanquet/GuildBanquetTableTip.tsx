/*
 * Lays out the window for taking a seat: the dish on the left, and on the right either two gifts
 * to choose from or a notice with one button. GuildBanquetTableTip picks between the can and not
 * nodes, which stand in the same place.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Close, Cost, Panel, Row, Small, Text } from '#kit'
import { GuildBanquetTableTip } from '#modules/guildBanquet/GuildBanquetTableTip.ts'
import { DishView } from '#modules/guildBanquet/pieces.tsx'

const SIZE = [900, 500] as const
/**
 * Gifts sit at y 98 and -98, so this height leaves 16 between them.
 */
const GIFT = { w: 470, h: 180 }
/**
 * A gift row centred here spans x -59 to 411, inside the panel's edge at 450.
 */
const GIFTS_X = 176
const DISH_X = -262

/**
 * The hint is a child of can, so that it goes away with the gifts, yet it belongs under the dish.
 * Subtracting GIFTS_X cancels the parent's offset: 176 + (-262 - 176) = -262.
 */
export default (
  <node use={GuildBanquetTableTip}>
    <Backdrop name="blackBg" />
    <Panel title="入席" w={SIZE[0]} h={SIZE[1]} />
    <DishView name="dish" x={DISH_X} />
    <node name="can" x={GIFTS_X} y={-24}>
      <Small text="带上一份礼，便可入席" x={DISH_X - GIFTS_X} y={-102} />
      {[1, 2].map(gift => (
        <node name={`item${gift}`} y={gift === 1 ? 98 : -98}>
          <Row name="ground" {...GIFT} />
          <node name="item" x={-166} />
          <Text name="name" size={sizes.large} bold ax={0} x={-106} y={52} />
          <Small name="describe" ax={0} x={-106} y={18} />
          <Btn name="btn" tone="red" w={180} x={0} y={-40}>
            <Cost name="cost" on="button" size={sizes.large} />
          </Btn>
        </node>
      ))}
    </node>
    <node name="not" x={GIFTS_X} y={-10}>
      <Text name="lb" size={sizes.large} y={40} />
      <Btn name="btn" text="知道了" tone="green" y={-60} />
    </node>
    <Close of={SIZE} />
  </node>
)
