import { Node, stage, Widget } from '#engine'

const whole = { left: 0, right: 0, top: 0, bottom: 0 }

/** The layers that windows attach to, for tests and pictures in which no main screen runs. */
export function layers(): void {
  if (stage.find('Canvas/MainUI')) return
  const main = stage.canvas.add(new Node('MainUI'))
  for (const layer of [main, main.add(new Node('pop')), main.add(new Node('top'))]) layer.use(Widget, whole)
}
