import { edgeShift } from '#utils/screenEdges.ts'
import type { newEmbattle } from '../newEmbattle.ts'

const AT_LEFT = [
  'role_list',
  'btn_team_buffer',
  'jobs',
  'maxworld',
  'right/btn_fb',
  'right/btnCreatur',
  'right/btnDis',
  'dk_common_menhei',
  'CaptainTip',
  'attGroup',
]
const AT_RIGHT = [
  'right/btnRecommend',
  'right/btnRecommendHero',
  'right/btn_setcaptain',
  'right/btn_battle',
  'enemyinfo',
  'bossGuide',
]

/** On long screens the panels move out to the safe edges; the heroes stay in the middle. */
export function autoUI(editor: newEmbattle): void {
  const outwards = edgeShift()
  for (const path of AT_LEFT) editor.need(path).x -= outwards
  for (const path of AT_RIGHT) editor.need(path).x += outwards
}
