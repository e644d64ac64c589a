import { Label, type Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { levelText, showMainAttribute, showSoulIcon, showSubAttribute, writeColored } from './looks.ts'
import { ownedSoul } from './owned.ts'
import { soulItem, soulSubArrUnlockCondition, soulSubAttrMaxNum } from './rules.ts'
import { SoulScreen } from './SoulScreen.ts'

/** In the order of the strip. Each is the key of a window and the name of its event. */
const PAGES = ['SOULUPGRADE', 'SOULREFINE', 'SOULBACKTRACE'] as const

/** Draws the rows of the sub attributes that a soul has or can get, and answers the faces of the former. */
export function showSubRows(sheet: Node, soul: SoulRecord): [face: Node, key: string][] {
  return sheet.need('subs').children.flatMap((row, index) => {
    const [face, key] = [row.need('open'), soul.subAttrList[index]]
    row.active = index < soulSubAttrMaxNum(soul)
    row.need('locked').active = !key
    row.need('locked/lb', Label).text =
      `+${DBMgr.getLang(1965 /* …级解锁 */, soulSubArrUnlockCondition(soul, index + 1))}`
    face.active = key !== undefined
    if (!key) return []
    showSubAttribute(face, soul, key)
    return [[face, key]]
  })
}

export function showAttributes(sheet: Node, soul: SoulRecord): void {
  sheet.need('level/lv', Label).text = levelText(soul)
  showMainAttribute(sheet.need('main'), soul)
  showSubRows(sheet, soul)
}

/** One of the three pages that work on one soul. Its prefab is a `<Page>`. */
export abstract class SoulPage extends SoulScreen {
  protected abstract readonly page: (typeof PAGES)[number]
  protected readonly infos = this.need('rightpanel/infos')
  protected id = 0

  /** Draws the page for the soul that it was opened with. */
  protected abstract begin(): void

  protected get soul(): SoulRecord {
    return ownedSoul(this.id)
  }

  override init(): void {
    super.init()
    this.openOn(this.page, ({ id }) => {
      // it may have been transmuted while the page was loading
      if (!UserModel.instance.soulMap[id]) return false
      this.id = id
      const { name, quality } = soulItem(this.soul)
      showSoulIcon(this.need('soul/icon'), this.soul)
      writeColored(this.infos.need('name', Label), name, SceneModel.qualityColorBaidi[quality])
      this.begin()
    })
    for (const [index, page] of PAGES.entries()) {
      const turn = () => UIMgr.dispatch(UIEnums[page], page, { id: this.id }, this.whileOpen(this.hide))
      if (page !== this.page) this.tap(`rightpanel/btns/btn${index + 1}`, turn)
    }
  }
}
