import { zoomIn } from '#koru/ui/entrance.ts'

/** The entrance of windows for panels that are none. */
export class PopupManager {
  static popup2 = zoomIn
}
