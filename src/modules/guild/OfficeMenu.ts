import type { Node } from '#engine'
import type { GuildMemberRecord } from '#model/scene/records.ts'
import { Office } from './rules.ts'

const BUTTONS = 5
const [REVOKE, APPOINT, HAND_OVER, REMOVE, LEAVE] = [1, 2, 3, 4, 5]

/** What a member may do with another one, or with himself: numbers of the menu's buttons. */
export function actionsOn(member: Pick<GuildMemberRecord, 'uId' | 'position'>, own: typeof member): readonly number[] {
  if (member.uId === own.uId) return [LEAVE]
  if (own.position === Office.LEADER) {
    return [member.position === Office.VICE_LEADER ? REVOKE : APPOINT, HAND_OVER, REMOVE]
  }
  return own.position === Office.VICE_LEADER && member.position === Office.MEMBER ? [REMOVE] : []
}

/** The menu beside a member's row. */
export class OfficeMenu {
  /** The member whom it is about; 0 while it is closed. */
  chosenId = 0
  private readonly node: Node
  private readonly box: Node

  constructor(node: Node) {
    this.node = node
    this.box = node.need('dk_common_tips')
  }

  button(number: number): Node {
    return this.box.need(`btns/btn${number}`)
  }

  open(button: Node, member: GuildMemberRecord, own: GuildMemberRecord): void {
    this.offer(member, own)
    const { x, y } = this.node.toLocal(button.toWorld())
    this.box.place(x, y)
    this.node.active = true
    // its height follows the buttons that show
    if (y <= 0) this.box.y = y + this.box.height
  }

  /** Shows what the offices of the two allow by now. */
  offer(member: GuildMemberRecord, own: GuildMemberRecord): void {
    const actions = actionsOn(member, own)
    this.chosenId = member.uId
    for (let number = 1; number <= BUTTONS; number++) this.button(number).active = actions.includes(number)
  }

  close(): void {
    this.node.active = false
    this.chosenId = 0
  }
}
