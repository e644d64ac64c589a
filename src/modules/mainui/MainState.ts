import { Component, Label, type Node, Skeleton, Sprite } from '#engine'
import type { Row } from '#model/db.ts'
import type { faces } from '#modules/chat/faces.ts'
import type { HangUp } from '#src/HangUp.ts'
import { Curtain } from './Curtain.tsx'

/** The nodes and the state of the main screen. What is done with them lies in this folder, by topic. */
export class MainState extends Component {
  readonly _topleft = this.need('topui')
  readonly _head = this.need('topui/head')
  readonly _topright = this.need('topright')
  readonly _bottom = this.need('bottom')
  readonly _activitys = this.need('activitys')
  readonly _uiLeft = this.need('ui_left')
  readonly _chat = this.need('chat')
  readonly _mainTaskLayer = this.need('MainTaskLayer')
  readonly _hangupnode = this.need('hangup')
  readonly _pop = this.need('pop')
  /** The city, and its far, middle and near layer. */
  readonly _bg = this.need('bg')
  readonly _yuan = this.need('bg/yuan')
  readonly _zhong = this.need('bg/zhong')
  readonly _jin = this.need('bg/jin')

  readonly _headicon = this._head.need('touXiang/head/icon', Sprite)
  readonly _headFrameSkt = this._head.need('touXiang/headFrame', Skeleton)
  readonly _NoLab = this._headFrameSkt.need('lab', Label)
  readonly _fight = this._head.need('fight', Label)

  readonly _trusteeshipBtn = this.need('bottom/right/trusteeshipBtn')
  readonly limitGiftBtn = this.need('bottom/limitGiftBtn')
  readonly btnFunPre = this.need('topui/btnFunPre')
  readonly _btn_shensuo = this.need('activitys/btn_shensuo')
  readonly _shensuoRed = this._btn_shensuo.need('red')
  readonly newHeroActTimeLbl = this.need('ui_left/btnNewHeroActy/timeLbl', Label)

  readonly _tenLinkTip1 = this.need('bottom/right/change/tips')
  readonly _tenLinkTip2 = this.need('bg/zhong/name4/tips')
  readonly _guildBubble = this.need('bottom/right/an_zhucheng_gonghui/qipao')
  readonly _guildBubbleLbl = this._guildBubble.need('lab', Label)
  readonly _guixuTip = this.need('bg/yuan/GuixuTip')
  readonly _tianDaoTip = this.need('ui_left/btnTianDao/tip')

  readonly curtain = new Curtain()
  /** The idle strip, from the start on. Whether it shows decides which of the two views is on. */
  _hangup!: HangUp
  /** The battle's node. */
  _game: Node | undefined
  /** These two are made when they are first needed. */
  _faces: faces | undefined
  _guixuRewardBtn: Node | undefined

  /** Screen x of the finger on the city: where it came down, and at the last step of its drag. */
  _startx = 0
  _bgstartx = 0
  /** The activity column is collapsed in the city, and on the strip. */
  shensuo1 = false
  shensuo2 = false

  /** New features that wait for their announcement; the first one has it now. */
  readonly announcements: Row<'FunctionUnlockDB'>[] = []
  /** Features that opened silently, of which the tutorial hears once the level-up popup has closed. */
  readonly untoldFeatures: number[] = []

  /** The next title can be claimed, and a finger points at its button. */
  _isShowGuide = false
  /** The stage that the world boss's entrance shows. */
  _refreshWorldBossStat: number | undefined
  /** Seconds for which the Guixu tower's idle reward grows. */
  _onhookLimitTime = 0

  /** Server times of the next midnight and of the next game day. */
  _next0Time = 0
  /** Whether ships sail, as the badges show it. */
  _isEscortTime = false
  _nextTime = 0
  /** Seconds without a touch until the task is pointed out, the level from which it no longer is, and whether it is now. */
  _maxIdleTime = 15
  _taskIdlelGuideLimitLv = 0
  _isGEnable = false
  /** Ids of the paid orders that were taken in. */
  readonly _orders = new Set<string>()
  /** When the last sound effect was played. */
  _btntime = 0
}
