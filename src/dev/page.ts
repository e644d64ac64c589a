import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Clock } from '../render/Clock.ts'
import { useSources } from '../sources.ts'
import './contract.ts'
import { aim, find, lead } from './find.ts'
import { countRequests, wait } from './traffic.ts'

// Vite would reload the page once its server is back, and so end the game: it waits for what listens here.
import.meta.hot?.on('vite:ws:disconnect', () => new Promise(() => {}))

/** What a page of the dev server or of a test build does by its address; see contract.ts. */
export async function open(clock: Clock, begin: () => Promise<void>): Promise<void> {
  const address = new URLSearchParams(location.search)
  const id = address.get('shot')
  const setup = address.get('player')
  useSources()
  countRequests()
  if (id) {
    const { show, showNext } = await import('./shot.ts')
    window.__nextShot = (next, index) => showNext(next, index, clock)
    window.__shot = show(id, Number(address.get('case')), clock)
  } else {
    if (address.get('clock') !== 'hand') clock.run()
    if (setup) await import('./enter.ts').then(({ enter }) => enter(JSON.parse(setup), true))
    else await begin()
  }
  window.__game = {
    step: seconds => clock.step(seconds),
    wait,
    draw: () => import('./shot.ts').then(({ draw }) => draw(clock)),
    passGuides: () => import('./passGuides.ts').then(({ passGuides }) => passGuides(undefined, async () => {})),
    fight: order => import('./fights.ts').then(({ orderFight }) => orderFight(order)),
    find,
    aim,
    lead,
    textureCount: () => import('./shot.ts').then(({ textureCount }) => textureCount()),
    close: window => UIMgr.hide(window),
    open: (window, event, data) => (event ? UIMgr.dispatch(window, event, data) : UIMgr.show(window)),
  }
}
