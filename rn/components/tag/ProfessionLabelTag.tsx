/*
 * Draws a tag of up to three texts in a row, prefix, profession and suffix, and hands the verified
 * flag to the mark at its end. Without a profession nothing is drawn, even when a prefix is there.
 */
import { PositionVerifiedMark } from '@/components/member/PositionVerifiedMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const { Container, Label } = makeParts(tokens => ({
  Container: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      maxWidth: '100%',
      height: 20,
      paddingHorizontal: 6,
      borderRadius: 4,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { ground: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  Label: text(
    { fontSize: 11, lineHeight: 16, color: tokens['common-secondary'] },
    { shrinks: { flexShrink: 1 }, color: (color: string) => ({ color }) },
  ),
}))

interface Props {
  data?: { prefix?: string; profession?: string; suffix?: string; is_verified?: boolean | number } | null
  backgroundColor?: string
  textColor?: string
}

/** What somebody works as, of which only the profession itself is cut when room is short. */
export function ProfessionLabelTag({ data, backgroundColor, textColor }: Props) {
  if (!data?.profession) return null
  // is_verified may be a boolean or a number, so it is turned into a boolean below: 1 and true
  // both become true, 0 and a missing value become false.
  const { prefix, profession, suffix, is_verified } = data
  return (
    <Container ground={backgroundColor}>
      {prefix ? <Label color={textColor}>{prefix}</Label> : null}
      <Label shrinks numberOfLines={1} color={textColor}>
        {profession}
      </Label>
      {suffix ? <Label color={textColor}>{suffix}</Label> : null}
      <PositionVerifiedMark isPositionJudge={Boolean(is_verified)} />
    </Container>
  )
}
