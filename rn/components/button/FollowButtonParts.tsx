import type { ComponentProps } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** The colours of the page around, such as those of a skin. */
export interface FollowTheme {
  color?: string
  bgColor?: string
  /** On the member's own page. */
  opacityBgColor?: string
}

const { Frame, FollowIcon, Label } = makeParts((tokens, isDark) => ({
  Frame: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(112),
    height: scaleSize(48),
    borderRadius: scaleSize(100),
    backgroundColor: tokens['bg-card'],
  }),
  FollowIcon: image({
    width: scaleSize(27.5),
    height: scaleSize(26.25),
    marginRight: scaleSize(5),
    marginBottom: scaleSize(3),
  }),
  Label: text({
    fontSize: scaleSize(24),
    fontFamily: 'PingFangSC-Regular',
    color: isDark ? tokens['common-primary'] : '#000',
  }),
}))

interface ButtonProps extends ComponentProps<typeof Frame> {
  theme?: FollowTheme
  is_me?: boolean
}

const FollowButton = ({ theme = {}, is_me, style, ...button }: ButtonProps) => {
  const backgroundColor = is_me ? theme.opacityBgColor : theme.bgColor
  return <Frame {...button} style={[backgroundColor ? { backgroundColor } : undefined, style]} />
}

const FollowLabel = ({
  theme: { color } = {},
  style,
  ...label
}: ComponentProps<typeof Label> & Pick<ButtonProps, 'theme'>) => (
  <Label {...label} style={[color ? { color } : undefined, style]} />
)

/** For callers who name it: a follow button in the colours of its caller. `FollowButtonView` is the usual one. */
export const FollowButtonParts = { FollowButton, FollowIcon, FollowLabel }
