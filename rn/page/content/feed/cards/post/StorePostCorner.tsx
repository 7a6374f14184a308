import type { ComponentProps } from 'react'
import type { CardActions } from '@/page/content/feed/cards/frame/CardActions'
import { CardDelete } from '@/page/content/feed/cards/post/CardDelete'
import type { PostCardStore } from '@/page/content/feed/cards/stores/PostCardStore'
import { CardUnwill } from '@/page/post/blocks/media/CardUnwill'

interface Props {
  dataStore: PostCardStore
  actions: CardActions
  /** For what is not wanted. */
  control?: ComponentProps<typeof CardUnwill>['control']
  /** Stands higher, in the newer look of company posts. */
  isV6?: boolean
  hideDelete?: boolean
}

/** What the member can do to a post, over its card's upper right corner: delete an own one, or want no more of another's. */
export const StorePostCorner = ({ dataStore, actions, control, isV6, hideDelete }: Props) => (
  <>
    {dataStore.can_unwill ? (
      <CardUnwill
        data={dataStore.data}
        control={control}
        isV6={isV6}
        hasDesc={Boolean(dataStore.headerStore.desc)}
        hasNote={dataStore.show_note}
        onClickUnwillItem={actions.onClickUnwillItem}
        onClickComplain={actions.onClickComplain}
      />
    ) : null}
    {hideDelete ? null : <CardDelete dataStore={dataStore} isV6={isV6} onDelete={actions.onDelete} />}
  </>
)
