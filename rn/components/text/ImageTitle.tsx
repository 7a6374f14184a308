/*
 * Draws a title in one row with an optional picture beside it. The first render guesses from the
 * text's length whether the title is cut. The text layout event then brings the drawn lines and
 * corrects that state, and a cut title has the picture pulled back over its end.
 */
import { useState } from 'react'
import type { ImageSourcePropType, StyleProp, TextLayoutEvent, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { vw393 } from '@/components/scale/design750'

interface Props {
  text?: string
  numberOfLines?: number
  imgSource?: ImageSourcePropType
  wrapperStyle?: StyleProp<ViewStyle>
}

const { Row, Title, Picture } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', flexWrap: 'nowrap', alignItems: 'center' }),
  Title: text(
    {
      maxWidth: vw393(76),
      fontSize: vw393(12),
      fontWeight: '600',
      lineHeight: vw393(16),
      textAlign: 'center',
      color: tokens['common-primary'],
    },
    { besidePicture: { maxWidth: vw393(58) } },
  ),
  Picture: image(
    { width: vw393(34), height: vw393(14) },
    { overTitle: { marginLeft: vw393(-12) }, overLastLine: { alignSelf: 'flex-end', marginBottom: vw393(1) } },
  ),
}))

/** A short title with a picture, which covers the end of a title that is cut. */
export function ImageTitle({ text = '', numberOfLines = 1, imgSource, wrapperStyle }: Props) {
  // A guess until measure runs: 4 characters count as cut, 3 do not. The hook must stay above the
  // early return, since hooks have to run in the same order on each render.
  const [isTruncated, setTruncated] = useState(text.length > 3)
  if (!text && !imgSource) return null

  const measure = ({ nativeEvent: { lines } }: TextLayoutEvent) => {
    // Some devices report the drawn lines only: of a cut text, the end is missing in them.
    const reported = lines.map(line => line.text).join('')
    // Either sign is enough. With numberOfLines 1, two reported lines give 2 > 1; a device that
    // reports only “高级” of “高级工程师” gives one line, but a different text. Spaces at the ends are no
    // cut, so both sides are trimmed.
    setTruncated(lines.length > numberOfLines || reported.trim() !== text.trim())
  }
  return (
    <Row style={wrapperStyle}>
      <Title besidePicture={Boolean(imgSource)} numberOfLines={numberOfLines} onTextLayout={measure}>
        {text}
      </Title>
      {imgSource ? (
        <Picture source={imgSource} overTitle={isTruncated} overLastLine={isTruncated && numberOfLines > 1} />
      ) : null}
    </Row>
  )
}
