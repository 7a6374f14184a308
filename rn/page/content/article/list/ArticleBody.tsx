/*
 * Lays out the title, pictures and footer of one article in one of three ways, chosen from the
 * data. A summary decides first, then whether a single picture goes beside the title; what is left
 * gets a strip of pictures or, without pictures, the abstract. The footer is built once and placed
 * by whichever layout is chosen. Text goes through `RowText`, which keeps touches from the text
 * inside it so that they reach the row around it.
 */
import type { ComponentProps } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'
import { ArticleFooter } from '@/page/content/article/list/ArticleFooter'
import type { ArticleContent } from '@/page/content/article/list/HeadlineFeedItem'

interface Props {
  feed: ArticleContent
  /** The member has opened it. */
  viewed: boolean
  paddingWidth: number
  onClose?: () => void
}

const { Beside, Words, Small, Single, Pictures, Picture } = makeParts(() => ({
  Beside: view({ flexDirection: 'row', justifyContent: 'space-between' }),
  Words: view({ minWidth: '70%', maxWidth: '100%', flexGrow: 1 }, { narrow: { maxWidth: '78%' } }),
  Small: netImage({ width: 64, height: 48, marginTop: 2, borderRadius: 4 }),
  Single: netImage({ width: 113, height: 78, marginLeft: 12, borderRadius: 4 }),
  Pictures: view({ flexDirection: 'row', gap: 5, marginTop: 10 }),
  Picture: netImage({ borderRadius: 4 }),
}))

/**
 * Compared with the `length` of the trimmed title: 12 still brings the abstract beside a single
 * picture, 13 does not.
 */
const shortTitle = 12
/**
 * Both the least number that makes a strip and the most a strip shows: with two pictures the first
 * goes beside the title, with five the first three stand below it.
 */
const mostPictures = 3

/** The title of an article and what there is of it: a summary, one picture or several. */
export function ArticleBody({ feed, viewed, paddingWidth, onClose }: Props) {
  const { title = '', summary, pics = [], source, rec_info } = feed
  const [first] = pics
  // Read through the hook so that the strip is measured again when the window changes size, as on
  // rotation.
  const { width } = useWindowDimensions()
  const { tokens, isDark } = useTheme()
  const faded = isDark ? tokens['common-tertiary'] : '#909DA3'
  const footer = <ArticleFooter feed={feed} onClose={onClose} />

  // An empty summary counts as none. This layout shows the first picture alone, however many there
  // are, and narrows the words to 78% to make room for it.
  if (summary)
    return (
      <>
        <RowText
          text={title}
          textColor={viewed ? tokens['common-secondary'] : tokens['common-primary']}
          fontSize={16}
          fontWeight="500"
          lineHeight={24}
          numberOfLines={2}
          style={{ marginBottom: 12 }}
        />
        <Beside>
          <Words narrow={first}>
            <RowText
              text={summary}
              textColor={tokens['common-secondary']}
              fontSize={13}
              lineHeight={20}
              numberOfLines={2}
            />
            {footer}
          </Words>
          {first ? <Small source={{ uri: first }} /> : null}
        </Beside>
      </>
    )

  const heading = (
    <RowText
      text={title}
      textColor={viewed ? faded : tokens['common-primary']}
      fontSize={16}
      lineHeight={24}
      numberOfLines={3}
    />
  )
  const abstract = (
    <RowText
      text={rec_info?.abstract}
      textColor={tokens['common-secondary']}
      fontSize={13}
      lineHeight={20}
      numberOfLines={2}
    />
  )
  // `cont_type` 1 forces this layout even with five pictures; otherwise it takes one or two.
  // Without any picture `first` is undefined and the last layout follows, which puts the abstract
  // where the strip would be.
  if (first && (source?.cont_type === 1 || pics.length < mostPictures))
    return (
      <>
        <Beside>
          <Words style={{ minWidth: 0, flexShrink: 1 }}>
            {heading}
            {title.trim().length <= shortTitle ? abstract : null}
          </Words>
          <Single source={{ uri: first }} />
        </Beside>
        {footer}
      </>
    )

  // Three equal widths from what the window leaves after the row's margins of 15 on both sides,
  // two gaps of 5 and the list's own padding. A window of 375 without padding gives 335 / 3, about
  // 111.7, and a height of about 77, in the 113 to 78 proportion of the single picture. A change
  // to the row's margin or the gap must be repeated here.
  const w = (width - 30 - 10 - 2 * paddingWidth) / mostPictures
  return (
    <>
      {heading}
      {first ? (
        <Pictures>
          {pics.slice(0, mostPictures).map((uri, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may come twice
            <Picture key={index} source={{ uri }} style={{ width: w, height: (78 * w) / 113 }} />
          ))}
        </Pictures>
      ) : (
        abstract
      )}
      {footer}
    </>
  )
}

/** The row takes all taps. */
const RowText = ({ style, ...text }: ComponentProps<typeof MarkedText>) => (
  <View pointerEvents="box-only" style={style}>
    <MarkedText isInert {...text} />
  </View>
)
