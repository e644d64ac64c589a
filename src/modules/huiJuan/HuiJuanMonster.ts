/*
 * Shows monsters in the picture scrolls: a cell draws a framed icon, and the page draws the chosen
 * monster as a spine figure. Both look up the monster's row in RoleDB by the entry's `paintIndex`.
 * Both name the page class as their `selection`, so list and page go by the same static
 * `selectIndex`, `kind` and `event`.
 */
import type { PaintingRow } from '#db/PaintingDB.ts'
import { Skeleton, Sprite } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { GameEnum } from '#enums/GameEnum.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { Catalogue, CatalogueCell } from './Catalogue.ts'

export const FIGURE_PLACE = { x: 405, y: 8 } as const
/**
 * `proportion` counts ten-thousandths: 10000 gives scale 1, and 4500 gives 0.45.
 */
const SCALE_UNIT = 0.0001
/** So fast that the figure is at its last frame at once, and stands like a drawing. */
const STILL_TIME_SCALE = 100
const SELECTION_SIZE = { plain: 105, rimmed: 120 }

/** By `objectType`; heroes have the frame of their quality. A rim is named like its frame, with a "2". */
const FRAMES: Partial<Record<number, { name: string; hasRim: boolean }>> = {
  [CampEnums.BOSS]: { name: 'dk_common_soulinguai', hasRim: true },
  [CampEnums.ELITEMONSTER]: { name: 'dk_common_jingyingguai', hasRim: true },
  [CampEnums.MONSTER]: { name: 'dk_common_xiaoguai', hasRim: false },
}

/** The page of the monsters that the player has met. */
export class HuiJuanMonster extends Catalogue {
  static selectIndex = 0
  static readonly kind = GameEnum.huiJuanEnum.monsterMagazine
  static readonly event = 'HUIJUANMONSTERHANDLE'
  protected readonly selection = HuiJuanMonster
  private readonly figure = this.need('figure', Skeleton)

  protected showDetail({ paintIndex, proportion, deviation: [x = 0, y = 0] }: PaintingRow, isUnlocked: boolean): void {
    const { figure } = this
    const role = DBMgr.row('RoleDB', paintIndex)
    figure.node.active = isUnlocked
    if (!isUnlocked || !role) return
    ResMgr.loadSpine(`role/${role.actorID}`, figure, () => {
      figure.timeScale = STILL_TIME_SCALE
      figure.setAnimation(0, 'wait', false)
      figure.node.scale = proportion * SCALE_UNIT
      // `deviation` shifts one figure from the common place, and a missing number counts as 0:
      // [10, -20] puts it at (415, -12).
      figure.node.place(FIGURE_PLACE.x + x, FIGURE_PLACE.y + y)
    })
  }
}

export class HuiJuanMonsterItem extends CatalogueCell {
  protected readonly selection = HuiJuanMonster

  protected showPicture({ paintIndex }: PaintingRow, isUnlocked: boolean): void {
    const role = DBMgr.row('RoleDB', paintIndex)
    if (!role) return
    // An `objectType` without a frame of its own falls back on the quality, so quality 4 gives
    // `quality04` and no rim.
    const { name, hasRim } = FRAMES[role.objectType] ?? { name: `quality0${role.quality}`, hasRim: false }
    const [frame, rim] = [this.need('frame', Sprite), this.need('rim', Sprite)]
    frame.src = `ui/public#${name}`
    rim.src = hasRim ? `ui/public#${name}2` : ''
    frame.grey = rim.grey = !isUnlocked
    // The mark of selection has to reach around the rim, so a boss gets 120 and a plain monster
    // 105.
    const size = SELECTION_SIZE[hasRim ? 'rimmed' : 'plain']
    this.need('select').resize(size, size)
    this.need('icon', Sprite).src = isUnlocked ? `icon/${role.icon}` : ''
    this.need('unknown').active = !isUnlocked
  }
}
