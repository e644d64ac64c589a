/*
 * Shows one day of the sign-in list and sends an event when a day that can be signed is tapped.
 * The state behind isSignable is shared with the sign-in window, so it is asked both when drawing
 * and at the tap.
 */
import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { isSignable, type SignInDay, showDay } from './NewHeroActySignIn.ts'

declare module '#types' {
  interface Events {
    /** A day that waits to be signed was tapped. */
    NEWHEROACTYCLICKSIGNITEM: []
  }
}

const CONTENT_X = { signable: -25, other: 22 }

/** A day of the sign-in. */
export class NewHeroActySignInItem extends Component implements ListCell<SignInDay> {
  private day: SignInDay | undefined

  override onLoad(): void {
    onRequestTap(this.node, () => {
      // The event names no day, and the request it leads to sends just the activity.
      if (this.day && isSignable(this.day)) MsgMgr.emit('NEWHEROACTYCLICKSIGNITEM')
    })
  }

  showItem(day: SignInDay): void {
    this.day = day
    const content = this.need('content')
    content.x = isSignable(day) ? CONTENT_X.signable : CONTENT_X.other
    showDay(content, day)
  }
}
