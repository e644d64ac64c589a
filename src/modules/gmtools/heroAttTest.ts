import { EditBox } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { flog } from '#koru/utils/flog.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { UserModel } from '#model/UserModel.ts'

/** Writes the combat power of one of the player's heroes to the log. */
export class heroAttTest extends UIBase {
  private readonly editBox = this.need('editBox', EditBox)

  override init(): void {
    this.tap('btn', this.btnHandler)
  }

  btnHandler(): void {
    const hero = Number(this.editBox.text)
    if (UserModel.instance.heroMap[hero]) flog.log(`战力：${AttMgr.myHeroFight(hero)}`)
  }
}
