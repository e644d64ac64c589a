/*
 * Shows one hero cell filled by hand, without opening a window.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { showItem } from '#koru/ui/cells.ts'
import type { HeroCellData } from '#modules/embattle/newEmbattleItem.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Both ban lists are empty, so neither rules this hero out.
 */
const hero: HeroCellData = {
  roleId: 1001,
  lv: 30,
  starLv: 4,
  typeTeam: TeamEnums.PVE_KUNLUN,
  ban: [],
  raceBan: [],
  isMultiType: 0,
}

export default [{ name: 'kunlun', after: root => showItem(root, hero, 0) }] satisfies Sample[]
