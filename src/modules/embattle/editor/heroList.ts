/*
 * Fills the list of heroes to pick from and keeps it in step with the filters. setUpHeroList fixes
 * spacing, caption and starting race for the opening and draws the list, and a change of filter
 * then goes straight to refreshHeroList.
 */
import { Label } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { ANY, Filter, filteredRaces } from '../HeroFilters.ts'
import { raceCondition } from '../heroPool.ts'
import type { newEmbattle } from '../newEmbattle.ts'

/** Cards stand further apart where a count of fights hangs under them. */
const ROW_GAP = { counted: 11, plain: -5 }

export function bindFilters(editor: newEmbattle): void {
  editor.filters.bind(
    (button, run) => editor.tapUnlocked(button, run),
    () => editor.refreshHeroList(),
  )
}

export function setUpHeroList(editor: newEmbattle): void {
  const { model } = editor
  const counted = model.isLimitChallengNum()
  editor.list.spacingY = counted ? ROW_GAP.counted : ROW_GAP.plain
  editor.need('role_list/lb_1', Label).text = counted
    ? DBMgr.getLang(2078 /* 英雄出战次数有限 */)
    : DBMgr.getLang(2079 /* 选择上阵英雄 */)
  // Where races are banned, the filter starts on the demanded race, or on ANY without a demand.
  // The filter stores a position in filteredRaces and not the race itself.
  if (model.disableRaceList.length)
    editor._select[Filter.RACE] = filteredRaces().indexOf(raceCondition(model.data)?.race ?? ANY)
  editor.filters.mark()
  editor.refreshHeroList()
}

/** Placed heroes are listed whatever the filters say. */
export function refreshHeroList(editor: newEmbattle): void {
  const { model } = editor
  const passes = (hero: number) => editor.filters.passes(model.roleOf(hero))
  const pool = Object.keys(model.heroMap).map(Number)
  // Sorting by id first hands heroSort the same starting order each time. A hero id of 0 or more
  // from heroInTeamId means that he is placed.
  const listed = pool.sort((one, other) => one - other).filter(hero => model.heroInTeamId(hero) >= 0 || passes(hero))
  editor._curHerolist = model.heroSort(listed)
  editor.need('role_list/tip_not_hero').active = !listed.length
  editor.list.setDataList(editor._curHerolist)
}
