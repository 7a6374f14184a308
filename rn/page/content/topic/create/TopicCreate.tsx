/*
 * Reads the ids from the route, fetches the topic if one is to be edited, and hands both to the
 * form. An id of 0 or an empty one counts as none, so such a link opens a new topic.
 */
import { Page } from '@/components/page/Page'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, idIfAny } from '@/core/record/values'
import { TopicCreateForm } from '@/page/content/topic/create/TopicCreateForm'
import { useFetchTopicCreate } from '@/page/content/topic/create/useFetchTopicCreate'

/** Links name what they do not have, too: `id=` or `id=0`. */
const route = record({
  id: idIfAny,
  webcid: idIfAny,
  fid: idIfAny,
  gid: idIfAny,
  egid: idIfAny,
  openOwnCircleTopic: flag,
})

/** Makes a topic, or edits the one in the route. */
export default function TopicCreate() {
  const { react_id } = usePageContext()
  const { id, webcid, fid, gid, egid, openOwnCircleTopic } = useRoute(route)
  const { data, pageStatus, fetchInfo } = useFetchTopicCreate(id)

  // The form waits for success because its first values come from `data`. Until then this page
  // shows the state of loading, and a tap on the error fetches again.
  if (pageStatus !== 'success') return <Page pageTitle="编辑话题" loaderStatus={pageStatus} onErrorClick={fetchInfo} />
  return (
    <TopicCreateForm
      id={id}
      webcid={webcid}
      fid={fid}
      gid={gid}
      egid={egid}
      react_id={react_id}
      data={data}
      withPost={Boolean(fid || gid)}
      openOwnCircleTopic={Boolean(openOwnCircleTopic)}
    />
  )
}
