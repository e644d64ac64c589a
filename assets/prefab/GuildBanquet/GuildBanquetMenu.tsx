/*
 * Lays out the window for choosing a banquet dish: three equal columns, each a ground with a
 * DishView over it that holds the gains, the price and the button. GuildBanquetMenu reaches the
 * columns as dish1 to dish3.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Close, Cost, Heading, Panel, Row, Small, Text } from '#kit'
import { GuildBanquetMenu } from '#modules/guildBanquet/GuildBanquetMenu.ts'
import { DishView } from '#modules/guildBanquet/pieces.tsx'

const SIZE = [1040, 600] as const
/**
 * Columns stand 326 apart, which leaves 16 between grounds of this width. The three take 962 of
 * the panel's 1040.
 */
const DISH = { w: 310, h: 510 }

/**
 * The factor dish - 2 centres the columns: dishes 1, 2 and 3 land at x -326, 0 and 326. The have
 * node and lab_not share y -132, so showing both would print one over the other.
 */
export default (
  <node use={GuildBanquetMenu}>
    <Backdrop name="blackBg" />
    <Panel title="开席" w={SIZE[0]} h={SIZE[1]} />
    {[1, 2, 3].map(dish => (
      <Row name="ground" {...DISH} x={326 * (dish - 2)} y={-24} />
    ))}
    {[1, 2, 3].map(dish => (
      <DishView name={`dish${dish}`} x={326 * (dish - 2)} y={36}>
        <Heading text="每有一位来客" w={270} y={-96} />
        <node name="have" y={-132}>
          <Small name="name" ax={1} x={6} />
          <Text name="value" bold color="#409a43" ax={0} x={18} />
        </node>
        <Small name="lab_not" text="没有额外收益" y={-132} />
        <Btn name="pulic_btn_yellow" tone="red" w={200} y={-232}>
          <Cost name="cost" on="button" size={sizes.large} />
        </Btn>
        <Small text="开席花费" y={-186} />
      </DishView>
    ))}
    <Close of={SIZE} />
  </node>
)
