import { useState } from 'react'
import { useForm } from '@/core/form/useForm'
import { dismiss_progress_dialog, show_progress_dialog } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { goBack } from '@/core/navigation/goBack'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { trackEvent } from '@/core/tracking/trackEvent'
import {
  createTopicApi,
  type TopicForm,
  updateTopicApi,
  type WrittenTopic,
} from '@/page/content/topic/api/globalTopicApi'
import { broadcastCreateTopic } from '@/page/content/topic/api/topicEvents'
import { TopicCreateStorage } from '@/page/content/topic/create/TopicCreateStorage'
import { refusalOf } from '@/page/content/topic/create/topicFormRules'

type Id = number | string

/** Which topic is written, and where. */
export interface TopicOrigin {
  /** Of a topic that is edited. */
  id?: Id
  /** Of the circle in which it is made. */
  webcid?: Id
  /** The post from which it was begun, which goes along with `withPost`. */
  fid?: Id
  gid?: Id
  egid?: Id
  withPost?: boolean
  /** Shows the circle's own topics afterwards. */
  openOwnCircleTopic?: boolean
}

interface Options {
  react_id: string
  origin: TopicOrigin
  initial: TopicForm
  /** Its draft lies apart. */
  isAnonymous: boolean
  /** The topic that is edited, as it was. */
  before?: WrittenTopic
}

/** The form of a topic, and how it goes to be looked through. */
export function useSendTopic({ react_id, origin, initial, isAnonymous, before }: Options) {
  const [isSubmitted, setSubmitted] = useState(false)
  const { id, webcid, fid, gid, egid, withPost, openOwnCircleTopic } = origin

  const form = useForm({
    initial,
    check(values) {
      const refusal = refusalOf(values, before)
      if (refusal) toast(refusal)
      return !refusal
    },
    async save(values) {
      trackEvent('topiccreate.all.create_topic_bnt.click')
      show_progress_dialog('')
      const send = id === undefined ? createTopicApi : updateTopicApi
      try {
        await send({ ...values, id, webcid, ...(withPost && { fid, gid, egid }) })
      } finally {
        dismiss_progress_dialog()
      }
    },
    onSaved(_reply, { topic_name }) {
      setSubmitted(true)
      broadcastCreateTopic({ id, topic_name, webcid })
      if (id === undefined) TopicCreateStorage.clearEditDataStorage(isAnonymous)
      if (webcid && openOwnCircleTopic)
        openSchema(react_id, screenRoute('OwnCircleTopic', { webcid, fr: 'topic_create' }))
      goBack(react_id, 0, '已提交审核')
    },
    onRefused(error) {
      toast_error_handler(error, '网络出错')
      return undefined
    },
  })
  return { ...form, isSubmitted }
}
