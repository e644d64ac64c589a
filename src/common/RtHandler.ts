import { Component, RichText, type TouchInfo } from '#engine'
import { UserModel } from '#model/UserModel.ts'

/** On a rich text: its words within `<link=handler:id>` lead to that row of `ItemsGetWayDB`. */
export class RtHandler extends Component {
  override onLoad(): void {
    this.need('', RichText).handlers = { handler: (touch, wayId) => this.handler(touch, wayId) }
  }

  handler(_touch: TouchInfo, wayId: string): void {
    UserModel.instance.itemWay(wayId)
  }
}
