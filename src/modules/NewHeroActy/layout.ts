/** The room of a page in the event's window: its size, and where its middle lies on the screen. */
export const PAGE = { x: 96, w: 1060, h: 620 } as const
export const PAGE_Y = -30
