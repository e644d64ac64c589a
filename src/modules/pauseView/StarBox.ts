import { Label, type Node } from '#engine'

/** A box that shows a hero's or his weapon's stars, and unfolds a list of all other counts. */
export class StarBox {
  readonly #box: Node
  readonly #list: Node
  /** Absent for a fighter who is no hero. */
  #stars: number | undefined

  constructor(box: Node, toggle: () => void, choose: (stars: number) => void) {
    this.#box = box
    this.#list = box.need('list')
    box.need('btn').on('touchend', toggle)
    for (const [place, entry] of this.#list.children.entries()) {
      entry.on('touchend', () => {
        this.fold()
        choose(this.#starsAt(place))
      })
    }
  }

  #starsAt(place: number): number {
    const stars = this.#stars ?? 1
    return stars > 0 && place + 1 >= stars ? place + 2 : place + 1
  }

  show(stars: number | undefined): void {
    this.#stars = stars
    this.#box.need('btn/lb', Label).text = `${stars ?? 1}星`
    for (const [place, entry] of this.#list.children.entries())
      entry.need('lb', Label).text = `${this.#starsAt(place)}星`
  }

  toggle(): void {
    this.#list.active = this.#stars !== undefined && !this.#list.active
  }

  fold(): void {
    this.#list.active = false
  }
}
