/*
 * Shows the player's battle list as hero cards and lets him change heroes, leader and monument
 * before a fight. An `EMBATTLE` event opens it and loads the stored team into `battleList` and
 * `captainid` of `UserModel`, which the window then works on directly. Edits set `changed`,
 * redraw, and reach the server through `save`, which does nothing while the flag is down. A hero
 * or monument change is sent at once; a new leader waits for the next save, at the latest when the
 * window hides.
 */
import { SpriteNumber } from '#common/SpriteNumber.ts'
import { Sprite } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { monumentSkillIcon } from '#modules/Fengbei/monuments.ts'
import { HeroItem } from '#modules/item/HeroItem.ts'
import { Global } from '#src/Global.ts'
import type { Events } from '#types'
import { int } from '#utils/num.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { MonumentPanel } from './MonumentPanel.ts'
import { TEAM_SIZE } from './teamTypes.ts'

declare module '#types' {
  interface Events {
    /** `cb` is called when the player starts. */
    EMBATTLE: [opening: { type: number; cb?: () => void }]
  }
}

const LEFT_ALIGNED = 1
const POWER_PLACE = [-320, 230] as const
const LEADER_TAG_OFFSET = -62

const user = () => UserModel.instance

/** The older formation window. It works on the player's battle list, carries a monument, and stores every change at once. */
export class Embattle extends UIBase {
  private readonly heroes = this.need('heros')
  /**
   * The index of a card is the index of its hero in `battleList`; children of `heros` beyond the
   * team size are not cards.
   */
  private readonly cards = this.heroes.children.slice(0, TEAM_SIZE).map(slot => slot.need('', HeroItem))
  private readonly leaderTag = this.need('tag')
  private readonly leaderOverlay = this.need('setting')
  private readonly monumentIcon = this.need('icon', Sprite)
  private readonly monuments = new MonumentPanel(this.need('fengbei'), () => this.takeMonument())
  private readonly power = this.need('fight').add(SpriteNumber.create())
  private type = 0
  /**
   * What the opener wants done at the start. It is taken out before it is called, so one opening
   * runs it once at most.
   */
  private onStart: (() => void) | undefined
  /**
   * True while the line-up differs from what was last sent.
   */
  private changed = false

  override init(): void {
    placeTitle(this.need('topleft'))
    this.power.sheet('ui/public', 'zd', 9, '0123456789', 22, 0, LEFT_ALIGNED)
    this.power.place(...POWER_PLACE)
    this.hear('EMBATTLE', this.open)
    this.hear('HEROSELECETD', this.takeHeroes)
    this.tap('start', this.startFight)
    this.tap('topleft/back', this.backOut)
    this.tap('btn_yb_add', () => this.monuments.open())
    this.tap('set', () => this.showLeaderOverlay(true))
    this.tap('setting/blackBg', () => this.showLeaderOverlay(false))
    for (const [index, card] of this.cards.entries()) {
      this.tap(card.node, () => this.tapCard(card))
      // The add buttons count from 1, so the card at index 0 goes with `bz_btn_tianjiashenshi1`.
      this.tap(`bz_btn_tianjiashenshi${index + 1}`, this.openRoster)
    }
  }

  private open({ type, cb }: Events['EMBATTLE'][0]): void {
    this.type = type
    this.onStart = cb
    // Has to come before `showTeam`, which may raise the flag again when it replaces a missing
    // leader.
    this.changed = false
    this.need('fengbei').active = false
    this.need('btn_yb_add').active = user().maxEpicExploitId > 0
    this.showLeaderOverlay(false)
    // A type without a stored team starts from the main line's. The flag stays down for that, so
    // the borrowed heroes are not stored under this type unless something changes.
    const team = user().getTeam(type) ?? user().getTeam(TeamEnums.PVE)
    if (team) {
      user().captainid = team.leaderHeroId
      // Splitting an empty text gives one empty entry, which would count as a hero; the filter
      // drops it, so the length stays the number of heroes.
      user().battleList = team.teamHeroIdList.split(',').filter(Boolean)
      this.monuments.selected = team.epicExploitId ?? 0
    }
    this.showMonument()
    this.show()
    this.showTeam()
  }

  private showTeam(): void {
    const { battleList, heroMap } = user()
    // The list holds ids as text, hence the conversion. A leader who has left the list is replaced
    // by its first hero, and that counts as a change to be saved.
    if (!battleList.includes(String(user().captainid))) {
      user().captainid = int(battleList[0])
      this.changed = true
    }
    this.leaderTag.active = false
    for (const [index, card] of this.cards.entries()) {
      const role = DBMgr.data.RoleDB[int(battleList[index])]
      // A slot whose hero has no row in `RoleDB` is hidden, and its card gets no data, which
      // `tapCard` checks.
      card.node.active = !!role
      card.data = role
      if (!role || role.id !== user().captainid) continue
      this.leaderTag.active = true
      // The card's x is relative to `heroes`, so both are added: with `heroes` at 10 and the card
      // at 100 the tag lands at 10 + 100 - 62 = 48.
      this.leaderTag.x = this.heroes.x + card.node.x + LEADER_TAG_OFFSET
    }
    this.power.value = AttMgr.teamFight(battleList, heroMap)
  }

  private showLeaderOverlay(shown: boolean): void {
    this.leaderOverlay.active = shown
  }

  private showMonument(): void {
    this.monumentIcon.node.active = this.monuments.selected > 0
    this.monumentIcon.src = monumentSkillIcon(this.monuments.selected)
  }

  private tapCard({ data }: HeroItem): void {
    // The same tap has two meanings: with the overlay up it names the leader, otherwise it opens
    // the hero list.
    if (!this.leaderOverlay.active) return void this.openRoster()
    if (!data) return
    user().captainid = data.id
    this.changed = true
    this.showTeam()
  }

  private openRoster(): void {
    UIMgr.dispatch(UIEnums.HEROLIST, 'HEROLIST', { type: this.type })
  }

  private takeHeroes(): void {
    this.changed = true
    this.showTeam()
    this.save()
  }

  private takeMonument(): void {
    this.changed = true
    this.showMonument()
    this.save()
  }

  private save(): void {
    if (!this.changed) return
    // Lowered before the test check, so a change made during a test is dropped here and not sent
    // by a later save.
    this.changed = false
    if (SceneModel.testModel) return
    const { battleList, captainid } = user()
    // The type is kept in `team` because the window may be open for another type by the time the
    // reply comes. A leader id of 0 is sent as null.
    const team = { teamType: this.type, teamHeroIdList: battleList, leaderHeroId: int(captainid) || null }
    Http.send(10105, { ...team, assistHeroIdList: null, epicExploitId: this.monuments.selected }, reply =>
      user().setTeam(team.teamType, reply.team),
    )
  }

  private startFight(): void {
    // Outside a local run the fight needs exactly `TEAM_SIZE` heroes.
    if (user().battleList.length !== TEAM_SIZE && !Global.isLocal)
      return void TipMgr.langTip(1241 /* 需要上阵三名英雄才能… */)
    const { onStart } = this
    // Cleared before the call, so a second tap on start finds nothing to run.
    this.onStart = undefined
    this.save()
    onStart?.()
  }

  private backOut(): void {
    if (SceneModel.testModel) {
      // a test's line-up must not be stored by the save that follows the hiding
      this.changed = false
      SceneModel.testModel = false
      MsgMgr.emit('ENDGAME')
    }
    // Must come before `hide`, which removes the listeners of this event.
    MsgMgr.emit('EMBATTLEEXIT')
    this.hide()
  }

  /** An opener's exit listener lasts for one opening. */
  override hide(): void {
    super.hide()
    this.save()
    MsgMgr.off('EMBATTLEEXIT')
  }
}
