/*
 * Draws the head of the page: a decorative letter in the corner, and a row with a flame and the
 * title. The title is made from the circle's name and stays empty until there is one.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import flame from '@/resource/circle/flame.png'
import letter from '@/resource/circle/letter.png'

interface Props {
  info: { name?: string }
}

/**
 * Letter is positioned absolutely and takes no room. Line has a fixed height of 64, so the head
 * does not jump when the name arrives.
 */
const { Head, Letter, Line, Flame, Title } = makeParts(tokens => ({
  Head: view({ paddingTop: STATUS_BAR_HEIGHT, backgroundColor: tokens['bg-page'] }),
  Letter: image({ position: 'absolute', top: STATUS_BAR_HEIGHT, right: 0, width: 120, height: 96 }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 6, height: 64, paddingHorizontal: 16 }),
  Flame: image({ width: 20, height: 20 }),
  Title: text({ flexShrink: 1, fontSize: 20, fontWeight: '600', color: tokens['common-primary'] }),
}))

/** Above what is new in the circle of another company. */
export const OtherHotCirclesHeader = ({ info: { name } }: Props) => (
  <Head>
    <Letter source={letter} />
    <Line>
      <Flame source={flame} />
      <Title numberOfLines={1}>{name ? `${name}新鲜事` : ''}</Title>
    </Line>
  </Head>
)
