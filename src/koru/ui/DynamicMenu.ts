import { clone, Label, type Node, Sprite, stage } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { ResMgr } from '../manager/ResMgr.ts'
import { UIMgr } from '../manager/UIMgr.ts'
import type { WindowId } from './window.ts'

/** One tab of the activity hall. */
export interface MenuEntry {
  readonly id: number
  /** A text, or the id of one. */
  readonly name: Num
  /** Frame of its corner tag; empty for none. */
  readonly label: string
}

/** From the left edge of a long screen to the menu, beyond what all windows keep free there. */
const INSET = 21

/** The side menu that the windows of the activity hall share: a tab for each activity, which leads to its window. */
export class DynamicMenu {
  readonly #current: number

  /** Fills the rows of `content`, copies of the first one, and ties them to their windows and badges. */
  constructor(content: Node, current: number, entries: readonly MenuEntry[], shift = true) {
    this.#current = current
    const holder = content.parent?.parent ?? content
    if (Global.isLong && shift) holder.x = -stage.width / 2 + Global.longdis + INSET
    const rows = content.children
    const first = rows[0]
    if (!first) throw new Error(`${content} has no tab to copy`)
    for (const row of rows.slice(entries.length)) row.active = false
    const more = entries.slice(rows.length).map(() => content.add(clone(first)))
    const tabs = [...rows, ...more]
    for (const [k, entry] of entries.entries()) this.#fill(tabs[k]!, entry)
  }

  #fill(row: Node, { id, name, label }: MenuEntry): void {
    const chosen = id === this.#current
    row.active = true
    row.need('selected').active = chosen
    const bullet = row.find('dianImg', Sprite)
    const frame = chosen ? 'dk_hsbz_xuanzhongdian' : 'dk_hsbz_cebiandian'
    if (bullet) ResMgr.loadSpriteFrame('ui/newHeroActy', frame, bullet)
    const title = row.need('nameLbl', Label)
    title.node.color = chosen ? '#ffeccf' : '#dfe2e5'
    title.text = typeof name === 'number' ? DBMgr.getLang(name) : name
    title.outlined = chosen
    const tag = row.need('tag1', Sprite)
    tag.node.active = label !== ''
    if (label) ResMgr.loadSpriteFrame('ui/public2', label, tag)
    // another menu may have been here before
    row.off('touchend', undefined, DynamicMenu)
    row.on('touchend', () => this.#open(id), DynamicMenu)
    RedMgr.bindAtyRed(id, row.need('red'), 'DynamicMenu')
  }

  #open(id: number): void {
    if (id === this.#current) return
    const target = windowOf(id)
    const current = windowOf(this.#current)
    if (target) UIMgr.show(target, () => current && UIMgr.hide(current))
  }
}

function windowOf(activity: number): WindowId | undefined {
  const template = DBMgr.data.activityDB[activity]?.activityId
  return template === undefined ? undefined : SceneModel.activityUIMap[template]
}
