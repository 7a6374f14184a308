/*
 * Shows the failure notice with a message beneath its picture.
 */
import { ErrorMsgView } from '@/components/empty/ErrorMsgView'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(ErrorMsgView, { 平常: { errorMsg: '该内容已经被作者删除' } })
