import { broadcastOf } from '@/core/events/broadcastOf'
import { goBack } from '@/core/navigation/goBack'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { type JobParams, jobParams } from '@/page/recruit/publish/data/jobParams'

// Fields that take a page of their own. It is opened with what stands there, and answers what has changed.

export const jobFieldFilled = broadcastOf({
  action: 'publish_job_field',
  data: record({ react_id: text, params: jobParams }, 'react_id', 'params'),
})

const opened = record({
  /** The page of the form that waits for the answer. */
  form: text,
  /** Of a position that is there. */
  ejid: text,
  is_hunter: flag,
  /** The direction of a position that is there can be changed. */
  allowEdit: flag,
})

interface Opened extends JobParams {
  ejid?: string
  is_hunter?: boolean | number
  allowEdit?: boolean | number
}

export const openFieldPage = (page: { react_id: string }, component: string, fields: Opened) =>
  openSchemaThrottle(page, screenRoute(component, { ...fields, form: page.react_id }))

/** For such a page: the fields with which it was opened, and `answer`, which hands the changed ones back and closes it. */
export function useFieldPage() {
  const { react_id } = usePageContext()
  const { form = '', ejid, is_hunter, allowEdit } = useRoute(opened)
  const fields: JobParams = useRoute(jobParams)
  const answer = (params: JobParams) => {
    jobFieldFilled.send({ react_id: form, params })
    goBack(react_id)
  }
  return { fields, ejid, is_hunter: Boolean(is_hunter), allowEdit: !ejid || Boolean(allowEdit), answer }
}
