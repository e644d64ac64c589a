import { Label, type Node, type Point, Skeleton, stopTweens, tween } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { type Role, showPictures } from '#modules/hero/heroLooks.ts'
import { playOnce } from '#utils/playOnce.ts'
import type { DrawnHero } from './messages.ts'

interface QualityArt {
  /** The ending of the names of its frames. */
  word: string
  /** The animation of its lights and of its breaking. */
  light?: string
  /** The skeleton that opens a pull whose best hero has this quality. */
  draw?: string
  /** The ending of the names of its conversion labels. */
  label?: string
}

const { blue, purple, orange, red } = GameEnum.RoleQualityEnum

export const QUALITY_ART: Readonly<Partial<Record<number, QualityArt>>> = {
  [blue]: { word: 'lan', light: 'Lan', draw: 'ChouKa2', label: '' },
  [purple]: { word: 'zhi', light: 'Zi', draw: 'ChouKa3', label: '2' },
  [orange]: { word: 'cheng', light: 'Huang', draw: 'ChouKa1', label: '3' },
  [red]: { word: 'red' },
}

const JOBS = ['jiashi', 'lishi', 'yaoshi', 'lieshou', 'shushi']
const LIGHTS = ['ChouKa_JieGuo_Guang_Xia', 'ChouKa_JieGuo_Guang_Shang']
const RISE = { way: 200, seconds: 0.56 }
const DARKEN_SECONDS = 0.3
export const OPAQUE = 255

export const essenceOf = ({ additemNumMap }: DrawnHero) => additemNumMap?.[ItemEnums.JINGPO] ?? 0

/** One pulled hero in the result window, from his dealing to what he turns into. */
export class ResultCard {
  readonly node: Node
  readonly role: Role
  readonly isDuplicate: boolean
  readonly essence: number
  readonly #art: QualityArt

  /** Lays the card out, unseen, below its place. */
  constructor(node: Node, role: Role, hero: DrawnHero, { x, y }: Point) {
    this.node = node
    this.role = role
    this.isDuplicate = !!hero.additemNumMap
    this.essence = essenceOf(hero)
    this.#art = QUALITY_ART[role.quality] ?? { word: 'lan' }
    stopTweens(node)
    node.place(x, y - RISE.way)
    for (const path of ['', 'tx_kuang', 'wz_soushen_yzhsp', 'mask']) node.need(path).opacity = 0
    for (const path of [...LIGHTS, 'ChouKa_JieGuo_SuiPian']) node.need(path).active = false
    node.need('wz_soushen_xin').opacity = this.isDuplicate ? 0 : OPAQUE
    this.#paint()
  }

  #paint(): void {
    const { node, role } = this
    const { word, label } = this.#art
    node.need('lb_name', Label).text = role.alias
    node.need('tx_kuang/lb', Label).text = role.debrisReturnNum
    showPictures(node, {
      bg: `ui/summon#dk_soushen_km${word}1`,
      nk: `ui/summon#dk_soushen_km${word}2`,
      img_role: `icon/${role.gacha}`,
      lab_icon: `ui/summon#icon_soushen_${JOBS[role.occupation - 1]}${word}`,
      tx_kuang: `ui/summon#${SceneModel.roledebrisKuang[role.quality]}`,
      'tx_kuang/tx': `icon/${role.fragment}`,
      wz_soushen_yzhsp: label === undefined ? '' : `ui/summon#wz_soushen_yzh${this.essence ? 'jp' : 'sp'}${label}`,
    })
  }

  /** A first hero of this quality is welcomed by a popup before his card appears. */
  get isWelcomed(): boolean {
    return !this.isDuplicate && this.role.quality > purple
  }

  reveal(): void {
    this.shine()
    this.node.opacity = OPAQUE
    tween(this.node).by(RISE.seconds, { y: RISE.way }, 'backOut').start()
  }

  shine(): void {
    const { light } = this.#art
    if (!light || this.role.quality < purple) return
    for (const path of LIGHTS) {
      this.node.need(path).active = true
      this.node.need(path, Skeleton).setAnimation(0, light, true)
    }
  }

  /** Shows what a duplicate has become: it darkens for essence, and breaks for fragments. */
  convert(): void {
    const { node } = this
    const shards = node.need('ChouKa_JieGuo_SuiPian', Skeleton)
    const showFragments = () => {
      shards.node.active = false
      node.need('tx_kuang').opacity = OPAQUE
    }
    node.need('wz_soushen_yzhsp').opacity = OPAQUE
    if (this.essence) tween(node.need('mask')).to(DARKEN_SECONDS, { opacity: OPAQUE }).start()
    else if (this.#art.light) playOnce(shards, this.#art.light, showFragments)
    else showFragments()
  }
}
