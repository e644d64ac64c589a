import { Component } from '#engine'

/** A summon screen's way to the store rotation event. */
export class StoreActivityGoIcon extends Component {
  /** The activity of the event that belongs to the screen. */
  storeActId = 0

  /** The icon shows the event's next task. This client doesn't run the event, so there is none. */
  rqstRefreshStoreAct(): void {
    this.node.active = false
  }
}
