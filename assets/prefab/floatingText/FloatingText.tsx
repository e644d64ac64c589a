import { Num } from '#kit'
import { sizes } from '../../../src/art/style.ts'

/** A reward and its count, on their way up. */
export default (
  <node>
    <sprite name="icon" w={44} h={44} x={-26} />
    <Num name="CTKaiTiSJ" size={sizes.large} ax={0} x={2} />
  </node>
)
