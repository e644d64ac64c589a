/*
 * Puts sample heads, avatars and tags on one sheet, so that their states can be compared side by
 * side. The sheet creates a new head view for each filler in `heads`, in list order. Avatars and
 * tags are children the prefab already has, and they are filled by their position there.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Component } from '#engine'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'

/** Heroes and monsters of all kinds, then one hero in every state that a holder may give him. */
const heads: readonly ((head: RoleHeadView) => void)[] = [
  ...[1001, 1002, 1003, 1004, 1005, 1006, 1007, 1008, 1009, 1010, 1011, 1012].map(
    (id, k) => (head: RoleHeadView) => head.show(id, 7 * k, k + 1),
  ),
  ...[2001, 2003, 3001, 3002].map(id => (head: RoleHeadView) => head.show(id, 120, 0)),
  head => Object.assign(head, { id: 1001, heroFeatureTag: true, starLv: 12 }),
  head => Object.assign(head, { id: 3001, todayTagActive: true }),
  head => Object.assign(head, { id: 3002, maskVisible: true }),
  head => {
    // somebody else was here before
    head.show(1002, 60, 9)
    // This call leaves out the last two arguments, so the sheet shows what a reused head does with
    // the 60 and 9 given before.
    head.show(2001)
  },
]

const name = '云中君不见蓬莱'

/** Fills the sheet "prefab/dev/Players". */
export class PlayerSheet extends Component {
  override start(): void {
    for (const fill of heads) fill(this.need('heads').add(RoleHeadView.create()))
    const avatars = this.need('avatars').children.map(node => node.need('', PlayerAvatar))
    avatars[0]?.updateView(2, 15, null, 0)
    avatars[1]?.updateView(2, 1, 7, 1)
    avatars[2]?.updateView(2, 5, 120, 2, 1, true, '12')
    avatars[3]?.updateView(2, 8, 9999, 1, 1)
    avatars[4]?.updateView(2, 9, 60, 2)
    const tags = this.need('tags').children.map(node => node.need('', TouXian))
    // The index is also the first argument: tag 2 alone gets true at the end, and tag 3 alone has
    // no name.
    for (const [k, tag] of tags.entries()) tag.updateView(k, k === 3 ? null : name, k === 2)
  }
}
