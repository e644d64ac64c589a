/*
 * Draws the difficulty-raised window from back to front: an unseen layer that blocks touches, two
 * spine effects, the banner, and a last effect over it. The banner starts hidden. Its bottom line
 * reads from `lb2` to `lb3`, which are anchored towards the arrow so that longer texts grow away
 * from it.
 */
import { sizes, text } from '#art/style.ts'
import { Num, Plate } from '#kit'
import { DaoyunUpHard } from '#modules/Daoyun/DaoyunUpHard.ts'

/**
 * A hidden picture set where a difficulty number would stand: `endless1` lies by `lb1` and
 * `endless2` by `lb3`. The controller has to turn it on.
 */
const mark = (name: string, x: number, y: number, scale = 1) => (
  <sprite name={name} src="ui/Daoyun#wz_dymj_wujin" x={x} y={y} scale={scale} active={false} />
)

export default (
  <node use={DaoyunUpHard}>
    <sprite src="ui/public#dk_common_menhei80" mode="sliced" w={2000} h={1000} opacity={0} blocks />
    <spine name="dazhuanchang" src="effect/uiEft_dymj_zhuanchang" />
    <spine name="uiEft_dymj_ndsx" src="effect/uiEft_dymj_ndsx" y={-60} />
    <node name="banner" y={40} active={false}>
      <Plate name="di" w={900} h={190} />
      <sprite name="hardImg" w={84} h={84} x={-110} y={30} />
      <Num name="lb1" size={44} color={text.titleOnInk} ax={0} x={-46} y={30} />
      {mark('endless1', -6, 30, 1.5)}
      <Num text="难度提升" size={sizes.large} y={-26} />
      <Num name="lb2" size={sizes.large} ax={1} x={-30} y={-62} />
      <sprite src="ui/public#icon_common_jiantou" w={28} h={28} y={-62} />
      <Num name="lb3" size={sizes.large} color={text.goodOnInk} ax={0} x={30} y={-62} />
      {mark('endless2', 57, -62)}
    </node>
    <spine name="spine" src="effect/uiEft_dymj_tisheng" y={40} />
  </node>
)
