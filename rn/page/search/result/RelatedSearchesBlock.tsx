/*
 * Draws a card of suggested words as chips that wrap over two rows. A tap hands the word to
 * `onChangeKeyword`, and the search itself is left to the caller. Each chip sits in an
 * `ExposureTracker` that reports the word together with the search it was offered for.
 */
import { uniq } from 'es-toolkit'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'

interface Props {
  keywords: readonly string[]
  onChangeKeyword: (keyword: string) => void
  /**
   * This and `searchText` are for the exposure alone and change nothing that is drawn.
   */
  sid?: string
  searchText?: string
}

/**
 * The height of `Words` depends on the chips: 14 of padding and two rows of 10 + 60 + 10 make 174,
 * and a third row would start its chips at 174 + 10 = 184, just where the box ends. Change one of
 * these numbers and the others have to follow, or a strip of the third row shows.
 */
const { Box, TitleRow, Title, Words, Chip, Word } = makeParts(tokens => ({
  Box: view({
    marginVertical: 8,
    marginHorizontal: 12,
    padding: vwv(24),
    borderWidth: 1,
    borderColor: tokens['common-border'],
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  TitleRow: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  Title: text({ fontSize: 15, fontWeight: '600', color: tokens['common-primary'] }),
  // Two rows; others are cut off.
  Words: view({ flexDirection: 'row', flexWrap: 'wrap', maxHeight: vwv(184), paddingTop: vwv(14), overflow: 'hidden' }),
  Chip: touchable({
    justifyContent: 'center',
    maxWidth: vwv(290),
    height: vwv(60),
    marginVertical: vwv(10),
    marginRight: vwv(16),
    paddingHorizontal: vwv(24),
    borderRadius: vwv(30),
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Word: text({ fontSize: vwv(26), color: tokens['common-primary'] }),
}))

/** What others search for who have searched for the same. */
export function RelatedSearchesBlock({ keywords, onChangeKeyword, sid, searchText }: Props) {
  const { tokens } = useTheme()
  // Repeated words are dropped first, because the word serves as the key of its chip and as part
  // of the exposure key.
  return (
    <Box>
      <TitleRow>
        <IconPicture kind="search" size={14} color={tokens['common-secondary']} />
        <Title accessibilityRole="header">大家还在搜</Title>
      </TitleRow>
      <Words>
        {uniq(keywords).map(keyword => (
          <ExposureTracker
            key={keyword}
            once
            object="related_query_word"
            exposureKey={`related_query_${keyword}`}
            extra={{ rec_keyword: keyword, sid, query_keyword: searchText }}
          >
            <Chip onPress={() => onChangeKeyword(keyword)}>
              <Word numberOfLines={1}>{keyword}</Word>
            </Chip>
          </ExposureTracker>
        ))}
      </Words>
    </Box>
  )
}
