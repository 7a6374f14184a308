/*
 * Decides whether leaving the form needs a question, and what each answer does to the stored
 * draft. For a new topic the draft is stored or emptied before the page closes. An edit never
 * touches the draft: its dialog either closes the page or stays.
 */
import { useLeave } from '@/core/form/useLeave'
import { showDialog } from '@/core/message/showDialog'
import { goBack } from '@/core/navigation/goBack'
import type { TopicForm } from '@/page/content/topic/api/globalTopicApi'
import { TopicCreateStorage } from '@/page/content/topic/create/TopicCreateStorage'
import { hasText } from '@/page/content/topic/create/topicFormRules'

interface Written {
  react_id: string
  isEdit: boolean
  isAnonymous: boolean
  isSubmitted: boolean
  values: TopicForm
}

/** What the way back does: a new topic may be kept for later, changes to an old one are lost. */
export function useLeaveTopic({ react_id, isEdit, isAnonymous, isSubmitted, values }: Written) {
  const close = () => goBack(react_id)
  const keep = () => {
    TopicCreateStorage.saveEditData(values, isAnonymous)
    close()
  }
  const drop = () => {
    TopicCreateStorage.clearEditDataStorage(isAnonymous)
    close()
  }
  const ask = () =>
    isEdit
      ? showDialog('', '若确认返回，未重新提交审核的内容，将不进行保存。', [
          { text: '取消' },
          { text: '确认返回', onPress: close },
        ])
      : showDialog('', '将此次编辑保留', [
          { text: '不保留', onPress: drop },
          { text: '保留', onPress: keep },
        ])
  // An edit asks even if nothing was changed. A new topic asks only if it holds more than blanks,
  // so a name of two spaces does not count. Once submitted, neither asks.
  return useLeave(!isSubmitted && (isEdit || hasText(values)), { ask })
}
