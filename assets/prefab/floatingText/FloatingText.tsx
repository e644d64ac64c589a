import { sizes } from '#art/style.ts'
import { Num } from '#kit'

/** A reward and its count, on their way up. */
export default (
  <node>
    <sprite name="icon" w={44} h={44} x={-26} />
    <Num name="CTKaiTiSJ" size={sizes.large} ax={0} x={2} />
  </node>
)
