/*
 * Lays out the boss's health bar for a fight, with an energy strip, face, name and buffs. It
 * starts inactive, and its parts are measured from the right end of the bars.
 */
import { sizes, text } from '#art/style.ts'
import { Num } from '#kit'
import { NewHeroActyBar } from '#modules/NewHeroActy/NewHeroActyBar.ts'
import { Art, Buffs, Face, Name } from '#src/prefab/hud/pieces.tsx'

/**
 * The right end of the bars; with a width of 380 they run from -284 to 96.
 */
const RIGHT = 96
/**
 * Shared by both health layers so that they overlap exactly. It is a local shape, not the FILL
 * that other prefabs take from the kit for widget.
 */
const FILL = { ax: 1, w: 380, h: 17, mode: 'horizontal' } as const

/**
 * progress2 lies in front of progress1 and starts at fill 0. progress3 starts at width 0 with its
 * anchor on the right, so it grows to the left.
 */
export default (
  <node use={NewHeroActyBar}>
    <node name="bossHp" y={300} w={580} h={84} ax={0.68} active={false} button={{ zoom: 1 }}>
      <Art frame="dk_zhandou_boss" ax={1} x={106} />
      <node name="hp" x={RIGHT} y={3.5}>
        <Art name="progress1" frame="dk_zhandou_bossxt1" {...FILL} />
        <Art name="progress2" frame="dk_zhandou_bossxt2" {...FILL} fill={0} />
      </node>
      <Art name="progress3" frame="dk_zhandou_nengliang" ax={1} x={RIGHT + 0.3} y={-9.5} w={0} h={5} />
      <Num name="num" size={sizes.small} x={-94} y={4} />
      <Face name="icon" w={84} x={RIGHT + 38} y={8} ring="dk_zhandou_shouling" />
      <Name ax={1} x={RIGHT - 10} y={38} size={sizes.body} color={text.titleOnInk} />
      <Buffs side={-1} x={RIGHT - 10} y={-21} />
    </node>
  </node>
)
