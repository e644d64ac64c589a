/*
 * Opens the match-up window with a sample series whose rank is changed, to compare a rival with
 * visible teams and one with hidden teams.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { sampleSeries } from '#src/dev/competition.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = (rank: number) => () => {
  const series = sampleSeries()
  // Set before the dispatch, which hands over this same series object.
  series.base.rank = rank
  UIMgr.dispatch(UIEnums.COMPETITIONVS, 'COMPETITIONVS', series)
}

export default [
  {
    name: 'without teams',
    player: { checkpoint: 501 },
    open: open(40),
    reads: { 'teams2/team0/fight/power': '35790' },
  },
  {
    name: 'hidden rival',
    player: { grown: true },
    open: open(3),
    reads: { 'teams2/team0/fight/power': '35790', 'teams2/team1/fight': '', 'teams2/team2/fight': '' },
  },
] satisfies Sample[]
