/*
 * Lays out the areas as a row of cards between two arrows.
 */
import { FILL, Knob, Num, Plate, Text, TitleBar } from '#kit'
import { Hundun } from '#modules/HunDun/Hundun.ts'

/**
 * Shared by the card and its background, so the two stay alike.
 */
const CARD = { w: 320, h: 500 } as const

/**
 * One card is written out, with its lock included. Both arrows use the same picture; `scaleX` of
 * -1 turns the left one round.
 */
export default (
  <node widget={FILL} use={Hundun}>
    <sprite name="ground" src="imgs/bg_hdmk_rukou" blocks />
    <node name="cards" x={-528} y={-24}>
      <node name="card" {...CARD} button={{ zoom: 0.98 }}>
        <sprite name="bg" {...CARD} />
        <sprite name="name" y={184} />
        <Text name="desc" on="ink" y={-180} w={280} h={100} fit="wrap" />
        <node name="lock" y={-20}>
          <Plate w={240} h={64} />
          <sprite src="ui/public#dk_common_suo1" x={-54} />
          <Num text="尚未开启" size={22} x={20} />
        </node>
      </node>
    </node>
    <Knob name="btnLeft" src="icon_common_jiantou" x={-594} y={-24} scaleX={-1} />
    <Knob name="btnRight" src="icon_common_jiantou" x={594} y={-24} />
    <TitleBar text="混沌秘境" />
  </node>
)
