import { fontFiles, ink, text } from '#art/style.ts'
import { pieces } from '#common/item/pieces.tsx'
import { Button, Label, make, Node, Sprite } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { HeroInfo } from '#managers/tip/events.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { num } from '#utils/num.ts'
import { showImage } from '#utils/showImage.ts'

const SIZE = 90
/** Scaled and off the middle as it is, the cover just reaches all edges of the head. */
const COVER_SIZE = 77

/** Frame and label of those who are no heroes. */
const kinds: Readonly<Partial<Record<number, readonly [frame: string, label?: string]>>> = {
  [CampEnums.BOSS]: ['quality06', 'dk_common_soulinguai2'],
  [CampEnums.ELITEMONSTER]: ['quality05', 'dk_common_jingyingguai2'],
  [CampEnums.MONSTER]: ['quality01'],
}

/** The small portrait of a hero or a monster. What is not set anew stays as it is when the head shows somebody else. */
export class RoleHeadView extends Node {
  /** What the holder knows of this one; a tap hands it on. */
  data: HeroInfo | undefined

  readonly #button = this.use(Button)
  readonly #frame = this.#picture()
  readonly #portrait = this.#picture(0, 0, 0.85)
  readonly #raceBack = this.#picture(-28, 16)
  readonly #kind = this.#picture(0, -40)
  readonly #job = this.#picture(-28, 29, 0.7)
  readonly #race = this.#picture(-28, 2)
  readonly #level = this.add(new Node('lv')).use(Label, { font: fontFiles.serif, size: 18, outline: '#000000' })
  /** Made when they are first needed. */
  #stars: Node | undefined
  #clear: Node | undefined
  #today: Node | undefined
  #cover: Node | undefined

  #role: Row<'RoleDB'> | undefined
  #lv: Num = 0
  #starLv: Num = 0

  constructor() {
    super('HeroView')
    this.resize(SIZE, SIZE)
    this.#button.enabled = false
    this.on('click', this.#showHeroTip, this)
    // the text stands above its place, clear of the face
    this.#level.node.anchor(1, -0.2)
    this.#level.node.place(40, 14)
    this.#level.node.color = text.onInk
  }

  static create(): RoleHeadView {
    return ObjectPool.shift<RoleHeadView>('RoleHeadView') ?? new RoleHeadView()
  }

  #picture(x = 0, y = 0, scale = 1): Sprite {
    const node = this.add(new Node())
    node.place(x, y)
    node.scale = scale
    return node.use(Sprite)
  }

  #mark(frame: string, x: number, y: number, scale: number): Node {
    const { node } = this.#picture(x, y, scale)
    node.need('', Sprite).src = frame
    return node
  }

  show(id: Num, lv?: Num, starLv?: Num): void {
    this.id = id
    this.lv = lv
    this.starLv = starLv
  }

  get roleDB(): Row<'RoleDB'> | undefined {
    return this.#role
  }

  get id(): number {
    return this.#role?.id ?? 0
  }

  set id(id: Num) {
    const role = DBMgr.data.RoleDB[id]
    this.#role = role
    if (!role) {
      console.warn(`找不到道具：${id}`)
      return
    }
    const { objectType, quality, icon, racialType, occupation } = role
    const hero = objectType === CampEnums.PLAYER
    const [frame, label] = hero ? [`quality0${quality}`] : (kinds[objectType] ?? [])
    put(this.#frame, frame)
    put(this.#kind, label)
    showImage(this.#portrait, `icon/${icon}`)
    put(this.#raceBack, hero ? 'dk_common_zhongzu' : undefined)
    put(this.#job, hero ? SceneModel.jobs[occupation] : undefined)
    put(this.#race, (hero ? SceneModel.zis : SceneModel.racialTypeImg)[racialType])
    this.#race.node.scale = hero ? 1 : 0.7
    this.#race.node.place(hero ? -28 : -31, hero ? 5 : 31)
  }

  get lv(): Num {
    return this.#lv
  }

  /** 0 shows none, and the last level is still known. */
  set lv(lv: Num | undefined) {
    const shown = num(lv) > 0
    this.#level.node.active = shown
    if (!lv || !shown) return
    this.#lv = lv
    this.#level.text = `${lv}${DBMgr.getLang(1000 /* 级 */)}`
  }

  get starLv(): Num {
    return this.#starLv
  }

  /** From the seventh on, stars change their colour. */
  set starLv(stars: Num | undefined) {
    this.#starLv = stars ?? 0
    const count = num(stars)
    if (count) this.#stars ??= this.add(make(pieces.stars), this.#level.node.index)
    if (!this.#stars) return
    this.#stars.active = count > 0
    if (count) GameTool.heroStar(this.#stars.need('row'), count)
  }

  /** A tap tells about the hero or the monster. */
  get showTip(): boolean {
    return this.#button.enabled
  }

  set showTip(tells: boolean) {
    this.#button.enabled = tells
  }

  #showHeroTip(): void {
    const { data, id, lv, starLv } = this
    if (!this.#role) return
    const known = data ?? { id, lv: num(lv), starLv: num(starLv) }
    if (this.#role.objectType === CampEnums.PLAYER) TipMgr.heroInfoTip(known)
    else TipMgr.MonsterInfoTip(known)
  }

  /** How the hero's cards are cleared, written downwards; set it after the id. */
  set heroFeatureTag(shown: boolean) {
    if (shown) this.#clear ??= this.#clearTag()
    if (!this.#clear) return
    this.#clear.active = shown
    const word = SceneModel.battleSymbol(this.#role?.battleSymbol[0] ?? 0)
    if (shown) this.#clear.need('nameLbl', Label).text = word ?? ''
  }

  #clearTag(): Node {
    const tag = this.#mark('ui/public#dk_common_sanxiaodi', 30, 3, 1)
    tag.index = this.#race.node.index
    const label = tag.add(new Node('nameLbl'))
    label.anchor(0.5, 1)
    label.y = 31
    label.width = 16
    label.color = text.onInk
    label.use(Label, { font: fontFiles.serif, size: 16, lineHeight: 16, fit: 'wrap' })
    return tag
  }

  set todayTagActive(shown: boolean) {
    if (shown) this.#today ??= this.#mark('ui/HunDun#bq_hdmk_jinri', 0, -40, 1.25)
    if (this.#today) this.#today.active = shown
  }

  /** Dims a head that does not count now. */
  set maskVisible(shown: boolean) {
    if (shown) this.#cover ??= this.#darkCover()
    if (this.#cover) this.#cover.active = shown
  }

  #darkCover(): Node {
    const cover = this.#mark('ui/public#quality06', -3, -2, 1.25)
    cover.need('', Sprite).natural = false
    cover.resize(COVER_SIZE, COVER_SIZE)
    cover.color = ink.black
    cover.opacity = 160
    return cover
  }

  set nodeScale(scale: number) {
    this.scale = scale
  }
}

function put(sprite: Sprite, frame: string | undefined): void {
  sprite.node.active = frame !== undefined
  if (frame) sprite.src = `ui/public#${frame}`
}
