/*
 * Lays out a title plate whose label has 110 of the 130 width and shrinks longer names to fit.
 */
import { sizes } from '#art/style.ts'
import { PlayerHeadTitle } from '#common/PlayerHeadTitle.ts'

export default (
  <node w={130} h={34} use={PlayerHeadTitle}>
    <sprite name="bg" src="ui/public2#dk_common_chenghao0" />
    <label name="nameLbl" size={sizes.body} bold outlineWidth={3} w={110} h={30} fit="shrink" />
  </node>
)
