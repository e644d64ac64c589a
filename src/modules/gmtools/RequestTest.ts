/*
 * Offers two ways to send a request: a typed message number with free rows of parameters, or
 * message 10004 with a command picked from a filtered list and three texts. Switching tabs shows
 * one group and resets it, so typed input does not outlast the switch. A tap on a list item
 * arrives as an event with the command's id, which is kept until the confirm button sends it. Both
 * ways show the same tip on success, and log what is thrown while the request is made.
 */
import { showEdgeTab } from '#common/showChosen.ts'
import { clone, EditBox, Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { flog } from '#koru/utils/flog.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { MessageId } from '#types'
import { parseParameters } from './parameters.ts'

/**
 * The values are also the suffixes of the menu buttons' names, `menu/btn1` and `menu/btn2`.
 */
const Tab = { REQUEST: 1, COMMAND: 2 } as const
const Arrow = { OPEN: 0, CLOSED: 180 } as const
const PARAMETERS = [1, 2, 3] as const

/** The game masters' window: sends any request, or one of the commands of `GMDB`. */
export class RequestTest extends UIBase {
  private readonly rqstGroup = this.need('rqstGroup')
  private readonly editboxId = this.need('rqstGroup/editboxId', EditBox)
  private readonly paramGroup = this.need('rqstGroup/scrollView/view/paramGroup')
  /**
   * Copied before `init` first resets the group, because that clears out the prefab's own row too.
   * All later rows are clones of this one.
   */
  private readonly emptyRow = clone(this.paramGroup.need('param'))
  private readonly gmGroup = this.need('gmGroup')
  private readonly xiala = this.need('gmGroup/xiala', EditBox)
  private readonly filterGroup = this.need('gmGroup/filterGroup')

  private menuIdx: number = Tab.REQUEST
  /** The chosen command; 0 for none. */
  private selectId = 0

  override init(): void {
    this.popup = Entrance.POP
    this.tap('dk_common_menhei80', this.hide)
    for (const tab of Object.values(Tab)) this.tap(`menu/btn${tab}`, () => this.on_menu_tap(tab))
    this.tap('rqstGroup/btnReset', this.updateRqstView)
    this.tap('rqstGroup/btnAdd', this.addRow)
    this.tap('rqstGroup/btnConfirm', this.on_btnConfirm_tap)
    this.tap('gmGroup/btnReset1', this.updateGmView)
    this.tap('gmGroup/btnConfirm1', this.on_btnConfirm1_tap)
    this.tap(this.filterGroup.need('dk_common_menhei80'), () => this.showCommands(false))
    this.xiala.node.on('editbegan', this.on_xiala_tap, this)
    this.xiala.node.on('edited', ({ text }) => this.onTextChanged(text))
    this.hear('REQUESTTESTITEMHANDLE', this.on_condition_tap)
    // The template is never added to a parent, so it has to be destroyed by hand.
    this.atEnd(() => this.emptyRow.destroy())
    this.updateMenuView()
  }

  on_menu_tap(tab: number): void {
    if (tab === this.menuIdx) return
    this.menuIdx = tab
    this.updateMenuView()
  }

  updateMenuView(): void {
    this.rqstGroup.active = this.menuIdx === Tab.REQUEST
    this.gmGroup.active = !this.rqstGroup.active
    for (const tab of Object.values(Tab)) showEdgeTab(this.need(`menu/btn${tab}`), 'lb', tab === this.menuIdx)
    if (this.rqstGroup.active) this.updateRqstView()
    else this.updateGmView()
  }

  private showSuccess(): void {
    TipMgr.showTip('请求成功~')
  }

  // --- any request

  updateRqstView(): void {
    this.paramGroup.clear()
    this.addRow()
    this.editboxId.text = ''
  }

  private addRow(): void {
    this.paramGroup.add(clone(this.emptyRow))
  }

  parseEditBoxParams(): Record<string, unknown> {
    return parseParameters(this.paramGroup.children.map(row => row.need('editbox', EditBox).text))
  }

  on_btnConfirm_tap(): void {
    // `Number('')` is 0, so an empty box would otherwise go out as message 0.
    if (!this.editboxId.text) {
      TipMgr.showTip('请求按格式填入内容~')
      return
    }
    // The parameters are parsed before the request is made, so a row without a colon throws and
    // nothing is sent. Blank rows are skipped: `id: 5` and an empty row give `{ id: 5 }`, with 5
    // as a number.
    try {
      // Any number may be tried here, also one that the client knows nothing of.
      this.request(Number(this.editboxId.text) as MessageId, this.parseEditBoxParams(), this.showSuccess)
    } catch (error) {
      flog.log(String(error))
      TipMgr.showTip('参数格式错误，请检查输入~')
    }
  }

  // --- commands

  updateGmView(): void {
    // Resets by way of the handler for a choice, which empties the boxes and closes the list.
    // Without a command the labels fall back to their numbered captions.
    this.on_condition_tap(0)
  }

  on_xiala_tap(): void {
    this.showCommands(true)
    // The list opens unfiltered, although the box may still hold the description of the chosen
    // command.
    this.onTextChanged('')
  }

  /** Lists the commands whose description has any one of the typed characters. */
  onTextChanged(typed: string): void {
    // An empty text keeps all commands. Spreading splits the text by code points, so a character
    // made of a surrogate pair stays in one piece.
    const matches = DBMgr.gmArr.filter(({ dec }) => !typed || [...typed].some(character => dec.includes(character)))
    this.filterGroup.need('scrollView', UIScrollView).setDataList(matches)
  }

  on_condition_tap(id: number): void {
    const command = DBMgr.data.GMDB[id]
    this.selectId = id
    for (const n of PARAMETERS) {
      this.gmGroup.need(`paramDec${n}`, Label).text = command?.[`paramDec${n}`] ?? `参数类型:${n}`
      this.parameterBox(n).text = ''
    }
    this.xiala.blur()
    // The box is both the filter and the display of the choice, so the description replaces
    // whatever was typed to find it.
    this.xiala.text = command?.dec ?? ''
    this.showCommands(false)
  }

  private showCommands(isOpen: boolean): void {
    this.filterGroup.active = isOpen
    this.gmGroup.need('jiantou').angle = isOpen ? Arrow.OPEN : Arrow.CLOSED
  }

  private parameterBox(n: number): EditBox {
    return this.gmGroup.need(`paramEditbox${n}`, EditBox)
  }

  on_btnConfirm1_tap(): void {
    // These go out as the raw texts, unlike the rows of the other tab, whose values are read as
    // JSON where possible.
    const [param1, param2, param3] = PARAMETERS.map(n => this.parameterBox(n).text)
    try {
      this.request(10004, { gmId: this.selectId, param1, param2, param3 }, this.showSuccess)
    } catch (error) {
      flog.log(String(error))
      TipMgr.showTip('请求失败~')
    }
  }
}
