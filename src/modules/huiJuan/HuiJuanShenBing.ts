/*
 * Shows the divine weapons, both as cells and as the large picture of the page. Both draw through
 * `showWeapon`, so a locked weapon is treated alike in either place.
 */
import type { PaintingRow } from '#db/PaintingDB.ts'
import { Label, Sprite } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { Catalogue, CatalogueCell } from './Catalogue.ts'

function showWeapon(picture: Sprite, { paintCondition }: PaintingRow, isUnlocked: boolean): void {
  // In these rows `paintCondition` is the key of a weapon in WeaponDB.
  const weapon = DBMgr.row('WeaponDB', paintCondition)
  picture.src = weapon ? `yibao/${weapon.icon}` : ''
  // Has to run for unlocked weapons too: the page uses one picture node for entry after entry, and
  // the effect of a locked one would stay.
  Tool.changeCucoloris(picture.node, !isUnlocked)
}

/** The page of the divine weapons. */
export class HuiJuanShenBing extends Catalogue {
  static selectIndex = 0
  static readonly kind = GameEnum.huiJuanEnum.godGraph
  static readonly event = 'HUIJUANSHENBINGHANDLE'
  protected readonly selection = HuiJuanShenBing

  protected showDetail(entry: PaintingRow, isUnlocked: boolean): void {
    showWeapon(this.need('picture', Sprite), entry, isUnlocked)
    this.need('hero', Label).text = isUnlocked ? DBMgr.getLang(1507 /* 专属英雄： */) + entry.exclusive : ''
    this.need('line').active = isUnlocked
  }
}

export class HuiJuanShenBingItem extends CatalogueCell {
  protected readonly selection = HuiJuanShenBing

  protected showPicture(entry: PaintingRow, isUnlocked: boolean): void {
    showWeapon(this.need('picture', Sprite), entry, isUnlocked)
    this.need('bg', Sprite).grey = !isUnlocked
  }
}
