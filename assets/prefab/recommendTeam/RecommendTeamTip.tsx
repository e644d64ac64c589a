/*
 * Reuses the shared Question dialog, naming its text "content" and choosing its two buttons.
 */
import { Question } from '#kit'
import { RecommendTeamTip } from '#modules/recommendTeam/RecommendTeamTip.ts'

export default (
  <Question use={RecommendTeamTip} text="content" ok="pulic_btn_yellow" okText="确定" cancel="btn_common_zi" closes />
)
