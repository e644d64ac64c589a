/*
 * Shows the creatures in a list and the selected one in detail, and releases creatures singly or
 * for the batch window. The selection is the static index, which the list cells set before they
 * emit `TRAINHOUSEITEMHANDLE`; the window then redraws cells and details. `start` and `flushData`
 * both reload the creatures, but the first goes by index and the second by the creature's id.
 * Either kind of release reads its ids from `CreaturModel`.
 */
import { showChosen } from '#common/showChosen.ts'
import { Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { showImage } from '#utils/showImage.ts'
import { CreaturModel } from '../CreaturModel.ts'
import { showSkillRow } from '../CreaturSkillItem.ts'
import { showTalentRow } from '../CreaturTalentItem.ts'
import { art, showAptitudes, showAttributes, showSigns } from '../cards.ts'
import { aptitudeSum, kindOf } from '../rules.ts'
import { AltarPage } from './AltarPage.ts'
import { checkRelease, releaseChosen } from './release.ts'

/** The pages of the details, by the names of their nodes. */
const TABS = ['attributes', 'aptitudes']

/** All of the player's creatures, and the details of one. */
export class CreaturList extends AltarPage {
  /**
   * Static so that the cells can read and set it without a reference to the window. It outlives an
   * instance, which is why `init` sets it back to 0.
   */
  static _curSelectIndex = 0

  private readonly list = this.need('content/scrollView', UIScrollView)
  private readonly details = this.need('content/details')
  private creatures: CreaturRecord[] = []

  override init(): void {
    CreaturList._curSelectIndex = 0
    this.hear('TRAINHOUSEITEMHANDLE', () => {
      this.list.flush()
      this.showDetails()
    })
    // After a release the index is kept, so the selection moves to the creature that takes the
    // freed place.
    this.hear('CREATURRELEASESUCESS', () => this.start(true))
    // Answers the batch window, which leaves the sending to this one.
    this.hear('CREATURRELEASERQST', releaseChosen)
    this.tap('content/btnBatch', () => UIMgr.show(UIEnums.CREATURBATHRELEASE))
    this.tap(this.details.need('btnRelease'), this.release)
    for (const index of TABS.keys()) this.tap(this.details.need(`tab${index + 1}`), () => this.showTab(index))
    this.showTab(0)
  }

  /** The player keeps his place in the list, and the creature that he looks at. */
  override flushData(): void {
    // Must be read before the new list is stored, because `selected` looks the index up in
    // `creatures`.
    const shown = this.selected?.id
    this.creatures = SceneModel.haveScreaturList()
    const index = this.creatures.findIndex(({ id }) => id === shown)
    // The creature is gone, so its old place in the list has to do.
    if (index < 0) return void this.start(true)
    CreaturList._curSelectIndex = index
    this.showCreatures()
  }

  override start(keepIndex = false): void {
    this.creatures = SceneModel.haveScreaturList()
    const { length } = this.creatures
    // Keeps the index inside a list that has shrunk: index 4 in a list of 4 becomes 3.
    if (keepIndex) CreaturList._curSelectIndex = Math.min(CreaturList._curSelectIndex, length - 1)
    this.need('content').active = length > 0
    this.need('nothing').active = length === 0
    if (!length) return
    this.showCreatures()
    // Scrolls after the list has its data. `flushData` leaves this step out, so that the list does
    // not jump.
    this.list.moveTo(CreaturList._curSelectIndex)
  }

  private showCreatures(): void {
    const { length } = this.creatures
    this.list.setDataList(this.creatures)
    this.need('content/countLbl', Label).text = `${length}/${DBMgr.setting('CREATUR__NUMBER')}`
    this.showDetails()
  }

  private get selected(): CreaturRecord | undefined {
    return this.creatures[CreaturList._curSelectIndex]
  }

  private showTab(chosen: number): void {
    for (const [index, page] of TABS.entries()) {
      const label = this.details.need(`tab${index + 1}/lb`, Label)
      showChosen(label, label.text, index === chosen)
      this.details.need(page).active = index === chosen
    }
  }

  private showDetails(): void {
    const { details, selected: creature } = this
    const kind = creature && kindOf(creature)
    if (!creature || !kind) return
    // Writes to the record itself, not to a copy, so whoever holds this creature's record sees the
    // star level as well.
    creature.star = UserModel.instance.getCreaturStarLv(kind.id)
    details.need('tag', Sprite).src = art(SceneModel.creaturTagQuality[creature.quality])
    const name = details.need('tag/nameLbl', Label)
    name.text = kind.name
    name.node.color = SceneModel.creaturTagColor[creature.quality] ?? '#ffffff'
    name.outline = SceneModel.creaturTagOutLine[creature.quality] ?? ''
    showImage(details.need('drawing', Sprite), `roleBig/${kind.drawing}`)
    showSigns(details, creature)
    details.need('zzLbl', Label).text = aptitudeSum(creature)
    showAttributes(details.need('attributes'), creature)
    showAptitudes(details.need('aptitudes'), creature)
    showSkillRow(details.need('skillGroup'), creature)
    showTalentRow(details.need('talentGroup'), creature)
    // Has to follow `showTalentRow`, which hides the group when the creature has no talents.
    details.need('noTalentLbl').active = !details.need('talentGroup').active
  }

  private release(): void {
    if (!this.selected) return
    // Replaces any earlier choice, as `releaseChosen` takes its ids from here.
    CreaturModel.creaturReleaseListIds = [this.selected.id]
    // The lock and the request sit in the callback, so neither begins until `checkRelease` runs
    // it.
    checkRelease(() => this.lockDuring('content/details/btnRelease', releaseChosen))
  }
}
