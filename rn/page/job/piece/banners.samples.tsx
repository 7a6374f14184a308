/*
 * Sets out samples of the banners, animated pieces and style sets of the job pages. Pieces that
 * need no props are simply put on a stage, while the two style sets are shown by composing their
 * parts into a small scene. `Group` is the sample with state of its own: its button moves a
 * counter and restarts one shared animation, and the avatars work out their roles from that
 * counter.
 */
import { useState } from 'react'
import { Animated, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { iconPictures } from '@/components/icon/iconPictures'
import { onLight } from '@/components/sample/onLight'
import { onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { washPicture } from '@/components/sample/washPicture'
import { AnimatedAvatarItem } from '@/page/job/piece/AnimatedAvatarItem'
import { AnimatedIcon } from '@/page/job/piece/AnimatedIcon'
import { ContentItemStyles as item } from '@/page/job/piece/ContentItemStyles'
import { FixedHeaderImage } from '@/page/job/piece/FixedHeaderImage'
import { GuideSlideStyles as slide } from '@/page/job/piece/GuideSlideStyles'
import { HeaderImage } from '@/page/job/piece/HeaderImage'
import { StretchedBanner } from '@/page/job/piece/StretchedBanner'
import { TitleBanner } from '@/page/job/piece/TitleBanner'

/**
 * These addresses are also the keys in `Group`, so the three people need different avatars.
 */
const faces = [people.vip, people.recruiter, people.elite].map(({ avatar }) => avatar)

/** The next one comes to the middle with each tap. */
function Group() {
  // Counts taps and is never wrapped back; the remainders below turn it into places.
  const [turn, setTurn] = useState(0)
  // The initializer function makes one animated value that lasts across renders. It begins at 1,
  // where each run ends, so the group is at rest before the first tap.
  const [RotationAnim] = useState(() => new Animated.Value(1))
  const next = () => {
    setTurn(turn + 1)
    // Without going back to 0, the second run would go from 1 to 1 and show no movement. Setting
    // the value also stops a run still under way, so a quick tap starts afresh.
    RotationAnim.setValue(0)
    Animated.timing(RotationAnim, { toValue: 1, duration: 600, useNativeDriver: false }).start()
  }
  // With three faces, turn 1 puts place 1 in the middle and makes place 0 the former one; turn 3
  // is back at place 0.
  const middle = turn % faces.length
  // The length is added before the remainder because JavaScript keeps the sign: at turn 0 this
  // gives (0 + 3 - 1) % 3 = 2, where -1 % 3 would give -1 and match no face.
  const former = (turn + faces.length - 1) % faces.length
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
      <View style={{ flexDirection: 'row', paddingLeft: 12 }}>
        {faces.map((uri, place) => (
          <AnimatedAvatarItem
            key={uri}
            uri={uri}
            isAnim={place === middle || place === former}
            type={place === middle ? 'center' : 'side'}
            moveFunny={() => place === former}
            {...{ RotationAnim }}
            marginItem={12}
            iconSize={48}
          />
        ))}
      </View>
      <Button type="button_s_exact_gray_round" onClick={next}>
        下一个
      </Button>
    </View>
  )
}

/**
 * Spread into single characters further down, with the character itself as key, so none may occur
 * twice.
 */
const words = '为你推荐机会'

const samples: Samples[] = [
  { name: 'FixedHeaderImage', states: { 平常: onStage(<FixedHeaderImage />) } },
  { name: 'HeaderImage', states: { 平常: onStage(<HeaderImage />) } },
  { name: 'StretchedBanner', states: { 平常: onStage(<StretchedBanner />) } },
  { name: 'TitleBanner', states: { 平常: onStage(<TitleBanner />, 180) } },
  samplesOf(AnimatedIcon, { 平常: {} }, { inline: true }),
  { name: 'AnimatedAvatarItem', states: { 一组: <Group /> } },
  {
    name: 'GuideSlideStyles',
    states: {
      平常: onLight(
        <slide.BackgroundOvalImage width={60} source={washPicture('#C9DAFF', '#EAF1FF', [60, 618])}>
          <slide.GuideTextView>
            {[...words].map(word => (
              <slide.GuideText key={word}>{word}</slide.GuideText>
            ))}
            <slide.GuideIcon source={iconPictures.right} tintColor="#383A4C" />
          </slide.GuideTextView>
        </slide.BackgroundOvalImage>,
        { height: 360 },
      ),
    },
  },
  {
    name: 'ContentItemStyles',
    states: {
      平常: onStage(
        <item.ItemContainer>
          <item.TitleText>怎样参加</item.TitleText>
          <item.ContentTextView>
            <item.ContentText>完善求职意向后，从职位页投递简历。</item.ContentText>
            <item.ContentText isLink>查看全部规则</item.ContentText>
          </item.ContentTextView>
          <item.ContentImgView>
            <item.ResponsiveImage source={washPicture('#C9DAFF', '#EAF1FF')} width={320} height={120} hasBottomMargin />
          </item.ContentImgView>
        </item.ItemContainer>,
      ),
    },
  },
]
export default samples
