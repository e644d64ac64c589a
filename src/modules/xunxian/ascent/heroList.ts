import { playClick } from '#common/AudioBtn.ts'
import { type Node, Sprite } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { HeroCellData } from '#modules/embattle/newEmbattleItem.ts'
import { heroIdsOf } from '#scene/game/teams.ts'
import { int } from '#utils/num.ts'
import { showImage } from '#utils/showImage.ts'
import type { KunlunAsImmortal } from '../KunlunAsImmortal.ts'
import { KunlunModel } from '../KunlunModel.ts'

// The list from which the three heroes are chosen, and the treasure that goes along.

const HEROES = 3
const GUIDE_DELAY_SECONDS = 0.5
const TEAM = TeamEnums.PVE_KUNLUN
const CHOSEN_FIRST = 100_000_000

/** What this kind of team adds to a hero's cell. */
const cellRules = { ban: [], raceBan: [], typeTeam: TEAM, isMultiType: 0 } as const

const ownsTreasure = () => Object.keys(UserModel.instance.activeGubaoMap).length > 0

/**
 * The cells of the list write into the line-up that all teams share. While the ascent runs in the background, that is
 * whatever team the player puts together, and none of the ascent's business.
 */
export const chosenHeroes = (screen: KunlunAsImmortal): readonly string[] =>
  KunlunModel.istrusteeship ? screen._battlist.filter(Boolean) : UserModel.instance.battleList

export function bind(screen: KunlunAsImmortal): void {
  const tap = (node: Node, run: () => void) =>
    node.on('touchend', () => {
      playClick()
      run()
    })
  screen.filters.bind(tap, () => screen.roleListUpdate())
  screen.need('left/btnGubao').on('touchend', () => screen.onclickGubao())
  screen.need('role_list/btnSave').on('touchend', () => screen.saveTeam())
}

export function initHeroList(screen: KunlunAsImmortal): void {
  const team = UserModel.instance.getTeam(TEAM)
  const heroes = heroIdsOf(team)
  if (!KunlunModel.istrusteeship) UserModel.instance.battleList = [...heroes]
  screen._battlist = heroes
  if (KunlunModel.fightState) screen.sortBattlist()
  const pool = Object.values(UserModel.instance.heroMap).map((hero): HeroCellData => ({ ...hero, ...cellRules }))
  screen._heroList = pool.sort(screen.heroSort)
  screen.roleListUpdate()
  screen.updateBattleRole()
  screen.gubaoCB(team?.gubaoId ?? 0)
}

/** The chosen ones, then by level, quality and stars. */
export function heroSort(screen: KunlunAsImmortal, one: HeroCellData, other: HeroCellData): number {
  const chosen = chosenHeroes(screen)
  const key = ({ mercenaryId, id, roleId, lv, starLv }: HeroCellData) => {
    const isChosen = chosen.includes(String(mercenaryId ? id : roleId))
    return 1000 * lv + starLv + 10 * (DBMgr.data.RoleDB[roleId]?.quality ?? 0) + (isChosen ? CHOSEN_FIRST : 0)
  }
  return key(other) - key(one)
}

/** Chosen heroes are listed whatever the filters say. */
export function roleListUpdate(screen: KunlunAsImmortal): void {
  const chosen = chosenHeroes(screen)
  const isListed = ({ roleId }: HeroCellData) =>
    chosen.includes(String(roleId)) || screen.filters.passes(DBMgr.data.RoleDB[roleId])
  screen._curHerolist = screen._heroList.filter(isListed).sort(screen.heroSort)
  screen.list.setDataList(screen._curHerolist)
}

/** A cell has changed the choice; in the background it was another team's. */
export function selectHeroHandler(screen: KunlunAsImmortal): void {
  if (KunlunModel.istrusteeship) return
  const user = UserModel.instance
  const [first] = user.battleList
  if (first && !user.battleList.includes(String(user.captainid))) user.captainid = int(first)
  screen.list.flush()
  screen.updateBattleRole()
}

/** Back from the background, the shared line-up is the ascent's again. */
export function takeBackChoice(screen: KunlunAsImmortal): void {
  UserModel.instance.battleList = screen._battlist.filter(Boolean)
  screen.selectHeroHandler()
}

export function gubaoCB(screen: KunlunAsImmortal, treasure: number): void {
  // Before the first drawing there is no team, and in the background another one takes the treasure.
  if (KunlunModel.istrusteeship && screen._gubaoId) return
  screen._gubaoId = treasure
  const button = screen.need('left/btnGubao')
  const icon = DBMgr.data.ActiveGubaoDB[treasure]?.icon
  button.need('lock').active = !ownsTreasure()
  button.need('add').active = ownsTreasure() && !treasure
  button.need('icon').active = icon !== undefined
  if (icon) showImage(button.need('icon', Sprite), `icon/${icon}`)
  else SceneModel.testgubao = 0
  button.need('red').active = !treasure && RedMgr.teamActiveGubaoRed(TEAM)
}

export function onclickGubao(screen: KunlunAsImmortal): void {
  if (!ownsTreasure()) TipMgr.langTip(1550 /* 还没有可以装配的神器 */)
  else {
    const team = { gubaoId: screen._gubaoId, isMultiType: false } as const
    UIMgr.dispatch(UIEnums.NEWEMBATTLEGUBAO, 'NEWEMBATTLEGUBAO', team)
  }
}

/** A start waits until the heroes' state is back, too. */
export function saveTeam(screen: KunlunAsImmortal): void {
  if (chosenHeroes(screen).length < HEROES) {
    TipMgr.langTip(2109 /* 请选满三名登仙英雄 */)
    return
  }
  if (!screen._gubaoId) {
    TipMgr.langTip(2149 /* 请先选择一件随行神器 */)
    return
  }
  const [leader = 0] = screen._battlist
  KunlunModel.sendsaveTeam(TEAM, screen._battlist, leader, screen._gubaoId, undefined, () => {
    if (!screen.valid) return
    screen.moveNode(true)
    screen.scheduleOnce(() => GuideMgr.trigger(GuideTrigger.KUNLUN_TEAM_SAVED), GUIDE_DELAY_SECONDS)
    screen.isChangeTeamData = true
    const release = () => {
      screen.isChangeTeamData = false
      if (screen.valid) screen.updateBattleRole(false)
      if (screen.valid) screen.showStart()
    }
    KunlunModel.sendKunlunInfo(release, release)
  })
}
