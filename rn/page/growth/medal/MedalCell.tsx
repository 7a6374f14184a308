/*
 * Draws one medal of the wall as a cell that can be tapped. Where animeOf hands out an animation,
 * a grey and a lit picture lie on top of each other and its styles fade from one to the other;
 * otherwise a single picture is enough. The animation gets hold of the drawn square through its
 * attach ref, which it needs to measure whether the medal is in sight.
 */
import { observer } from 'mobx-react-lite'
import { Animated, StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, part, text, touchable, view } from '@/components/parts/Part'
import type { MedalItem } from '@/core/member/medalItem'
import { watchRecord } from '@/core/store/sharedRecord'
import type { MedalItemAnime } from '@/page/growth/medal/MedalItemAnime'
import { MEDAL_ITEM_WIDTH } from '@/page/growth/medal/medalSizes'
import { getMedalImage } from '@/page/growth/medal/medals'

interface Props {
  medal: MedalItem
  /**
   * Gives undefined for a medal that does not light up.
   */
  animeOf: (medal: MedalItem) => MedalItemAnime | undefined
  onPress: (medal: MedalItem) => void
}

const { Cell, Place, Picture, Layer, Name } = makeParts(() => ({
  Cell: touchable({ width: '33.33%', alignItems: 'center', paddingHorizontal: 16 }),
  Place: view({ width: MEDAL_ITEM_WIDTH, height: MEDAL_ITEM_WIDTH }),
  Picture: netImage({ width: '100%', height: '100%' }),
  Layer: part(Animated.View, StyleSheet.absoluteFill),
  Name: text({ marginTop: 8, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#fff' }),
}))

/** A medal on the wall. */
export const MedalCell = observer(({ medal, animeOf, onPress }: Props) => {
  const { medal_name = '徽章', medal_grey_image, medal_base_image } = watchRecord(medal)
  // Asked again at every render, so it has to answer with the same object for the same medal: a
  // fresh animation starts at 0, which is grey.
  const anime = animeOf(medal)
  return (
    <Cell accessibilityRole="link" onPress={() => onPress(medal)}>
      <Place ref={anime?.attach}>
        {anime ? (
          <>
            <Layer style={anime.greyMedalStyle}>
              <Picture source={{ uri: medal_grey_image }} />
            </Layer>
            <Layer style={anime.medalStyle}>
              <Picture source={{ uri: medal_base_image }} />
            </Layer>
          </>
        ) : (
          <Picture source={{ uri: getMedalImage(medal) }} />
        )}
      </Place>
      <Name numberOfLines={2}>{medal_name}</Name>
    </Cell>
  )
})
