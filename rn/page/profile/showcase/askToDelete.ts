/*
 * Puts a question before a deletion and runs the request only when it is confirmed.
 */
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { showcaseChanged } from '@/page/person/showcase/showcaseNews'

interface Deletion {
  question: string
  request: () => Promise<unknown>
  onDeleted: () => void
}

/** Asks, deletes, and tells the other pages. */
export function askToDelete({ question, request, onDeleted }: Deletion) {
  const remove = () =>
    request().then(() => {
      // The caller's own list is updated before the broadcast goes out. The error handler gets
      // rejections of the request, not errors thrown in here.
      onDeleted()
      toast('删除成功')
      showcaseChanged.send({})
    }, toast_error_handler)
  showDialog('', question, [{ text: '取消' }, { text: '删除', onPress: remove }], true)
}
