import { useEffect, useRef, useState } from 'react'
import { LoadingSpinner } from '@/components/loader/LoadingSpinner'
import { OneLineInput } from '@/components/overlay/OneLineInput'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { type FixedReason, getFeedbackReasons, toOptions } from '@/page/job/feedback/feedbackReasons'
import type { JobFeedbackOption } from '@/page/job/feedback/JobFeedbackOption'
import { JobFeedbackReasonSheet } from '@/page/job/feedback/JobFeedbackReasonSheet'
import { ownReason } from '@/page/job/feedback/ownReason'
import { PreferenceSuggestion } from '@/page/job/feedback/PreferenceSuggestion'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { ping } from '@/page/job/jobPing'
import { getJobSalaryText } from '@/page/job/salaryTexts'

interface PanelProps {
  /** The job. */
  cardValue: JobCardRecord
  /** Reasons of the card's own, in the place of the server's. */
  items?: readonly FixedReason[]
  /** Gets the reason as it is sent, and what it is about. */
  onClickItem: (reason: string, parentReason?: string) => void
  /** The list hides the job, when the member leaves for what to look for. */
  removeJobCard?: () => void
  /** It has gone: the card takes `visible` back, and records it. */
  closeVisible?: () => void
  onClose?: () => void
}

interface Props extends PanelProps {
  visible?: boolean
}

/** 0 nothing, 1 the reasons, 2 the member's own words, 3 a way to what the member looks for. */
type ShowType = 0 | 1 | 2 | 3

const { Head, Waiting } = makeParts(tokens => ({
  Head: text({
    marginVertical: 16,
    fontSize: 17,
    fontWeight: '600',
    lineHeight: 22,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Waiting: view({ alignItems: 'center', justifyContent: 'center', height: 240 }),
}))

/** Of these the preference decides: it could be wrong itself. */
const isPreferred = ({ field = '' }: JobFeedbackOption) => /position|city|salary/.test(field)

/** Asks why a job does not suit the member, until that is decided. */
export const JobFeedbackPanel = ({ visible = true, ...panel }: Props) => (visible ? <OpenPanel {...panel} /> : null)

function OpenPanel({ cardValue, items, onClickItem, removeJobCard, closeVisible, onClose }: PanelProps) {
  const page = usePageContext()
  const [showType, changeShowType] = useState<ShowType>(1)
  const [configOptions, setOptions] = useState(items && toOptions(items))
  const [typed, type] = useState('')
  const leaving = useRef<() => void>(undefined)

  useEffect(() => {
    if (!items)
      getFeedbackReasons().then(options => {
        setOptions(options)
        if (options.length === 0) changeShowType(shown => (shown === 1 ? 2 : shown))
      })
  }, [items])

  // On its way out the panel still takes taps. Only what it asks for now counts.
  const submit = () => {
    if (showType !== 2) return
    const reason = typed.trim()
    changeShowType(0)
    if (reason) onClickItem(reason)
  }
  const close = () => (showType === 2 ? submit() : changeShowType(0))
  const select = (reason: string, option: JobFeedbackOption) => {
    if (showType !== 1) return
    onClickItem(reason, option.choices?.length ? option.text : undefined)
    changeShowType(isPreferred(option) ? 3 : 0)
  }
  const onGoPreference = () => {
    if (showType !== 3) return
    ping('jobs_job_feedback_dialog', { state: 'feedbackPreferenceUpdate', ejid: cardValue.ejid })
    leaving.current = () => {
      removeJobCard?.()
      openSchema(page, screenRoute('SetHunting', { fr: 'job_feedback_joblist' }))
    }
    changeShowType(0)
  }

  // On its way out it shows what it showed.
  const [lastShown, setLastShown] = useState<ShowType>(showType)
  if (showType !== 0 && showType !== lastShown) setLastShown(showType)
  const salary = getJobSalaryText(cardValue)
  return (
    <PopupModal
      visible={showType !== 0}
      showTitle={false}
      closable={false}
      footer={null}
      onClose={close}
      onDismiss={() => {
        closeVisible?.()
        onClose?.()
        leaving.current?.()
      }}
    >
      {lastShown === 3 ? (
        <PreferenceSuggestion onAgree={onGoPreference} onClose={close} />
      ) : lastShown === 2 ? (
        <>
          <Head accessibilityRole="header">{ownReason.title}</Head>
          <OneLineInput autoFocus settings={ownReason} value={typed} onChangeText={type} onSave={submit} />
        </>
      ) : configOptions ? (
        <JobFeedbackReasonSheet
          data={{ ...cardValue, salary, salary_str: salary, salary_info: salary }}
          configOptions={configOptions}
          changeShowType={type => showType === 1 && changeShowType(type)}
          onSelectClick={({ text }, option) => select(text, option)}
        />
      ) : (
        <Waiting>
          <LoadingSpinner />
        </Waiting>
      )}
    </PopupModal>
  )
}
