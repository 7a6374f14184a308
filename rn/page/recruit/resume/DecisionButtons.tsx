/*
 * Offers up to two decisions about an applicant, chosen from the résumé's rstatus by
 * getFooterButtonConfig. The left one refuses by way of useMarkNotFit, which may first ask for a
 * reason; the right one goes straight to processResume. Each is also recorded under an event name
 * of its own, together with the place of the card.
 */
import { observer } from 'mobx-react-lite'
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import type { CardPlace } from '@/page/recruit/contact/talentRecords'
import { MARK_NOT_FIT, PASS_PRIMARY_FILTER, RECOVER_PASS_FILTER } from '@/page/recruit/recruiterConstants'
import { getFooterButtonConfig } from '@/page/recruit/resume/getFooterButtonConfig'
import { useMarkNotFit } from '@/page/recruit/resume/NotFitProvider'
import { noteApplicant } from '@/page/recruit/resume/noteApplicant'
import { processResume } from '@/page/recruit/resume/processResume'
import { useResumeSource } from '@/page/recruit/resume/useResumeSource'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'

/**
 * The automatic right margin takes up the free width of the row, which keeps the refusal at the
 * left and pushes the other buttons to the right.
 */
const { Left, Round, Word } = makeParts(tokens => ({
  Left: touchable({ flexDirection: 'row', alignItems: 'center', gap: 6, marginRight: 'auto' }),
  Round: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Word: text({ fontSize: 13, color: tokens['common-secondary'] }),
}))

/**
 * An action needs an entry here before `note` accepts it, since its parameter is typed by these
 * keys.
 */
const events = {
  [PASS_PRIMARY_FILTER]: 'resume_card_pass_click',
  [MARK_NOT_FIT]: 'resume_card_not_fit_click',
  [RECOVER_PASS_FILTER]: 'resume_card_recover_click',
}

interface Props extends CardPlace {
  item: TalentItem
  /** The tab of the workbench. */
  fr: string
}

/** What the recruiter decides about an applicant, on the card. */
export const DecisionButtons = observer(function DecisionButtons({ item, ...place }: Props) {
  const { tokens } = useTheme()
  const source = useResumeSource('recruit_resume')
  const list = useTalentList()
  const markNotFit = useMarkNotFit()
  // Read from the watched record, so that the buttons can follow a decision made elsewhere. A
  // missing text hides the left button, a missing type the right one.
  const { leftButtonText, rightType, rightButtonText } = getFooterButtonConfig(watchRecord(item).rstatus)
  // `reply` carries the reason of a refusal. MARK_NOT_FIT with reason "5", say, is recorded as
  // resume_card_not_fit_click with reply "5"; the right button passes none.
  const note = (action: keyof typeof events, reply?: string) =>
    noteApplicant(events[action], { talent: item, list, ...place }, { fr: source.fr, reply })
  return (
    <>
      {leftButtonText ? (
        <Left
          accessibilityRole="button"
          accessibilityLabel={leftButtonText}
          hitSlop={8}
          onPress={() => markNotFit(item, source, reason => note(MARK_NOT_FIT, reason))}
        >
          <Round>
            <IconPicture kind="close" size={12} color={tokens['common-secondary']} />
          </Round>
          <Word>{leftButtonText}</Word>
        </Left>
      ) : null}
      {rightType ? (
        <Button
          type="button_s_exact_gray_round"
          pressThrottle={500}
          onClick={() => {
            // Recorded before the request, so the tap counts whatever the server answers. A
            // refusal differs: it is recorded from the callback, and closing the sheet of reasons
            // leaves no record.
            note(rightType)
            processResume(item, rightType, source)
          }}
        >
          {rightButtonText}
        </Button>
      ) : null}
    </>
  )
})
