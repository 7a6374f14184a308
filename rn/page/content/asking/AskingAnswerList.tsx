/*
 * Shows the answers held in the page's store and asks for some on mount. The same
 * `clickMoreAnswer` serves the first load, the end of the list and the retry in the footer, with
 * `more` and the comment status guarding the automatic call at the end. Once nothing is left, the
 * footer becomes an invitation to write or a closing line, and similar questions follow below.
 */
import { useCallback, useEffect } from 'react'
import { KTFlatList } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { InView } from '@/core/exposure/InView'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'
import { AskingAnswerItem } from '@/page/content/asking/AskingAnswerItem'
import type { AskingDetailActions } from '@/page/content/asking/askingDetailActions'
import { SimilarAskings } from '@/page/content/asking/SimilarAskings'
import { useAskingState } from '@/page/content/asking/useAskingDetail'

interface Props {
  asking_id: string
  actions: AskingDetailActions
  /** Begins an answer. */
  onWrite: () => void
}

const { End, Empty, Words } = makeParts(tokens => ({
  End: view({ backgroundColor: tokens['bg-card'] }),
  Empty: touchable({ alignItems: 'center', paddingVertical: 48 }),
  Words: text({ fontSize: 14, color: tokens['common-tertiary'] }),
}))

/**
 * A shared empty array, so that renders before the first answers hand the list the same `data`
 * reference.
 */
const none: AskingAnswer[] = []
const keyOf = ({ id }: AskingAnswer) => String(id)

/** The answers to a question. The page around them scrolls. */
export function AskingAnswerList({ asking_id, actions, onWrite }: Props) {
  const answers = useAskingState('answers')
  const { comment: status } = useAskingState('loading')
  const { clickMoreAnswer } = actions
  // `void` drops the promise, because an effect may return only a cleanup function.
  // `clickMoreAnswer` has to keep its identity between renders, or each new one would start
  // another load.
  useEffect(() => void clickMoreAnswer(), [clickMoreAnswer])

  // Changes only with the question or the actions, which lets the memoised rows skip a redraw when
  // just the status changes.
  const renderAnswer = useCallback(
    ({ item }: { item: AskingAnswer }) => <AskingAnswerItem data={item} asking_id={asking_id} actions={actions} />,
    [asking_id, actions],
  )
  const { lst = none, more } = answers ?? {}
  // `answers` is null until something has come, so an idle status before the first load does not
  // pass for the end. With null and 'idle' this is false; with an empty `lst`, no `more` and
  // 'idle' it is true, and the invitation to answer shows.
  const isOver = answers !== null && status === 'idle' && !more
  return (
    <InView mode="scrollView">
      <KTFlatList
        scrollEnabled={false}
        data={lst}
        keyExtractor={keyOf}
        renderItem={renderAnswer}
        // What has failed waits for a tap.
        onEndReached={() => more && status === 'idle' && clickMoreAnswer()}
        onEndReachedThreshold={1}
        ListFooterComponent={
          <>
            <End>
              {isOver && lst.length === 0 ? (
                <Empty activeOpacity={1} onPress={onWrite}>
                  <Words>还没有人回答，来抢沙发</Words>
                </Empty>
              ) : (
                <FooterLoader
                  status={isOver ? 'empty' : status}
                  footerText="已显示全部回答"
                  wrapperStyle={inBox}
                  onErrorClick={clickMoreAnswer}
                />
              )}
            </End>
            {isOver ? <SimilarAskings fetchRecommendData={actions.fetchRecommendData} /> : null}
          </>
        }
      />
    </InView>
  )
}

/**
 * Read only when the component renders, by which time the module has been evaluated, so it can
 * stand below its use.
 */
const inBox = { marginBottom: 0 }
