/*
 * Works out the bonuses of the current team, shows them in the editor's panel and hands the team
 * on to the popup. `showTeamBonuses` leaves `_isBuffEff` set if anything was earned, and
 * `showBuffEffect` uses it up, so the slots resonate once for each drawing, however often it is
 * called.
 */
import { type Node, RichText, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { newEmbattle } from '../newEmbattle.ts'
import { BonusKind, earnedBonus } from '../teamBonuses.ts'

/** The emblem's animation by the number of bonuses earned. */
const EMBLEM = ['weijihuo', 'banjihuo', 'quanjihuo']

export function showTeamBonuses(editor: newEmbattle): void {
  const panel = editor.need('btn_team_buffer')
  const roles = editor.model.curRoles
  const heroes = roles.map(role => role.id)
  let earned = 0
  for (const kind of Object.values(BonusKind)) {
    const bonus = earnedBonus(kind, heroes)
    const line = panel.need(`buffs/rt_${kind}`, RichText)
    line.node.active = !!bonus
    if (!bonus) continue
    // The description has to hold a plus: "Attack+10%" gives "Attack" and, in green, "+10%".
    const [what, amount] = bonus.desc.split('+')
    line.text = `${what}  <size=20><color=#85d34b>+${amount}</color></size>`
    earned++
  }
  panel.need('lab_3').active = !earned
  // No bonus plays 'weijihuo', one 'banjihuo' and two 'quanjihuo'.
  panel.need('uiEft_buzhenjh', Skeleton).setAnimation(0, EMBLEM[earned] ?? '', true)
  for (const index of editor.slots.keys()) {
    // Roles fill the icons from the front. With two heroes, `roles[2]` is undefined, and so `r3`
    // and `s3` are hidden.
    const role = roles[index]
    showIcon(panel.need(`r${index + 1}`), 'ui/public', role && SceneModel.racialTypeImg[role.racialType])
    showIcon(panel.need(`s${index + 1}`), 'ui/embattle1', role && SceneModel.battleSymbolImg[role.battleSymbol[0] ?? 0])
  }
  editor._isBuffEff = earned > 0
}

function showIcon(node: Node, atlas: string, frame: string | undefined): void {
  node.active = !!frame
  if (frame) node.need('', Sprite).src = `${atlas}#${frame}`
}

export function showBuffEffect(editor: newEmbattle): void {
  if (editor._isBuffEff) for (const slot of editor.slots) slot.resonate()
  editor._isBuffEff = false
}

export function openBonusPopup({ model }: newEmbattle): void {
  UIMgr.dispatch(UIEnums.TEAMREPRESSION, 'TEAMREPRESSION', { teamheroList: model.curRoles.map(role => role.id) })
}
