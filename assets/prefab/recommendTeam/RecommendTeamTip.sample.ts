/*
 * Opens the tip with a team's first three heroes owned, then two, and no skills in either case.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const owning = (heroes: number) => () => {
  // Row 1 must exist in the table, as the mark silences just the compiler.
  const recommendTeamTb = DBMgr.data.RecommendTeamDB[1]!
  const heroList = recommendTeamTb.hero.slice(0, heroes)
  UIMgr.dispatch(UIEnums.RECOMMENDTEAMTIP, 'RECOMMENDTEAMTIP', { recommendTeamTb, heroList, skillList: [] })
}

export default [
  { name: 'skills missing', open: owning(3) },
  { name: 'heroes missing', open: owning(2) },
] satisfies Sample[]
