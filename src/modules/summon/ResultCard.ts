import { Label, type Node, type Point, Skeleton, stopTweens, tween } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { showPictures } from '#modules/hero/heroLooks.ts'
import { playOnce } from '#utils/playOnce.ts'
import type { DrawnArtifact, DrawnHero, DrawResult } from './messages.ts'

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

/** All artifacts show the same. */
const ARTIFACT_PICTURE = 'icon/img_chouka_chiyoushenbing'
const JOBS = ['jiashi', 'lishi', 'yaoshi', 'lieshou', 'shushi']
const LIGHTS = ['ChouKa_JieGuo_Guang_Xia', 'ChouKa_JieGuo_Guang_Shang']
const RISE = { way: 200, seconds: 0.56 }
const DARKEN_SECONDS = 0.3
export const OPAQUE = 255

const isArtifactResult = (result: DrawResult): result is DrawnArtifact => 'addWeapon' in result

export const essenceOf = (result: DrawResult) => result.additemNumMap?.[ItemEnums.JINGPO] ?? 0

const artifactOf = ({ additemNumMap }: DrawnArtifact) => DBMgr.data.itemsDB[Object.keys(additemNumMap)[0] ?? 0]

export function qualityOf(result: DrawResult): number {
  const row = isArtifactResult(result) ? artifactOf(result) : DBMgr.data.RoleDB[result.roleId]
  return row?.quality ?? 0
}

/** One drawn hero or artifact in the result window, from his dealing to what he turns into. */
export class ResultCard {
  readonly node: Node
  /** The player had the hero already. */
  readonly isDuplicate: boolean
  readonly essence: number
  readonly #result: DrawResult
  readonly #quality: number
  readonly #art: QualityArt

  /** Lays the card out, unseen, below its place. */
  constructor(node: Node, result: DrawResult, { x, y }: Point) {
    this.node = node
    this.#result = result
    this.#quality = qualityOf(result)
    this.isDuplicate = !isArtifactResult(result) && !!result.additemNumMap
    this.essence = essenceOf(result)
    this.#art = QUALITY_ART[this.#quality] ?? { word: 'lan' }
    stopTweens(node)
    node.place(x, y - RISE.way)
    for (const path of ['', 'tx_kuang', 'wz_soushen_yzhsp', 'mask']) node.need(path).opacity = 0
    for (const path of [...LIGHTS, 'ChouKa_JieGuo_SuiPian']) node.need(path).active = false
    this.#paint()
  }

  #paint(): void {
    const { node } = this
    const { word } = this.#art
    const isArtifact = isArtifactResult(this.#result)
    node.need('wz_soushen_xin').opacity = this.isDuplicate || isArtifact ? 0 : OPAQUE
    node.need('lab_icon').active = !isArtifact
    showPictures(node, { bg: `ui/summon#dk_soushen_km${word}1`, nk: `ui/summon#dk_soushen_km${word}2` })
    if (isArtifactResult(this.#result)) this.#paintArtifact(this.#result)
    else this.#paintHero(this.#result)
  }

  #paintArtifact(result: DrawnArtifact): void {
    this.node.need('lb_name', Label).text = artifactOf(result)?.name ?? ''
    showPictures(this.node, { img_role: ARTIFACT_PICTURE })
  }

  #paintHero({ roleId }: DrawnHero): void {
    const { node } = this
    const { word, label } = this.#art
    const role = DBMgr.data.RoleDB[roleId]
    if (!role) return
    node.need('lb_name', Label).text = role.alias
    node.need('tx_kuang/lb', Label).text = role.debrisReturnNum
    showPictures(node, {
      img_role: `icon/${role.gacha}`,
      lab_icon: `ui/summon#icon_soushen_${JOBS[role.occupation - 1]}${word}`,
      tx_kuang: `ui/summon#${SceneModel.roledebrisKuang[role.quality]}`,
      'tx_kuang/tx': `icon/${role.fragment}`,
      wz_soushen_yzhsp: label === undefined ? '' : `ui/summon#wz_soushen_yzh${this.essence ? 'jp' : 'sp'}${label}`,
    })
  }

  /** An artifact, and a first hero of this quality, is welcomed by a popup before the card appears. */
  get isWelcomed(): boolean {
    return isArtifactResult(this.#result) || (!this.isDuplicate && this.#quality > purple)
  }

  welcome(): void {
    if (isArtifactResult(this.#result)) TipMgr.newWeaponTip(artifactOf(this.#result)?.id ?? 0)
    else TipMgr.newheroTip(this.#result.roleId)
  }

  reveal(): void {
    this.shine()
    this.node.opacity = OPAQUE
    tween(this.node).by(RISE.seconds, { y: RISE.way }, 'backOut').start()
  }

  shine(): void {
    const { light } = this.#art
    if (!light || this.#quality < purple) return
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
