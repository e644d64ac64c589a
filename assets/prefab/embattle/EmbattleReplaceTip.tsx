/*
 * Asks whether to replace a hero; the payload's des fills the text.
 */
import { Question } from '#kit'
import { EmbattleReplaceTip } from '#modules/embattle/EmbattleReplaceTip.ts'

export default <Question use={EmbattleReplaceTip} text="des" ok="btnConfirm" cancel="btnCancel" closes />
