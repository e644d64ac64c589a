import { Question } from '#kit'
import { EmbattleReplaceTip } from '../../../src/modules/embattle/EmbattleReplaceTip.ts'

export default <Question use={EmbattleReplaceTip} text="des" ok="btnConfirm" cancel="btnCancel" closes />
