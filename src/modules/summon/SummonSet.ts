import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { SummonSettings } from './messages.ts'

const KEYS = ['blue', 'purple', 'callRed'] as const

const saved = (key: keyof SummonSettings) => UserModel.instance.getSelfSettingVal(key)

/** Which spare heroes become essence, and whether ten tickets light a badge. */
export class SummonSet extends UIBase {
  private readonly ticks: SummonSettings = { blue: saved('blue'), purple: saved('purple'), callRed: saved('callRed') }

  override init(): void {
    this.popup = Entrance.ZOOM
    for (const key of KEYS) this.tap(`${key}_kuang`, () => this.tick({ [key]: !this.ticks[key] }))
    this.tap('all_kuang', () => this.tick({ blue: !this.isAllTicked, purple: !this.isAllTicked }))
    this.tapRequest('pulic_btn_yellow', this.save)
    this.tap('dk_common_menhei80', this.hide)
    this.tick({})
  }

  private get isAllTicked(): boolean {
    return this.ticks.blue && this.ticks.purple
  }

  private tick(changes: Partial<SummonSettings>): void {
    Object.assign(this.ticks, changes)
    for (const [key, isTicked] of Object.entries({ ...this.ticks, all: this.isAllTicked })) {
      this.need(`${key}_kuang/box/img_common_gou`).active = isTicked
    }
  }

  private save(): void {
    const selfSetting = { ...this.ticks }
    if (KEYS.every(key => selfSetting[key] === saved(key))) {
      this.hide()
      return
    }
    Http.send(10601, { selfSetting }, () => {
      UserModel.instance.selfSetting = selfSetting
      RedMgr.updateRed(RedMgr.CHOUKATEN)
      MsgMgr.emit('UPDATECHOUKA')
      if (this.isShow) this.hide()
    })
  }
}
