/*
 * Runs the large map from the shared WorldMapScene model. The first reply to flushData builds the
 * whole scene in showWorld; later ones refresh strongholds, events and teams in place. In between,
 * WORLDMAPREFRESH notices go through the redraws table to the part that they concern. Team walkers
 * and event markers are kept by id, so a refresh reuses them and clones new ones just for ids not
 * seen before. Taps on strongholds and features ask the model whether the place is open before
 * another window is shown.
 */
import { ItemView } from '#common/ItemView.ts'
import { clone, type Node, Skeleton } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { flog } from '#koru/utils/flog.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { PlotStage, RegionStage } from './events.ts'
import { mapScale } from './mapScale.ts'
import { StrongholdMarkers } from './StrongholdMarkers.ts'
import { TeamWalker } from './TeamWalker.ts'
import { WorldMapEventItem } from './WorldMapEventItem.ts'
import { type WorldMapRefresh, WorldMapRefreshEnum, WorldMapScene } from './WorldMapScene.ts'

const SYNC_DELAY_SECONDS = 0.01

/**
 * Button node and red dot key. init moves the buttons by the screen edge, and start binds the
 * dots.
 */
const entrances = [
  ['btn_dashijie_tansuodui', RedMgr.WORLDEXPLORE],
  ['btn_dashijie_qiyu', RedMgr.WORLDADVENTUREFUll],
  ['btn_dashijie_xiagu', RedMgr.ESCORT],
  ['btn_dashijie_licheng', RedMgr.WORLDMAP_COURSE],
] as const

/** The large map: strongholds under clouds, teams that wander about, events, and features that are won here. */
export class WorldMap extends UIBase {
  private readonly scaler = this.need('mapContainer', mapScale)
  private readonly map = this.need('mapContainer/map')
  private readonly strongholds = new StrongholdMarkers(this.map.need('strongholds'), this.map.need('yun'))
  /**
   * Keyed by team id. refreshTeams adds what is missing, and update moves every walker in here.
   */
  private readonly teams = new Map<number, TeamWalker>()
  private readonly events = new Map<number, WorldMapEventItem>()
  private readonly bubble = this.need('btn_dashijie_licheng/tip')
  /** The first reply has come. Until then only the way back works. */
  private synced = false

  /**
   * Typed as a Record over all kinds of refresh, so a new kind does not compile until it has an
   * entry here.
   */
  private readonly redraws: Readonly<Record<WorldMapRefresh, (id?: number) => void>> = {
    [WorldMapRefreshEnum.REFRESH_ALL]: () => this.refreshAll(),
    [WorldMapRefreshEnum.REFRESH_TEAM]: () => this.refreshTeams(),
    [WorldMapRefreshEnum.REFRESH_ALL_EVENT]: () => this.refreshEvents(),
    [WorldMapRefreshEnum.EVENT_FINISH]: id => this.removeEvent(id),
    [WorldMapRefreshEnum.REFRESH_EVENT_STATUS]: id => this.followEvent(id),
    [WorldMapRefreshEnum.UNLOCK_YUN_EFFECT]: () => this.strongholds.liftClouds(),
    [WorldMapRefreshEnum.REFRESH_STRONGHOLDR_RED]: id => this.strongholds.showBadge(id ?? 0),
  }

  override init(): void {
    this.scaler.map = this.map
    placeTitle(this.need('dk_common_back'))
    for (const [button] of entrances) this.need(button).x += edgeShift()
    this.hear('WORLDMAPREFRESH', (kind, id) => {
      // Notices that come before the first reply can be dropped, because showWorld then draws
      // everything from the model.
      if (!this.synced) return
      if (kind === undefined) this.strongholds.refresh()
      else this.redraws[kind](id)
    })
    this.hear('LINKGAMESUCCESS', this.reportLinkGame)
    this.tap('dk_common_back/close', this.hide)
    this.tapOnceSynced('btn_dashijie_tansuodui', () => UIMgr.show(UIEnums.WORLDEXPLORE))
    this.tapOnceSynced('btn_dashijie_qiyu', () => UIMgr.show(UIEnums.WORLDADVENTURE))
    this.tapOnceSynced('btn_dashijie_licheng', this.openCourse)
    for (const escort of [this.need('btn_dashijie_xiagu'), this.map.need('holdFun/escort')]) {
      this.tapOnceSynced(escort, openEscort)
    }
    for (const [index, marker] of this.strongholds.all.entries()) {
      // Stronghold ids start at 1 and the markers at index 0, so the order of strongholds.all has
      // to follow the ids.
      this.tapOnceSynced(marker, () => openStronghold(index + 1))
    }
  }

  private tapOnceSynced(target: string | Node, run: (this: this) => void): void {
    // The flag is read at the tap, which is why the handlers can be bound in init, long before the
    // data is there.
    this.tap(target, () => this.synced && run.call(this))
  }

  override start(): void {
    for (const [button, key] of entrances) {
      RedMgr.bindRed(key, this.need(`${button}/img_common_hongdian`), this.uiname)
    }
    RedMgr.bindRed(RedMgr.ESCORT, this.map.need('holdFun/escort/red'), this.uiname)
    this.flushData()
  }

  override flushData(): void {
    WorldMapScene.instance.requestWorldData(() => {
      if (this.synced) {
        this.refreshAll()
        this.showNextCourseReward()
      } else this.showWorld()
    }, this)
  }

  private showWorld(): void {
    // Set before the drawing, so that refresh notices raised during the steps below are no longer
    // dropped.
    this.synced = true
    this.showPassing()
    this.tellFunctionStory()
    this.strongholds.showNames()
    this.strongholds.refresh()
    // maxShId may run past the last marker: with 12 markers and a maxShId of 13 the map moves to
    // stronghold 12.
    const current = Math.min(UserModel.instance.maxShId, this.strongholds.all.length)
    this.scaler.movePos(this.map.need(`strongholds/stronghold${current}`).toWorld(0, 0))
    this.refreshTeams()
    this.refreshEvents()
    this.showFunctions()
    this.showNextCourseReward()
  }

  private refreshAll(): void {
    this.showPassing()
    this.strongholds.refresh()
    this.refreshEvents()
    this.refreshTeams()
  }

  /** First the player hears of the region that is restored; the clouds of the next one lift when he has read it. */
  private showPassing(): void {
    // With no region passed there is nothing to tell, and the clouds lift at once. Otherwise the
    // story opens unless local storage already holds this number.
    const passed = UserModel.instance.getWorldPassMaxShId
    if (passed === 0) this.strongholds.liftClouds()
    else if (WorldMapScene.instance.getlocalStorage().passMaxShId !== passed) {
      const region = { id: passed, stage: RegionStage.RESTORED }
      UIMgr.dispatch(UIEnums.WORLDSTRONGHOLDUNLOCK, 'WORLDSTRONGHOLDUNLOCK', region)
    }
  }

  override update(dt: number): void {
    if (this.synced) for (const team of this.teams.values()) team.walk(dt)
  }

  private refreshTeams(): void {
    const layer = this.map.need('teamcontent')
    for (const { id } of Object.values(WorldMapScene.instance.exploreTeamMap)) {
      // The layer's first child is the pattern for the clones, so it has to stay at index 0.
      if (!this.teams.has(id)) this.teams.set(id, new TeamWalker(id, layer.add(clone(layer.children[0]!))))
    }
    // Covers old and new walkers alike, and runs from the scheduler after the current call has
    // finished.
    this.scheduleOnce(() => {
      for (const team of this.teams.values()) team.refreshTeam()
    }, SYNC_DELAY_SECONDS)
  }

  // --- events

  private refreshEvents(): void {
    const layer = this.map.need('eventLayer')
    for (const { id } of Object.values(WorldMapScene.instance.exploreEventMap)) {
      const known = this.events.get(id)
      if (known) known.refreshview()
      else {
        // Here too the first child serves as the pattern; the clone is switched on explicitly,
        // whatever the state of the pattern.
        const marker = layer.add(clone(layer.children[0]!))
        marker.active = true
        const event = marker.need('', WorldMapEventItem)
        this.events.set(id, event)
        event.init(id)
      }
    }
  }

  private removeEvent(id = 0): void {
    // An unknown id does no harm: there is no node to destroy, and the delete has no effect.
    this.events.get(id)?.node.destroy()
    this.events.delete(id)
  }

  private followEvent(id = 0): void {
    const event = WorldMapScene.instance.exploreEventMap[id]
    if (!event) {
      flog.log('no such event on the map', id)
      return
    }
    this.scaler.movePos(this.map.toWorld(event.locationX, event.locationY))
    // Each marker gets the followed id, not just the one concerned, so that the others can update
    // their icon as well.
    for (const marker of this.events.values()) marker.refreshIconStatus(id)
  }

  /** The repeat event tells how the game ended, and hands over what was found. */
  private reportLinkGame(boxNum: number): void {
    // Held in a constant, because curEventdata may point to another event by the time the reply
    // comes.
    const event = WorldMapScene.instance.curEventdata
    if (!event) return
    Http.mergeSend([13518, 13511], [{ id: event.id, boxNum }, {}], ({ 3511: exploration }) => {
      WorldMapScene.instance.mapExploreData = exploration
      // The exploration data is kept even if the window has gone; the marker and the story need a
      // live window.
      if (!this.valid) return
      this.removeEvent(event.id)
      // Changes the event object itself, so whoever still holds it sees stage 3 and the box count
      // too.
      Object.assign(event, { stage: 3, boxNum })
      UIMgr.dispatch(UIEnums.WORLDREPEATEVENT, 'WORLDREPEATEVENT', event)
    })
  }

  // --- features that are won here

  private showFunctions(): void {
    const layer = this.map.need('func')
    const pattern = layer.children[0]!
    // Taken out before the layer is cleared, so that it survives as the pattern for the clones. It
    // is destroyed at the end, so this method can run only once per window; showWorld, which calls
    // it, is reached only while synced is false.
    pattern.detach()
    layer.clear()
    for (const row of Object.values(DBMgr.data.WorldfunctionDB)) {
      if (UserModel.instance.worldUnLockFunctionList.includes(row.function)) continue
      const marker = layer.add(clone(pattern))
      marker.active = true
      marker.place(...row.coordinates)
      const light = marker.need('', Skeleton)
      ResMgr.loadSpine(`effect/${row.resources}`, light, () => light.setAnimation(0, 'animation', true))
      this.tapOnceSynced(marker, () => openFunction(row))
    }
    pattern.destroy()
  }

  /** One victory is told at each opening. */
  private tellFunctionStory(): void {
    const { recordList } = WorldMapScene.instance
    const { worldUnLockFunctionList: won } = UserModel.instance
    // Takes the first row whose feature is won but whose id is not yet in recordList. The request
    // below reports that id, and the story opens without waiting for an answer.
    const row = Object.values(DBMgr.data.WorldfunctionDB).find(
      ({ id, function: prize }) => won.includes(prize) && !recordList.includes(id),
    )
    if (!row) return
    Http.send(13520, { configId: row.id })
    UIMgr.dispatch(UIEnums.WORLDUNLOCKFUNCPLOT, 'WORLDUNLOCKFUNCPLOT', { base: row, stage: PlotStage.AFTER })
  }

  // --- the course

  private showNextCourseReward(): void {
    if (!SceneModel.funOpen(Feature.STRONGHOLDS)) {
      this.bubble.active = false
      return
    }
    const { holdIdList } = WorldMapScene.instance
    const next = Object.values(DBMgr.data.strongholdDB).find(({ id }) => !holdIdList.includes(id))
    // Only a stronghold within reach offers its reward. With 1 and 2 in holdIdList the next is 3:
    // a maxShId of 5 shows the bubble, a maxShId of 2 hides it.
    const reward = next && next.id <= UserModel.instance.maxShId ? next.reward[0] : undefined
    this.bubble.active = reward !== undefined
    if (!reward) return
    const [id, num] = reward
    Object.assign(ItemView.in(this.bubble.need('item')), { showtip: false, id, num })
  }

  private openCourse(): void {
    UIMgr.show(UIEnums.WORLDMAPCOURSE)
    // Stays hidden until the next world data reply runs showNextCourseReward again.
    this.bubble.active = false
  }
}

function openStronghold(id: number): void {
  if (!WorldMapScene.instance.shIdEnable(id)) return
  // Set before the window is shown, so that the chosen stronghold is in place when it opens.
  WorldMapScene.instance.fightShid = id
  UIMgr.show(UIEnums.WORLDSTRONGHOLDUI)
}

function openEscort(): void {
  if (SceneModel.funOpen(Feature.ESCORT, true)) UIMgr.show(UIEnums.ESCORT)
}

function openFunction(row: Row<'WorldfunctionDB'>): void {
  // Asked again at the tap, because the markers are drawn once and stay on the map after their
  // feature is won. An open stronghold that is not yet passed leads to a tip with its name, a
  // passed one to the story.
  const isWon = UserModel.instance.worldUnLockFunctionList.includes(row.function)
  if (isWon || !WorldMapScene.instance.shIdEnable(row.unlock)) return
  if (WorldMapScene.instance.shIdPass(row.unlock)) {
    UIMgr.dispatch(UIEnums.WORLDUNLOCKFUNCPLOT, 'WORLDUNLOCKFUNCPLOT', { base: row, stage: PlotStage.BEFORE })
  } else TipMgr.langTip(1739 /* 攻下据点{0}后开启 */, DBMgr.data.strongholdDB[row.unlock]?.name ?? '')
}
