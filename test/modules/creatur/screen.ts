import type { Node } from '#engine'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { client } from '#test/client.ts'

export const at = (window: string, path: string): Node => client.window(window).need(path)

/** The cells of a window's list that exist, from its start on. */
export const cells = (window: string, path = 'scrollView'): readonly Node[] =>
  client.window(window).need(path, UIScrollView).content.children
