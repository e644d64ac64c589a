import { Drawing } from './drawing.ts'

/** A picture or a figure: it may come from a file, and flash up. */
export class Shown extends Drawing {
  #request = 0
  #flash = 0
  #flashColor = '#ffffff'

  /** For what is being loaded: only while the answer is true may it still be shown, since nothing else was asked for. */
  claim(): () => boolean {
    const mine = ++this.#request
    return () => mine === this.#request && this.node.valid
  }

  /** Share to which `flashColor` covers it, for hits and highlights. */
  get flash(): number {
    return this.#flash
  }

  set flash(share: number) {
    if (share === this.#flash) return
    this.#flash = share
    this.redraw()
  }

  get flashColor(): string {
    return this.#flashColor
  }

  set flashColor(color: string) {
    this.#flashColor = color
    this.redraw()
  }
}
