import { useBrowser } from './browser/index.ts'
import { showStage } from './render/index.ts'
import { useSources } from './sources.ts'

useBrowser()
useSources()
const clock = await showStage()
if (import.meta.env.MODE === 'production') clock.run()
else await import('./dev/page.ts').then(({ begin }) => begin(clock))
