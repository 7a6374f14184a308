import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'

interface Props {
  cover?: string
  content?: string
}

// White on a picture, in both themes.
const { Frame, Cover, Shade, Content } = makeParts(() => ({
  Frame: view({
    justifyContent: 'center',
    height: 160,
    paddingHorizontal: 24,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#27306B',
  }),
  Cover: netImage({ position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 }),
  Shade: view({ position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, backgroundColor: 'rgba(0, 0, 0, 0.28)' }),
  Content: text({ fontSize: 20, fontWeight: '600', lineHeight: 30, color: '#FFFFFF' }),
}))

/** A wish as it hangs on the wall: its text over the cover. */
export const WishPicture = ({ cover, content }: Props) => (
  <Frame>
    {cover ? <Cover source={{ uri: cover }} /> : null}
    <Shade />
    <Content numberOfLines={3}>{content}</Content>
  </Frame>
)
