import { type Component, type Node, Skeleton } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { WHOLE } from '#utils/num.ts'
import { playOnce } from '#utils/playOnce.ts'
import type { RealmRow } from './rules.ts'

/** Where the beast stands and how large it is, alone or with the players around it. */
const PLACES = { alone: { x: -492, y: -199, scale: 0.6 }, shared: { x: 0, y: -154, scale: 1 } }
/** The drawn figure in that place: where the beast is alone it stands beside its origin. */
const FIGURES = { alone: { x: 820, y: 40, scale: 2 }, shared: { x: -12, y: 0, scale: 0.7 } }
const CLOUD_SECONDS = 0.8

/** The beast of the secret realm, who comes out of the clouds when a term begins. */
export class BeastView {
  private readonly owner: Component
  private readonly node: Node
  private readonly cloud: Skeleton

  constructor(owner: Component) {
    this.owner = owner
    this.node = owner.need('boss')
    this.cloud = owner.need('cloud', Skeleton)
  }

  show(
    row: RealmRow,
    { isShared, enters, fromClouds = false }: Record<'isShared' | 'enters', boolean> & { fromClouds?: boolean },
  ): void {
    const layout = isShared ? 'shared' : 'alone'
    const figure = this.node.need('figure')
    const [role = '', effect = ''] = row.bosspicture
    Object.assign(this.node, PLACES[layout])
    Object.assign(figure, FIGURES[layout])
    figure.scale *= row.figureScale / WHOLE
    const appear = () => {
      this.load(`effect/${effect}`, 'effect', enters && !isShared ? 'ruchang_mijing' : undefined)
      this.load(`role/${role}`, 'role', enters && !isShared ? 'ruchang' : undefined)
    }
    for (const name of ['role', 'effect']) figure.need(name).active = false
    if (fromClouds) {
      this.playClouds()
      this.owner.scheduleOnce(appear, CLOUD_SECONDS)
    } else appear()
  }

  private load(path: string, name: string, entrance: string | undefined): void {
    const skeleton = this.node.need(`figure/${name}`, Skeleton)
    const wait = () => {
      skeleton.timeScale = 1
      skeleton.setAnimation(0, 'wait', true)
    }
    ResMgr.loadSpine(path, skeleton, () => {
      skeleton.node.active = true
      if (!entrance) return wait()
      skeleton.timeScale = name === 'role' ? 2 : 1
      playOnce(skeleton, entrance, wait)
    })
  }

  private playClouds(): void {
    const hide = () => {
      this.cloud.node.active = false
    }
    playOnce(this.cloud, 'dazhuanchang1', () =>
      playOnce(this.cloud, 'dazhuanchang2', () => playOnce(this.cloud, 'dazhuanchang3', hide)),
    )
  }
}
