/*
 * Lays out the frame shared by the workshop's windows and, built on it, the window for converting
 * things. The furnace side sits left of the centre and the sheet right of it, and the exported
 * positions let other layouts line up with both.
 */
import { sizes } from '#art/style.ts'
import type { Component, NodeProps, Piece, Type } from '#engine'
import type { Child } from '#jsx/jsx-runtime'
import { Btn, Cells, Currency, PageTitle, Paper, Plate, Text } from '#kit'

/** The middle of the furnace, and the sheet beside it. */
export const FURNACE_X = -290
export const SHEET = { x: 310, y: -26, w: 560, h: 610 }
export const FOOT_Y = -286

/**
 * The window's own children follow the sheet, and the remaining properties go to the outer node.
 */
export function WorkshopWindow({ title, children, ...rest }: NodeProps & { title: string; children: Child }): Piece {
  return (
    <node {...rest}>
      <sprite src="imgs/workshop_forge" blocks />
      <PageTitle text={title} />
      <Paper {...SHEET} />
      {children}
    </node>
  )
}

export function Purse(): Piece {
  // The forge pages look up the coin display as huobi, with lb and add inside it, so the name has
  // to stay in step with them.
  return <Currency name="huobi" icon="Item_3" x={504} y={328} />
}

interface ConverterProps extends NodeProps {
  title: string
  action: string
  /** Said where there is nothing to convert. */
  empty: string
  /**
   * Component class attached to the grid's cell, which lets one layout serve different kinds of
   * candidates.
   */
  cell: Type<Component>
}

export function ConverterWindow({ title, action, empty, cell, ...rest }: ConverterProps): Piece {
  return (
    <WorkshopWindow title={title} {...rest}>
      <Purse />
      <spine name="effect" src="effect/uiEft_gongfang" x={FURNACE_X} y={20} />
      <Cells grid w={508} h={470} x={SHEET.x} y={20} gap={12}>
        <node w={90} h={90} use={cell} />
      </Cells>
      <Text name="empty" text={empty} x={SHEET.x} y={20} />
      <Btn name="btnBatch" text="批量选择" tone="blue" x={SHEET.x} y={FOOT_Y + 10} />
      <Plate name="yield" w={360} h={48} x={FURNACE_X} y={-210}>
        <Text on="ink" text="可获得" x={-72} />
        <sprite name="icon" x={-10} />
        <Text name="num" on="ink" size={sizes.large} bold ax={0} x={14} />
      </Plate>
      <Btn name="btnConvert" text={action} w={200} x={FURNACE_X} y={FOOT_Y} />
    </WorkshopWindow>
  )
}
