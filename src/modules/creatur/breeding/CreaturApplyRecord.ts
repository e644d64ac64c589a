/*
 * Shows the requests to borrow the player's creatures and answers them, all at once or by a
 * standing consent. `start` fetches the list, the consent and the reward number, and it runs again
 * whenever a list item reports that it was handled. The consent is kept twice, as the visible tick
 * and as `agreesToAll`, because the tick changes before the server has answered.
 */
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { isLocked } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { showList } from '../cards.ts'

/** The player's creatures as others may borrow them. */
export class CreaturApplyRecord extends UIBase {
  private readonly box = this.need('btnBox')
  private readonly tick = this.need('btnBox/img_common_gou')
  /** As the server has it. */
  private agreesToAll = false

  override init(): void {
    this.popup = Entrance.POP
  }

  override onLoad(): void {
    this.registerEvent()
  }

  registerEvent(): void {
    this.hear('CREATURAPPLYITEMHANDLE', this.start)
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest('btnOneKey', this.on_btnOneKey_tap)
    this.tapRequest('btnIgnore', this.on_btnIgnore_tap)
    this.tapRequest(this.box, this.on_btnBox_tap)
  }

  unRegisterEvent(): void {
    MsgMgr.off('CREATURAPPLYITEMHANDLE', this.start, this)
  }

  override flushData(): void {
    this.start()
  }

  override start(): void {
    this.request(13450, {}, ({ creaturList, aotoAgree, extraRewardNum }) => {
      this.agreesToAll = !!aotoAgree
      // While the box is locked the tick is left as the player set it; only the remembered value
      // follows this reply.
      if (!isLocked(this.box)) this.showAgreement()
      this.need('rewardLbl', Label).text = extraRewardNum
      showList(this.need('scrollView', UIScrollView), this.need('empty'), creaturList)
    })
  }

  private showAgreement(): void {
    this.tick.active = this.agreesToAll
  }

  on_btnOneKey_tap(): void {
    const refresh = this.whileOpen(this.start)
    Http.send(13465, { state: 1 }, ({ dealState, rewardItemMap, shareResult }) => {
      // Nothing was agreed to, so the list is not fetched again.
      if (!dealState) return void TipMgr.langTip(1681 /* 没有可以同意的申请 */)
      TipMgr.langTip(1627 /* 已同意全部申请 */)
      // Only the refresh is wrapped in `whileOpen`; the messages and the reward are shown
      // independently of it.
      refresh()
      if (rewardItemMap) TipMgr.modifyRewardDataTip(rewardItemMap, shareResult)
    })
  }

  on_btnIgnore_tap(): void {
    this.request(13465, { state: 0 }, () => {
      this.start()
      TipMgr.langTip(1626 /* 已忽略全部申请 */)
    })
  }

  on_btnBox_tap(): void {
    const isOn = !this.tick.active
    // The tick flips at once, and `agreesToAll` follows in `remember`. `showAgreement` then
    // redraws from `agreesToAll`, so if `remember` has not run, the tick returns to its former
    // state.
    this.tick.active = isOn
    const remember = () => {
      this.agreesToAll = isOn
    }
    this.request(13463, { state: Number(isOn) }, remember, this.showAgreement)
  }

  override hide(): void {
    this.unRegisterEvent()
    super.hide()
  }
}
