import { type Node, Skeleton } from '#engine'
import { Lifetime } from '#koru/ticker/Lifetime.ts'
import type { TimerId } from '#koru/ticker/TimeMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { lastGoalWithTip } from '#modules/activity/clearanceTip.ts'
import type { QuickBattleReply } from '#modules/mainpanel/idleIncome.ts'
import { GameTool } from '#utils/GameTool.ts'

/** Factors of the ground's speed. */
export const Pace = { STAND: 0, MARCH: 1, FAST: 3 } as const

type Timer = '_starttime' | '_atktime' | '_createtime' | '_fasttime' | '_chaptertime' | '_bubbletime'

/** The nodes and the state of the idle strip. What is done with them lies in this folder, by topic. */
export class StripState {
  /** The main screen's root. */
  readonly _node: Node
  readonly view: Node
  /** The lower half: the ground with its two tiles, and on `content` the fighters and their effects. */
  readonly field: Node
  readonly content: Node
  readonly _floor: readonly Node[]
  readonly clouds: Skeleton
  readonly spirit: Skeleton
  /** The hand scroll, and on it the map, which holds the markers, the boxes and the avatar. */
  readonly scroll: Node
  readonly map: Node
  readonly avatar: Node
  readonly chapters: Node
  readonly bottom: Node
  /** Wall-clock timers that outlast a fight and end with the main screen. */
  readonly timers: Lifetime

  _isShow = false

  /** Pixels a second at the pace of the march, and the width of a tile of the ground. */
  readonly _speed = 400
  readonly _width = 1600
  readonly _half = 800
  /** The pace, and the one that was last announced. */
  _moveSpeed: number = Pace.STAND
  _state: number = Pace.STAND
  /** The group is beaten, and the next one is on its way. */
  _enemyalldie = false
  /** The team's pictures are there, so it can appear as one. */
  isTeamPainted = false
  /** The fast run of a quick battle plays: its reply, and the nodes that go when it ends. */
  _fast = false
  _fastreward: QuickBattleReply | undefined
  fastRunNodes: Node[] = []
  /** How much further from the heroes the monsters stop. */
  _vx = 0
  /** How much idle income has gathered, from 1 to 4; known once the server has answered. */
  _step: number | undefined
  /** Seconds since the last poll, until the next line of the spirit, and until the main tasks' bubble. */
  _passtime = 0
  _talktime = 0
  _maintalktime = 0

  /** Pending timers: start of the march, next attack, next group, end of the fast run, chapter flight, bubble's end. */
  _starttime: TimerId | undefined
  _atktime: TimerId | undefined
  _createtime: TimerId | undefined
  _fasttime: TimerId | undefined
  _chaptertime: TimerId | undefined
  _bubbletime: TimerId | undefined

  /** The chapter on the map, from 0 on. */
  _chapterindex = -1
  /** Where the avatar stands: behind the player's checkpoint while a walk, a chapter or an old box waits. */
  _curCheckpointId = 0
  /** The checkpoint for which the map was drawn, or to which the avatar is walking. */
  drawnCheckpointId = 0
  /** The walk to the next map point is pending. */
  _nextplot = false
  /** The fight button starts that walk or the next chapter. */
  _next = false
  fightBtnState: 'zhandou' | 'xiayizhang' = 'zhandou'
  /** The chapter is changing. */
  _tranform = false
  /** Main heroes whose level is high enough for the checkpoint. */
  _mainHeroCount = 0
  /** Under this key the device remembers that a new chapter waits. */
  readonly _passkey = `veyrapass${UserModel.instance.uId}`
  /** Until this checkpoint is passed, the fight button tells of the clearance event. */
  readonly maxCheckpointIdShow = lastGoalWithTip()

  #blocksInput = false

  constructor(root: Node) {
    this._node = root
    this.view = root.need('hangup')
    this.field = this.view.need('fight')
    this.content = this.field.need('content')
    this._floor = [this.field.need('qianjing1'), this.field.need('qianjing2')]
    this.clouds = this.field.need('yun', Skeleton)
    this.spirit = this.field.need('UI_linger', Skeleton)
    this.scroll = this.view.need('scroll')
    this.map = this.scroll.need('mask/bg')
    this.avatar = this.map.need('my')
    this.chapters = this.view.need('chapters')
    this.bottom = root.need('bottom')
    this.timers = this.view.use(Lifetime)
  }

  /** Writing false lets the next `show` run in full. */
  get isShow(): boolean {
    return this._isShow
  }
  set isShow(shown: boolean) {
    this._isShow = shown
  }

  /** No real fight has the stage; one that runs unattended doesn't count. */
  get isFree(): boolean {
    return !SceneModel.isWatchingFight()
  }

  get isLive(): boolean {
    return this.view.active && this.isFree
  }

  /** Others cover the screen too: the strip lifts only the cover that it has laid. */
  set blocksInput(blocks: boolean) {
    if (blocks !== this.#blocksInput) GameTool.allMask = blocks
    this.#blocksInput = blocks
  }

  /** Starts one of the timers anew. */
  startTimer(timer: Timer, delay: number, run: () => void): void {
    this.cancelTimers(timer)
    this[timer] = this.timers.after(delay, () => {
      this[timer] = undefined
      run()
    })
  }

  cancelTimers(...timers: Timer[]): void {
    for (const timer of timers) {
      this.timers.cancel(this[timer])
      this[timer] = undefined
    }
  }
}
