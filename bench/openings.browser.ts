import { Container } from 'pixi.js'
import { Label, type Node, type Piece, sources, stage } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import type { Bench } from '#src/dev/contract.ts'
import { layers } from '#src/dev/layers.ts'
import { runningCount } from '#src/engine/lifecycle.ts'
import { timerCount } from '#src/engine/schedule.ts'
import { tweenCount } from '#src/engine/tween.ts'
import { pools } from '#src/render/Pool.ts'
import { copyChanges, watch } from '#src/render/scene.ts'
import { useSources } from '#src/sources.ts'
import { smallRenderer } from './frames.ts'

const OPENINGS = 10_000
const id = 'prefab/bench/Window'
let opened = 0

/** A list of rewards with texts that are new each time. */
class Window extends UIBase {
  override init(): void {
    this.container = stage.find('Canvas/MainUI/pop')
    this.popup = 1
    this.need('title', Label).text = `第${++opened}次`
    this.need('list/icon0').on('touchend', () => this.hide())
    this.schedule(() => this.flushData(), 1)
  }
}

const piece = (tag: Piece['tag'], props: Piece['props'], ...children: Piece[]): Piece => ({ tag, props, children })

const window = piece(
  'node',
  { use: Window },
  piece('sprite', { src: 'ui/public#blackBg', w: 1600, h: 720 }),
  piece('sprite', { src: 'ui/public#paper', mode: 'sliced', w: 600, h: 400 }),
  piece('label', { name: 'title', y: 160 }),
  piece(
    'node',
    { name: 'list', w: 560, h: 300, mask: true },
    ...Array.from({ length: 12 }, (_, i) =>
      piece(
        'sprite',
        { name: `icon${i}`, src: `icon/${1001 + i}`, x: (i % 6) * 90 },
        piece('label', { text: `x${i}` }),
      ),
    ),
  ),
  piece('spine', { src: 'role/1001', animation: 'wait', loop: true }),
)

const count = (node: Node, of: (node: Node) => number): number =>
  of(node) + node.children.reduce((sum, child) => sum + count(child, of), 0)

const countViews = (view: Container): number => 1 + view.children.reduce((sum, child) => sum + countViews(child), 0)

export default {
  name: `${OPENINGS} openings of a window with 30 nodes`,
  rounds: 1,
  async run() {
    const renderer = await smallRenderer()
    ResMgr.init()
    useSources()
    sources.prefab = async () => window
    layers()
    const root = new Container({ scale: 0.05 })
    root.addChild(watch(stage.root))
    const frame = () => {
      stage.step()
      copyChanges()
      renderer.render({ container: root })
    }
    const left = () => ({
      nodes: count(stage.root, () => 1) + countViews(root),
      'pictures and texts': pools.size,
      'listeners and timers':
        count(stage.root, node => node.listenerCount) + runningCount() + timerCount() + tweenCount(),
    })
    frame()
    const before = left()
    const began = performance.now()
    for (let i = 0; i < OPENINGS; i++) {
      UIMgr.show(id)
      if (!i) await new Promise(resolve => setTimeout(resolve))
      frame()
      UIMgr.hide(id)
      frame()
      // the second in which as many would at best be opened by hand
      if (i % 10 === 0) pools.sweep()
    }
    const time = performance.now() - began
    for (let second = 0; second < 12; second++) pools.sweep()
    const after = left()
    return [
      { what: 'time for each', value: time / OPENINGS, unit: 'ms' },
      ...Object.entries(before).map(([what, value]) => ({
        what: `${what} left over`,
        value: after[what as keyof typeof after] - value,
        unit: '',
      })),
    ]
  },
} satisfies Bench
