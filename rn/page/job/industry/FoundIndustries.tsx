import { KTFlatList } from '@/components/list/KTFlatList'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'
import { useTheme } from '@/components/theme/useTheme'
import type { IndustryBranch } from '@/page/job/mappingPfs'

interface Props {
  found: readonly IndustryBranch[]
  keyword: string
  onChoose: (industry: IndustryBranch) => void
}

const { Row } = makeParts(tokens => ({
  Row: touchable({
    justifyContent: 'center',
    height: 48,
    marginHorizontal: 16,
    borderBottomWidth: 0.5,
    borderColor: tokens['common-border'],
  }),
}))

const keyOf = ({ code }: IndustryBranch) => String(code)
const nothing = <BlockLoader status="empty" emptyText="没有找到相关行业" />

/** Industries by their names. */
export function FoundIndustries({ found, keyword, onChoose }: Props) {
  const { tokens } = useTheme()
  return (
    <KTFlatList
      data={found}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item }) => (
        <Row activeOpacity={0.6} onPress={() => onChoose(item)}>
          <KeywordHighlightText
            text={item.name}
            keywords={keyword}
            ignoreCase={false}
            normalColor={tokens['common-primary']}
            highlightColor="#FF001F"
            numberOfLines={1}
            style={nameStyle}
          />
        </Row>
      )}
      ListEmptyComponent={nothing}
    />
  )
}

const nameStyle = { fontSize: 15, lineHeight: 21 }
