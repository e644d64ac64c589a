/*
 * Frames the shared hero groups in a popup and leaves filling them to ChaosLabyrinthRecommendTeam.
 */
import { Popup } from '#kit'
import { ChaosLabyrinthRecommendTeam } from '#modules/chaosLabyrinth/ChaosLabyrinthRecommendTeam.ts'
import { HeroGroups } from '#src/prefab/bosses/pieces.tsx'

export default (
  <Popup title="推荐阵容" w={480} h={400} use={ChaosLabyrinthRecommendTeam}>
    <HeroGroups w={430} h={306} y={-26} />
  </Popup>
)
