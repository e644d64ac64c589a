/*
 * Shows the card of a player or robot and carries out what the viewer can do with a player. The
 * event FRIENDINFO starts it in `open`: a robot's card comes from `robotCard` at once, a player's
 * from three requests sent together. Both end in `showCard`, which replaces `uId`, `card` and
 * `relation` together, and the window is entered after that. Deleting and blocking first pass
 * through the confirm panel, and their success is announced by events, so that other pages can
 * follow.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Label, Z_MAX } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { shorten } from '#utils/shorten.ts'
import { type Card, playerCard, robotCard } from './cards.ts'
import { checkRoomForFriend } from './rules.ts'
import { showTeam } from './teamCards.ts'

/**
 * Applies to the display alone; the copy button gives the guild's full name.
 */
const MAX_GUILD_LETTERS = 12

/** How the player stands to the one who is shown. A robot has no relation. */
interface Relation {
  isFriend: boolean
  isBlocked: boolean
  /** Friends whom the player has deleted today. */
  deleteNum: number
}

/** The card of another player or of a robot: profile, strongest team, and what can be done with him. */
export class FriendInfo extends UIBase {
  private readonly tip = this.need('tip')
  /**
   * The id of the card on show, by which `load` tells whether the reply to a refresh still belongs
   * to it.
   */
  private uId = 0
  private card: Card | undefined
  private relation: Relation | undefined
  /** What the confirm panel asks about, while it is open. */
  private confirmed: (() => void) | undefined

  override init(): void {
    this.layer = Layer.MAIN
    this.popup = Entrance.ZOOM
    this.node.z = Z_MAX
    // A card whose opening has failed stays hidden, and goes on listening.
    this.hear('FRIENDINFO', this.open)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btn/btn2', this.openChat)
    this.tapRequest('an_friend_tianjia', this.apply)
    this.tap('an_friend_shanchu', () =>
      this.ask(
        DBMgr.getLang(1458 /* 确定要删除这位好友吗… */),
        DBMgr.getLang(1459 /* 删除后双方都将从好友… */),
        this.deleteFriend,
      ),
    )
    this.tap('an_friend_lahei', () =>
      this.ask(
        DBMgr.getLang(1460 /* 确定要拉黑这位玩家吗… */),
        DBMgr.getLang(1461 /* 拉黑后将不再收到对方… */),
        this.block,
      ),
    )
    this.tap('an_friend_jubao', () => TipMgr.langTip(1120 /* 举报成功，我们会尽快… */))
    this.tap('mingpian/btnCopyName', () => copy(this.card?.name))
    this.tap('jcxx/btnCopyGuild', () => copy(this.card?.guild))
    // `copiedId` is a field of its own, apart from the `writtenId` on the label, so the two may
    // differ.
    this.tap('jcxx/btnCopyUid', () => copy(this.card?.copiedId))
    this.tapRequest('tip/pulic_btn_yellow', this.confirm)
    for (const way of ['pulic_btn_green', 'pulic_btn_close', 'dk_common_menhei80'])
      this.tap(`tip/${way}`, this.closeTip)
  }

  /**
   * Negative ids belong to robots and need no request. If no robot is found, a tip appears and the
   * card from before is left untouched.
   */
  private open(id: Num): void {
    const uId = int(id)
    if (uId >= 0) {
      this.load(uId, true)
      return
    }
    const card = robotCard(uId)
    if (card) {
      this.showCard(uId, card)
      this.enter()
    } else TipMgr.showTip(`can't found:${id}`)
  }

  /**
   * Closes the confirm panel first, so that a question about the previous player can't be
   * confirmed for the new one.
   */
  private enter(): void {
    this.closeTip()
    this.show()
  }

  /** The relation may have changed, by a late reply to an application for instance. */
  override flushData(): void {
    // A robot has no relation, so its card isn't asked for again.
    if (this.relation) this.load(this.uId, false)
  }

  /**
   * `isNew` tells an opening from a refresh. A new card is taken whichever one is on show, but a
   * refresh must match: if player 7's refresh is answered after player 9's card has opened, it is
   * dropped.
   */
  private load(uId: number, isNew: boolean): void {
    Http.mergeSend(
      [11401, 12401, 12411],
      [{ uId, teamType: TeamEnums.PVE }, {}, {}],
      this.whileOpen(({ 1401: reply, 2401: friends, 2411: blocked }) => {
        // another card may have taken the place of this one
        if (!isNew && uId !== this.uId) return
        // Membership in the two maps gives the relation; a map that is left out counts as empty.
        this.showCard(reply.uId, playerCard(reply), {
          isFriend: !!friends.friendBaseInfoMap?.[reply.uId],
          isBlocked: !!blocked.blackListBaseInfoMap?.[reply.uId],
          deleteNum: friends.deleteNum,
        })
        // The window is entered once its card is filled. A refresh skips this, so it doesn't close
        // a confirm panel that is open.
        if (isNew) this.enter()
      }),
    )
  }

  private showCard(uId: number, card: Card, relation?: Relation): void {
    this.uId = uId
    this.card = card
    // For a robot this stores undefined, which clears the relation of the player shown before and
    // so hides the buttons below.
    this.relation = relation

    const avatar = this.need('mingpian/PlayerAvatar', PlayerAvatar)
    avatar.updateView(card.uId, card.picture, card.level, card.frame, card.headTitle, false, card.frameNumber)
    this.need('mingpian/noTitle').active = !card.headTitle
    this.need('mingpian/TouXian', TouXian).updateView(card.rankTitle, card.name)
    this.need('mingpian/fight', Label).text = card.power
    showTeam(this.need('zxzr'), card.team)
    this.need('jcxx/uid', Label).text = card.writtenId
    this.need('jcxx/serverId', Label).text = card.server
    this.need('jcxx/gang', Label).text = card.guild
      ? shorten(card.guild, MAX_GUILD_LETTERS)
      : DBMgr.getLang(1501 /* 暂无仙盟 */)
    this.need('jcxx/btnCopyGuild').active = !!card.guild

    this.need('btn/btn2').active = !!relation
    this.need('an_friend_lahei').active = !!relation
    // For a player either the delete or the add button is shown, never both; for a robot neither
    // is.
    this.need('an_friend_shanchu').active = !!relation?.isFriend
    this.need('an_friend_tianjia').active = !!relation && !relation.isFriend
  }

  private openChat(): void {
    UIMgr.dispatch(UIEnums.CHAT, 'PRIVATECHATTOROLE', { uId: this.uId, name: this.card?.name ?? '' })
    this.hide()
  }

  /**
   * The player's own list is checked before sending, while `isFull` in the reply is about the
   * other one's. The card stays open either way.
   */
  private apply(): void {
    if (!checkRoomForFriend()) return
    Http.send(12408, { fIdList: [this.uId] }, ({ isFull }) => {
      if (isFull) TipMgr.langTip(1670 /* 对方的好友数量已达上… */)
      else TipMgr.langTip(1584 /* 好友申请已发送 */)
    })
  }

  /**
   * `confirmed` is kept as a plain method without its `this`, which `confirm` supplies when it
   * calls it.
   */
  private ask(question: string, consequence: string, confirmed: () => void): void {
    this.confirmed = confirmed
    this.tip.need('lb', Label).text = question
    this.tip.need('lb2', Label).text = consequence
    this.tip.active = true
  }

  private closeTip(): void {
    this.confirmed = undefined
    this.tip.active = false
  }

  private confirm(): void {
    // Taken out before `closeTip`, which clears the field; read afterwards, there would be nothing
    // left to run.
    const { confirmed } = this
    this.closeTip()
    confirmed?.call(this)
  }

  private deleteFriend(): void {
    const { uId, relation } = this
    // `deleteNum` comes from the last load. With a limit of 5 and 5 deleted today, the tip appears
    // and nothing is sent.
    if ((relation?.deleteNum ?? 0) >= int(DBMgr.setting('DELETE_THE_FRIEND_LIMIT'))) {
      TipMgr.langTip(1494 /* 今日删除好友次数已达… */)
      return
    }
    Http.send(12405, { fId: uId }, () => {
      // Sent even if the card has closed meanwhile, because the friend is gone all the same; just
      // the hiding needs a window that still exists.
      MsgMgr.emit('FRIENDREMOVE', { uId })
      if (this.valid) this.hide()
    })
  }

  private block(): void {
    const { uId, relation } = this
    // The block button is shown for blocked players too, so the repeated request is stopped here.
    if (relation?.isBlocked) {
      TipMgr.langTip(1582 /* 该玩家已在黑名单中 */)
      return
    }
    Http.send(12412, { uId }, () => {
      MsgMgr.emit('FRIENDPUSHBLACK', { uId })
      TipMgr.langTip(1581 /* 已加入黑名单 */)
      if (this.valid) this.hide()
    })
  }
}

function copy(text: string | null | undefined): void {
  // Without a platform nothing happens, not even the tip. A missing text is handed over as an
  // empty one.
  Global.platform?.copy(text ?? '', () => TipMgr.langTip(1329 /* 复制成功 */))
}
