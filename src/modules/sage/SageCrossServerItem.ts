import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'

/** A game server that takes part. */
export class SageCrossServerItem extends Component implements ListCell<{ name: string }> {
  showItem({ name }: { name: string }): void {
    this.need('lab', Label).text = name
  }
}
