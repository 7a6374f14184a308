/*
 * Draws a scrolling page about the hidden phone number: a head chosen by the caller, then a card
 * with a fixed explanation and one row for each entry. It keeps no state of its own. The scroll
 * offset is written into an Animated.Value of the caller, who can move other parts of the page
 * with it.
 */
import type { ReactNode } from 'react'
import type { Animated } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { InputRow } from '@/components/input/InputRow'
import { KTScrollView } from '@/components/list/KTScrollView'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { useTheme } from '@/components/theme/useTheme'
import { ifIphoneX } from '@/core/device/screen'
import phone from '@/resource/job/privacy/phone.png'

interface Entry {
  /**
   * Also the React key of the row, so two entries of one page must not share a title.
   */
  title: string
  /** What is in force. */
  value?: string
  /**
   * The row gets the whole entry spread into it, so these fields must keep the names that InputRow
   * expects.
   */
  onPress: () => void
}

interface Props {
  /**
   * Lies inside the scroll view and so moves away with the card. ProtectionHead can be used here.
   */
  head: ReactNode
  entries: readonly Entry[]
  /**
   * Owned by the caller and only written here. It must stay the same object between renders, or
   * whoever listens to the old one stops moving.
   */
  animateScrollY: Animated.Value
}

/**
 * The head begins below the status bar, whose height is added to its padding. Sign is a circle
 * because its radius of 18 is half its side of 36.
 */
const { Head, Picture, Title, Card, Intro, Sign, Lines, Name, Words } = makeParts(tokens => ({
  Head: view({ alignItems: 'center', paddingTop: STATUS_BAR_HEIGHT + 52, paddingBottom: 24 }),
  Picture: image({ width: 194, height: 194 }),
  Title: text({ marginTop: 16, fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
  Card: view({ marginHorizontal: 12, borderRadius: 12, overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
  Intro: view({ flexDirection: 'row', gap: 12, padding: 16 }),
  Sign: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Lines: view({ flex: 1 }),
  Name: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Words: text({ marginTop: 4, fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
}))

/** Says that the own number is protected. */
export const ProtectionHead = () => (
  <Head>
    <Picture source={phone} />
    <Title>真实手机号保护已开启</Title>
  </Head>
)

/** How a seeker may be called by recruiters who never see the own number. */
export function PhonePrivacyView({ head, entries, animateScrollY }: Props) {
  // Needed for the lock alone, since IconPicture takes its colour as a prop; the parts get theirs
  // through makeParts.
  const { tokens } = useTheme()
  return (
    <KTScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={3}
      onScroll={({ nativeEvent }) => animateScrollY.setValue(nativeEvent.contentOffset.y)}
      contentContainerStyle={{ paddingBottom: ifIphoneX(64, 30) }}
    >
      {head}
      <Card>
        <Intro>
          <Sign>
            <IconPicture kind="lock" size={18} color={tokens['common-blue']} />
          </Sign>
          <Lines>
            <Name>隐藏真实手机号</Name>
            <Words>{'招聘方只可以通过平台提供的“虚拟电话号码”联系你 '}</Words>
          </Lines>
        </Intro>
        {entries.map(entry => (
          <InputRow key={entry.title} valueHint="去设置" {...entry} />
        ))}
      </Card>
    </KTScrollView>
  )
}
