import type { NodeProps, Piece } from '#engine'
import type { Child } from '../jsx.ts'
import { Close } from './buttons.tsx'
import { Backdrop, Panel } from './grounds.tsx'

interface PopupProps extends NodeProps {
  title: string
  w: number
  h: number
  /** Names of the nodes: what lies behind, and the button that closes. */
  backdrop?: string
  close?: string
  children?: Child
}

/** A window that is one sheet of paper with a title and a close button. */
export function Popup({
  title,
  w,
  h,
  backdrop = 'dk_common_menhei80',
  close = 'pulic_btn_close',
  children,
  ...rest
}: PopupProps): Piece {
  return (
    <node {...rest}>
      <Backdrop name={backdrop} />
      <Panel title={title} w={w} h={h} />
      {children}
      <Close name={close} of={[w, h]} />
    </node>
  )
}
