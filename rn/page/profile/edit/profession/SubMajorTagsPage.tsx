/*
 * Waits for the member's record, then lets them choose one direction within that of a job. The
 * outer component keeps the title bar, so the page can be closed while the record is awaited; the
 * inner one is mounted when the record is there. Submitting either hands the choice to an editor
 * by broadcast, or saves it here and tells it afterwards, and then goes back or on to the search
 * for jobs.
 */
import { useEffect, useState } from 'react'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { useSending } from '@/core/form/useSending'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { UserV3 } from '@/core/member/UserV3'
import { goBack } from '@/core/navigation/goBack'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { NoSubMajors } from '@/page/profile/edit/profession/NoSubMajors'
import { AddedSubMajors, SubMajorView } from '@/page/profile/edit/profession/SubMajorView'
import { editedJob, readSubMajorRoute, type SubMajorRoute, titleOf } from '@/page/profile/edit/profession/subMajorRoute'
import { subMajorOf } from '@/page/profile/edit/profession/subMajorTags'
import { answerSubMajor, subMajorSaved } from '@/page/profile/edit/profession/treeAnswers'
import { useTagsA } from '@/page/profile/edit/profession/useTagsA'

/** The choice of a direction within the direction of a job. */
export default function SubMajorTagsPage() {
  const { req, react_id } = usePageContext()
  const [route] = useState(() => readSubMajorRoute(req))
  const [myInfo, setMyInfo] = useState<UserV3>()
  // An answer of undefined becomes an empty object, which is truthy, so the page stops loading for
  // it too.
  useEffect(() => {
    // A host that cannot tell leaves the route's own words.
    getMyInfoPromise('SubMajorTagsPage').then((record = {}) => setMyInfo(record))
  }, [])

  const { scene, from, parentFrom, closeButtonX } = route
  const record = (event_name: string, fields: object) => ping({ event_name, scene, from, parentFrom, ...fields })
  const close = useTapOnce(() => {
    record('sub_major_page', { ping_type: 'clickCloseButton', closeButtonName: 'closeButton' })
    goBack(react_id)
  })
  const icon = closeButtonX ? DefaultIcons.close : DefaultIcons.back
  return (
    <Page
      loaderStatus={myInfo ? 'success' : 'loading'}
      CustomTitleBar={<TitleBar leftComponent={<ImageIcon source={icon} label="关闭" onPress={close} />} />}
    >
      {myInfo ? <SubMajorChoice route={route} myInfo={myInfo} record={record} /> : null}
    </Page>
  )
}

interface Props {
  route: SubMajorRoute
  myInfo: UserV3
  record: (event_name: string, fields: object) => void
}

function SubMajorChoice({ route, myInfo, record }: Props) {
  const { react_id } = usePageContext()
  const { scene, needSendBroad } = route
  // Worked out once, on mounting, when the record is already there. Later renders therefore cannot
  // change the job under a choice.
  const [job] = useState(() => editedJob(route, myInfo))
  const tags = useTagsA({
    major_code: job.major.code,
    workExpId: job.id,
    maxSelect: 1,
    maxSelectTip: '最多仅可选择1个方向',
    originSelectSubMajorIds: route.selectSubMajorIds,
    record,
  })
  const { fetchTags, originSelectTags, selectTags } = tags
  // In the scene pushA, a direction that was chosen before is shown as added instead of being
  // offered again.
  const isAdded = scene === 'pushA' && originSelectTags.length > 0

  function searchJobs() {
    // The direction chosen before goes first, then the present choice. A job at 鹿栈科技 with 数据产品
    // searches for "鹿栈科技 数据产品"; a job without a company searches for the member's company alone,
    // without the direction.
    const direction = (originSelectTags[0] ?? selectTags[0])?.tag_name ?? ''
    const query = job.company ? `${job.company} ${direction}` : (myInfo.company ?? '')
    openNodePage('jobs/search_job', { query, fr: 'CanTalkTagsD', scene }, { title: '搜索职位' })
    goBack(react_id)
  }

  const leaveForJobs = useTapOnce(searchJobs)

  const { isSending, send } = useSending(async () => {
    record('sub_major_page', { ping_type: 'submit', needSendBroad })
    // For a direction that was there already, subMajors is empty: the answer carries only what is
    // new.
    const answer = { subMajors: isAdded ? [] : selectTags.map(subMajorOf), expId: job.id }
    // The editor saves the choice itself, so this way ends before the request and before the
    // broadcast that a choice was saved.
    if (needSendBroad) {
      answerSubMajor(answer, route)
      goBack(react_id)
      return
    }
    // If saving fails the page stays open with its choice. The broadcast has to come after this
    // line, or others would be told of something the server does not hold.
    if (!isAdded && !(await tags.onSubmit())) return
    subMajorSaved.send(answer)
    record('sub_major_page', { ping_type: 'submit_success', needSendBroad })
    if (scene === 'pushA') searchJobs()
    else goBack(react_id)
  })

  const ways = { record, onSearch: leaveForJobs }
  // While the tags load there is no list, and the comparison with 0 is false; only a list that is
  // there and empty ends here. The retry button appears if the hook gives a retry.
  if (fetchTags?.length === 0) return <NoSubMajors direction={job.major.name} onRetry={tags.retry} {...ways} />
  if (!job.major.code) return <NoSubMajors message="你当前的工作经历暂无可选择的职位方向" {...ways} />
  if (isAdded) return <AddedSubMajors tags={originSelectTags} onSubmit={send} />
  // A press on a chip while sending is ignored, so the choice on the page stays the one that was
  // sent.
  return (
    <SubMajorView
      title={titleOf(route)}
      avatar={myInfo.avatar}
      job={job}
      tags={fetchTags}
      chosen={selectTags}
      canSubmit={selectTags.length > 0}
      isSending={isSending}
      onChoose={tag => isSending || tags.choose(tag)}
      onSubmit={send}
    />
  )
}
