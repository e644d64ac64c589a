import { Label, RichText, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { HotUpdateTool, type UpdateEnd } from '#koru/utils/HotUpdateTool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { NimbraSDK } from '#platform/NimbraSDK.ts'
import { Dialog } from '../tips/Dialog.ts'

/** What the phone SDK answers on a network where nobody has to be asked. */
const FREE_NETWORK = '1'

const BROKEN = '更新没有完成，已下载的内容会保留。<br/>请检查网络和存储空间，然后重试。'
const RETRY_CAPTION = '重试'

const tips: readonly string[] = [
  '正在进入Zandor世界...',
  '更新过程中请不要关闭界面',
  '搭配不同种族与消除组合，可以获得强力队伍加成',
  '多去看看云游商人总有意想不到的收获哟',
  '遇到困难时，可去搜神台抽取传说英雄',
  '记得去英雄商店兑换传说英雄哦',
  '挑战通关归墟层数越多，可获得的挂机收益越高',
  '主线推图可以获得十连抽',
  '推荐使用快速战斗提升等级',
  '今天要吃什么点心呢？',
  '特定神魂组合可激活套装属性，提高战力',
]

const megabytes = (bytes: number) => (bytes / 1024 / 1024).toFixed(2)

/** Asks for the update of a phone build and shows how it comes in; then the game starts anew with it. */
export class HotupdateView extends Dialog {
  /** A download has ended without an update: from now on each one waits for the player, whatever the network. */
  private static broken = false

  protected override layer = Layer.CANVAS
  private readonly question = this.need('hotupdate')
  private readonly download = this.need('updateview')
  private readonly bar = this.need('updateview/bar', Sprite)
  /** In megabytes. */
  private sizeNum = ''
  /** Bytes that have come, now and a second ago. */
  private _sdl = 0
  private _psdl = 0
  /** Tips that this round has yet to show. */
  private _clones: string[] = []

  override init(): void {
    this.popup = Entrance.POP
    this.hear('HOTUPDATE', this.showHandler)
    this.tap('hotupdate/btn', this.btnHandler)
  }

  private showHandler(size: number): void {
    this.sizeNum = megabytes(size)
    // the update may come before the config tables
    this.ask(DBMgr.inited ? DBMgr.getLang(2385 /* 发现新的内容，共…M… */, this.sizeNum) : `${this.sizeNum}MB`)
    this.show()
    if (!HotupdateView.broken && NimbraSDK.call('getNetWorkType') === FREE_NETWORK) this.btnHandler()
  }

  private ask(words: string): void {
    this.need('hotupdate/size', RichText).text = words
    this.question.active = true
    this.download.active = false
  }

  private btnHandler(): void {
    this.question.active = false
    this.download.active = true
    this.say('tsize', `/${this.sizeNum}MB`)
    this.say('dlsize', `${megabytes(0)}MB`)
    this.move(0, 0)
    this.say('pro', '0%')
    ResMgr.loadImage('others/bg_loading_beijing', this.need('updateview/bg', Sprite))
    this._clones = [...tips]
    this.updateText()
    this.schedule(this.updateText, 5)
    this.schedule(this.updateDownload, 1)
    HotUpdateTool.hotUpdate(this.pro, this.endHandler)
  }

  private say(name: string, words: string): void {
    this.need(`updateview/${name}`, Label).text = words
  }

  private readonly pro = (_files: number, _allFiles: number, bytes: number, allBytes: number): void => {
    if (this.valid) this.move(bytes, allBytes ? bytes / allBytes : 1)
  }

  private move(bytes: number, share: number): void {
    const { node } = this.bar
    this._sdl = bytes
    this.bar.fill = share
    this.need('updateview/role').x = node.x + node.width * (share - 0.5)
    this.say('csize', `${megabytes(bytes)}MB`)
    this.say('pro', `${(share * 100).toFixed(2)}%`)
  }

  private readonly updateDownload = (): void => {
    this.say('dlsize', `${megabytes(Math.max(0, this._sdl - this._psdl))}MB`)
    this._psdl = this._sdl
  }

  /** Shows each tip once before any comes again. */
  private readonly updateText = (): void => {
    const [tip = ''] = this._clones.splice(Math.floor(Math.random() * this._clones.length), 1)
    this.say('text', tip)
    if (!this._clones.length) this._clones = [...tips]
  }

  private readonly endHandler = (end: UpdateEnd): void => {
    HotupdateView.broken = true
    if (!this.valid) return
    this.unschedule()
    if (end === 'failed') {
      this.ask(BROKEN)
      this.need('hotupdate/btn/lb', Label).text = RETRY_CAPTION
      return
    }
    // there is nothing to load any more: another check leads on to the login
    this.hide()
    MsgMgr.emit('FORCEUPDATE', false)
  }
}
