import type { ReactElement, ReactNode } from 'react'
import type { ListRenderItem } from 'react-native'
import { KTFlatList, type KTFlatListProps } from '@/components/list/KTFlatList'
import { Page } from '@/components/page/Page'
import type { PageStateProps } from '@/components/page/PageStateView'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { InView } from '@/core/exposure/InView'
import { AnswersBar } from '@/page/content/comment/page/AnswersBar'
import { emptyEnd } from '@/page/content/comment/page/emptyEnd'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props extends Pick<PageStateProps, 'loaderStatus' | 'loaderErrorTitle' | 'onErrorClick'> {
  title: string
  /** "back" where the page is left. Where the host shows it as a panel, that is closed. */
  icon?: string
  /** The comment that is answered. */
  head: ReactNode
  answers: readonly CommentRecord[]
  /** The end says that there is no answer: it stands in the middle. */
  isEmpty?: boolean
  renderItem: ListRenderItem<CommentRecord>
  listProps?: Pick<KTFlatListProps<CommentRecord>, 'listRef'>
  onEndReached: () => void
  /** What follows the last answer that is loaded. */
  end: ReactElement
  /** The input. */
  children: ReactNode
}

const { Head, AllReplies } = makeParts(tokens => ({
  Head: view({
    paddingBottom: 10,
    borderBottomWidth: 8,
    borderBottomColor: tokens['bg-page'],
    backgroundColor: tokens['bg-card'],
  }),
  AllReplies: text({
    paddingTop: 15,
    paddingBottom: 6,
    paddingHorizontal: 20,
    fontFamily: 'PingFangSC-Medium',
    fontSize: 15,
    fontWeight: 'bold',
    color: tokens['common-primary'],
    backgroundColor: tokens['bg-card'],
  }),
}))

const keyOf = ({ id }: CommentRecord) => String(id)

/** The look of a page with one comment and all its answers, whatever the comment is on. */
export function AnswersView({ title, icon, head, answers, end, listProps, renderItem, children, ...props }: Props) {
  const { onEndReached, isEmpty = answers.length === 0, ...state } = props
  return (
    <Page {...state} CustomTitleBar={<AnswersBar title={title} icon={icon} />}>
      <InView mode="scrollView">
        <KTFlatList
          {...listProps}
          isMainScrollView
          data={answers}
          keyExtractor={keyOf}
          renderItem={renderItem}
          onEndReached={onEndReached}
          onEndReachedThreshold={0.5}
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={
            <>
              {head ? <Head>{head}</Head> : null}
              {answers.length > 0 ? <AllReplies accessibilityRole="header">全部回复</AllReplies> : null}
            </>
          }
          ListFooterComponentStyle={isEmpty ? emptyEnd : undefined}
          ListFooterComponent={end}
        />
      </InView>
      {children}
    </Page>
  )
}
