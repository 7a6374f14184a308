/*
 * Draws a blue row with an optional icon, a title or a picture of one, and an arrow. It keeps no
 * state and hands each press that passes the throttle to the caller.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  iconUri?: string
  title?: string
  /** In the place of the title. */
  titleImageUri?: string
  onPress?: () => void
}

/**
 * The tint repaints the icon in the theme's blue, so only the shape of the picture matters. Title
 * and TitlePicture both stretch, which keeps the arrow at the right edge whichever is drawn.
 */
const { Row, Icon, Title, TitlePicture } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Icon: image({ width: 16, height: 16, tintColor: tokens['common-blue'] }),
  Title: text({ flex: 1, fontSize: 13, fontWeight: '600', color: tokens['common-blue'] }),
  TitlePicture: image({ flex: 1, height: 16, resizeMode: 'contain' }),
}))

/** Leads from one company that looks for interns to all of them. */
export function DirectHireEntryRow({ iconUri, title, titleImageUri, onPress }: Props) {
  const { tokens } = useTheme()
  // The title remains the spoken label even when a picture replaces it, so pass it along with
  // titleImageUri.
  return (
    <Row activeOpacity={0.7} accessibilityLabel={title} pressThrottle={500} onPress={onPress}>
      {iconUri ? <Icon source={{ uri: iconUri }} /> : null}
      {titleImageUri ? <TitlePicture source={{ uri: titleImageUri }} /> : <Title numberOfLines={1}>{title}</Title>}
      <IconPicture kind="right" size={10} color={tokens['common-blue']} />
    </Row>
  )
}
