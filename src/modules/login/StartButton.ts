import { Button, Label, type Node } from '#engine'

/** For so long a second press does nothing, and longer while the login is under way. */
const DOUBLE_PRESS_MS = 2000
const START = '开始游戏'
const STARTING = '正在登录……'

/**
 * The button that begins the login. It can be pressed again once the login is answered or a try of it is lost: a second login
 * would end the session that the first one is about to begin.
 */
export class StartButton {
  readonly #node: Node
  #press: object | undefined
  #doublePress: ReturnType<typeof setTimeout> | undefined

  constructor(node: Node, pressed: () => void) {
    this.#node = node
    node.on('touchend', pressed)
  }

  get isFree(): boolean {
    return this.#node.need('', Button).interactable
  }

  /** Holds the button. Its answer ends the wait for this press, but not that for a later one. */
  hold(): () => void {
    const press = {}
    this.#press = press
    this.#doublePress = setTimeout(() => {
      this.#doublePress = undefined
      this.#update()
    }, DOUBLE_PRESS_MS)
    this.#update()
    return () => {
      if (this.#press === press) this.endWait()
    }
  }

  /** The login is over, or a try of it. The time of a double press goes on. */
  endWait(): void {
    this.#press = undefined
    this.#update()
  }

  /** Something else is due now, and may begin at once. */
  free(): void {
    clearTimeout(this.#doublePress)
    this.#doublePress = undefined
    this.endWait()
  }

  show(): void {
    this.#node.active = true
    this.free()
  }

  #update(): void {
    this.#node.need('', Button).interactable = !this.#press && this.#doublePress === undefined
    this.#node.need('lb', Label).text = this.#press ? STARTING : START
  }
}
