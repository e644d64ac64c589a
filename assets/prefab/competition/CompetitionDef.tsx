/*
 * Lays out the defence popup, with one panel per team, an add knob on each, and hints about
 * tapping and dragging.
 */
import { Knob, Popup, Small } from '#kit'
import { CompetitionDef } from '#modules/competition/CompetitionDef.ts'
import { TEAM_PANEL, TeamPanel } from '#src/prefab/contests/teams.tsx'

/**
 * Places 0, 1 and 2 land at y 105, 0 and -105.
 */
export default (
  <Popup use={CompetitionDef} title="防守阵容" w={620} h={480}>
    <node name="teams" y={-6} {...TEAM_PANEL}>
      {[0, 1, 2].map(place => (
        <TeamPanel place={place} caption={`队伍${place + 1}`} empty="" y={105 - 105 * place} button={{ zoom: 0.99 }}>
          <Knob name="add" src="btn_common_jia" x={22} scale={1.3} />
        </TeamPanel>
      ))}
    </node>
    <Small text="点击编辑阵容" x={-150} y={-192} />
    <Small text="长按拖动可修改队伍顺序" x={110} y={-192} />
  </Popup>
)
