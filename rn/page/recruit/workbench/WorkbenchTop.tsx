/*
 * Draws the search bar and the publish button above the workbench. The verification status is
 * asked when the component loads and, unless it was already found complete, again on a tap, so
 * that the tap acts on a fresh answer. That answer also updates the button's label and icon.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { useRecord } from '@/core/list/useRecord'
import { showProgressWhenSlow } from '@/core/message/progress'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { CarouselSearchBar } from '@/page/job/CarouselSearchBar'
import { openRecruiterPage } from '@/page/recruit/openRecruiterPage'
import { getJudgeVerifyStatus, JUDGE_STATUS, type JudgeStatus } from '@/page/recruit/workbench/getJudgeVerifyStatus'

interface Props {
  search: () => void
  publish: (source: string) => void
}

const { Top, Search } = makeParts(() => ({
  Top: view({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12, paddingVertical: 8 }),
  Search: view({ flex: 1 }),
}))

/** The ways to more talents and to more positions. */
export function WorkbenchTop({ search, publish }: Props) {
  const page = usePageContext()
  const [newest, setNewest] = useState<JudgeStatus>()
  const { data, status } = useRecord({ fetcher: () => getJudgeVerifyStatus(page) })
  // An answer from a tap wins over the first one. If the tap's request failed, newest is undefined
  // and the first answer counts again.
  const judgeStatus = newest ?? data
  // While the first answer is awaited the button looks verified, so the '未认证' label doesn't flash
  // up for those who are.
  const isJudged = judgeStatus === JUDGE_STATUS.JUDGED || status === 'loading'

  const openPublishJob = () =>
    openAfterAsking('publish', async () => {
      ping('render_jd_release_publish_btn', { judge: judgeStatus })
      // They may have been verified meanwhile, or the first question had no answer.
      const current =
        judgeStatus === JUDGE_STATUS.JUDGED ? judgeStatus : await showProgressWhenSlow(getJudgeVerifyStatus(page))
      setNewest(current)
      // Only a completed verification leads to publishing. One in progress, one not begun and a
      // failed request all open the verification page.
      if (current === JUDGE_STATUS.JUDGED) publish('job_recruitor')
      else openRecruiterPage('contact/auth_face_step1', {}, { title: '招聘者认证' })
    })
  return (
    <Top>
      <Search>
        <CarouselSearchBar text="按职位/公司/行业等搜人才" noRightBtn isUIV6 clickCallback={search} />
      </Search>
      <Button type="button_s_exact_blue_round" icon={isJudged ? 'plus' : 'info'} onClick={openPublishJob}>
        {isJudged ? '发职位' : '未认证'}
      </Button>
    </Top>
  )
}
