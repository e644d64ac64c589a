import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { Dialog } from './Dialog.ts'

declare module '#types' {
  interface Events {
    /** What the player chose; see `BatchSelectTip` for the numbers. */
    BATCHSELECTTICONFIRM: [selected: number[]]
  }
}

const ALL = 0

/** What each style lets the player select: everything, items of a quality, and (7) those that have all their stars. */
const choices: Readonly<Record<number, readonly number[]>> = { 1: [ALL, 5, 4, 3], 2: [ALL, 5, 4, 7] }

/** The choice after a tap on one of the options. */
export function toggle(selected: readonly number[], option: number, options: readonly number[]): number[] {
  if (option === ALL) return selected.includes(ALL) ? [] : [...options]
  if (selected.includes(option)) return selected.filter(one => one !== option && one !== ALL)
  const more = [...selected, option]
  return more.length === options.length - 1 && !more.includes(ALL) ? [...more, ALL] : more
}

/** Lets the player select many things of a list at once. */
export class BatchSelectTip extends Dialog {
  protected override layer = Layer.POP
  private options: readonly number[] = []
  private selected: readonly number[] = []

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('BATCHSELECTTI', this.ask, true)
    this.tap('btnCancel', this.hide)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnConfirm', () => {
      MsgMgr.emit('BATCHSELECTTICONFIRM', [...this.selected])
      this.hide()
    })
  }

  private ask({ style, selectedIds }: { style: number; selectedIds: number[] }): void {
    this.options = choices[style] ?? []
    this.selected = selectedIds
    for (const choice of this.need('selectLayout').children) {
      const option = Number(choice.name.at(-1))
      choice.active = this.options.includes(option)
      choice.on('touchend', () => this.choose(toggle(this.selected, option, this.options)))
    }
    this.choose(selectedIds)
    this.show()
  }

  private choose(selected: readonly number[]): void {
    this.selected = selected
    for (const option of this.options) {
      const mark = this.need(`selectLayout/node${option}/btnCheck${option}/imgGou${option}`)
      mark.active = selected.includes(ALL) || selected.includes(option)
    }
  }
}
