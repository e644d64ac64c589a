import { Label, Layout, ScrollView } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { fillRows } from '#utils/fillRows.ts'

declare module '#types' {
  interface Events {
    HEROCHARACTERISTIC: [hero: { roleId: Num }]
  }
}

/** Longer texts scroll. */
const MAX_TEXT_HEIGHT = 490
/** What the frame needs for its heading and its rims. */
const FRAME_EXTRA = 82

/** How a hero fights, in a few lines. */
export class HeroCharacteristic extends UIBase {
  protected override layer: string = Layer.MAIN

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROCHARACTERISTIC', this.showLines)
    this.tap('bg', this.hide)
  }

  private showLines({ roleId }: { roleId: Num }): boolean {
    const role = DBMgr.row('RoleDB', roleId)
    if (!role) return false
    const { node: list, content } = this.need('scrollView', ScrollView)
    this.need('label', Label).text = SceneModel.occupationName[role.occupation] ?? ''
    fillRows(content, role.monsterCharacteristic?.split('|') ?? [], (line, words) => {
      line.need('', Label).text = words
    })
    content.need('', Layout).layoutNow()
    const height = Math.min(content.height, MAX_TEXT_HEIGHT)
    list.height = height
    list.need('view').height = height
    this.need('dk_common_tips').height = FRAME_EXTRA + height
    // all but the backdrop hangs from the frame's upper edge, and has to stay in the middle of the screen
    for (const part of this.node.children.slice(1)) part.y -= (MAX_TEXT_HEIGHT - height) / 2
    return true
  }
}
