import { Node, stage, Widget } from '#engine'
import { Layer } from '#koru/ui/window.ts'
import { FILL } from '../prefab/kit/grounds.tsx'

/** The layers that windows attach to, for tests and pictures in which no main screen runs. */
export function layers(): void {
  if (stage.find(Layer.MAIN)) return
  const main = stage.canvas.add(new Node('MainUI'))
  for (const layer of [main, main.add(new Node('pop')), main.add(new Node('top'))]) layer.use(Widget, FILL)
}
