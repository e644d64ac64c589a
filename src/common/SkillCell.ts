import { marks, type Node, stage, type TouchInfo } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { FightGuideMgr } from '#managers/FightGuideMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { LessonCards } from '#managers/lesson/kinds.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { playSound } from '#scene/fighter/sounds.ts'
import type { EventName, Events, Num } from '#types'
import { int, num } from '#utils/num.ts'
import { pickCard } from './conveyor/autoPlay.ts'
import { type CardHero, isHeroCard, skillOfRun } from './conveyor/cards.ts'
import { type CardFace, Dealer } from './conveyor/Dealer.ts'
import { Pointer } from './conveyor/Pointer.ts'
import { isAutoOnly, mayClear } from './conveyor/permission.ts'
import { Strip } from './conveyor/Strip.ts'
import { TeamWatch } from './conveyor/TeamWatch.ts'
import { SkillIcon } from './SkillIcon.ts'
import { SktBase } from './SktBase.ts'

const MAX_CARDS = 9
const OPENING_CARDS = 5
/** Seconds of game time: between cards that are dealt together, between periodic ones at least, and of a motion step. */
const DEAL_GAP = 0.2
const MIN_PERIOD = 0.1
const STEP = 0.02
const TRIPLE_SOUND = 3004
/** The effects' animations by the type of a hero's card, and their place among the cards' nodes. */
const EFFECT_NAMES = ['lv', 'lan', 'huang']
const EFFECT_Z = 50
/** What the tutorial is told when the first card of a hero, and the first of another kind, has come to rest. */
const FIRST_HERO_CARD = [GuideTrigger.FIRST_CARD]
const FIRST_SPECIAL_CARD = [GuideTrigger.FIRST_TALENT_CARD, GuideTrigger.TALENT_CARD]

/**
 * The conveyor of skill cards, the player's whole input in a fight. It deals the cards of one line-up, slides them to the
 * right end of its strip, and turns a tap into "SKILLCLEAR" for the run of one to three equal cards that was tapped.
 */
export class SkillCell {
  readonly camp: number
  /** The line-up, by which the cards have their types. */
  battleList: string[] = []
  heroMap: ById<CardHero> = {}
  captainid: Num = 0
  /** No periodic cards and, outside lessons, no taps. */
  stop = false
  /** No periodic cards. */
  locked = false
  /** False: no taps, not even auto play's. */
  canclear = true
  iconScale = 1
  /** The prologue waits for its cards to come to rest. */
  prefaceIcon = false
  /** Heroes whose cards cast nothing. */
  _silent: ById<boolean> = {}
  /** Factor of the period: effects make cards come faster. */
  _creatscale = 1
  /** Seconds between two cards. */
  readonly creatTime = num(DBMgr.data.AttributeParamDB.BASE_BALL_SPEED?.value) / 1000

  readonly #strip = new Strip()
  readonly #dealer = new Dealer(this)
  readonly #pointer = new Pointer(this.#strip)
  readonly #team = new TeamWatch(this)
  readonly #releases: (() => void)[] = []
  private _node: Node
  private _auto = false
  private _pauseauto = false
  private _passtime = 0
  /** Motion time that is not yet spent in steps. */
  private _dt = 0
  private _clearcount = 0
  #previous = { pid: 0, pnum: 0 }
  private _firstskill = false
  private _firstsp = false
  #dealTimers: number[] = []

  // What the conveyor hears from its heroes and from the guides
  readonly createSkillIcon = this.#team.createSkillIcon.bind(this.#team)
  readonly playerDie = this.#team.playerDie.bind(this.#team)
  readonly canSkillChange = this.#team.canSkillChange.bind(this.#team)
  readonly createTalent = this.#team.createTalent.bind(this.#team)
  readonly changeCreatTime = this.#team.changeCreatTime.bind(this.#team)
  readonly changeClearType = this.#team.changeClearType.bind(this.#team)
  readonly getSkillIcon = this.#pointer.getSkillIcon.bind(this.#pointer)

  constructor(node: Node, camp: number) {
    this._node = node
    this.camp = camp
    this.#hear('CREATESKILLICON', this.createSkillIcon)
    this.#hear(this.isOwn ? 'PLAYERDIE' : 'ENEMYDIE', this.playerDie)
    this.#hear('CANSKILLCHANGE', this.canSkillChange)
    this.#hear('CREATETALENTICON', this.createTalent)
    this.#hear('CHANGECREATTIME', this.changeCreatTime)
    this.#hear('CHANGECLEARTYPE', this.changeClearType)
    if (this.isOwn) this.#hear('GETSKILLICON', this.getSkillIcon)
  }

  #hear<K extends EventName>(event: K, run: (...values: Events[K]) => void): void {
    MsgMgr.on(event, run, this)
    this.#releases.push(() => MsgMgr.off(event, run, this))
  }

  /** For a conveyor that is dropped: it hears and deals nothing more. */
  release(): void {
    this.clear()
    this.#pointer.cancel()
    for (const release of this.#releases.splice(0)) release()
  }

  get isOwn(): boolean {
    return this.camp === CampEnums.SELFCAMP
  }

  /** From the right end, where the oldest one lies. */
  get _icons(): readonly SkillIcon[] {
    return this.#strip.cards
  }

  set node(node: Node) {
    this._node = node
  }

  set sx(origin: number) {
    this.#strip.origin = origin
  }

  get auto(): boolean {
    return this._auto
  }

  set auto(on: boolean) {
    this._auto = on
    this.#autoPass()
  }

  /** Holds auto play without switching it off. */
  get pauseauto(): boolean {
    return this._pauseauto
  }

  set pauseauto(held: boolean) {
    this._pauseauto = held
    this.#autoPass()
  }

  /** Weighs the heroes' cards; call it once line-up and captain are set. */
  initPros(): void {
    this.#dealer.makeTickets()
  }

  init(): void {
    this.#dealer.resetCounts()
    this._clearcount = 0
    this.#previous = { pid: 0, pnum: 0 }
    this._passtime = 0
    this._dt = 0
    this._firstskill = true
    this._firstsp = true
  }

  /** Deals the opening cards; after the last of them the conveyor runs. */
  start(): void {
    this.init()
    this.stop = true
    this.#dealer.rewindScript()
    this.#pointer.cancel()
    if (FightGuideMgr.dealsCards(LessonCards.SCRIPTED)) this.#dealScripted()
    else {
      this.#deal(OPENING_CARDS, () => {
        this.stop = false
      })
    }
  }

  /** Empties the strip. Cards that were still to come don't. */
  clear(): void {
    for (const timer of this.#dealTimers.splice(0)) TickerMgr.clearTimeout(timer)
    this.#strip.remove(this.#strip.cards)
    this._creatscale = 1
  }

  /** One frame, in seconds of game time. */
  update(dt: number): void {
    if (!this.stop) {
      this._passtime += dt
      const period = Math.max(MIN_PERIOD, this.creatTime * this._creatscale)
      if (this._passtime >= period) {
        this._passtime -= period
        if (!this.locked && !FightGuideMgr.dealsCards(LessonCards.SCRIPTED)) this.createIcon()
      }
    }
    for (this._dt += dt; this._dt >= STEP; this._dt -= STEP) this.#step()
  }

  /** Deals a card of this hero, or of a drawn one. */
  createIcon(wanted: Num = 0): void {
    if (this._icons.length >= MAX_CARDS || !SceneModel.running) return
    const hero = this.#dealer.nextHero(wanted)
    const row = DBMgr.data.RoleDB[hero]
    if (!row) return
    const own = { skill: row.activeSkillLvGroupId[0] ?? 0, type: this.battleList.indexOf(hero) + 1 }
    const card = this.addCard(this.isOwn ? this.#dealer.borrow(own, hero) : own, hero)
    card.clearType = this.#team.clearTypeOf(hero)
    card.herodata = this.heroMap[hero]
    card.gray = this.#team.isDown(hero)
  }

  /** Sends a card onto the strip from the screen's left edge, however full the strip is. */
  addCard({ skill, type, tempId }: CardFace, hero: Num): SkillIcon {
    const card = SkillIcon.create(skill, type, int(hero), this.camp, tempId)
    card.parent = this._node
    card.iconScale = this.iconScale
    // a strip that is drawn small holds slots beyond that edge
    card.x = Math.min(-stage.width / 2, this.#strip.nextSlotX - 1)
    card.silent = this._silent[hero] ?? false
    for (const node of [card.icon, card.touchNode]) node.on('touchend', touch => this.iconHandler(card, touch))
    this.#strip.cards.push(card)
    return card
  }

  #deal(count: number, done?: () => void): void {
    for (let k = 1; k <= count; k++) {
      const dealOne = () => {
        this.createIcon()
        if (k === count) done?.()
      }
      this.#dealTimers.push(TickerMgr.setTimeout(k * DEAL_GAP, dealOne))
    }
  }

  /** A scripted lesson says how many cards come at the start and after each clear. */
  #dealScripted(): void {
    const entry = FightGuideMgr.first?.iconparams[this._clearcount]
    if (entry) this.#deal(Math.max(1, int(entry[1])))
  }

  #step(): void {
    const strip = this.#strip
    let moved = false
    // auto play may shorten the strip under this walk, and a cast may lengthen it
    for (let index = 0, length = strip.cards.length; index < length; index++) {
      const card = strip.cards[index]
      if (!card || strip.isSettled(index)) continue
      moved = true
      if (strip.slide(card, index)) this.#linkCard(card, index)
    }
    if (moved || !this.prefaceIcon) return
    this.prefaceIcon = false
    MsgMgr.emit('PREFACESKILLICON')
  }

  #linkCard(card: SkillIcon, index: number): void {
    const triple = this.#strip.link(index)
    if (triple) {
      for (const one of triple) one.showEffect()
      this.#showEffect('sanlian', triple)
      playSound(TRIPLE_SOUND)
    }
    this.#autoPass()
    if (!this.isOwn) return
    const ofHero = isHeroCard(card.type)
    if (!(ofHero ? this._firstskill : this._firstsp)) return
    if (ofHero) this._firstskill = false
    else this._firstsp = false
    for (const moment of ofHero ? FIRST_HERO_CARD : FIRST_SPECIAL_CARD) GuideMgr.trigger(moment)
  }

  #showEffect(name: string, cards: readonly SkillIcon[]): void {
    // nobody sees the strip of an opponent
    if (!this._node.activeInTree) return
    for (const { x, y, type } of cards) {
      const effect = this._node.add(SktBase.create(`effect/${name}`, false, EFFECT_NAMES[type - 1]))
      effect.place(x, y)
      effect.z = EFFECT_Z
    }
  }

  #autoPass(): void {
    if (!this._auto || this._pauseauto) return
    const card = pickCard(this.#strip, ({ roleid }) => !this._silent[roleid] && this.#team.mayCast(roleid))
    if (card) this.iconHandler(card)
  }

  /** A tap on a card: the player's, one that a guide sent on, or without a touch auto play's. */
  iconHandler(card: SkillIcon, touch?: TouchInfo): void {
    if (touch && isAutoOnly(true)) return
    if (!this.canclear || !mayClear(this.stop, touch !== undefined && marks(touch).guide === true)) return
    if (SceneModel.preface) MsgMgr.emit('PREFACEGUIDEEND')
    const run = this.#strip.runOf(card)
    if (!run) return
    this._clearcount++
    this.#showEffect('xiaochu', run)
    this.#strip.remove(run)
    if (!this._silent[card.roleid]) this.#cast(card, run.length)
  }

  #cast(card: SkillIcon, length: number): void {
    const { herodata, type, roleid, tempId } = card
    const previous = this.#previous
    this.#previous = { pid: roleid, pnum: length }
    const skillid = skillOfRun(card, length)
    MsgMgr.emit('SKILLCLEAR', { herodata, type, skillid, num: length, roleid, ...previous, camp: this.camp, tempId })
    if (this.isOwn) FightGuideMgr.clearnum += length
    if (FightGuideMgr.dealsCards(LessonCards.SCRIPTED)) this.#dealScripted()
  }
}
