import { useLeave } from '@/core/form/useLeave'
import { showDialog } from '@/core/message/showDialog'
import { goBack } from '@/core/navigation/goBack'
import { useTapOnce } from '@/core/util/useTapOnce'
import { TopicCreateStorage } from '@/page/content/topic/create/TopicCreateStorage'

interface Written {
  react_id: string
  isEdit: boolean
  isSubmitted: boolean
  topic_name: string
  topic_desc: string
}

/** What the way back does: a new topic may be kept for later, changes to an old one are lost. */
export function useLeaveTopic({ react_id, isEdit, isSubmitted, topic_name, topic_desc }: Written) {
  const close = () => goBack(react_id)
  const keep = () => {
    TopicCreateStorage.saveEditData({ topic_name, topic_desc })
    close()
  }
  const ask = useTapOnce(() =>
    isEdit
      ? showDialog('', '若确认返回，未重新提交审核的内容，将不进行保存。', [
          { text: '取消' },
          { text: '确认返回', onPress: close },
        ])
      : showDialog('', '将此次编辑保留', [
          { text: '不保留', onPress: close },
          { text: '保留', onPress: keep },
        ]),
  )
  const hasText = Boolean(topic_name.trim() || topic_desc.trim())
  return useLeave(!isSubmitted && (isEdit || hasText), { ask })
}
