/*
 * Draws one stronghold's levels as a scrolling mountain and leads from there to fights, boxes, the
 * ranking, the log and the purchase of attacks. Opening the window asks WorldMapScene for the
 * world data; build then picks the stronghold, loads its levels and binds a slot node to each,
 * while flushData repaints slots that are already bound. Health, collected boxes and attack counts
 * are read from WorldMapScene.instance when they are needed, so the window itself keeps just the
 * level list and the stronghold's id. Slots and levels are matched by index, so both lists must
 * keep their order.
 */
import { Label, type Node, platform, RichText, ScrollView, Skeleton, Sprite } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { RegionStage } from './events.ts'
import { attackPrice, canClaimBox, currentTier, hasBox, isBroken, levelsOf, type StrongholdLevel } from './rules.ts'
import { WorldMapRefreshEnum, WorldMapScene } from './WorldMapScene.ts'

/**
 * Keyed by a level's type. showSlot appends 1 for intact, 2 for damaged or 3 for broken, so a
 * broken boss plays "boss3".
 */
const PREFIXES: Readonly<Record<number, string>> = { 1: 'pt', 2: 'jy', 3: 'boss' }
const BOSS = 3
const BROKEN_COLOR = '#7f7f7f'
/**
 * Spread into the request of openRanking, so the keys have to be the request's field names.
 */
const RANKS_SHOWN = { start: 0, end: 29 }

/** Places of the levels: a row for each tier, the first one lowest. */
const ROW = { height: 200, foot: 120, head: 130, gap: 250, shift: 40 }
/** Of the picture of the mountain, which has two tiers and is laid from the foot upwards. */
const SLOPE_HEIGHT = 400
/** How far above the lower edge a level rests that the list scrolls to. */
const REST_HEIGHT = 80

/**
 * The user's id is part of the key, so accounts that share one storage each have their own flag.
 */
const enteredKey = () => `TianTaiEnter${UserModel.instance.uId}`

/** Whether the player has ever been here; the main screen points the way until then. */
function rememberEntry(): void {
  if (platform.storage.get(enteredKey()) === '1') return
  platform.storage.set(enteredKey(), '1')
  MsgMgr.emit('UPDATEWORLDSTRONGHOLDTIP')
}

/** A stronghold: tiers of posts and elites with a boss above, which the server's players wear down together. */
export class WorldStronghold extends UIBase {
  private readonly scroll = this.need('scrollView', ScrollView)
  private readonly slots = this.need('scrollView/view/content/levels').children
  /**
   * Empty until build has found the stronghold; a flushData before that repaints no slot.
   */
  private levels: readonly StrongholdLevel[] = []
  private strongholdId = 0

  override init(): void {
    this.popup = Entrance.POP
    placeTitle(this.need('title'))
    for (const name of ['btn_dashijie_rizhi', 'btn_dashijie_paihangjianli', 'btn_dashijie_jiesuo']) {
      // Changed relative to where the node stands, so running this twice would shift it twice.
      this.need(name).x += edgeShift()
    }
    for (const name of ['blessing', 'r1', 'free']) this.need(name).x -= edgeShift()
    this.tap('title/btn_common_back', this.leave)
  }

  override start(): void {
    rememberEntry()
    WorldMapScene.instance.requestWorldData(this.build, this)
  }

  override flushData(): void {
    WorldMapScene.instance.requestWorldData(() => {
      // Only the looks are redone. Positions, taps and the scroll offset stay, so the list doesn't
      // jump under the player.
      for (const [index, level] of this.levels.entries()) this.showSlot(this.slots[index]!, level)
      this.showAttacks()
    }, this)
  }

  private build(): void {
    // Only null or undefined falls back to maxShId; a fightShid of 0 would be kept.
    this.strongholdId = WorldMapScene.instance.fightShid ?? UserModel.instance.maxShId
    const stronghold = DBMgr.row('strongholdDB', this.strongholdId)
    // An id without a table row ends here, before the buttons below get their handlers. The back
    // button works all the same, as init has bound it.
    if (!stronghold) return
    this.levels = levelsOf(this.strongholdId)
    this.need('title/lb', Label).text = stronghold.name
    this.need('bg', Sprite).src = `imgs/bg_dashijie_judian${this.strongholdId}`
    this.need('r1', RichText).text = stronghold.text1
    this.placeSlots()
    // The slots are scene nodes that exist beforehand, so a stronghold must not have more levels
    // than there are slots.
    for (const [index, level] of this.levels.entries()) this.bindSlot(this.slots[index]!, level)
    // Comes after placeSlots, because it reads the slots' places and the range that the content's
    // height gives the scroll view.
    this.scrollToCurrent()
    this.showAttacks()
    this.tap('free/btn_common_huobijia', this.buyAttacks)
    this.tap('btn_dashijie_rizhi', () =>
      UIMgr.dispatch(UIEnums.WORLDSTRONGHOLDLOG, 'WORLDSTRONGHOLDLOG', this.strongholdId),
    )
    this.tapRequest('btn_dashijie_paihangjianli', this.openRanking)
    this.tap('btn_dashijie_jiesuo', () => {
      const region = { id: this.strongholdId, stage: RegionStage.PREVIEW }
      UIMgr.dispatch(UIEnums.WORLDSTRONGHOLDUNLOCK, 'WORLDSTRONGHOLDUNLOCK', region)
    })
  }

  // --- the levels

  private placeSlots(): void {
    const { content } = this.scroll
    // The last level's priority serves as the number of tiers, so levelsOf has to return them in
    // ascending priority. An empty list counts as one tier.
    const tiers = this.levels.at(-1)?.priority ?? 1
    // Five tiers need 120 + 4 * 200 + 130 = 1050. A lower mountain still fills the viewport.
    content.height = Math.max(this.scroll.node.height, ROW.foot + (tiers - 1) * ROW.height + ROW.head)
    const list = content.need('levels')
    list.y = -content.height
    const slope = content.need('slope', Sprite)
    slope.src = `ui/WorldMap#img_dashijie_shanlu${this.strongholdId}`
    // Rounded up to whole pictures: a content 1050 high takes three of them, 1200 in all.
    slope.node.height = Math.ceil(content.height / SLOPE_HEIGHT) * SLOPE_HEIGHT
    slope.node.y = -content.height
    for (const [index, slot] of this.slots.entries()) {
      const level = this.levels[index]
      slot.active = level !== undefined
      if (!level) continue
      const row = this.levels.filter(({ priority }) => priority === level.priority)
      // Centred on 0: a lone level gets 0, while two get -0.5 and 0.5, which the gap turns into
      // -125 and 125.
      const column = row.indexOf(level) - (row.length - 1) / 2
      // A lone level below the top tier stands 40 to the side; levels that share a row, and the
      // top one, do not.
      const shift = row.length > 1 || level.priority === tiers ? 0 : ROW.shift
      // A level in the middle column sits 14 lower: in tier 2 that is 120 + 200 - 14 = 306.
      slot.place(column * ROW.gap + shift, ROW.foot + (level.priority - 1) * ROW.height + (column ? 0 : -14))
    }
  }

  private bindSlot(slot: Node, level: StrongholdLevel): void {
    this.showSlot(slot, level)
    this.tap(slot, () => this.attack(level))
    const box = slot.need('HuoYueBaoXiang')
    onRequestTap(box, touch => {
      // The box lies inside the slot, so without this a tap on it would also start an attack.
      touch.stop()
      this.openBox(slot, level)
    })
  }

  private showSlot(slot: Node, level: StrongholdLevel): void {
    const { idToHpMap, rewardIdList } = WorldMapScene.instance
    // A level without an entry counts as having no health left and is drawn as broken.
    const left = idToHpMap[level.id] ?? 0
    const [broken, damaged] = [left <= 0, left > 0 && left < level.blood]
    const site = slot.need('uiEft_dashiji_jz', Skeleton)
    site.setAnimation(0, `${PREFIXES[level.type]}${broken ? 3 : damaged ? 2 : 1}`, true)
    site.node.color = broken ? BROKEN_COLOR : '#ffffff'
    slot.need('lab_name', Label).text = broken ? DBMgr.getLang(1937 /* 已攻破 */) : level.name
    slot.need('dk_zhandou_jsxt').active = slot.need('dk_zhandou_jsxtlv').active = !broken
    // Capped in case more health is reported than the table's blood; 250 of 1000 gives 0.25.
    slot.need('dk_zhandou_jsxtlv').scaleX = Math.min(1, left / level.blood)
    slot.need('uiEft_guajijian').active = damaged
    const box = slot.need('HuoYueBaoXiang', Skeleton)
    // An uncollected box shows while the level still stands, too; a tap then only tells what is in
    // it.
    box.node.active = hasBox(level) && !rewardIdList.includes(level.id)
    if (box.node.active) box.setAnimation(0, `box${level.type === BOSS ? 2 : 1}${broken ? 'b' : 'a'}`, true)
  }

  /** To the first level that has something to do: a box, or an attack. */
  private scrollToCurrent(): void {
    const { idToHpMap, rewardIdList } = WorldMapScene.instance
    const top = this.levels.at(-1)?.priority
    // The top tier matches in any case, so there is a goal even when everything is broken and
    // collected. Only an empty list gives -1, for which both lookups below yield undefined.
    const index = this.levels.findIndex(
      level => canClaimBox(level, idToHpMap, rewardIdList) || level.priority === top || !isBroken(level, idToHpMap),
    )
    const [level, slot] = [this.levels[index], this.slots[index]]
    if (!level || !slot) return
    // The two ends are scrolled to by name. In between, the slot's lower edge less REST_HEIGHT is
    // the distance from the foot: a slot at 506 that is 100 high gives 506 - 50 - 80 = 376, which
    // is taken off the largest offset.
    if (level.priority === 1) this.scroll.scrollTo('bottom')
    else if (level.priority === top) this.scroll.scrollTo('top')
    else this.scroll.scrollTo({ y: this.scroll.maxOffset.y - (slot.y - slot.height / 2 - REST_HEIGHT) })
  }

  /**
   * Only the first refusal that applies is told: broken, then too high up, then no attacks left.
   * Otherwise the line-up window opens, and the fight starts from its callback.
   */
  private attack(level: StrongholdLevel): void {
    const { idToHpMap, residueNum } = WorldMapScene.instance
    if (isBroken(level, idToHpMap)) TipMgr.langTip(1630 /* 此处已被攻破 */)
    else if (level.priority > currentTier(this.levels, idToHpMap)) TipMgr.langTip(1631 /* 请先攻破下方的关隘 */)
    else if (residueNum <= 0) TipMgr.langTip(1119 /* 今日挑战次数已用完 */)
    else {
      const { name, monsterinFormation, battlePower, sceneImage: bg } = level
      UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
        type: TeamEnums.PVE_WORLDMAP,
        bg,
        enemyInfo: { name, heroMap: monsterinFormation, battlePower },
        cb: () => this.startFight(level),
      })
    }
  }

  private startFight(level: StrongholdLevel): void {
    SceneModel.checkpoint = 0
    // the fight writes its damage into it
    SceneModel.worldSrongHold = level
    // Counted here at once, which puts out the red dot that showAttacks draws while the count is
    // 0.
    WorldMapScene.instance.strongholdAckNum += 1
    this.hide()
    MsgMgr.emit('STARTGAME')
  }

  private openBox(slot: Node, level: StrongholdLevel): void {
    if (!isBroken(level, WorldMapScene.instance.idToHpMap)) {
      UIMgr.dispatch(UIEnums.WORLDSTRONGHOLDBOX, 'WORLDSTRONGHOLDBOX', level.clearanceReward)
      return
    }
    // Only the redraw is bound to the open window. Storing the data and refreshing the map must
    // happen even if the player has closed it meanwhile.
    const redraw = this.whileOpen(() => this.showSlot(slot, level))
    Http.mergeSend([13506, 13501], [{ cpId: level.id }, {}], ({ 3501: strongholds }) => {
      // Stored before redraw runs, because showSlot reads from the scene and not from the answer.
      WorldMapScene.instance.mapData = strongholds
      TipMgr.showItems(level.clearanceReward)
      redraw()
      MsgMgr.emit('WORLDMAPREFRESH', WorldMapRefreshEnum.REFRESH_STRONGHOLDR_RED, level.strongholdId)
    })
  }

  // --- attacks

  private showAttacks(): void {
    const { residueNum, strongholdAckNum } = WorldMapScene.instance
    this.need('free/lab', Label).text = DBMgr.getLang(1676 /* 今日剩余挑战：{0}次 */, residueNum)
    const isCurrent = this.strongholdId === UserModel.instance.maxShId
    this.need('free/red').active = isCurrent && residueNum > 0 && strongholdAckNum <= 0
  }

  private buyAttacks(): void {
    const [id, price] = attackPrice()
    // The limit comes before the price, so a player who may buy no more isn't told about a lack of
    // items.
    if (WorldMapScene.instance.residueBuyNum <= 0) TipMgr.langTip(1493 /* 超过了可购买的次数 */)
    else if (TipMgr.checkItem(id, price)) {
      const offer = { id, price, cb: this.whileOpen(this.showAttacks) }
      UIMgr.dispatch(UIEnums.WORLDMAPBUYTIMENUMBER, 'WORLDMAPBUYTIMENUMBER', offer)
    }
  }

  private openRanking(): void {
    // Kept from before the request, so the reply is labelled with the stronghold it was asked for;
    // the ranking window picks its rewards by this id.
    const shId = this.strongholdId
    this.request(13504, { shId, ...RANKS_SHOWN }, reply =>
      UIMgr.dispatch(UIEnums.WORLDSTRONGHLDRANK, 'WORLDSTRONGGHLDRANK', { ...reply, shId }),
    )
  }

  /** Back to the map, which has to be there before this window goes. */
  private leave(): void {
    if (UIMgr.isShow(UIEnums.WORLDMAP)) this.hide()
    else this.leaveBy(() => UIMgr.show(UIEnums.WORLDMAP, this.whileOpen(this.hide)))
  }
}
