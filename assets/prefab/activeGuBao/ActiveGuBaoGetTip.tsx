/*
 * Hands a title and its own class to the shared Reveal piece, which supplies the layout.
 */
import { ActiveGuBaoGetTip } from '#modules/activeGuBao/ActiveGuBaoGetTip.ts'
import { Reveal } from '#modules/gubao/revealPiece.tsx'

export default <Reveal use={ActiveGuBaoGetTip} title="获得神器" />
