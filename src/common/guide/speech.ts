import { Node, type Point, RichText, Sprite } from '#engine'

interface Speech {
  readonly text: string
  readonly color: string
  /** Middle and size of the bubble, which grows with a long text. */
  readonly bubble: Point & { width: number; height: number }
  readonly speaker: Point
  /** Middle and width of the text. */
  readonly words: Point & { width: number; lineHeight: number }
}

/** Above and below a text that fills its bubble. */
const MARGIN = 36

/** Somebody says something; he is seen at the left of it. */
export function speech({ text, color, bubble, speaker, words }: Speech): Node {
  const holder = new Node('speech')
  const ground = holder.add(new Node('bubble'))
  const person = holder.add(new Node('speaker'))
  const label = holder.add(new Node('richtext'))
  label.color = color
  label.width = words.width
  label.use(RichText, { size: 22, lineHeight: words.lineHeight, text })
  ground.use(Sprite, { natural: false, mode: 'sliced', src: 'ui/guide#dk_xsyd_dhk2' })
  ground.resize(bubble.width, Math.max(bubble.height, label.height + MARGIN))
  person.use(Sprite, { src: 'ui/guide#dk_xsyd_dhk1' })
  ground.place(bubble.x, bubble.y)
  person.place(speaker.x, speaker.y)
  label.place(words.x, words.y)
  return holder
}
