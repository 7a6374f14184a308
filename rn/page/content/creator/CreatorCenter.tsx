/*
 * Shows a creator the blocks of the centre, and anybody else the way to become one. `askCenter`
 * makes up to two requests, and the presence of `creator` in its result picks the branch. The
 * business type from the route goes into the request and on to most of the blocks. `retry` serves
 * both a failed load and a member who has just become a creator.
 */
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { useRecord } from '@/core/list/useRecord'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { getCreatorCenterInfo } from '@/page/content/creator/api/creatorCenterApi'
import { getCreatorStatusApi } from '@/page/content/creator/api/creatorStatusApi'
import { ActivitiesBlock } from '@/page/content/creator/center/ActivitiesBlock'
import { BecomeCreator } from '@/page/content/creator/center/BecomeCreator'
import { creatorInfo, creatorStatus } from '@/page/content/creator/center/centerRecords'
import { IdeasBlock } from '@/page/content/creator/center/IdeasBlock'
import { LevelBlock } from '@/page/content/creator/center/LevelBlock'
import { QualityBlock } from '@/page/content/creator/center/QualityBlock'
import { ScoreBlock } from '@/page/content/creator/center/ScoreBlock'
import { StatsBlock } from '@/page/content/creator/center/StatsBlock'
import { TasksBlock } from '@/page/content/creator/center/TasksBlock'
import { readAnswer } from '@/page/content/creator/readAnswer'

const route = record({ business_type: number })

const { Blocks } = makeParts(() => ({
  Blocks: scrollView({ flex: 1, paddingHorizontal: 12, paddingBottom: PADDING_BOTTOM + 24 }),
}))

async function askCenter(businessType: number) {
  const { data: status } = await getCreatorStatusApi().then(readAnswer(creatorStatus))
  // The empty object is an answer too: it has no `creator`, which leads to `BecomeCreator`, and
  // the second request is not made.
  if (!status?.is_creator) return {}
  // An answer without `data` still yields an object, so a creator sees the blocks, with level 0
  // and no rights, and not the invitation.
  const { data = {} } = await getCreatorCenterInfo(businessType).then(readAnswer(creatorInfo))
  return { creator: data }
}

/** Where a member who writes sees how that fares, and what it brings. */
export default function CreatorCenter() {
  const { business_type: businessType = 1 } = useRoute(route)
  const { data, status, errorMsg, retry } = useRecord({ fetcher: askCenter, filter: businessType })
  const { level = 0, rights = [] } = data?.creator ?? {}
  // While nothing has arrived `data?.creator` is missing as well, so the branch alone cannot tell
  // loading from a member who is no creator. `loaderStatus` gives `Page` that difference.
  return (
    <Page pageTitle="创作者中心" loaderStatus={status} loaderErrorTitle={errorMsg} onErrorClick={retry}>
      {data?.creator ? (
        <ExposureContainer exposureMode="scrollView">
          <Blocks>
            <LevelBlock businessType={businessType} level={level} rights={rights} />
            <StatsBlock businessType={businessType} />
            <TasksBlock businessType={businessType} />
            <IdeasBlock />
            <ActivitiesBlock />
            <QualityBlock businessType={businessType} />
            <ScoreBlock businessType={businessType} />
          </Blocks>
        </ExposureContainer>
      ) : (
        <BecomeCreator onDone={retry} />
      )}
    </Page>
  )
}
