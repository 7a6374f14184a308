/*
 * Draws the last way out of the offered reasons, a row with an arrow. It hands on no reason: the
 * tap calls `onPress`, by which the reason sheet asks for the view with the input.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { JobFeedbackOption } from '@/page/job/feedback/JobFeedbackOption'

interface Props {
  item: JobFeedbackOption
  onPress: () => void
}

const { Row, Title } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 14 }),
  Title: text({ fontSize: 15, lineHeight: 20, color: tokens['common-primary'] }),
}))

/** Leads to a reason in the member's own words. */
export function JobFeedbackOtherReasonRow({ item, onPress }: Props) {
  const { tokens } = useTheme()
  // `||` and not `??`: an empty text from the server gets the usual words too, not a blank row.
  return (
    <Row onPress={useTapOnce(onPress)}>
      <Title>{item.text || '其他原因'}</Title>
      <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
    </Row>
  )
}
