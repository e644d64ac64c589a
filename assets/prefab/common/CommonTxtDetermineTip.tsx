/*
 * Ties a closable question to CommonTxtDetermineTip under that class's node names.
 */
import { Question } from '#kit'
import { CommonTxtDetermineTip } from '#modules/tips/CommonTxtDetermineTip.ts'

export default <Question use={CommonTxtDetermineTip} text="descLbl" ok="btnConfirm" cancel="btnCancel" closes />
