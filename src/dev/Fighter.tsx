import type { RoleRow } from '#db/RoleDB.ts'
import type { NodeProps } from '#engine'

/** Somebody as he stands in a fight, under his health bar. */
export const Fighter = ({ role: { actorID, high }, ...place }: NodeProps & { role: RoleRow }) => (
  <node {...place}>
    <spine src={`role/${actorID}`} animation="wait" loop />
    <sprite src="ui/game#dk_zhandou_jsxtlv" mode="sliced" w={88} h={8} y={high[1]} />
  </node>
)
