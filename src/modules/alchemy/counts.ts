import { Label, type Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'

type Colors = { readonly enough: string; readonly short: string }

const HERBS_ON_INK: Colors = { enough: '#52d53c', short: '#ff5151' }
export const CHOSEN_HERBS: Colors = { enough: '#409a43', short: '#d95557' }
export const ELEMENTS_ON_INK: Colors = { enough: '#c7f95d', short: '#ff5555' }
export const ELEMENTS_ON_PAPER: Colors = { enough: '#409a43', short: '#d95557' }

/** Writes a `HeldCount` of the alchemy: how many the player has, and how many it takes. */
export function showHeld(count: Node, herb: Num, needed: number, colors = HERBS_ON_INK): void {
  const held = UserModel.instance.getPanaceaNumById(herb)
  write(count.need('layout/curLbl'), DBMgr.formatNum(held), held >= needed ? colors.enough : colors.short)
  count.need('layout/targetLbl', Label).text = `/${DBMgr.formatNum(needed)}`
}

/** Writes the `ElementRows` of the alchemy: what the herbs carry, and what the recipe asks for. */
export function showElements(rows: Node, sums: readonly number[], needs: readonly number[], colors: Colors): void {
  for (const [index, row] of rows.children.entries()) {
    const [sum = 0, need = 0] = [sums[index], needs[index]]
    write(row.need('count/hasLbl'), `${sum}`, sum >= need ? colors.enough : colors.short)
    row.need('count/needLbl', Label).text = `/${need}`
  }
}

function write(label: Node, text: string, color: string): void {
  label.need('', Label).text = text
  label.color = color
}
