/*
 * Builds the popups of the map's screen and sends a tapped node to the one for its event kind.
 * Fights and hires first ask the server who is there and open when the reply comes; the other
 * kinds in the table open at once. The done callback travels along to the panel, which calls it
 * with the reply once the node has been answered. The hero list and the blessings are not events,
 * so closeEvents() leaves them open.
 */
import type { Node } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { EventKind } from '../EventKind.ts'
import type { NodeEvent } from '../messages.ts'
import type { Done } from './EventPanel.ts'
import { PenglaiBaoxiangTip } from './PenglaiBaoxiangTip.ts'
import { PenglaiDaojuTip } from './PenglaiDaojuTip.ts'
import { PenglaiFightTip } from './PenglaiFightTip.ts'
import { PenglaiGuyongTip } from './PenglaiGuyongTip.ts'
import { PenglaiHeroList } from './PenglaiHeroList.ts'
import { PenglaiQianghua } from './PenglaiQianghua.ts'
import { PenglaiShopTip } from './PenglaiShopTip.ts'
import { PenglaiTip } from './PenglaiTip.ts'

/** What is known of a tapped node, and whether its event can be answered. */
interface Tapped {
  /**
   * Its id is the tapped node, which differs from nodeId unless the piece stands on it.
   */
  entry: NodeEvent
  /** The piece's own node. */
  nodeId: number
  stamina: number
  /**
   * Decides whether the panel shows its answer button; a barrier ignores it.
   */
  active: boolean
  done: Done
}

/** The panels of the map's screen, each made once on its own node. */
export class PenglaiPanels {
  readonly heroes: PenglaiHeroList
  readonly blessings: PenglaiQianghua
  readonly #fight: PenglaiFightTip
  readonly #chest: PenglaiBaoxiangTip
  readonly #hire: PenglaiGuyongTip
  readonly #choice: PenglaiDaojuTip
  readonly #shop: PenglaiShopTip
  readonly #plain: PenglaiTip
  readonly #root: Node

  constructor(root: Node) {
    this.#root = root
    this.#fight = new PenglaiFightTip(root.need('lanluyaosou'))
    this.#chest = new PenglaiBaoxiangTip(root.need('baoxiang'))
    this.#hire = new PenglaiGuyongTip(root.need('guyongdian'))
    this.#choice = new PenglaiDaojuTip(root.need('qianghuadaoju'))
    this.#shop = new PenglaiShopTip(root.need('shop'))
    // This 'fuhuo' lies under the root; the one in PenglaiHeroList is a child of that panel's own
    // node.
    this.#plain = new PenglaiTip(root.need('fuhuo'))
    this.heroes = new PenglaiHeroList(root.need('hero'))
    this.blessings = new PenglaiQianghua(root.need('daoju'))
  }

  /** By the event's kind; the others open nothing. */
  readonly #openers: Readonly<Partial<Record<number, (tapped: Tapped) => void>>> = {
    // Here nodeId is the tapped node, renamed from entry.id, and not the piece's node from Tapped.
    // The table is set up before the constructor's body runs, so its functions may touch the
    // panels only when called.
    [EventKind.FIGHT]: ({ entry: { id: nodeId, eventId, lineupId = 0 }, stamina, active, done }) =>
      this.#askPeople(nodeId, ({ monsterMap }) =>
        this.#fight.updateView({ monsterMap, eventId, lineupId, nodeId, stamina }, active, done),
      ),
    [EventKind.HIRE]: ({ entry: { id: nodeId, eventId }, active, done }) =>
      this.#askPeople(nodeId, ({ monsterMap }) => this.#hire.updateView({ monsterMap, eventId, nodeId }, active, done)),
    [EventKind.CHEST]: ({ entry, active, done }) => this.#chest.updateView(entry, active, done),
    [EventKind.STRENGTHEN]: ({ entry, active, done }) => this.#choice.updateView(entry, active, done),
    // The shop needs both nodes, as it sells only when they are the same.
    [EventKind.SHOP]: ({ entry, nodeId, active, done }) => this.openShop(entry, nodeId, active, done),
    // A barrier can be read but not answered, whatever the tap says.
    [EventKind.BARRIER]: ({ entry, done }) => this.#plain.updateView(entry, false, done),
    ...Object.fromEntries(
      [EventKind.SPRING, EventKind.SHRINE, EventKind.GATE, EventKind.DEW, EventKind.CAVE].map(kind => [
        kind,
        ({ entry, active, done }: Tapped) => this.#plain.updateView(entry, active, done),
      ]),
    ),
  }

  closeEvents(): void {
    const ofEvents = [this.#fight, this.#chest, this.#hire, this.#choice, this.#shop, this.#plain]
    // close() rather than hide(): hide() would make an open shop ask whether to leave.
    for (const panel of ofEvents) panel.close()
  }

  open(kind: number, tapped: Tapped): void {
    this.#openers[kind]?.(tapped)
  }

  openShop(data: NodeEvent, nodeId: number, active: boolean, done: Done): void {
    this.#shop.updateView({ data, nodeId }, active, done)
  }

  /** The guards of a node, or who can be hired there. */
  #askPeople(nodeId: number, show: (reply: { monsterMap: PenglaiPeople }) => void): void {
    Http.send(12004, { nodeId }, reply => {
      // The screen may be gone when the reply comes, and its panels with it.
      if (this.#root.valid) show(reply)
    })
  }
}

/**
 * Derived from the fight panel's parameter, so the two cannot drift apart.
 */
type PenglaiPeople = Parameters<PenglaiFightTip['updateView']>[0]['monsterMap']
