/*
 * Draws a row of star pictures for a score. The list of stars, the choice of fill for each and the
 * name of the score come from the shared stars module, while this component picks the picture and
 * lays it out. It holds no state and takes no taps.
 */
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { scoreName, starFill, starPictures, stars } from '@/components/choice/stars'
import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'

interface Props {
  score?: number
  /** Addresses of other pictures than the kit's. */
  fullStar?: string
  halfStar?: string
  emptyStar?: string
  style?: StyleProp<ViewStyle>
  starStyle?: StyleProp<ImageStyle>
}

/**
 * Each star takes 12 + 4 = 16 across, the last one included, so the row ends in a gap of 4.
 */
const { Row, Star } = makeParts(() => ({
  Row: view({ flexDirection: 'row', alignItems: 'center' }),
  Star: image({ width: 12, height: 12, marginRight: 4 }),
}))

/** A score in stars, to look at. */
export function StarScore({ score = 0, fullStar, halfStar, emptyStar, style, starStyle }: Props) {
  // The keys have to match what starFill answers, since the fill is used as the index both here
  // and in starPictures.
  const own = { full: fullStar, half: halfStar, empty: emptyStar }
  return (
    <Row {...scoreName(score)} style={style}>
      {stars.map(star => {
        const fill = starFill(star, score)
        // The choice is made per fill: with fullStar alone given, half and empty stars still use
        // the kit's pictures. An empty address counts as none.
        const source = own[fill] ? { uri: own[fill] } : starPictures[fill]
        return <Star key={star} source={source} resizeMode="contain" style={starStyle} />
      })}
    </Row>
  )
}
