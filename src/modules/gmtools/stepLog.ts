import { Label } from '#engine'
import { Layer } from '#koru/ui/window.ts'
import { Global } from '#src/Global.ts'
import { rowsOf } from '../tips/cards.ts'
import { Dialog } from '../tips/Dialog.ts'

/** Lists the steps of the start, for whoever looks for the one that failed. */
export class stepLog extends Dialog {
  protected override layer = Layer.CANVAS

  override init(): void {
    this.initView()
  }

  initView(): void {
    const steps = Global.stepLog.split('-')
    for (const [i, row] of rowsOf(this.need('ScrollView/view/content'), steps.length).entries()) {
      row.need('', Label).text = `${i + 1}:${steps[i]}`
    }
  }
}
