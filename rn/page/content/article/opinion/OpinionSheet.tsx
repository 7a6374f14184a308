import { useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { ArticleOpinion } from '@/page/content/article/ArticleFeed'
import { ArticleOpinionItem } from '@/page/content/article/opinion/ArticleOpinionItem'

interface Props {
  visible: boolean
  /** The words that all of them are about. */
  quote?: string
  opinions: readonly ArticleOpinion[]
  onClose: () => void
  /** The reader has something to say, too. */
  onWrite: () => void
}

const { Body, Quote } = makeParts(tokens => ({
  Body: view({ flexShrink: 1, height: 360 }),
  Quote: text({
    marginHorizontal: 16,
    marginTop: 12,
    marginBottom: 4,
    paddingLeft: 10,
    borderLeftWidth: 3,
    borderLeftColor: tokens['common-blue'],
    fontSize: 14,
    lineHeight: 20,
    color: tokens['common-secondary'],
  }),
}))

const keyOf = ({ id }: ArticleOpinion) => String(id)

/** What has been said about an article, or about some words in it. */
export function OpinionSheet({ visible, quote, opinions, onClose, onWrite }: Props) {
  const renderOpinion = useCallback(
    ({ item }: ListRenderItemInfo<ArticleOpinion>) => <ArticleOpinionItem data={item} hideModal={onClose} />,
    [onClose],
  )
  return (
    <PopupModal
      visible={visible}
      title={`${opinions.length}条观点`}
      okText="发表观点"
      cancelText=""
      onOk={onWrite}
      onClose={onClose}
      closeAfterOk
    >
      <Body>
        {quote ? <Quote numberOfLines={3}>{quote}</Quote> : null}
        <KTFlatList data={opinions} keyExtractor={keyOf} renderItem={renderOpinion} />
      </Body>
    </PopupModal>
  )
}
