/*
 * Builds LimitTip from a Question, passing names for its parts.
 */
import { Question } from '#kit'
import { LimitTip } from '#modules/tips/LimitTip.ts'

export default <Question use={LimitTip} text="richtext" ok="ok" cancel="cancel" backdrop="blackBg" />
