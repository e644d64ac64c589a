/*
 * Draws the feature-unlocked banner: the icon stands between a lower and an upper light, with a
 * line of words beneath. Icon and words start empty for the controller to fill. At a pace of 0.22,
 * one second of the lower light lasts about 4.5.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Text } from '#kit'
import { FunOpen } from '#modules/FunOpen/FunOpen.ts'

/** The lower light plays slowly: as long as it lasts, the player can read. */
const READING_PACE = 0.22

export default (
  <node use={FunOpen}>
    <Backdrop opacity={210} />
    <sprite src="ui/main#dk_zhucheng_hengfu" mode="sliced" w={1100} h={300} />
    <spine name="XGNKQ_Xia" src="effect/XGNKQ_Xia" y={14} timeScale={READING_PACE} />
    <sprite src="ui/main#wz_gongneng_kaiqi" y={150} />
    <particles src="effect/XGNKQ_lizi" y={-70} />
    <sprite name="icon" y={14} />
    <Text name="info" on="ink" size={sizes.large} w={760} h={40} fit="shrink" y={-100} />
    <spine name="XGNKQ_Shang" src="effect/XGNKQ_Shang" y={14} />
  </node>
)
