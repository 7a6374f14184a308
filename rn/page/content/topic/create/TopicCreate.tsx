import { pickBy } from 'es-toolkit'
import { Page } from '@/components/page/Page'
import { getReqFieldCompatibility, getReqFieldsCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { flag, idIfAny } from '@/core/record/values'
import { TopicCreateForm } from '@/page/content/topic/create/TopicCreateForm'
import { useFetchTopicCreate } from '@/page/content/topic/create/useFetchTopicCreate'

/** Makes a topic, or edits the one in the route. */
export default function TopicCreate() {
  const { react_id, req } = usePageContext()
  // Links name what they do not have, too: `id=` or `id=0`.
  const origin = pickBy(getReqFieldsCompatibility(req, ['id', 'webcid', 'fid', 'gid', 'egid']), field =>
    Boolean(idIfAny(field)),
  )
  const openOwnCircleTopic = getReqFieldCompatibility(req, 'openOwnCircleTopic')
  const { data, pageStatus, fetchInfo } = useFetchTopicCreate(origin.id)

  if (pageStatus !== 'success') return <Page pageTitle="编辑话题" loaderStatus={pageStatus} onErrorClick={fetchInfo} />
  return (
    <TopicCreateForm
      {...origin}
      react_id={react_id}
      data={data}
      withPost={Boolean(origin.fid || origin.gid)}
      openOwnCircleTopic={Boolean(flag(openOwnCircleTopic))}
    />
  )
}
