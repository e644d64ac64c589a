import { Backdrop } from '#kit'
import { WorldMapFunOpen } from '#modules/WorldMap/WorldMapFunOpen.ts'

/** The lower light plays slowly: as long as it lasts, the player sees what he has won. */
const LOOKING_PACE = 0.18

export default (
  <node use={WorldMapFunOpen}>
    <Backdrop />
    <spine name="XGNKQ_Xia" src="effect/XGNKQ_Xia" timeScale={LOOKING_PACE} />
    <sprite name="icon" />
    <spine name="XGNKQ_Shang" src="effect/XGNKQ_Shang" />
  </node>
)
