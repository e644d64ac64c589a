import { Label, type Node } from '#engine'

/** A count from 1 on with its four buttons, which lie in one node: least, less, more, most. */
export class RunCounter {
  value = 1
  private most = 1
  private readonly labels: Label[]

  /** `echo` is a further label that shows the count. */
  constructor(holder: Node, echo?: Node) {
    this.labels = [holder.need('countLbl'), ...(echo ? [echo] : [])].map(node => node.need('', Label))
    holder.need('btnMin').on('touchend', () => this.set(1))
    holder.need('btnSub').on('touchend', () => this.set(this.value - 1))
    holder.need('btnAdd').on('touchend', () => this.set(this.value + 1))
    holder.need('btnMax').on('touchend', () => this.set(this.most))
  }

  limitTo(most: number): void {
    this.most = most
    this.set(this.value)
  }

  private set(value: number): void {
    this.value = Math.max(1, Math.min(value, this.most))
    for (const label of this.labels) label.text = this.value
  }
}
