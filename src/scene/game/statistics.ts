/*
 * Clears the tallies that fights leave in `SceneModel`; a fight that continues another keeps them
 * and only moves `gameindex` on.
 */
import { SceneModel } from '#model/SceneModel.ts'
import { int } from '#utils/num.ts'

const treasureMaps = [
  'gubao1',
  'gubao2',
  'gubao3',
  'gubao1hurts',
  'gubao2hurts',
  'gubao3hurts',
  'gubao1treatment',
  'gubao2treatment',
  'gubao3treatment',
] as const

/** Empties what the result and the statistics window show. A series of fights keeps part of it. */
export function resetStatistics(): void {
  const { continues, series } = SceneModel.mode
  if (continues) {
    SceneModel.gameindex++
    return
  }
  SceneModel.plist = []
  SceneModel.p1list = []
  SceneModel.hurtlist = {}
  SceneModel.injuredlist = {}
  SceneModel.treatmentlist = {}
  SceneModel.gameindex = series?.match ?? 1
  // Later matches of a series keep the treasure maps, whose entries are filed by match number.
  if (SceneModel.gameindex !== 1) return

  for (const map of treasureMaps) SceneModel[map] = {}
  for (const [index, { own, rival }] of series?.treasures().entries() ?? []) {
    // Matches count from 1, so pair 0 goes to key 1.
    if (int(own) > 0) SceneModel.gubao1[index + 1] = own
    if (int(rival) > 0) SceneModel.gubao2[index + 1] = rival
  }
}
