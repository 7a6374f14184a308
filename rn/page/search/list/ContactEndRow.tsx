/*
 * Closes the people results with a line of text, then chips for related words and, where the
 * server has recommendations, a heading for them. The words come from the list's context, while
 * the row's own props say where it stands and whether recommendations follow. Showing a chip is
 * recorded, and tapping one is recorded before the new search starts.
 */
import { uniq } from 'es-toolkit'
import { use } from 'react'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { InView } from '@/core/exposure/InView'
import { ping_by_key } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ResultListContext } from '@/page/search/list/ResultListContext'
import { ContactRecLine } from '@/page/search/people/ContactRecLine'
import { useSearch } from '@/page/search/useSearch'

interface Props {
  index: number
  /** People follow whom the server recommends. */
  has_contact?: boolean | number
  title?: string
}

const { End, EndText, Box, Title, Words } = makeParts(tokens => ({
  End: view({ paddingVertical: 16, backgroundColor: tokens['bg-card'] }),
  EndText: text({ fontSize: 13, textAlign: 'center', color: tokens['common-tertiary'] }),
  Box: view({
    gap: 12,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-page'],
  }),
  Title: text({ fontSize: 14, fontWeight: '600', color: tokens['common-primary'] }),
  Words: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
}))

/**
 * Action 0 is recorded when a chip comes into view and action 1 when it is tapped, so both can be
 * compared for the same word.
 */
const record = (action: number, query: string) => ping_by_key('contact_search_recomment_tag', { action, query })

/** Where the people who were found end: other words to search for, and whom the server recommends. */
export function ContactEndRow({ index, has_contact, title }: Props) {
  // The context may carry no related words. The empty default then leaves out the box of chips.
  const { related_query_rec: words = [] } = use(ResultListContext)
  const search = useSearch()
  const change = useTapOnce((query: string) => {
    record(1, query)
    search(query)
  })
  // At index 0 nobody stands above this row, so the text does not speak of more. uniq keeps one
  // chip per word, since the word is also the React key. has_contact may be the number 0, which
  // the ternary turns into null, whereas && would hand React Native a bare 0 outside a Text.
  return (
    <>
      <End>
        <EndText>{index > 0 && words.length > 0 ? '没有更多了' : '暂无更多结果'}</EndText>
        {words.length > 0 ? (
          <Box>
            <Title accessibilityRole="header">换个词试试</Title>
            <Words>
              {uniq(words).map(query => (
                <InView key={query} once inviewKey={`related ${query}`} onShow={() => record(0, query)}>
                  <ChoiceChip
                    onPage
                    size="m"
                    label={query}
                    numberOfLines={1}
                    action={query}
                    onPress={() => change(query)}
                  />
                </InView>
              ))}
            </Words>
          </Box>
        ) : null}
      </End>
      {has_contact ? <ContactRecLine header text={title || '推荐人脉'} /> : null}
    </>
  )
}
