/*
 * Puts the first picture at full width under the words, which `WordsAbove` lays out along with
 * everything else around it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import type { LayoutProps } from '@/page/ad/template/TemplateLook'
import { contentWidth, heightAt } from '@/page/ad/template/templateSizes'
import { WordsAbove } from '@/page/ad/template/WordsAbove'

const { Picture } = makeParts(() => ({
  Picture: netImage({ width: '100%', borderRadius: scaleSize(8) }, { height: (height: number) => ({ height }) }),
}))

/** A text above one large picture. */
export function BigImageLayout(props: LayoutProps) {
  // The height is computed from the content width and the picture before anything is measured.
  // `imageStyle` comes after it and may replace it.
  const [picture] = props.ad.pictures
  return (
    <WordsAbove {...props} keepsLine>
      <Picture source={{ uri: picture?.url }} height={heightAt(contentWidth(), picture)} style={props.imageStyle} />
    </WordsAbove>
  )
}
