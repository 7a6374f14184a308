/*
 * Fills the place of a tag's people while there are none to show: with a loader, a failure that
 * can be retried, or an empty picture. The status from the caller picks one of the three, and the
 * context gives the tag and the shape of the upper edge. The empty picture is also reported as
 * seen, together with the tag and the source. That report is made once for as long as this
 * component stays mounted.
 */
import { useState } from 'react'
import { EMPTY_STATE_IMAGE_4 } from '@/components/empty/statePictures'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { useTagPage } from '@/page/network/tag/TagPageContext'

/**
 * The message and the retry matter only in the error state, and the source only in the empty one.
 */
interface Props {
  status: LoadStatus
  errorMsg: string
  from: string
  onRetry: () => void
}

/**
 * The card has a gap and round corners at the top, unless something on the same ground stands
 * above it: then both go, so that the two join without a seam. The first person's wrapper follows
 * the same measures, which keeps the edge still when people replace this state.
 */
const { ListWrap, LoadingWrap, LoadingText, EmptyStateContainer, EmptyIllustration, EmptyText } = makeParts(tokens => ({
  ListWrap: view(
    {
      flexGrow: 1,
      marginTop: 12,
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      backgroundColor: tokens['bg-card'],
    },
    { is_new_list: { marginTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 } },
  ),
  LoadingWrap: view({ alignItems: 'center', gap: 12, paddingVertical: 80 }),
  LoadingText: text({ fontSize: 13, color: tokens['common-tertiary'] }),
  EmptyStateContainer: view({ alignItems: 'center', paddingTop: 40, paddingBottom: 48 }),
  EmptyIllustration: image({ width: 150, height: 150 }),
  EmptyText: text({ marginTop: 8, fontSize: 14, color: tokens['common-secondary'] }),
}))

/** Stands in the place of a tag's people. */
export function TagPeopleState({ status, errorMsg, from, onRetry }: Props) {
  const { tag, is_new_list } = useTagPage()
  // A list that is empty again after a refresh is no news.
  const [isRecorded, setRecorded] = useState(false)
  // Whatever is neither loading nor an error counts as empty, so the caller must not show this
  // once there are people. The mark of the report is kept out here because the tracker is
  // unmounted whenever the status goes back to loading, and would forget it.
  return (
    <ListWrap is_new_list={is_new_list}>
      {status === 'loading' ? (
        <LoadingWrap>
          <LoadingIcon />
          <LoadingText>数据加载中...</LoadingText>
        </LoadingWrap>
      ) : status === 'error' ? (
        <BlockLoader status="error" loaderErrorTitle={errorMsg} onErrorClick={onRetry} />
      ) : (
        <ExposureTracker
          event="cotent.empty_page"
          once
          exposure={!isRecorded}
          onShow={() => setRecorded(true)}
          click={false}
          extra={{ ...tag, frm: from }}
        >
          <EmptyStateContainer>
            <EmptyIllustration source={{ uri: EMPTY_STATE_IMAGE_4 }} resizeMode="contain" />
            <EmptyText>暂未找到相关人脉</EmptyText>
          </EmptyStateContainer>
        </ExposureTracker>
      )}
    </ListWrap>
  )
}
