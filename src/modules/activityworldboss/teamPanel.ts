/*
 * Draws one saved team into a panel that the caller passes in, with every value read from
 * UserModel at the time of the call. The heads come first, then the creature and the treasure,
 * each by its own helper. Nothing is kept between calls but the head views, which stay in their
 * slots and are used again, so the function can be called anew after each change to the team.
 */
import { type Node, Sprite } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import { GameTool } from '#utils/GameTool.ts'
import { num } from '#utils/num.ts'

const HEAD_SCALE = 0.56

/** A saved team on the event's screen: three heads, the creature and the treasure. */
export function showTeamPanel(panel: Node, type: number): void {
  const { heroMap } = UserModel.instance
  const ids = UserModel.instance.getTeam(type)?.teamHeroIdList.split(',') ?? []
  panel.need('red').active = RedMgr.teamRed(type)
  for (const [index, slot] of panel.need('heroes').children.entries()) {
    const hero = heroMap[ids[index] ?? 0]
    const found = slot.find('head')
    if (found) found.active = hero !== undefined
    slot.need('plus').active = !hero
    if (!hero) continue
    // Naming the new view 'head' lets the next call find it through slot.find; without the name
    // each redraw would put another head on top.
    const head = found instanceof RoleHeadView ? found : slot.add(RoleHeadView.create())
    head.name = 'head'
    head.scale = HEAD_SCALE
    head.show(hero.roleId, hero.lv, hero.starLv)
  }
  showCreature(panel.need('creature'), type)
  showTreasure(panel.need('treasure'), type)
}

function showCreature(slot: Node, type: number): void {
  const user = UserModel.instance
  const creature = user.creaturMap[user.getTeam(type)?.creaturId ?? 0]
  slot.need('lock').active = !user.isUnlockCreatur
  // Lock and plus exclude each other: plus needs the unlocked feature and an empty place.
  slot.need('plus').active = user.isUnlockCreatur && !creature
  slot.need('quality').active = slot.need('head').active = creature !== undefined
  if (creature) GameTool.updateCreatur(slot, creature)
}

function showTreasure(slot: Node, type: number): void {
  const user = UserModel.instance
  // Unlike the creature, which is looked up among the player's own, the treasure is a table row
  // found by the id saved in the team.
  const treasure = DBMgr.data.ActiveGubaoDB[num(user.getTeam(type)?.gubaoId ?? 0)]
  slot.need('lock').active = !user.teamGubaoUnlock
  slot.need('plus').active = user.teamGubaoUnlock && !treasure
  slot.need('icon').active = treasure !== undefined
  if (treasure) ResMgr.loadImage(`icon/${treasure.icon}`, slot.need('icon', Sprite))
}
