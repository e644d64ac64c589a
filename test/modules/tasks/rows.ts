import type { Node } from '#engine'

/** The rows of a list, from the top. */
export const rowsOf = (list: Node) =>
  list
    .need('view/content')
    .children.filter(row => row.active)
    .sort((a, b) => b.y - a.y)
