/*
 * Draws two mirrored fighters over a dark cover, with the clash effect on top. Both sides come
 * from one function and start transparent, their centres at 703 to the left and right, beyond the
 * 640 of half the design width.
 */
import { gold, sizes } from '#art/style.ts'
import { Num, Plate } from '#kit'
import { kunlunDuijue } from '#modules/xunxian/kunlunDuijue.ts'

/** So large that the portrait's edges lie beyond those of the screen. */
const PORTRAIT = { size: 460, scale: 1.55, outwards: 35 }

/**
 * The name also picks the sprite, so own needs dk_kldx_own. The sign of x mirrors the offsets: the
 * left portrait moves by -35 and the right by 35. The mask measures 460 * 1.55 = 713 a side,
 * matching the scaled portrait.
 */
const side = (name: string, x: number) => (
  <node name={name} x={x} opacity={0}>
    <sprite src={`ui/xunxian#dk_kldx_${name}`} x={Math.sign(x) * 100} />
    <node
      name="view"
      x={Math.sign(x) * PORTRAIT.outwards}
      w={PORTRAIT.size * PORTRAIT.scale}
      h={PORTRAIT.size * PORTRAIT.scale}
      mask
    >
      <sprite name="img" scale={PORTRAIT.scale} />
    </node>
    <Plate w={420} h={76} y={-270} />
    <Num name="name" size={sizes.banner} color={gold.light} y={-270} />
  </node>
)

export default (
  <node w={1280} h={720} widget={{ left: 0, right: 0 }} use={kunlunDuijue}>
    <sprite src="ui/public#dk_common_menhei80" mode="sliced" w={2000} h={1000} blocks />
    {side('own', -703)}
    {side('rival', 703)}
    <spine name="spine" src="effect/uiEft_kldx_duijue" />
  </node>
)
