/*
 * Draws one tab for each page of the store and puts the matching form or the resume step inside
 * it. Being an observer, it draws again when the store marks a part as done, which adds the tick
 * to the tab's label. The callbacks pass through to the steps untouched, except `onChangePage`,
 * which hears of tab changes.
 */
import { observer } from 'mobx-react-lite'
import type { Ref } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { ScrollableTabView, type TabViewHandle } from '@/components/tab/ScrollableTabView'
import { TabBarV5 } from '@/components/tab/TabBarV5'
import { AttachedResumePage } from '@/page/profile/collection/AttachedResumePage'
import { type CollectionStore, type StepType, stepTitles } from '@/page/profile/collection/CollectionStore'
import { EducationStepForm, WorkStepForm, WorkTimeStepForm } from '@/page/profile/edit/collectionSteps'
import completePicture from '@/resource/job/resume/complete.png'

interface Props {
  ref?: Ref<TabViewHandle>
  store: CollectionStore
  ping: (fields: object) => void
  onChangePage: (page: number) => void
  changeDone: (isDone: boolean, type: string) => void
  /** To the one after the page in view, unless it is told another; at once when `isStill`. */
  scrollToNextPage: (page?: number, isStill?: boolean) => void
}

/**
 * Keyed by the same types as `stepTitles`; a new type needs an entry in both, or its tab has a
 * title and no content.
 */
const steps = {
  work: WorkStepForm,
  education: EducationStepForm,
  resume: AttachedResumePage,
  work_time: WorkTimeStepForm,
}

const { Whole, Picture, Title, Percent } = makeParts(tokens => ({
  Whole: view({ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 }),
  Picture: image({ width: 64, height: 64, marginBottom: 16 }),
  Title: text({
    fontSize: 18,
    fontWeight: 'bold',
    lineHeight: 26,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Percent: text({ color: tokens['common-blue'] }),
}))

/** A page for each part of the profile that was incomplete at the start. */
export const CollectionView = observer(function CollectionView({ ref, store, onChangePage, ...step }: Props) {
  // Chosen by what was incomplete at the start, so a part finished meanwhile keeps its page and
  // the indexes of the others stay valid.
  const { pages } = store
  // No tab view is mounted here, so the `ref` stays empty and a caller has to allow for that.
  if (pages.length === 0) {
    return (
      <Whole>
        <Picture source={completePicture} />
        <Title>
          你的资料完善度 已达到<Percent>100%</Percent>
        </Title>
      </Whole>
    )
  }
  return (
    <ScrollableTabView
      ref={ref}
      locked
      onChangeTab={({ i }) => onChangePage(i)}
      renderTabBar={() => (pages.length > 1 ? <TabBarV5 style={wide} /> : null)}
    >
      {pages.map(({ type, id, isDone }) => (
        <GuidedStep
          key={type}
          tabLabel={`${stepTitles[type]}${isDone ? ' ✓' : ''}`}
          id={id}
          isDone={Boolean(isDone)}
          pageName={type}
          {...step}
        />
      ))}
    </ScrollableTabView>
  )
})

const wide = { marginLeft: 0, marginRight: 0 }

interface StepProps extends Pick<Props, 'ping' | 'changeDone' | 'scrollToNextPage'> {
  tabLabel: string
  id?: number | string
  isDone: boolean
  pageName: StepType
}

/**
 * `tabLabel` is meant for the tab bar alone, which is why it is taken out before the rest reaches
 * the step.
 */
function GuidedStep({ tabLabel: _ofBar, ...props }: StepProps) {
  const Step = steps[props.pageName]
  return <Step {...props} />
}
