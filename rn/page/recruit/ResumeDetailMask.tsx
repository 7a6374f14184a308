/*
 * Lays a fade over the end of a resume, from the card's colour at no opacity to the same colour in
 * full, with a hint at its foot. It takes no touches itself, so a tap reaches what lies beneath.
 */
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

const { Fade, Label } = makeParts(tokens => ({
  Fade: part(AngleGradient, {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: 86,
    paddingBottom: 12,
  }),
  Label: text(
    { fontSize: 13, color: tokens['common-secondary'] },
    { isLink: { marginBottom: 11, fontSize: 14, lineHeight: 20, color: tokens['common-link'] } },
  ),
}))

/**
 * The full colour is reached at 70% of the run and holds from there on.
 */
const locations = [0, 0.7]

interface Props {
  /**
   * The mask stands 2 lower than this: with 60 its bottom is at 58, so no gap shows between them.
   */
  bottomButtonHeight: number
  /** Its words look as what they promise. */
  isLink?: boolean
}

/** The end of a resume, which fades above the page's button. */
export function ResumeDetailMask({ bottomButtonHeight, isLink }: Props) {
  // Two hex digits of opacity are put behind it, so the token must be a six-digit hex colour:
  // #ffffff gives #ffffff00.
  const ground = useTheme().tokens['bg-card']
  return (
    <Fade
      pointerEvents="none"
      colors={[`${ground}00`, ground]}
      locations={locations}
      style={{ bottom: bottomButtonHeight - 2 }}
    >
      <Label isLink={isLink}>查看简历详情</Label>
    </Fade>
  )
}
