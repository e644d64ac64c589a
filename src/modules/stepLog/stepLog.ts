import { clone, Label } from '#engine'
import { Global } from '../../Global.ts'
import { Dialog } from '../tips/Dialog.ts'

/** Lists the steps of the start, for whoever looks for the one that failed. */
export class stepLog extends Dialog {
  protected override layer = 'Canvas'
  private readonly item = this.need('ScrollView/view/content/item')

  override init(): void {
    for (const [i, step] of Global.stepLog.split('-').entries()) {
      const row = i ? this.need('ScrollView/view/content').add(clone(this.item)) : this.item
      row.need('', Label).text = `${i + 1}:${step}`
    }
  }
}
