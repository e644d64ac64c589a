/*
 * Hands the `GetGubaoTip` script and a fixed title to the shared `Reveal` layout.
 */
import { GetGubaoTip } from '#modules/gubao/GetGubaoTip.ts'
import { Reveal } from '#modules/gubao/revealPiece.tsx'

export default <Reveal use={GetGubaoTip} title="获得古宝" />
