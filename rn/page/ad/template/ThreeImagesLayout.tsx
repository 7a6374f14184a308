/*
 * Sets all the ad's pictures in one row below the words, each of the same size. Neither the number
 * of pictures nor their own sizes are looked at here.
 */
import { View } from 'react-native'
import { KTImage } from '@/components/image/KTImage'
import { scaleSize } from '@/components/scale/design750'
import type { LayoutProps } from '@/page/ad/template/TemplateLook'
import { contentWidth } from '@/page/ad/template/templateSizes'
import { useTemplateStyles } from '@/page/ad/template/useTemplateStyles'
import { WordsAbove } from '@/page/ad/template/WordsAbove'

/** A text above a row of small pictures. */
export function ThreeImagesLayout(props: LayoutProps) {
  const { ad, imageStyle } = props
  const styles = useTemplateStyles()
  // Grows with the content: at a content width of 335 a picture is exactly `scaleSize(216)` wide.
  const width = (contentWidth() * scaleSize(216)) / 335
  // Keeps the ratio of the chosen shape: a width of 108 gives a height of 72, or 61 when
  // `adaptType` is 1.
  const height = (width * (ad.adaptType === 1 ? 122 : 144)) / 216
  const style = [styles.singleImage, { width, height }, imageStyle]
  return (
    <WordsAbove {...props}>
      <View style={styles.threeImages}>
        {ad.pictures.map(({ url }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may stand there twice
          <KTImage key={index} source={{ uri: url }} style={style} />
        ))}
      </View>
    </WordsAbove>
  )
}
