/*
 * Draws a title and, below it, a row of round marks joined by a dashed line, one mark for each
 * entry of `progresses`. The caller's list sets the order of the marks, and `currentProgress`
 * picks the one with a ring around it. Nothing is kept between renders: an empty or absent list
 * leaves the title alone. The type of an entry is also its React key, so a type may stand in the
 * list once.
 */
import { Dimensions, Image, type ImageSourcePropType, View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { square } from '@/components/scale/square'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import stepCard from '@/resource/profile/stepCard.png'
import stepStudies from '@/resource/profile/stepStudies.png'
import stepWork from '@/resource/profile/stepWork.png'

// What completes a profile, one kind after the other.
export const TYPE_CARD = 'card'
export const TYPE_WORK = 'work'
export const TYPE_OTHER_INFO = 'other_info'
export const TYPE_INTRODUCE = 'introduce'
export const TYPE_EDU = 'edu'

type CompletionKind =
  typeof TYPE_CARD | typeof TYPE_WORK | typeof TYPE_OTHER_INFO | typeof TYPE_INTRODUCE | typeof TYPE_EDU

interface Props {
  title: string
  /** 1 stands for a step that is done. */
  progresses?: readonly { type: CompletionKind; value: number }[]
  /**
   * Without it no ring is coloured, and only the steps that are done have a filled mark.
   */
  currentProgress?: CompletionKind
  useWhiteStyle?: boolean
}

/**
 * The record's type demands a picture for each kind, so a new kind does not compile until it has
 * one here.
 */
const icons: Record<CompletionKind, ImageSourcePropType> = {
  card: stepCard,
  work: stepWork,
  other_info: iconPictures.info,
  introduce: iconPictures.comment,
  edu: stepStudies,
}

/**
 * The 60 are the two side margins of 30 that `Steps` has. Whoever changes those margins must
 * change this too, or the line no longer ends at the last ring.
 */
const lineWidth = Dimensions.get('window').width - 60
/**
 * A dash 2 wide begins every 8, from 1 on. In a window of 375 the line is 315 wide: 314 / 8 rounds
 * up to 40 dashes, the last at 313, ending just at 315.
 */
const dashes = Array.from({ length: Math.ceil((lineWidth - 1) / 8) }, (_, place) => 1 + 8 * place)

/**
 * The top of `Line` follows from the ring: (34 - 1) / 2 = 16.5 puts a line of height 1 through the
 * middle of a ring of 34. `Line` is absolute, so it takes no place among the rings that
 * `space-between` spreads out.
 */
const { Title, Steps, Line, Dash, Ring, Mark } = makeParts((tokens, isDark) => ({
  Title: text(
    {
      marginTop: 64 + STATUS_BAR_HEIGHT,
      marginBottom: 19,
      marginHorizontal: 20,
      fontSize: 18,
      lineHeight: 25,
      fontWeight: 'bold',
      textAlign: 'center',
      color: isDark ? tokens['common-link'] : '#3375FF',
    },
    { white: { marginTop: 68 + STATUS_BAR_HEIGHT, fontSize: 15, lineHeight: 21, textAlign: 'left' } },
  ),
  Steps: view(
    { flexDirection: 'row', justifyContent: 'space-between', marginTop: 16, marginHorizontal: 30 },
    { white: { marginTop: 13 } },
  ),
  Line: view({ position: 'absolute', top: 16.5, left: 0, width: lineWidth, height: 1 }),
  Dash: view({
    position: 'absolute',
    width: 2,
    height: 1,
    backgroundColor: isDark ? tokens['common-disabled'] : '#CFDCF3',
  }),
  Ring: view(
    { ...circle(34), alignItems: 'center', justifyContent: 'center' },
    { current: { backgroundColor: isDark ? tokens['common-blue-bg'] : '#D1E0FF' } },
  ),
  Mark: view(
    {
      ...circle(24),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: isDark ? tokens['common-disabled'] : '#D5E1F6',
    },
    { reached: { backgroundColor: '#3375FF' } },
  ),
}))

/** Where the member stands among the steps that complete the profile. */
export const StepHeader = ({ title, progresses = [], currentProgress, useWhiteStyle = false }: Props) => (
  <View>
    <Title accessibilityRole="header" white={useWhiteStyle}>
      {title}
    </Title>
    {progresses.length > 0 ? (
      <Steps white={useWhiteStyle}>
        <Line>
          {dashes.map(left => (
            <Dash key={left} style={{ left }} />
          ))}
        </Line>
        {progresses.map(({ type, value }) => {
          const isCurrent = type === currentProgress
          // Just the value 1 counts, so 0.5 would still be open. A done step shows the picture of
          // `card` instead of its own.
          const isDone = value === 1
          return (
            <Ring key={type} current={isCurrent}>
              <Mark reached={isDone || isCurrent}>
                <Image source={isDone ? icons.card : icons[type]} tintColor="white" style={square(16)} />
              </Mark>
            </Ring>
          )
        })}
      </Steps>
    ) : null}
  </View>
)
