/*
 * Draws one entry as a title, one line of joined facts and a description, leaving out the parts
 * that are empty. Whether onEdit is given decides everything about tapping: without it the row is
 * disabled, has no button role and shows no arrow.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  title?: string
  /**
   * In the order of display. Empty and undefined items are allowed, so callers can pass optional
   * fields as they come.
   */
  lines: readonly (string | undefined)[]
  description?: string
  /** The owner may change it. */
  onEdit?: () => void
}

const { Row, Words, Title, Line, Description } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 }),
  Words: view({ flex: 1 }),
  Title: text({ fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  Line: text({ marginTop: 2, fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
  Description: text({ marginTop: 4, fontSize: 14, lineHeight: 21, color: tokens['common-primary'] }),
}))

/** A project or a certificate, on the profile and in its list. */
export function AchievementRow({ title, lines, description, onEdit }: Props) {
  const { tokens } = useTheme()
  // Made without onEdit too, since a hook may not be called conditionally.
  const edit = useTapOnce(() => onEdit?.())
  // Filtering before the join keeps stray dots away: ['主编', ''] gives '主编', and ['主编', '2024.03']
  // gives '主编 · 2024.03'. With nothing left the line is not drawn, and its margin goes with it.
  const known = lines.filter(Boolean)
  return (
    <Row activeOpacity={0.6} disabled={!onEdit} accessibilityRole={onEdit ? 'button' : 'none'} onPress={edit}>
      <Words>
        <Title numberOfLines={2}>{title}</Title>
        {known.length > 0 ? <Line numberOfLines={1}>{known.join(' · ')}</Line> : null}
        {description ? <Description numberOfLines={3}>{description}</Description> : null}
      </Words>
      {onEdit ? <IconPicture kind="right" size={12} color={tokens['common-tertiary']} /> : null}
    </Row>
  )
}
