/*
 * Shows the store's open job in a popup, with a bar for saving it and applying. `detailState` is
 * filled in two steps: first with the job as the list knows it, then with the full one. Title,
 * salary and facts therefore stand at once, while the two long sections wait behind a loader,
 * which on failure lets the student ask again.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { Button } from '@/components/button/Button'
import { PopupModal } from '@/components/overlay/PopupModal'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { listPopup } from '@/components/picker/popupHeight'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { useTapOnce } from '@/core/util/useTapOnce'
import { JobLandingSection } from '@/page/job/campus/JobLandingSection'
import { paragraphsOf } from '@/page/job/campus/paragraphsOf'
import { SaveStar } from '@/page/job/campus/SaveStar'
import type { StageProps } from '@/page/job/campus/StageProps'

const { Content, Head, Title, Salary, Facts, Bar, Apply } = makeParts(tokens => ({
  Content: scrollView({ flex: 1 }),
  Head: view({ gap: 6, padding: 16, paddingBottom: 0 }),
  Title: text({ fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
  Salary: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-blue'] }),
  Facts: text({ fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingTop: 8,
    paddingBottom: 8 + PADDING_BOTTOM,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: tokens['common-border'],
  }),
  Apply: view({ flex: 1 }),
}))

/**
 * Empty facts leave no separator behind: a city, no degree and a graduate text give "city ·
 * graduate text".
 */
const joined = (...facts: (string | undefined)[]) => facts.filter(Boolean).join(' · ')

/** One job, over the list from which it was opened. */
export const CampusJobSheet = observer(function CampusJobSheet({ store, actions }: StageProps) {
  // `closeDetail` resets all of this at once: not visible, status 'finished' and no job.
  const { visible, status, job: shown, errorMessage } = store.detailState
  // The sheet keeps its job on the way out.
  const last = useRef(shown)
  // Without the kept job, closing would reach the `return null` below and tear the popup out,
  // instead of handing it `visible={false}`. It is set while rendering so that a newly opened job
  // is used in this very pass.
  last.current = shown ?? last.current
  const job = last.current
  // A hook, so it must run before the early return. The job is passed at the tap, which makes it
  // the one on the screen.
  const apply = useTapOnce(actions.apply)
  // Holds only until a job is first opened; afterwards the popup stays mounted, shown or not.
  if (!job) return null
  return (
    <PopupModal title="职位详情" visible={visible} footer={null} style={listPopup} onClose={actions.closeDetail}>
      <Content contentContainerStyle={{ paddingBottom: 24 }}>
        <Head>
          <Title accessibilityRole="header">{job.title}</Title>
          <Salary>{job.salary_text || '薪资面议'}</Salary>
          <Facts>{joined(job.company_name, job.industry)}</Facts>
          <Facts>{joined(job.city, job.degree, job.graduate_text)}</Facts>
        </Head>
        {status === 'finished' || !visible ? (
          <>
            <JobLandingSection title="职位描述" paragraphs={paragraphsOf(job.description)} />
            <JobLandingSection title="任职要求" paragraphs={paragraphsOf(job.requirements)} />
          </>
        ) : (
          <BlockLoader status={status} loaderErrorTitle={errorMessage} onErrorClick={() => actions.showDetail(job)} />
        )}
      </Content>
      <Bar>
        <SaveStar isSaved={job.is_saved} onSave={() => actions.toggleSaved(job)} />
        <Apply>
          <Button type="button_xl_block_blue_round" onClick={() => apply(job)}>
            去官网投递
          </Button>
        </Apply>
      </Bar>
    </PopupModal>
  )
})
