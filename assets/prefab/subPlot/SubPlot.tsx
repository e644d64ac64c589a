/*
 * Lays a side story's talk over a dimmed backdrop, driven by SubPlot.
 */
import { Backdrop } from '#kit'
import { Talk } from '#modules/plot/pieces.tsx'
import { SubPlot } from '#modules/plot/SubPlot.ts'

export default (
  <node use={SubPlot}>
    <Backdrop name="bg" opacity={190} />
    <Talk />
  </node>
)
