/*
 * Shows the player's own card and account, and opens the windows and channel pages that are
 * reached from there. `init` wires the taps and events, while `start` decides which buttons
 * appear, asks the server for the guild, and draws the whole view when that reply arrives. Later
 * events redraw just the part they touch, reading the current values from the shared models again.
 * The phone button waits for a second answer, from the account service, which is kept in
 * `SceneModel` until the window ends.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Layer } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { GameTool } from '#utils/GameTool.ts'
import { num } from '#utils/num.ts'
import { showTeam } from '../friend/teamCards.ts'
import { askAccountService } from './accountService.ts'
import { hasChannelFeature, openChannelPage, tellIfNoSdk } from './channelPages.ts'
import { ornamentKinds } from './ornamentKinds.ts'
import { Sheet } from './Sheet.ts'

export const EXP_BAR_WIDTH = 308
const NAME_SIZE = 20
const BUTTON = 'btn_wanjiaxinxi_'

/** The player's name card, account and strongest team, and the way to all that concerns his account. */
export class MyInfo extends Sheet {
  protected override layer = Layer.POP
  private readonly _info = this.need('wanwanjiaxinxi')
  private readonly _fight = this._info.need('mingpian/fight', Label)
  private _guildName = ''

  /** What the buttons of the lower row do, by the endings of their names. */
  private readonly actions: Record<string, () => void> = {
    gonggao: () => UIMgr.dispatch(UIEnums.NOTICE, 'GAMENOTICE', true),
    yhzx: () => openChannelPage('showUserCenter'),
    qhfwq: () => GameTool.changeServer(),
    libaoma: () => UIMgr.show(UIEnums.REDEEMCODE),
    lianxiwomen: () => this.contactService(),
    shezhi: () => UIMgr.show(UIEnums.SETTING),
    anquanyanzheng: () => UIMgr.show(UIEnums.PHONEBIND),
    xinxigongxiang: () => openChannelPage('showOstraThirdPartyInfoSharing'),
    yinsizhengce: () => openChannelPage('showOstraPrivacyAgreement'),
  }

  override init(): void {
    super.init()
    this.tap(this._info.need('mingpian/btn_wanjiaxinxi_txsz'), () => UIMgr.show(UIEnums.MYORNAMENTCHANGE))
    this.tap(this._info.need('mingpian/btn_wanjiaxinxi_gaiming'), () => UIMgr.show(UIEnums.CHANGENAME))
    this.tap(this._info.need('jcxx/btn_wanjiaxinxi_fuzhi'), this.copyId)
    // Each key completes a node name through `button`: `gonggao` is wired to
    // `btns/btn_wanjiaxinxi_gonggao`. A new entry therefore needs a button node whose name ends in
    // its key.
    for (const [name, act] of Object.entries(this.actions)) {
      this.tap(this.button(name), () => {
        Global.platform?.btnSound()
        act()
      })
    }
    this.button('yhzx').active = hasChannelFeature('userCentre')
    // Hidden until there is an answer to judge by; `offerPhoneBinding` decides, either from
    // `start` or when the service replies.
    this.button('anquanyanzheng').active = false
    for (const event of ['HEADCHANGE', 'HEADFRAMECHANGE', 'HEADTITLECHANGE'] as const) this.hear(event, this.showAvatar)
    this.hear('CLOSEMYINFOCHANGE', this.bindBadge)
    // The server clears the tabs' flags only after that window has closed, and the badge is not above them in the tree.
    this.hear('UPDATERED', key => ornamentKinds.some(({ badge }) => badge === key) && this.bindBadge())
    this.hear('RENAMECMP', this.showName)
    // Reading the heroes hands out the occupation skills that they lack, so the power can rise just after the opening.
    this.hear('UPDATETOTALFIGHT', this.showStrength)
    // Dropping the kept answer makes the next opening ask the service again. `PhoneBind` reads the
    // same field and takes a missing answer for an account without a bound phone.
    this.atEnd(() => {
      SceneModel.phonebind = undefined
    })
  }

  override start(): void {
    this.button('lianxiwomen/red').active = RedMgr.helpcount > 0
    this.button('lianxiwomen').active = !Global.audit
    this.button('libaoma').active = !(Global.isIOS && Global.audit)
    this.bindBadge()
    // The guild's name comes only with this reply, so the full drawing waits for it. A player
    // without a guild gets a set text in its place.
    this.request(12501, {}, ({ guild }) => {
      this._guildName = guild?.name ?? DBMgr.getLang(1501 /* 暂无仙盟 */)
      this.updateView()
    })
    if (SceneModel.phonebind) this.offerPhoneBinding()
    else askAccountService('getSafePhoneInfoSelf', {}, this.whileOpen(this.keepPhoneBinding))
  }

  private button(ending: string) {
    return this._info.need(`btns/${BUTTON}${ending}`)
  }

  private keepPhoneBinding({ status, lastTime, awardTime }: Record<string, unknown>): void {
    // The answer's fields are untyped. A numeric string becomes a number, which the strict
    // comparison of `status` with 1 needs, and anything absent or unreadable becomes 0, which
    // stands for no binding or no award.
    const read = (value: unknown) => Number(value) || 0
    SceneModel.phonebind = { status: read(status), lastTime: read(lastTime), awardTime: read(awardTime) }
    this.offerPhoneBinding()
  }

  /**
   * Three conditions must hold together: no audit, a `status` of exactly 1, and a platform marked
   * as official. Without a platform the button stays hidden.
   */
  private offerPhoneBinding(): void {
    const isOfficial = Global.platform?.isOfficial ?? false
    this.button('anquanyanzheng').active = !Global.audit && SceneModel.phonebind?.status === 1 && isOfficial
  }

  private bindBadge(): void {
    RedMgr.bindRed(RedMgr.HEADRED, this._info.need('mingpian/btn_wanjiaxinxi_txsz/red'), UIEnums.MYINFO)
  }

  private updateView(): void {
    this.showAvatar()
    this.showName()
    this.showAccount()
    this.showStrength()
  }

  private showStrength(): void {
    const { heroMap } = UserModel.instance
    this._fight.text = AttMgr.totalFight
    // An id that `heroMap` lacks leaves undefined at its place, so the other heroes keep their
    // positions in the team.
    showTeam(this._info.need('zxzr'), {
      heroes: AttMgr.maxTeam.map(id => heroMap[id]),
      treasure: SceneModel.showActiveGuBao,
      creature: SceneModel.maxCreatur,
    })
  }

  private showAvatar(): void {
    const { uId, userPicId, userPicFrame, headTitle, userHeadsFrameExt } = UserModel.instance
    const avatar = this._info.need('mingpian/playerHead/PlayerAvatar', PlayerAvatar)
    avatar.updateView(uId, userPicId, undefined, userPicFrame, headTitle, true, userHeadsFrameExt)
    this._info.need('mingpian/noTitle').active = !num(headTitle ?? 0)
  }

  private showName(): void {
    const tag = this._info.need('mingpian/TouXian', TouXian)
    tag.updateView(UserModel.instance.maxTianDaoId, UserModel.instance.userName)
    tag.userNameFontSize = NAME_SIZE
  }

  private showAccount(): void {
    const { uId, userLv, userExp } = UserModel.instance
    // The top level has nothing left to gain.
    const required = DBMgr.data.LeaderLvUpDB[userLv]?.requirExp || userExp
    // The keys are also the names of the labels below `jcxx`, so a fact can't be renamed or added
    // without a label to match.
    const facts = {
      gang: this._guildName,
      uid: uId,
      server: Global.platform?.curserver?.name ?? '',
      lv: `${userLv}${DBMgr.getLang(1000 /* 级 */)}`,
      pro: `${userExp}/${required}`,
    }
    for (const [name, fact] of Object.entries(facts)) this._info.need(`jcxx/${name}`, Label).text = fact
    // With 150 of 600 points the bar is 308 * 0.25 = 77 wide. Points at or above the requirement
    // fill it and never overflow it, and taking 1 in that case also avoids dividing 0 by 0 when
    // both are zero.
    this._info.need('jcxx/btn_common_jdtx3').width = EXP_BAR_WIDTH * (userExp < required ? userExp / required : 1)
  }

  private copyId(): void {
    Global.platform?.copy(String(UserModel.instance.uId), () => TipMgr.langTip(1329 /* 复制成功 */))
  }

  private contactService(): void {
    Global.platform?.customerService()
    tellIfNoSdk()
    this.button('lianxiwomen/red').active = false
    // The mark on the button is only this window's view of the count. Were the count itself left
    // standing, `start` would show the mark again at the next opening.
    RedMgr.helpcount = 0
    RedMgr.updateRed(RedMgr.MYINFO)
  }
}
