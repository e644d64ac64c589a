import { Label, type Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { raceCondition } from '../heroPool.ts'
import type { newEmbattle } from '../newEmbattle.ts'

/** The filter rows, as they stand in `_select`. */
const Filter = { OCCUPATION: 0, RACE: 1, SYMBOL: 2 } as const
/** The first button of each row. */
const ANY = 0
/** Cards stand further apart where a count of fights hangs under them. */
const ROW_GAP = { counted: 11, plain: -5 }
const DRAWER = {
  open: { buttonY: 145, angle: 180, height: 158, frameHeight: 170 },
  closed: { buttonY: 25, angle: 0, height: 0, frameHeight: 50 },
}

const races = () => [ANY, ...SceneModel.heroRaceTypeArr]
const rowOf = (editor: newEmbattle, filter: number): Node => editor.need(`role_list/shaixuan${filter + 1}`)

export function bindFilters(editor: newEmbattle): void {
  for (const filter of Object.values(Filter)) {
    for (const [position, button] of rowOf(editor, filter).children.entries()) {
      editor.tapUnlocked(button, () => {
        editor._select[filter] = position
        markFilters(editor)
        editor.refreshHeroList()
      })
    }
  }
  editor.tapUnlocked('role_list/dk_buzhen_lashen/btn', () => showDrawer(editor, !rowOf(editor, Filter.SYMBOL).active))
}

export function setUpHeroList(editor: newEmbattle): void {
  const { model } = editor
  const counted = model.isLimitChallengNum()
  editor.list.spacingY = counted ? ROW_GAP.counted : ROW_GAP.plain
  editor.need('role_list/lb_1', Label).text = counted
    ? DBMgr.getLang(2078 /* 英雄出战次数有限 */)
    : DBMgr.getLang(2079 /* 选择上阵英雄 */)
  if (model.disableRaceList.length)
    editor._select[Filter.RACE] = races().indexOf(raceCondition(model.data)?.race ?? ANY)
  markFilters(editor)
  editor.refreshHeroList()
}

/** Placed heroes are listed whatever the filters say. */
export function refreshHeroList(editor: newEmbattle): void {
  const { model } = editor
  const [occupation = ANY, racePosition = ANY, symbol = ANY] = editor._select
  const race = races()[racePosition] ?? ANY
  const passes = (hero: number) => {
    const role = model.roleOf(hero)
    if (!role || (symbol !== ANY && !role.battleSymbol.includes(symbol))) return false
    return [ANY, role.occupation].includes(occupation) && [ANY, role.racialType].includes(race)
  }
  const pool = Object.keys(model.heroMap).map(Number)
  const listed = pool.sort((one, other) => one - other).filter(hero => model.heroInTeamId(hero) >= 0 || passes(hero))
  editor._curHerolist = model.heroSort(listed)
  editor.need('role_list/tip_not_hero').active = !listed.length
  editor.list.setDataList(editor._curHerolist)
}

function markFilters(editor: newEmbattle): void {
  for (const [filter, chosen] of editor._select.entries()) {
    for (const [position, button] of rowOf(editor, filter).children.entries()) {
      button.need('icon_yxlb_fenlanxz').active = position === chosen
    }
  }
}

/** The race row always shows. The other two keep their filters while they are hidden. */
function showDrawer(editor: newEmbattle, open: boolean): void {
  const { buttonY, angle, height, frameHeight } = open ? DRAWER.open : DRAWER.closed
  const drawer = editor.need('role_list/dk_buzhen_lashen')
  const button = drawer.need('btn')
  rowOf(editor, Filter.OCCUPATION).active = open
  rowOf(editor, Filter.SYMBOL).active = open
  drawer.need('dk_buzhen_lashen2').active = open
  drawer.height = height
  button.y = buttonY
  button.angle = angle
  editor.need('role_list/dk_buzhen_zhiyexz').height = frameHeight
}
