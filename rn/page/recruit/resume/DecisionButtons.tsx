import { observer } from 'mobx-react-lite'
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import { ping } from '@/core/tracking/ping'
import { getFooterButtonConfig } from '@/page/recruit/resume/getFooterButtonConfig'
import { useMarkNotFit } from '@/page/recruit/resume/NotFitProvider'
import { processResume } from '@/page/recruit/resume/processResume'
import { useResumeSource } from '@/page/recruit/resume/useResumeSource'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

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

/** What the recruiter decides about an applicant, on the card. */
export const DecisionButtons = observer(function DecisionButtons({ item }: { item: TalentItem }) {
  const { tokens } = useTheme()
  const source = useResumeSource('recruit_resume')
  const markNotFit = useMarkNotFit()
  const { leftButtonText, rightType, rightButtonText } = getFooterButtonConfig(watchRecord(item).rstatus)
  const told = { u2: item.uid, ejid: item.ejid, fr: source.fr }
  return (
    <>
      {leftButtonText ? (
        <Left
          accessibilityRole="button"
          accessibilityLabel={leftButtonText}
          hitSlop={8}
          onPress={() => {
            ping('resume_card_not_fit_click', told)
            markNotFit(item, source)
          }}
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
          onClick={() => {
            ping('resume_card_pass_click', { ...told, type: rightType })
            processResume(item, rightType, source)
          }}
        >
          {rightButtonText}
        </Button>
      ) : null}
    </>
  )
})
