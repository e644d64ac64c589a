import { Component, Label } from '#engine'

const SECONDS_PER_LETTER = 0.1

/** Lets a label write its text letter by letter. */
export class Typewriter extends Component {
  private readonly label = this.need('', Label)
  private letters: string[] = []
  private typed = 0

  /** The first letters may be there from the start. */
  type(text: string, atOnce = 1): void {
    this.stop()
    this.letters = [...text]
    this.typed = atOnce
    this.label.text = this.letters.slice(0, atOnce).join('')
    this.schedule(this.typeLetter, SECONDS_PER_LETTER)
  }

  private readonly typeLetter = (): void => {
    this.label.text = this.letters.slice(0, ++this.typed).join('')
    if (this.typed >= this.letters.length) this.stop()
  }

  /** Shows the whole text; false if it was there already. */
  finish(): boolean {
    if (this.typed >= this.letters.length) return false
    this.typed = this.letters.length
    this.typeLetter()
    return true
  }

  stop(): void {
    this.unschedule(this.typeLetter)
  }
}
