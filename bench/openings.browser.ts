/*
 * Opens and closes one window thousands of times, for the time of an opening and for what stays
 * alive afterwards. The window is built from pieces in code and handed out as the prefab, so UIMgr
 * shows it by its usual way. Each round draws a frame with the window open and one with it closed,
 * so that both showing and removing reach the renderer. The census of leftovers is taken before
 * the first opening and after the last closing.
 */
import { Container } from 'pixi.js'
import { Label, type Piece, sources, stage } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import type { Bench } from '#src/dev/contract.ts'
import { layers } from '#src/dev/layers.ts'
import { pools } from '#src/render/Pool.ts'
import { copyChanges, watch } from '#src/render/scene.ts'
import { useSources } from '#src/sources.ts'
import { smallRenderer } from './frames.ts'
import { watchLeftovers } from './leftovers.ts'

const OPENINGS = 10_000
const id = 'prefab/bench/Window'
/**
 * Kept outside the class so that it runs on from one window to the next.
 */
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

/**
 * Makes 30 nodes: the window, two sprites, the title and the list are 5, twelve icons with a label
 * each add 24, and the spine is the last.
 */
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

export default {
  name: `${OPENINGS} openings of a window with 30 nodes`,
  rounds: 1,
  async run() {
    const renderer = await smallRenderer()
    ResMgr.init()
    useSources()
    // Whatever prefab is asked for, the answer is this window.
    sources.prefab = async () => window
    layers()
    const root = new Container({ scale: 0.05 })
    root.addChild(watch(stage.root))
    const frame = () => {
      stage.step()
      copyChanges()
      renderer.render({ container: root })
    }
    // Drawn before the census, so that what the first frame creates is part of the baseline.
    frame()
    const leftovers = watchLeftovers(root)
    const began = performance.now()
    for (let i = 0; i < OPENINGS; i++) {
      UIMgr.show(id)
      // The prefab comes through a promise, so the first opening gives it a turn to arrive. Later
      // rounds run without a pause.
      if (!i) await new Promise(resolve => setTimeout(resolve))
      frame()
      UIMgr.hide(id)
      frame()
      // the second in which as many would at best be opened by hand
      if (i % 10 === 0) pools.sweep()
    }
    // Read before leftovers(), whose sweeps would otherwise count as opening time.
    const time = performance.now() - began
    return [{ what: 'time for each', value: time / OPENINGS, unit: 'ms' }, ...leftovers()]
  },
} satisfies Bench
