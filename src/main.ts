import splash from '#assets/prefab/start/Splash.tsx'
import { Label, make, sources, stage } from '#engine'
import { figureDrawings } from './art/paint/figureDrawings.ts'
import { splashPictureAt } from './art/splash.ts'
import { useBrowser } from './browser/index.ts'
import { showStage } from './render/index.ts'

useBrowser()
sources.standIn = splashPictureAt
const clock = await showStage()

/** Shows the splash at once; everything else is a file of its own that comes behind it. */
async function begin(): Promise<void> {
  const first = stage.canvas.add(make(splash))
  try {
    const [{ useSources }, { start }] = await Promise.all([import('./sources.ts'), import('./start.ts')])
    useSources()
    start()
    // nobody waits for them: they are there when the first figure shows
    void figureDrawings.load()
  } catch (cause) {
    console.error('the game could not be loaded', cause)
    const note = first.need('advice', Label)
    note.text = '游戏加载失败，请检查网络连接，然后点击屏幕重试。'
    first.on('touchend', () => location.reload())
  }
}

if (import.meta.env.MODE === 'production') {
  clock.run()
  await begin()
} else await import('./dev/page.ts').then(({ open }) => open(clock, begin))
