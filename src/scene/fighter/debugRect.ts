import { Node, Sprite } from '#engine'

const NAME = 'atkRect'

/** Shows testers what a strike reaches: a red box on a fighter or a skill object, by its middle. */
export function showDebugRect(owner: Node, x: number, y: number, width: number, height: number): void {
  const box = owner.find(NAME) ?? owner.add(redBox())
  box.place(x, y)
  box.resize(width, height)
}

function redBox(): Node {
  const box = new Node(NAME)
  box.use(Sprite, { natural: false, src: 'ui/main#blackBg' })
  box.opacity = 100
  box.color = '#ff0000'
  return box
}
