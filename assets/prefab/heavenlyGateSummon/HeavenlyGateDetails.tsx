/*
 * Popup that lists the prize pool in groups. Each heading is an icon with a rich text line, and
 * `cell` is the empty holder in which a prize is placed.
 */
import { Popup, Rich } from '#kit'
import { HeavenlyGateDetails } from '#modules/heavenlyGateSummon/HeavenlyGateDetails.ts'
import { PoolList } from '#modules/summon/pieces.tsx'

export default (
  <Popup use={HeavenlyGateDetails} title="祈愿详情" w={1090} h={620}>
    <PoolList heading={[<sprite name="icon" src="ui/public2#icon_soushen_chuanshuoda" />, <Rich name="rt" />]}>
      <node name="cell" w={90} h={90} />
    </PoolList>
  </Popup>
)
