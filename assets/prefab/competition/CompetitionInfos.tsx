/*
 * Lays out a rival's line-up, with the player and total power above three team panels that have a
 * text for hidden teams.
 */
import { Avatar, NameTag, Popup } from '#kit'
import { CompetitionInfos } from '#modules/competition/CompetitionInfos.ts'
import { Power } from '#src/prefab/contests/pieces.tsx'
import { TeamPanel } from '#src/prefab/contests/teams.tsx'

/**
 * Inside the teams node at -50, the panels land at y 55, -50 and -155.
 */
export default (
  <Popup use={CompetitionInfos} title="对手阵容" w={620} h={560}>
    <node name="rival" y={160}>
      <Avatar x={-216} />
      <NameTag x={-150} y={20} maxWidth={380} />
      <Power on="paper" ax={0} x={-150} y={-20} />
    </node>
    <node name="teams" y={-50}>
      {[0, 1, 2].map(place => (
        <TeamPanel place={place} rival caption={`队伍${place + 1}`} empty="阵容已隐藏" y={105 - 105 * place} />
      ))}
    </node>
  </Popup>
)
