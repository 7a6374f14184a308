import { memo, type ReactNode } from 'react'
import type { ImageSourcePropType } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

interface Props {
  /** Each set is a row. */
  imageSets: readonly (readonly ImageSourcePropType[])[]
  button: string
  onPress?: () => void
  /** Stands above the pictures. */
  children?: ReactNode
}

const { Wrap, Container, Row, Picture, Btn, BtnText } = makeParts(() => ({
  Wrap: view({
    width: '100%',
    alignItems: 'center',
    padding: 16,
    borderRadius: 8,
    backgroundColor: color.gray_000,
  }),
  Container: view({ width: '100%', gap: 8 }),
  Row: view({ flexDirection: 'row', gap: 8 }),
  Picture: netImage({ flex: 1, aspectRatio: 1, borderRadius: 4 }),
  Btn: touchable({
    width: 200,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 16,
    borderRadius: 22,
    backgroundColor: '#1963FF',
  }),
  BtnText: text({ fontSize: 16, fontWeight: '600', color: color.gray_000 }),
}))

/** Rows of pictures that show what lies behind the button. */
export const ImageSetsButtonCard = memo(({ imageSets, button, onPress, children }: Props) => (
  <Wrap>
    <Container>
      {children}
      {imageSets.map((images, set) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a set has nothing else to be known by
        <Row key={set}>
          {images.map((source, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a picture may stand there twice
            <Picture key={place} source={source} />
          ))}
        </Row>
      ))}
    </Container>
    <Btn onPress={onPress}>
      <BtnText>{button}</BtnText>
    </Btn>
  </Wrap>
))
ImageSetsButtonCard.displayName = 'ImageSetsButtonCard'

export default ImageSetsButtonCard
