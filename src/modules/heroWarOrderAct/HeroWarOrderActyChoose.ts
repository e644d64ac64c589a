/*
 * Lists the player's heroes of the choosable quality and lets him pick one for the pass. A tapped
 * cell sends HEROWARORDERACTYCHOISREFRESH, and pick marks the hero in the list and draws him
 * large. Confirming sends nothing to the server; it opens a second window, whose success message
 * closes this one.
 */
import { Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Candidate } from './HeroWarOrderActyChooseItem.ts'
import { CHOOSABLE_QUALITY } from './kinds.ts'

/** The player picks the hero for whom the pass is going to be. */
export class HeroWarOrderActyChoose extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView<Candidate>)
  /**
   * Copies, because pick writes chooseId into them and the player's own records must stay
   * untouched. They are taken once, when the window is created.
   */
  private readonly candidates: readonly Candidate[] = Object.values(UserModel.instance.heroMap)
    .filter(({ roleId }) => DBMgr.row('RoleDB', roleId)?.quality === CHOOSABLE_QUALITY)
    .map(hero => ({ ...hero }))
  private chooseId: number | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnConfirm', this.confirm)
    this.hear('HEROWARORDERACTYCHOISREFRESH', this.pick)
    this.hear('HEROWARORDERACTYCHOOSTIPOK', this.hide)
  }

  override start(): void {
    this.list.setDataList(this.candidates)
    this.need('empty').active = !this.candidates.length
    this.drawPicked()
  }

  private drawPicked(): void {
    const role = this.chooseId === undefined ? undefined : DBMgr.row('RoleDB', this.chooseId)
    this.need('stage/unSelected').active = !role
    this.need('stage/view/heroImg', Sprite).src = role ? `roleBig/${role.drawing}` : ''
  }

  private pick(hero: number): void {
    this.chooseId = hero
    // Each candidate carries the choice, since a cell sees only its own entry; flush then follows
    // so that the cells show it.
    for (const candidate of this.candidates) candidate.chooseId = hero
    this.list.flush()
    this.drawPicked()
  }

  private confirm(): void {
    if (this.chooseId === undefined) TipMgr.langTip(1909 /* 请先选择心仪英雄 */)
    else UIMgr.dispatch(UIEnums.HEROWARORDERACTYCHOOSTIP, 'HEROWARORDERACTYCHOOSTIP', this.chooseId)
  }
}
