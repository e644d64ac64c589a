/*
 * Shows one side's strongholds on a field that the player drags sideways, and opens a stronghold's
 * details on a tap. The lists come from the model's mutualInfo: updateView requests them, the
 * first answer lays the field out through initMoveBg, and later ones redraw what is visible.
 * Dragging shifts the grounds and the role layer together, after which updateRole creates, shows
 * or hides stronghold nodes by their position. A countdown and the phase events keep the header
 * current and close the window when the duel is over.
 */
import { clone, Label, type Node, Sprite, stage, type TouchInfo } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { lookOf, strongholdPlaces } from './battlefield.ts'
import { DUEL_OVER, GuildDuelModel } from './GuildDuelModel.ts'
import { attacksLeftText, holderOf, showHolder, showStars } from './holders.ts'
import { type DuelSides, type DuelStrongholdRecord, Side } from './messages.ts'
import { Phase } from './rules.ts'
import { showStarRace } from './starRace.ts'

const MAX_TAP_DRIFT = 5
const HALF_STRONGHOLD = 75
/** The land in the distance moves so much slower. */
const DISTANCE = 30
const CLOUDS = { speed: 50, margin: 369 }
const SIDE_BUTTONS = [
  ['right/btn1', Side.OWN],
  ['right/btn2', Side.RIVAL],
] as const
const SIDE_COLORS = { shown: '#fff5d8', other: '#c8c2b8' }
const GROUNDS = { [Side.OWN]: 'dk_xmdj_wfbj', [Side.RIVAL]: 'dk_xmdj_dfbj' }

/** The strongholds of one guild on a long field, of which the screen shows a part. */
export class GuildDuelBattle extends UIBase {
  /**
   * Besides choosing a list, the side is a sign in the arithmetic: it multiplies the field's
   * position, its scale and the drag step.
   */
  private _dir: Side = Side.RIVAL
  private _isInit = false
  /** How far the field can be dragged. */
  private _moveDis = 0
  private _startX: number | undefined
  private readonly field = this.need('moveNode')
  private readonly roleMgr = this.need('moveNode/roleMgr')
  private readonly clouds = this.need('moveNode/yun')
  private readonly pattern = this.need('moveNode/roleMgr/stronghold')
  /** By the place in the line; only those that were on the screen once exist. */
  private readonly strongholds: Node[] = []
  /**
   * Where each ground lies before any dragging. The role layer has no entry and counts as 0.
   */
  private readonly restX = new WeakMap<Node, number>()

  override init(): void {
    this.followOthers()
    this.tap('title/btn_common_back', this.goBack)
    this.tap('left/btn1', () => UIMgr.show(UIEnums.GUILDDUELNOTICE))
    this.tap('left/btn2', () => UIMgr.show(UIEnums.GUILDDUELRANK))
    for (const [name, side] of SIDE_BUTTONS) this.tap(name, () => side !== this._dir && this.showSide(side))
    this.field.on('touchstart', this.startDrag, this)
    this.field.on('touchmove', this.drag, this)
    for (const end of ['touchend', 'touchcancel'] as const) this.field.on(end, this.endDrag, this)
    this.pattern.active = false
    this.strongholds[0] = this.pattern
    this.bindStronghold(this.pattern, 0)
  }

  override start(): void {
    this.hear('GUILDDUELPHASE', this.phaseChanged)
    this.hear('GUILDDUELGONE', this.hide)
    placeTitle(this.need('title'))
    this.need('left').x -= edgeShift()
    this.need('right').x += edgeShift()
    // Without the info getTime could only return PHASE_OVER, so the countdown waits for it.
    if (GuildDuelModel.activeInfo) this.startCountDown()
    else GuildDuelModel.sendActiveInfo().then(this.whileOpen(this.startCountDown))
    this.updateView()
  }

  private startCountDown(): void {
    this.schedule(this.countDown, 1)
    this.countDown()
  }

  override flushData(): void {
    this.updateView()
  }

  updateView(): void {
    GuildDuelModel.sendMutualInfo().then(
      this.whileOpen((sides: DuelSides) => {
        if (this._isInit) this.updateRole(true)
        else {
          this._isInit = true
          this.initMoveBg()
        }
        showStarRace(this.need('top'), sides)
        this.need('bottom/lab', Label).text = attacksLeftText(sides.challengeNum)
      }),
    )
  }

  private showSide(side: Side): void {
    this._dir = side
    // Before the first answer only the side is noted, and that answer then lays it out.
    if (this._isInit) this.initMoveBg()
  }

  /** Lays the shown side out from the start of its line. The rival's is mirrored. */
  initMoveBg(): void {
    const { _dir: side, field } = this
    field.width = stage.width
    // On a stage 1000 wide, side 1 starts the field at x 500 and runs it leftwards, as its scale
    // is -1; side -1 starts it at -500 and runs it rightwards.
    field.x = (stage.width / 2) * side
    field.scaleX = -side
    this.roleMgr.x = 0
    this.clouds.scaleX = -side
    this.clouds.x = stage.width / 2
    let length = 0
    for (const [index, ground] of this.grounds.entries()) {
      ground.need('', Sprite).src = `others/${GROUNDS[side]}${index ? 2 : 1}`
      // The first ground has the same scale as the field around it, so the two cancel and its
      // picture isn't mirrored on the screen.
      ground.scaleX = index ? 1 : -side
      // Grounds lie end to end and are placed by their centres: widths of 800 and 600 give x 400
      // and 1100, and a length of 1400.
      ground.x = length + ground.width / 2
      length += ground.width
      this.restX.set(ground, ground.x)
    }
    this._moveDis = stage.width - length
    // Without refresh, updateRole leaves active nodes as they are, so those of the side shown
    // before must be hidden first to be filled anew.
    for (const stronghold of this.strongholds) if (stronghold) stronghold.active = false
    this.updateRole()
    for (const [name, shown] of SIDE_BUTTONS) {
      this.need(`${name}/light`).active = shown === side
      this.need(`${name}/lb`).color = shown === side ? SIDE_COLORS.shown : SIDE_COLORS.other
    }
  }

  private get grounds(): Node[] {
    return this.field.children.filter(({ name }) => name.includes('bg'))
  }

  private get shownList(): readonly DuelStrongholdRecord[] {
    const { selfSHList, rivalSHList } = GuildDuelModel.mutualInfo ?? {}
    return (this._dir === Side.RIVAL ? rivalSHList : selfSHList) ?? []
  }

  /** Shows the strongholds that are on the screen; with `refresh` those that show already are drawn again. */
  updateRole(refresh = false): void {
    const half = stage.width / 2
    for (const [index, place] of strongholdPlaces.entries()) {
      // The position on the screen, with its centre at 0. With half 500, side 1, the layer at -100
      // and the place at 300, x is 500 - 200 = 300. Half a stronghold is then allowed for at
      // either edge, so a node shows while x lies between -575 and 575.
      const x = half * this._dir - this._dir * (this.roleMgr.x + place.x)
      const isOnScreen = x + HALF_STRONGHOLD > -half && x - HALF_STRONGHOLD < half
      const node = this.strongholds[index]
      // Places beyond the end of the list stay hidden, even when they are on the screen.
      if (!isOnScreen || !this.shownList[index]) {
        if (node) node.active = false
      } else if (refresh || !node?.active) this.initRoleData(index, node ?? this.addStronghold(index))
    }
  }

  private addStronghold(index: number): Node {
    const node = this.roleMgr.add(clone(this.pattern))
    this.strongholds[index] = node
    this.bindStronghold(node, index)
    return node
  }

  private bindStronghold(node: Node, index: number): void {
    let from = 0
    node.on('touchstart', ({ x }) => {
      from = x
    })
    node.on('touchend', ({ x }) => {
      // A release 5 or more sideways from where the touch began isn't a tap, so dragging the field
      // doesn't open a stronghold.
      if (Math.abs(x - from) < MAX_TAP_DRIFT) this.roleHandler(index)
    })
  }

  initRoleData(index: number, node: Node): void {
    const record = this.shownList[index]
    const place = strongholdPlaces[index]
    if (!record || !place) return
    const holder = holderOf(record)
    const { scale, nameSize } = lookOf(index)
    node.active = true
    node.place(place.x, place.y)
    node.z = -Math.round(place.y)
    const info = node.need('info')
    // Scaled like the field, so that the two mirrorings cancel and the texts stay readable.
    info.scaleX = -this._dir
    node.need('spine').scale = scale
    info.need('name', Label).size = nameSize
    info.need('name', Label).text = holder.name
    info.need('layout/fight', Label).text = DBMgr.formatNum(holder.fightValue)
    showStars(info, record.starNum)
    showHolder(node, holder)
  }

  private roleHandler(index: number): void {
    const record = this.shownList[index]
    if (!record) return
    if (GuildDuelModel.activeInfo?.status === Phase.SETTLING) TipMgr.langTip(2315 /* 对决已经结束 */)
    else UIMgr.dispatch(UIEnums.GUILDDUELINFO, 'GUILDDUELINFO', { id: record.uId, dir: this._dir })
  }

  // Dragging

  private startDrag({ x }: TouchInfo): void {
    this._startX = x
  }

  private drag({ x }: TouchInfo): void {
    // Without a start no drag is going on, and before the layout the grounds have no rest
    // positions to be held to.
    if (this._startX === undefined || !this._isInit) return
    const step = x - this._startX
    this._startX = x
    let moved = 0
    for (const part of [...this.grounds, this.roleMgr]) {
      const rest = this.restX.get(part) ?? 0
      // The field's scale is minus the side, so a step on the screen has to change its sign in the
      // same way for the parts inside.
      const wanted = part.x - step * this._dir
      // Holds a part between its rest and the full drag distance from it: with rest 400 and
      // _moveDis -400, a wanted 450 becomes 400 and a wanted -50 becomes 0.
      const x = Math.min(rest, Math.max(rest + this._moveDis, wanted))
      // Zero when the part was held back, so the distant land stops along with the field.
      moved = x === wanted ? step : 0
      part.x = x
    }
    this.updateRole()
    this.need('bg1').x += moved / DISTANCE
  }

  private endDrag(): void {
    this._startX = undefined
  }

  override update(dt: number): void {
    const edge = -(CLOUDS.margin + stage.width / 2)
    const clouds = this.clouds.children
    for (const cloud of clouds) cloud.x -= CLOUDS.speed * dt
    // At most one cloud is moved in a frame. It goes one width behind the cloud with the greatest
    // x, which keeps the row going without end.
    const passed = clouds.findLast(({ x }) => x < edge)
    const last = clouds.toSorted((one, other) => other.x - one.x)[0]
    if (passed && last) passed.x = last.x + last.width
  }

  // Phases

  readonly countDown = (): void => {
    // PHASE_OVER shows as 0 and leaves the window open until the next phase is known, while
    // DUEL_OVER closes it.
    const time = GuildDuelModel.getTime()
    this.need('top/time', Label).text = `剩余时间:${time}`
    if (time === DUEL_OVER) this.hide()
  }

  private phaseChanged(phase: number): void {
    if (phase === Phase.SETTLING) {
      // A further tick would write over the text set below. The countdown is a field, so this is
      // the very function that was scheduled.
      this.unschedule(this.countDown)
      this.need('top/time', Label).text = '战斗结算中'
    }
    this.updateView()
  }

  private goBack(): void {
    UIMgr.dispatch(UIEnums.GUILDDUEL, 'GUILDDUEL')
    this.hide()
  }
}
