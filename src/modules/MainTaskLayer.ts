import type { Node } from '#engine'
import { UserModel } from '#model/UserModel.ts'

/** The bar of the task that the server leads the player to. */
export class MainTaskLayer {
  constructor(node: Node) {
    node.active = Boolean(UserModel.instance.tgId)
  }
}
