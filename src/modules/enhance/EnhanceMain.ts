/*
 * Turns the children of the list into menu entries. `onLoad` looks up each node's name in
 * `ENTRIES`: a known one is bound to its window, lock and badge, any other answers a tap with a
 * hint. The lock is read during binding and not again here.
 */
import { Label, type Node, ScrollView, stage } from '#engine'
import { FunEnums } from '#enums/FunEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, type WindowId } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { type RedDotKey, RedDotKeys } from '#managers/RedDotKeys.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { placeTitle } from '#utils/screenEdges.ts'

/**
 * `window` serves three purposes: it is opened by a tap, checked for the lock, and mapped to the
 * row with the unlock hint.
 */
interface Entry {
  window: WindowId
  badge: RedDotKey
}

/** By the names of their nodes. Any other node holds a place for later. */
const ENTRIES: Partial<Record<string, Entry>> = {
  item1: { window: UIEnums.FORMATION, badge: RedDotKeys.HEROFORMATION },
  item2: { window: UIEnums.RACETOTEM, badge: RedDotKeys.TOTEM },
}

/** The menu of what strengthens all heroes at once. */
export class EnhanceMain extends UIBase {
  private readonly list = this.need('scrollView', ScrollView)

  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
  }

  override onLoad(): void {
    placeTitle(this.need('title'))
    // Set on all three levels, so that the visible area and its content stay equally wide.
    for (const node of [this.list.node, this.list.need('view'), this.list.content]) node.width = stage.width
    for (const node of this.list.content.children) {
      const entry = ENTRIES[node.name]
      if (entry) this.bindEntry(node, entry)
      else this.tap(node, () => TipMgr.langTip(2147 /* 敬请期待 */))
    }
  }

  /** The window manager refuses a locked window itself, with its hint. */
  private bindEntry(node: Node, { window, badge }: Entry): void {
    node.need('lock').active = !SceneModel.checkFunction(window, false)
    // A window without a mapping looks up row 0; if no hint is found, the label stays blank.
    node.need('lock/lab', Label).text = DBMgr.data.FunctionUnlockDB[FunEnums.funMapping1.get(window) ?? 0]?.clew ?? ''
    // Bound on behalf of this menu, not of the window that the entry opens.
    RedMgr.bindRed(badge, node.need('red'), UIEnums.ENHANCEMAIN)
    this.tap(node, () => UIMgr.show(window))
  }
}
