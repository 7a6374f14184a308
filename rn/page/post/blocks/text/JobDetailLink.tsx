/*
 * Draws an icon and fixed words as a link, and leaves what a tap does to the caller's `onPress`.
 * The icon is tinted with the same token as the words, so the two change colour together when the
 * theme does.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import job from '@/resource/feed/mark/job.png'

interface Props {
  onPress: () => void
}

const { Row, Icon, Label } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginTop: 8 }),
  Icon: image({ width: 12, height: 12.5, marginRight: 4 }),
  Label: text({ fontSize: 16, lineHeight: 22, color: tokens['common-link'] }),
}))

/** The way from a post to the job that it offers. */
export function JobDetailLink({ onPress }: Props) {
  const { tokens } = useTheme()
  return (
    <Row accessibilityRole="link" activeOpacity={0.8} onPress={onPress}>
      <Icon source={job} tintColor={tokens['common-link']} />
      <Label>{'职位详情 >'}</Label>
    </Row>
  )
}
