/*
 * Lists the player's pieces that match a vessel type and the chosen filter. The owner opens it
 * with a type and may call refresh at any time. While the node is hidden or the prefab still
 * loads, refresh just remembers the type; the load's callback then uses it, so a picker opened
 * early fills itself later.
 */
import { type Asset, type Node, ScrollView, Sprite } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { MinghunItem } from './MinghunItem.ts'
import { frameOf } from './pages.ts'
import { pieceRowOf } from './vesselRules.ts'

const CELL = 'prefab/minghun/MinghunItem'

/** The main attributes that each filter lets through; the first takes any. */
export const FILTERS: readonly { caption: string; attributes?: readonly string[] }[] = [
  { caption: '全部' },
  { caption: '攻击', attributes: ['atk'] },
  { caption: '防御', attributes: ['physicsDef', 'magicDef'] },
  { caption: '暴击', attributes: ['crit'] },
  { caption: '治疗', attributes: ['recoveryEffect'] },
  { caption: '生命', attributes: ['hp'] },
]

/** The list of the player's pieces that fit one type of vessel. */
export class PiecePicker {
  readonly #node: Node
  #cell: Asset<'prefab'> | undefined
  #filter = 0
  #type = 0

  constructor(node: Node) {
    this.#node = node
    for (const filter of FILTERS.keys()) this.#button(filter).on('touchend', () => this.#choose(filter))
    node.need('culture_img_unclock').on('touchend', () => this.close())
    ResMgr.loadPrefab(CELL, prefab => {
      // The node may be gone by the time the prefab arrives.
      if (!node.valid) return
      // the picker holds the prefab, also while it has no cells
      ResMgr.loadCmp(CELL, node, prefab)
      this.#cell = prefab
      this.refresh(this.#type)
    })
  }

  open(type: number): void {
    this.#node.active = true
    this.refresh(type)
  }

  close(): void {
    this.#node.active = false
  }

  /** Lists the pieces anew, if it is open. */
  refresh(type: number): void {
    this.#type = type
    if (!this.#node.active || !this.#cell) return
    const { content } = this.#node.need('scrollView', ScrollView)
    const { attributes } = FILTERS[this.#filter] ?? {}
    const pieces = Object.values(UserModel.instance.itemEquipMap).filter(piece => {
      const row = pieceRowOf(piece)
      // Just the first main attribute counts: the third filter lets magicDef through but not hp.
      // The first filter has no attributes, so the fallback is true. A piece without a row never
      // matches the type.
      return row?.type === type && (attributes?.includes(row.attritube[0]?.[0] ?? '') ?? true)
    })
    for (const filter of FILTERS.keys()) {
      const frame = filter === this.#filter ? 'btn_mh_down_shuaixuan' : 'btn_mh_up_shuaixuan'
      this.#button(filter).need('', Sprite).src = frameOf(frame)
    }
    content.clear()
    for (const piece of pieces) content.add(ResMgr.instantiatePrefab(this.#cell)).need('', MinghunItem).data = piece
    this.#node.need('dk_common_juese').active = !pieces.length
  }

  #button(filter: number): Node {
    // Filters count from 0 and buttons from 1: filter 2 belongs to btn3.
    return this.#node.need(`shuaixuan/btn${filter + 1}`)
  }

  #choose(filter: number): void {
    if (filter === this.#filter) return
    this.#filter = filter
    this.refresh(this.#type)
    // Done for a new filter and not in refresh, which also runs after a piece was embedded.
    this.#node.need('scrollView', ScrollView).scrollTo({ y: 0 })
  }
}
