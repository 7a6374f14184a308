/*
 * Offers all results for the typed word and hands that word to onPress unchanged. A long text is
 * cut in the middle, so its beginning and end stay readable on the one line.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'

const { Row, SearchAllView } = makeParts((tokens, isDark) => ({
  Row: touchable({ justifyContent: 'center', height: 48, paddingHorizontal: 16, backgroundColor: tokens['bg-page'] }),
  SearchAllView: text({
    fontSize: vwv(30),
    textAlign: 'center',
    color: isDark ? tokens['common-link'] : '#1641b9',
  }),
}))

/** Searches for what is typed, as it stands. */
export const SearchAllRow = ({ word, onPress }: { word: string; onPress: (word: string) => void }) => (
  <Row onPress={() => onPress(word)}>
    <SearchAllView numberOfLines={1} ellipsizeMode="middle">
      {`查看\u00a0${word}\u00a0的所有结果`}
    </SearchAllView>
  </Row>
)
