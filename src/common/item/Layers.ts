import { readableScale } from '#art/style.ts'
import { Label, make, type Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { NUMBER_SIZE, pieces } from './pieces.tsx'

type Name = keyof typeof pieces

/** They stay readable where the cell is drawn smaller. */
const TEXTS: readonly Name[] = ['num', 'lv', 'hours', 'letter']
/** Below it a cell is only just appearing. */
const MIN_CELL_SCALE = 0.4

/** Makes a cell's layers when they are first needed; from then on they are only shown and hidden. */
export class Layers {
  readonly #cell: Node
  readonly #made: Partial<Record<Name, Node>> = {}

  constructor(cell: Node) {
    this.#cell = cell
    cell.on('scale', this.fitTexts, this)
  }

  /** Answers the layer if it shows. A new one comes on top, or to the given place. */
  show(name: Name, shown = true, index?: number): Node | undefined {
    if (shown) this.#made[name] ??= this.#make(name, index)
    const layer = this.#made[name]
    if (layer) layer.active = shown
    return shown ? layer : undefined
  }

  #make(name: Name, index?: number): Node {
    const layer = this.#cell.add(named(name), index)
    if (TEXTS.includes(name)) layer.scale = this.#textScale
    return layer
  }

  get #textScale(): number {
    const { scale, parent } = this.#cell
    return readableScale(NUMBER_SIZE, Math.max(MIN_CELL_SCALE, scale * (parent?.scale ?? 1)))
  }

  fitTexts(): void {
    for (const name of TEXTS) this.scale(name, this.#textScale)
  }

  /** Scales a layer that there is already. */
  scale(name: Name, scale: number): void {
    const layer = this.#made[name]
    if (layer) layer.scale = scale
  }

  has(name: Name): boolean {
    return name in this.#made
  }

  /** Shows a ribbon with a language text, or hides it for 0. */
  say(name: Name, langId: number): void {
    const ribbon = this.show(name, langId > 0)
    if (ribbon) ribbon.need('word', Label).text = DBMgr.getLang(langId)
  }

  shows(name: Name): boolean {
    return this.#made[name]?.active ?? false
  }
}

function named(name: Name): Node {
  const layer = make(pieces[name])
  layer.name = name
  return layer
}
